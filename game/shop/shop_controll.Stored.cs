namespace Lumora;

public partial class shop_controll
{
    // ---------------------------------------------------------------- buffs: 1 once they have been bought

    public static int BUFF_EXP
    {
        get => Boost.Exp.Flag;
        set => Boost.Exp.Flag = value;
    }

    public static int BUFF_PROFIT
    {
        get => Boost.Profit.Flag;
        set => Boost.Profit.Flag = value;
    }

    public static int BUFF_SPEED
    {
        get => Boost.Speed.Flag;
        set => Boost.Speed.Flag = value;
    }

    public static int BUFF_AUTO
    {
        get => Boost.Auto.Flag;
        set => Boost.Auto.Flag = value;
    }

    /// <summary>What a new game has just wiped; null once the title is left.</summary>
    public static int? LastBodyguard;

    public static int BUFF_HP
    {
        get => LastBodyguard ?? Boost.Bodyguard.Flag;
        set => Boost.Bodyguard.Flag = value;
    }

    public static int BUFF_AD
    {
        get => Boost.NoBanner.Flag;
        set => Boost.NoBanner.Flag = value;
    }

    /// <summary>1 once the emerald tree is owned.</summary>
    public static int em_tree_int
    {
        get => Boost.EmeraldTree.Flag;
        set => Boost.EmeraldTree.Flag = value;
    }

    // ---------------------------------------------------------------- van and drinks

    /// <summary>The level of the van.</summary>
    public static int venT_lv
    {
        get => Store.Int("venT_lv");
        set => Store.Set("venT_lv", value);
    }

    /// <summary>By how many percent the van shortens every waiting time.</summary>
    public static float ven_speed
    {
        get => Store.Float("ven_speed");
        set => Store.Set("ven_speed", value);
    }

    public static int beverage_lv
    {
        get => Store.Int(Drink.LevelKey, 1);
        set => Store.Set(Drink.LevelKey, value);
    }
}
