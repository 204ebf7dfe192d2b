namespace Lumora;

/// <summary>The amount, the price and the four buttons of each food, by their names.</summary>
public partial class shop_controll
{
    /// <summary>So many steps the large buttons take at once.</summary>
    const int LargeStep = 10;

    // ---------------------------------------------------------------- cool

    public void COOL_plus() => ChangeAmount(Food.Cool, 1);

    public void COOL_minus() => ChangeAmount(Food.Cool, -1);

    public void all_COOL_plus() => ChangeAmount(Food.Cool, LargeStep);

    public void all_COOL_minus() => ChangeAmount(Food.Cool, -LargeStep);

    // ---------------------------------------------------------------- cute

    public void CUTE_plus() => ChangeAmount(Food.Cute, 1);

    public void CUTE_minus() => ChangeAmount(Food.Cute, -1);

    public void all_CUTE_plus() => ChangeAmount(Food.Cute, LargeStep);

    public void all_CUTE_minus() => ChangeAmount(Food.Cute, -LargeStep);

    // ---------------------------------------------------------------- pretty

    public void PRETTY_plus() => ChangeAmount(Food.Pretty, 1);

    public void PRETTY_minus() => ChangeAmount(Food.Pretty, -1);

    public void all_PRETTY_plus() => ChangeAmount(Food.Pretty, LargeStep);

    public void all_PRETTY_minus() => ChangeAmount(Food.Pretty, -LargeStep);

    // ---------------------------------------------------------------- sexy

    public void SEXY_plus() => ChangeAmount(Food.Sexy, 1);

    public void SEXY_minus() => ChangeAmount(Food.Sexy, -1);

    public void all_SEXY_plus() => ChangeAmount(Food.Sexy, LargeStep);

    public void all_SEXY_minus() => ChangeAmount(Food.Sexy, -LargeStep);

    // ---------------------------------------------------------------- strength

    public void HP_plus() => ChangeAmount(Food.Strength, 1);

    public void HP_minus() => ChangeAmount(Food.Strength, -1);

    public void all_HP_plus() => ChangeAmount(Food.Strength, LargeStep);

    public void all_HP_minus() => ChangeAmount(Food.Strength, -LargeStep);

    // ---------------------------------------------------------------- youth

    public void AGE_plus() => ChangeAmount(Food.Youth, 1);

    public void AGE_minus() => ChangeAmount(Food.Youth, -1);

    public void all_AGE_plus() => ChangeAmount(Food.Youth, LargeStep);

    public void all_AGE_minus() => ChangeAmount(Food.Youth, -LargeStep);
}
