using System.Globalization;

namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public static partial class Joins
{
    /// <summary>A month of the calendar, as in "founded in July 2024".</summary>
    public static string Month(int year, int month) =>
        new DateTime(year, month, 1).ToString("Y", CultureInfo.GetCultureInfo(Language.Current.Culture));
}
