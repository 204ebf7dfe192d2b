/*
 * Names the language numbers, which are kept as text, and groups the languages by script and by
 * date order.
 */
namespace Lumora;

/// <summary>The values of setting_controll.lang_int.</summary>
public static class LanguageCode
{
    public const string Korean = "1";
    public const string English = "2";
    public const string Portuguese = "3";
    public const string Japanese = "4";
    public const string SimplifiedChinese = "5";
    public const string TraditionalChinese = "6";
    public const string Thai = "7";
    public const string Spanish = "8";

    /// <summary>
    /// Reads lang_int at each call, so a change of language counts from the next question on.
    /// </summary>
    public static bool IsChinese => setting_controll.lang_int is SimplifiedChinese or TraditionalChinese;

    /// <summary>The player's language names the year before the month.</summary>
    public static bool PutsYearFirst => IsChinese || setting_controll.lang_int is Korean or Japanese;
}
