using System.Numerics;

namespace Lumora;

/// <summary>The page of the food and the drink.</summary>
public partial class shop_controll
{
    /// <summary>One helping costs so much for each of the company's levels, up to the hundredth.</summary>
    const long HelpingPrice = 10_000_000;
    const int DearestCompanyLevel = 100;

    const long DrinkLevelPrice = 10_000_000;

    static readonly Vector2 s_arrowAtFirstMember = new(-566, 686);

    /// <summary>The strength that one drink gives.</summary>
    public static int beverage_lv_hp;

    /// <summary>The number of the food that is being served.</summary>
    public static int FoodType;

    /// <summary>For each food: how much of it, and what that costs for one idol.</summary>
    static readonly int[] s_amounts = new int[Food.All.Count];
    static readonly long[] s_foodPrices = new long[Food.All.Count];

    Node[] concept_price_T = [];
    Node[] _amountLabels = [];

    Node[] _foodButtons = [];

    ShopRow _drinkRow;
    Node bever_img;

    Node FoodImage;
    Node food_shop_img;
    Node food_shop_text;

    /// <summary>Stands in for <see cref="FoodImage"/>, since the passion pill has no amount to choose.</summary>
    Node PillImage;

    public static Food Served => Food.All[Math.Clamp(FoodType, 0, Food.All.Count - 1)];

    public static int AmountOf(Food food) => food == Food.Passion ? Food.PassionOfPill : s_amounts[food.Type];

    public static long PriceOf(Food food) => s_foodPrices[food.Type];

    public static long beverage_up_price => Tutorial_controll.Runs ? 0 : Drink.Level * DrinkLevelPrice;

    static long PriceOfHelping => Math.Min(Company.Level, DearestCompanyLevel) * HelpingPrice;

    // ---------------------------------------------------------------- showing

    /// <summary>Every amount is one again.</summary>
    public void food_shop_controll()
    {
        Array.Fill(s_amounts, 1);
        ShowFood();
    }

    /// <summary>Whatever was chosen stays chosen, also in the window that asks who eats.</summary>
    void ShowFood()
    {
        beverage_lv_hp = Drink.HP;
        foreach (var food in Food.All)
            s_foodPrices[food.Type] = PriceFor(food, s_amounts[food.Type]);

        money_text_2();
        Node.Get<FoodShop_controll>()!.SetPrice_t();
    }

    /// <summary>The tutorial's food is free, but for the pill, of which there is only one.</summary>
    static long PriceFor(Food food, int amount)
    {
        if (food == Food.Passion)
            return PriceOfHelping;

        return Tutorial_controll.Runs ? 0 : amount * PriceOfHelping;
    }

    public void money_text_2()
    {
        foreach (var food in Food.All)
        {
            _amountLabels[food.Type].Text = Stored.Write(AmountOf(food));
            _foodButtons[food.Type].On = PriceOf(food) > Money_controll.living;
            ShopRow.ShowPrice(concept_price_T[food.Slot], PriceOf(food));
        }

        ShowDrink();
    }

    void ShowDrink()
    {
        var level = Drink.Level;
        var offer = new ShopRow.Offer(
            level,
            $"{Drink.HP} HP",
            $"{Drink.HP + Drink.HPPerLevel} HP",
            beverage_up_price,
            IsAtTop: level >= Drink.TopLevel
        );

        bever_img.Sprite = Drink.Picture;
        _drinkRow.Show(offer with { BringsNewLook = (level + 1) % Drink.LevelsPerPicture == 0 });
    }

    void ChangeAmount(Food food, int steps)
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs && food != Food.Strength)
            return;

        var amount = Math.Clamp(AmountOf(food) + steps * food.Step, 0, food.Most);
        s_amounts[food.Type] = amount;
        s_foodPrices[food.Type] = amount * PriceOfHelping;
        money_text_2();
    }

    // ---------------------------------------------------------------- buying

    public void btn_COOL() => Serve(Food.Cool);

    public void btn_CUTE() => Serve(Food.Cute);

    public void btn_PRETTY() => Serve(Food.Pretty);

    public void btn_SEXY() => Serve(Food.Sexy);

    public void btn_HP() => Serve(Food.Strength);

    public void btn_pill() => Serve(Food.Passion);

    public void btn_pill_2() => Serve(Food.Youth);

    /// <summary>Asks who is to eat it, when there is money for one at least.</summary>
    void Serve(Food food)
    {
        audio_controll.btn_1();
        if (!AllowsAfter(GuideStep.Meal, food.Style != null))
            return;

        if (PriceOf(food) > Money_controll.living)
        {
            notifi_1();
            return;
        }

        FoodType = food.Type;
        PillImage.Active = food == Food.Passion;
        FoodImage.Active = !PillImage.Active;
        food_shop_img.Sprite = food.Picture;
        food_shop_text.Text = Stored.Write(AmountOf(food));

        Tutorial_controll.PointAt(s_arrowAtFirstMember);
        Node.Get<FoodShop_controll>()!.Open();
    }

    public void bever_upgrade()
    {
        if (!Tutorial_controll.Allows(GuideStep.BetterDrink) || !TakeMoney(beverage_up_price))
            return;

        Drink.Level++;
        food_shop_controll();
        Node.Get<shop_text>()!.change_lang();
        Bought(_drinkRow);
        Tutorial_controll.Advance();
    }
}
