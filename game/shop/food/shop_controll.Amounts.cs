namespace Lumora;

/// <summary>The amount, the price and the four buttons of each food, by their names.</summary>
public partial class shop_controll
{
    /// <summary>So many steps the large buttons take at once.</summary>
    const int LargeStep = 10;

    public static long pill_price
    {
        get => s_foodPrices[Food.Passion.Type];
        set => s_foodPrices[Food.Passion.Type] = value;
    }

    // ---------------------------------------------------------------- cool

    public static int COOL_N
    {
        get => s_amounts[Food.Cool.Type];
        set => s_amounts[Food.Cool.Type] = value;
    }

    public static long COOL_price
    {
        get => s_foodPrices[Food.Cool.Type];
        set => s_foodPrices[Food.Cool.Type] = value;
    }

    public void COOL_plus() => ChangeAmount(Food.Cool, 1);

    public void COOL_minus() => ChangeAmount(Food.Cool, -1);

    public void all_COOL_plus() => ChangeAmount(Food.Cool, LargeStep);

    public void all_COOL_minus() => ChangeAmount(Food.Cool, -LargeStep);

    // ---------------------------------------------------------------- cute

    public static int CUTE_N
    {
        get => s_amounts[Food.Cute.Type];
        set => s_amounts[Food.Cute.Type] = value;
    }

    public static long CUTE_price
    {
        get => s_foodPrices[Food.Cute.Type];
        set => s_foodPrices[Food.Cute.Type] = value;
    }

    public void CUTE_plus() => ChangeAmount(Food.Cute, 1);

    public void CUTE_minus() => ChangeAmount(Food.Cute, -1);

    public void all_CUTE_plus() => ChangeAmount(Food.Cute, LargeStep);

    public void all_CUTE_minus() => ChangeAmount(Food.Cute, -LargeStep);

    // ---------------------------------------------------------------- pretty

    public static int PRETTY_N
    {
        get => s_amounts[Food.Pretty.Type];
        set => s_amounts[Food.Pretty.Type] = value;
    }

    public static long PRETTY_price
    {
        get => s_foodPrices[Food.Pretty.Type];
        set => s_foodPrices[Food.Pretty.Type] = value;
    }

    public void PRETTY_plus() => ChangeAmount(Food.Pretty, 1);

    public void PRETTY_minus() => ChangeAmount(Food.Pretty, -1);

    public void all_PRETTY_plus() => ChangeAmount(Food.Pretty, LargeStep);

    public void all_PRETTY_minus() => ChangeAmount(Food.Pretty, -LargeStep);

    // ---------------------------------------------------------------- sexy

    public static int SEXY_N
    {
        get => s_amounts[Food.Sexy.Type];
        set => s_amounts[Food.Sexy.Type] = value;
    }

    public static long SEXY_price
    {
        get => s_foodPrices[Food.Sexy.Type];
        set => s_foodPrices[Food.Sexy.Type] = value;
    }

    public void SEXY_plus() => ChangeAmount(Food.Sexy, 1);

    public void SEXY_minus() => ChangeAmount(Food.Sexy, -1);

    public void all_SEXY_plus() => ChangeAmount(Food.Sexy, LargeStep);

    public void all_SEXY_minus() => ChangeAmount(Food.Sexy, -LargeStep);

    // ---------------------------------------------------------------- strength

    public static int HP_N
    {
        get => s_amounts[Food.Strength.Type];
        set => s_amounts[Food.Strength.Type] = value;
    }

    public static long HP_price
    {
        get => s_foodPrices[Food.Strength.Type];
        set => s_foodPrices[Food.Strength.Type] = value;
    }

    public void HP_plus() => ChangeAmount(Food.Strength, 1);

    public void HP_minus() => ChangeAmount(Food.Strength, -1);

    public void all_HP_plus() => ChangeAmount(Food.Strength, LargeStep);

    public void all_HP_minus() => ChangeAmount(Food.Strength, -LargeStep);

    // ---------------------------------------------------------------- youth

    public static int AGE_N
    {
        get => s_amounts[Food.Youth.Type];
        set => s_amounts[Food.Youth.Type] = value;
    }

    public static long Age_price
    {
        get => s_foodPrices[Food.Youth.Type];
        set => s_foodPrices[Food.Youth.Type] = value;
    }

    public void AGE_plus() => ChangeAmount(Food.Youth, 1);

    public void AGE_minus() => ChangeAmount(Food.Youth, -1);

    public void all_AGE_plus() => ChangeAmount(Food.Youth, LargeStep);

    public void all_AGE_minus() => ChangeAmount(Food.Youth, -LargeStep);
}
