namespace Lumora;

/// <summary>The shop for teachers, studios, food, buffs and buildings.</summary>
public partial class shop_controll : Component
{
    public static int BUFF_EXP,
        BUFF_PROFIT,
        BUFF_SPEED,
        BUFF_AUTO,
        BUFF_HP,
        BUFF_AD;
    public static float ven_speed;
    public static int beverage_lv = 1,
        beverage_lv_hp;

    /// <summary>Levels of the teachers.</summary>
    public static int venT_lv,
        vocalT_lv,
        danceT_lv,
        enterT_lv,
        actingT_lv,
        lyrT_lv,
        comT_lv;

    /// <summary>Levels of the studios.</summary>
    public static int officeS_lv,
        vocalS_lv,
        danceS_lv,
        enterS_lv,
        actingS_lv,
        lyrS_lv,
        comS_lv;

    public static void playerpref_get_controll()
    {
        beverage_lv = Store.Int("beverage_lv", 1);
        venT_lv = Store.Int("venT_lv");
        vocalT_lv = Store.Int("vocalT_lv");
        danceT_lv = Store.Int("danceT_lv");
        enterT_lv = Store.Int("enterT_lv");
        actingT_lv = Store.Int("actingT_lv");
        lyrT_lv = Store.Int("lyrT_lv");
        comT_lv = Store.Int("comT_lv");
        officeS_lv = Store.Int("officeS_lv");
        vocalS_lv = Store.Int("vocalS_lv");
        danceS_lv = Store.Int("danceS_lv");
        enterS_lv = Store.Int("enterS_lv");
        actingS_lv = Store.Int("actingS_lv");
        lyrS_lv = Store.Int("lyrS_lv");
        comS_lv = Store.Int("comS_lv");
        training_controll.Reco_T_pt = Store.Float("Reco_T_pt", 1);
        training_controll.Prac_T_pt = Store.Float("Prac_T_pt", 1);
        training_controll.Vera_T_pt = Store.Float("Vera_T_pt", 1);
        training_controll.Act_T_pt = Store.Float("Act_T_pt", 1);
        training_controll.Write_T_pt = Store.Float("Write_T_pt", 1);
        training_controll.Comp_T_pt = Store.Float("Comp_T_pt", 1);
        MainPlayerprefs.LoadingGage = 9;
        MainPlayerprefs.SettingLoadingBAR();
    }

    /// <summary>The cash shop above it has closed: what was taken there counts from now on.</summary>
    public void StartFromCashshop() => playerpref_get_controll();
}
