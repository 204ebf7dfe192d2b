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
        get => Store.Int(Drink.LevelKey, 1);
        set => Store.Set(Drink.LevelKey, value);
    }

    // ---------------------------------------------------------------- levels of the teachers

    public static int vocalT_lv
    {
        get => Store.Int(Studio.Vocal.TeacherKey);
        set => Store.Set(Studio.Vocal.TeacherKey, value);
    }

    public static int danceT_lv
    {
        get => Store.Int(Studio.Dance.TeacherKey);
        set => Store.Set(Studio.Dance.TeacherKey, value);
    }

    public static int enterT_lv
    {
        get => Store.Int(Studio.Variety.TeacherKey);
        set => Store.Set(Studio.Variety.TeacherKey, value);
    }

    public static int actingT_lv
    {
        get => Store.Int(Studio.Acting.TeacherKey);
        set => Store.Set(Studio.Acting.TeacherKey, value);
    }

    public static int lyrT_lv
    {
        get => Store.Int(Studio.Lyrics.TeacherKey);
        set => Store.Set(Studio.Lyrics.TeacherKey, value);
    }

    public static int comT_lv
    {
        get => Store.Int(Studio.Composing.TeacherKey);
        set => Store.Set(Studio.Composing.TeacherKey, value);
    }

    // ---------------------------------------------------------------- levels of the studios

    public static int officeS_lv
    {
        get => Store.Int(Studio.Lobby.LevelKey);
        set => Store.Set(Studio.Lobby.LevelKey, value);
    }

    public static int vocalS_lv
    {
        get => Store.Int(Studio.Vocal.LevelKey);
        set => Store.Set(Studio.Vocal.LevelKey, value);
    }

    public static int danceS_lv
    {
        get => Store.Int(Studio.Dance.LevelKey);
        set => Store.Set(Studio.Dance.LevelKey, value);
    }

    public static int enterS_lv
    {
        get => Store.Int(Studio.Variety.LevelKey);
        set => Store.Set(Studio.Variety.LevelKey, value);
    }

    public static int actingS_lv
    {
        get => Store.Int(Studio.Acting.LevelKey);
        set => Store.Set(Studio.Acting.LevelKey, value);
    }

    public static int lyrS_lv
    {
        get => Store.Int(Studio.Lyrics.LevelKey);
        set => Store.Set(Studio.Lyrics.LevelKey, value);
    }

    public static int comS_lv
    {
        get => Store.Int(Studio.Composing.LevelKey);
        set => Store.Set(Studio.Composing.LevelKey, value);
    }
}
