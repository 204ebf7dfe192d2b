using System.Numerics;

namespace Lumora;

/// <summary>The shop's window in which the player picks who eats, and pays for each of them.</summary>
public class FoodShop_controll : Component
{
    const float FirstCardX = -1780;
    const float CardStep = 340;

    /// <summary>A row with more steps than this does not fit: it begins at the left, not around the middle.</summary>
    const float StepsInSight = 3.3f;

    static readonly Vector2 s_arrowAtOk = new(552, 233);
    static readonly Vector2 s_arrowAtResult = new(659, 456);

    /// <summary>The ids of who is picked, in the order of the taps. The result reads it afterwards.</summary>
    public static readonly List<string> FoodSelectedIdol_list = [];

    readonly MemberRow<foodshopMember> _row = new();

    Node food_shop_panel;
    Node Idol_Parent;
    Node Price_t;

    public static IReadOnlyList<Character> Eaters =>
        [.. FoodSelectedIdol_list.Select(Character.Parse).OfType<Character>()];

    /// <summary>For all who are picked.</summary>
    public static long Price => shop_controll.PriceOf(shop_controll.Served) * FoodSelectedIdol_list.Count;

    protected override void FirstFrame() => Instant();

    /// <summary>A card for every member, and for the special idol.</summary>
    public void Instant()
    {
        var present = Group.Current.Members.Append(Roster.SpecialIdol).OfType<Character>().Distinct().ToList();
        _row.Deal(
            Idol_Parent,
            "Prefab/SHOP/FoodshopMember",
            "FoodMember",
            present,
            place => new(FirstCardX + CardStep * place, 0)
        );
        Idol_Parent.X = -FirstCardX - CardStep / 2 * Math.Min(present.Count - 1, StepsInSight);
    }

    public void Open()
    {
        FoodSelectedIdol_list.Clear();
        foreach (var card in _row.Cards)
            card.ShowValue(shop_controll.Served);

        SetPrice_t();
        food_shop_panel.Active = true;
        Panels.Enter(food_shop_panel, ExitBtn);
        Tutorial_controll.DimBehind(food_shop_panel);
    }

    public void Toggle(foodshopMember card)
    {
        Tutorial_controll.PointAt(s_arrowAtOk);
        _row.Toggle(card);
        FoodSelectedIdol_list.Clear();
        FoodSelectedIdol_list.AddRange(_row.Picked.Select(who => who.ToString()));
        SetPrice_t();
    }

    public void SetPrice_t() => ShopRow.ShowPrice(Price_t, Price);

    public void OK_btn()
    {
        audio_controll.btn_1();
        if (!foodshopMember.Selected)
        {
            Movement.Refuse(Idol_Parent);
            return;
        }

        if (Refusal() is { } reason)
        {
            notification_controll.Show(reason);
            return;
        }

        FeedAll();
        Close();
        Tutorial_controll.PointAt(s_arrowAtResult);
        NOTIFICATION_foodshop();
    }

    public static void NOTIFICATION_foodshop() =>
        Tutorial_controll.DimBehind(Main_controll.Open("Prefab/NOTIFICATION_foodshop"));

    /// <summary>One who cannot eat it spoils it for all.</summary>
    static Notice? Refusal()
    {
        if (Price > Money_controll.living)
            return Notice.NotEnoughMoney;

        var food = shop_controll.Served;
        var amount = shop_controll.AmountOf(food);
        return Eaters.Select(who => food.Refusal(who, amount)).FirstOrDefault(reason => reason != null);
    }

    void FeedAll()
    {
        var food = shop_controll.Served;
        foreach (var who in Eaters)
            food.Feed(who, shop_controll.AmountOf(food));

        new Price(Currency.Money, Price).Pay();
        Node.Get<shop_controll>()!.money_text_2();
        if (food != Food.Strength)
            return;

        foreach (var figure in Places.OnView?.Below<Select_IdolInOffice>() ?? [])
            figure.SettingHPrefs();
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Close();
    }

    void Close()
    {
        food_shop_panel.Active = false;
        _row.Pick([]);
    }
}

/// <summary>The card of somebody who may eat, with what the food changes.</summary>
public partial class foodshopMember : MemberCard
{
    Node _value;

    /// <summary>Somebody is picked.</summary>
    public static bool Selected => FoodShop_controll.Eaters.Count > 0;

    public void ShowValue(Food food)
    {
        if (Idol is { } who)
            _value.Text = $"{food.Word} {food.Of(who):n0}";
    }

    public void SelectMember()
    {
        audio_controll.btn_1();
        FoodSelectedIdol_N = Idol?.ToString();
        Node.Above<FoodShop_controll>()!.Toggle(this);
    }
}
