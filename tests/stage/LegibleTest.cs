using System.Globalization;

namespace Lumora.Tests;

public class LegibleTest : GameTest
{
    const double Number = -1_234_567.5;

    /// <summary>How a computer of that country writes it for the game, and by itself.</summary>
    static (string Game, string Own)[] Written(string country)
    {
        var game = Legible.Culture(country);
        var own = CultureInfo.GetCultureInfo(country);
        return
        [
            (Number.ToString("n1", game), Number.ToString("n1", own)),
            (Times("G", game), Times("G", own)),
            (Times("g", game), Times("g", own)),
        ];

        // both, since a country may have a word of its own for one of them only
        static string Times(string format, CultureInfo culture) =>
            new DateTime(2026, 3, 5, 7, 30, 0).ToString(format, culture)
            + " - "
            + new DateTime(2026, 3, 5, 19, 30, 0).ToString(format, culture);
    }

    [Fact]
    public void Every_country_can_read_its_numbers_and_dates_and_none_loses_its_own_signs()
    {
        int[] faceOrders = [2, 3, 7];
        var countries = CultureInfo.GetCultures(CultureTypes.AllCultures).Select(c => c.Name).ToArray();
        Assert.True(countries.Length > 700);

        foreach (var language in faceOrders)
        {
            Texts.Language = language;
            foreach (var country in countries)
            foreach (var (game, own) in Written(country))
            {
                Assert.True(Letters.Missing(game) == "", $"{country}: {game}");
                if (Letters.Missing(own) == "")
                    Assert.Equal(own, game);
            }
        }
    }

    [Fact]
    public void What_a_country_wrote_can_be_read_again()
    {
        var time = new DateTime(2026, 3, 5, 19, 30, 0);
        foreach (var country in CultureInfo.GetCultures(CultureTypes.AllCultures).Select(c => c.Name))
        {
            var culture = Legible.Culture(country);
            Assert.Equal(time, DateTime.Parse(time.ToString(culture), culture));
            Assert.Equal(Number, double.Parse(Number.ToString("n1", culture), culture));
            Assert.Equal(-12, int.Parse("-12", culture)); // as it is stored
            Assert.Equal(-12.5f, Stored.ParseFloat((-12.5f).ToString(CultureInfo.GetCultureInfo(country))));
        }
    }

    [Theory]
    [InlineData("ar-EG", "-1,234,567.5", "5/3/2026 19:30")]
    [InlineData("fa-IR", "−1,234,567.5", "1404/12/14 19:30")]
    [InlineData("he-IL", "-1,234,567.5", "5.3.2026 19:30")]
    [InlineData("ff-Adlm-SN", "-1,234,567.5", "5-3-2026 19:30")]
    [InlineData("fr-FR", "-1\u202F234\u202F567,5", "05/03/2026 19:30")]
    [InlineData("hi-IN", "-12,34,567.5", "5/3/2026 7:30 pm")]
    public void Signs_without_a_letter_become_plain_ones(string country, string number, string time)
    {
        var written = Written(country);
        Assert.Equal(number, written[0].Game);
        Assert.EndsWith(" - " + time, written[2].Game);
    }

    [Fact]
    public void An_era_without_letters_makes_the_date_a_plain_one()
    {
        const string Country = "ar-SA";
        var pattern = CultureInfo.GetCultureInfo(Country).DateTimeFormat.ShortDatePattern;
        Assert.SkipUnless(pattern.Contains('g'), "this system's data writes no era there");
        var written = Written(Country);
        Assert.Equal("-1,234,567.5", written[0].Game);
        Assert.EndsWith(" - 1447-09-16 19:30", written[2].Game);
    }
}
