/*
 * Chooses one order, food with its eaters, and carries it out in the shop's food page. Passion for
 * the weary comes first; the meal for the member with most fans follows when nobody is weary or
 * passion is too dear. Next is worked out anew on each reading.
 */
namespace Lumora.Career;

/// <summary>
/// Buys new passion for those who are losing heart, and meals for the star, in the style that the group is best at.
/// </summary>
sealed class Feeding(Player player) : Habit(player)
{
    const float LowPassion = 70;
    const int PassionShare = 2;
    const int StyleShare = 8;

    sealed record Order(Food Food, string Button, IReadOnlyList<Character> Eaters, int Share)
    {
        public long Price => Eaters.Count * shop_controll.PriceOf(Food);
    }

    Order? Next
    {
        get
        {
            var weary = Members.Where(member => member.Passion < LowPassion).ToList();
            var meal = Food.All.Where(food => food.Style != null).MaxBy(food => Members.Sum(food.Of))!;
            Order[] orders =
            [
                new(Food.Passion, "btn_pill", weary, PassionShare),
                new(meal, "btn_" + meal.Word, [Members.MaxBy(member => member.Fans)!], StyleShare),
            ];
            // With 800 to spare, passion for all the weary may cost 400 together, the meal 100.
            return orders.FirstOrDefault(order => order.Eaters.Count > 0 && CanSpare(order.Price, order.Share));
        }
    }

    public override bool IsDue => Next != null;

    public override void Do()
    {
        Hands.Tap("open_shop_2");
        Hands.TapObject("btn_food");
        // Taps may answer a story that costs money on the way, so the order is chosen again here
        // and may be gone. The caller closes the shop.
        if (Next is not { } order)
            return;

        Hands.Tap(order.Button);
        foreach (var (place, member) in Members.Index().Where(member => order.Eaters.Contains(member.Item)))
            Hands.TapObject($"FoodMember/{place}/{member}");

        Diary.Prove(Deed.Meal, () => order.Eaters.Sum(order.Food.Of), () => Hands.Tap("OK_btn"));
    }
}
