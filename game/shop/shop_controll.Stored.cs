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

    /// <summary>A field: a new game wipes the key, and this keeps its value until the key is read again.</summary>
    public static int BUFF_HP;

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
        get => Store.Int("beverage_lv", 1);
        set => Store.Set("beverage_lv", value);
    }

    // ---------------------------------------------------------------- levels of the teachers

    public static int vocalT_lv
    {
        get => Store.Int("vocalT_lv");
        set => Store.Set("vocalT_lv", value);
    }

    public static int danceT_lv
    {
        get => Store.Int("danceT_lv");
        set => Store.Set("danceT_lv", value);
    }

    public static int enterT_lv
    {
        get => Store.Int("enterT_lv");
        set => Store.Set("enterT_lv", value);
    }

    public static int actingT_lv
    {
        get => Store.Int("actingT_lv");
        set => Store.Set("actingT_lv", value);
    }

    public static int lyrT_lv
    {
        get => Store.Int("lyrT_lv");
        set => Store.Set("lyrT_lv", value);
    }

    public static int comT_lv
    {
        get => Store.Int("comT_lv");
        set => Store.Set("comT_lv", value);
    }

    // ---------------------------------------------------------------- levels of the studios

    public static int officeS_lv
    {
        get => Store.Int("officeS_lv");
        set => Store.Set("officeS_lv", value);
    }

    public static int vocalS_lv
    {
        get => Store.Int("vocalS_lv");
        set => Store.Set("vocalS_lv", value);
    }

    public static int danceS_lv
    {
        get => Store.Int("danceS_lv");
        set => Store.Set("danceS_lv", value);
    }

    public static int enterS_lv
    {
        get => Store.Int("enterS_lv");
        set => Store.Set("enterS_lv", value);
    }

    public static int actingS_lv
    {
        get => Store.Int("actingS_lv");
        set => Store.Set("actingS_lv", value);
    }

    public static int lyrS_lv
    {
        get => Store.Int("lyrS_lv");
        set => Store.Set("lyrS_lv", value);
    }

    public static int comS_lv
    {
        get => Store.Int("comS_lv");
        set => Store.Set("comS_lv", value);
    }
}
