using System.Globalization;

namespace Lumora;

/// <summary>The player's language: the device's own at the first start, later the one chosen in the settings.</summary>
public partial class text_controll : Component
{
    public static readonly TextTable data = new("langua1"),
        data_talk = new("langua2"),
        data_produname = new("langua_Produ_name"),
        data_downtown = new("lang_DownTown");

    /// <summary>Stands behind an amount of money.</summary>
    public static string G_text = "G";

    protected override void Created()
    {
        CultureInfo.CurrentCulture = Device.Now.Culture; // how numbers and dates are written
        SetLang_Int();
        InitThaiCalendarCrashFix();
        InitArabicCalendarCrashFix();
    }

    /// <summary>Settles the language of a new player and mends a code that does not exist.</summary>
    public static void SetLang_Int()
    {
        var code = Store.Text("lang_int");
        if (code == "")
            Store.Set(
                "lang_int",
                Device.Now.Language.Split('-', '_')[0] switch
                {
                    "ko" => "1",
                    "pt" => "3",
                    "ja" => "4",
                    "th" => "7",
                    "es" => "8",
                    _ => "2",
                }
            );
        else if (int.TryParse(code, out var number) && number >= 9)
            Store.Set("lang_int", "2");
        setlang();
    }

    public static void setlang()
    {
        Gauge(50);
        G_text_controll();
        change_lang();
        CustomProcess();
    }

    /// <summary>Takes the stored language, and with it the currency sign. All labels with a table row follow at once.</summary>
    public static void G_text_controll()
    {
        Follow();
        Gauge(60);
    }

    public static void change_lang() => Gauge(70);

    /// <summary>Panels call one of these when they open; the language buttons, after storing another code. Faces are chosen by the stage.</summary>
    public static void CustomProcess()
    {
        Follow();
        Gauge(100);
    }

    public static void CustomProcess_2() => Follow();

    static void Follow()
    {
        var code = setting_controll.lang_int = Store.Text("lang_int");
        G_text = code switch
        {
            "1" => "원",
            "4" => "円",
            _ => "G",
        };
        Texts.Language = int.TryParse(code, out var number) && number is >= 1 and <= 8 ? number : 2;
    }

    static void Gauge(int value)
    {
        MainPlayerprefs.LoadingGage = value;
        MainPlayerprefs.SettingLoadingBAR();
    }

    /// <summary>Dates are written in the calendar of the country, which needs no preparation here; the log tells which it is.</summary>
    static void InitThaiCalendarCrashFix() =>
        Log.Write("CurrentCulture.strTwoLetterISOLanguage", CultureInfo.CurrentCulture.TwoLetterISOLanguageName);

    static void InitArabicCalendarCrashFix() => InitThaiCalendarCrashFix();
}
