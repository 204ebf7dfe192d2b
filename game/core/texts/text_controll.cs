using System.Globalization;

namespace Lumora;

/// <summary>The player's language: the device's own at the first start, later the one chosen in the settings.</summary>
public partial class text_controll : Component
{
    // How far the loading gauge has come with each step, in percent.
    const int LanguageSettled = 50;
    const int MoneySignSet = 60;
    const int TextsChanged = 70;
    const int Finished = 100;

    public static readonly TextTable data = new("langua1");
    public static readonly TextTable data_talk = new("langua2");
    public static readonly TextTable data_downtown = new("lang_DownTown");

    /// <summary>Stands behind an amount of money.</summary>
    public static string G_text = "G";

    protected override void Created()
    {
        // Numbers and dates are written as the device writes them.
        CultureInfo.CurrentCulture = Device.Now.Culture;

        SetLang_Int();
        InitThaiCalendarCrashFix();
        InitArabicCalendarCrashFix();
    }

    /// <summary>Settles the language of a new player and replaces a code that does not exist.</summary>
    public static void SetLang_Int()
    {
        var code = Store.Text(Language.Key);
        if (code == "")
            Store.Set(Language.Key, DeviceLanguage().ToString());
        else if (Stored.Parse(code) > Language.All.Count)
            Store.Set(Language.Key, Language.English.ToString());

        setlang();
    }

    static Language DeviceLanguage()
    {
        var letters = Device.Now.Language.Split('-', '_')[0];
        return Language.All.FirstOrDefault(language => language.OnDevice == letters) ?? Language.English;
    }

    public static void setlang()
    {
        MainPlayerprefs.Gauge(LanguageSettled);
        G_text_controll();
        change_lang();
        CustomProcess();
    }

    /// <summary>Takes the stored language and its currency sign. All labels with a table row follow at once.</summary>
    public static void G_text_controll()
    {
        FollowStoredLanguage();
        MainPlayerprefs.Gauge(MoneySignSet);
    }

    public static void change_lang() => MainPlayerprefs.Gauge(TextsChanged);

    /// <summary>
    /// Panels call this or <see cref="CustomProcess_2"/> when they open; the language buttons, after storing another
    /// code. The faces of the letters are chosen by the stage.
    /// </summary>
    public static void CustomProcess()
    {
        FollowStoredLanguage();
        MainPlayerprefs.Gauge(Finished);
    }

    public static void CustomProcess_2() => FollowStoredLanguage();

    static void FollowStoredLanguage()
    {
        var language = Language.Parse(setting_controll.lang_int);
        G_text = language.MoneySign;
        Texts.Language = language.Code;
    }

    /// <summary>The calendar of the country needs no preparation here; the log tells which it is.</summary>
    static void InitThaiCalendarCrashFix() =>
        Log.Write("CurrentCulture.strTwoLetterISOLanguage", CultureInfo.CurrentCulture.TwoLetterISOLanguageName);

    static void InitArabicCalendarCrashFix() => InitThaiCalendarCrashFix();
}
