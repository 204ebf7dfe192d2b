namespace Lumora;

/// <summary>The shop for teachers, studios, food, buffs and buildings.</summary>
public partial class shop_controll : Component
{
    /// <summary>How far the loading bar is once the shop is ready.</summary>
    const int LoadingStep = 9;

    /// <summary>The strength that one drink gives.</summary>
    public static int beverage_lv_hp;

    /// <summary>The shop's step of the start. Its levels need no loading: they are read from the store.</summary>
    public static void playerpref_get_controll()
    {
        MainPlayerprefs.LoadingGage = LoadingStep;
        MainPlayerprefs.SettingLoadingBAR();
    }

    /// <summary>The cash shop above it has closed: what was taken there counts from now on.</summary>
    public void StartFromCashshop() => playerpref_get_controll();
}
