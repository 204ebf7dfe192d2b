namespace Lumora.Tests;

/// <summary>The same sums in the forms of all labels, for a language of each way to count.</summary>
public class MoneyWordsTest : GameTest
{
    static readonly Dictionary<string, Func<long, string>> s_forms = new()
    {
        ["in full"] = MoneyWords.InFull,
        ["in all units"] = MoneyWords.InAllUnits,
        ["price"] = MoneyWords.Price,
        ["rent"] = MoneyWords.Rent,
        ["budget"] = MoneyWords.Budget,
        ["tickets"] = MoneyWords.Tickets,
        ["concert's profit"] = MoneyWords.ConcertProfit,
        ["company's profit"] = MoneyWords.CompanyProfit,
    };

    [Theory]
    [InlineData("in full", -1_234_567, "-1,234,567원", "-1,234,567G")]
    [InlineData("in all units", 1_000_000_000_005, "1조 0억 0만 5원", "1T 0B 0M 0K 5G")]
    [InlineData("price", 1_000_000_005, "10억 0만 5원", "1B 0M 0K 5G")]
    [InlineData("price", -123_456_789, "-1억 2,345만 6,789원", "-123M 456K 789G")]
    [InlineData("price", 20_000_000_000_000_000, "20,000조원", "20,000,000BG")]
    [InlineData("rent", 1_000_000_000_000, "1조원", "1TG")]
    [InlineData("budget", 1_000_000_000_000, "1조원", "1,000BG")]
    [InlineData("budget", 70_000_000_000_000_000, "7경원", "70QG")]
    [InlineData("tickets", 999_999_999, "9억 9,999만 9,999원", "999M 999K 999G")]
    [InlineData("tickets", 1_000_000_000, "10억원", "1B")]
    [InlineData("tickets", 70_000_000_000_000_000, "7경", "70Q")]
    [InlineData("concert's profit", 1_000_000_000_000_000, "1,000조원", "1,000T")]
    [InlineData("concert's profit", 70_000_000_000_000_000, "7경", "70Q")]
    [InlineData("concert's profit", -12_500_000_000, "-125억원", "-12B 500MG")]
    [InlineData("concert's profit", -2_000_000_001_005, "-2조 0억 0만 1,005원", "-2,000B 0M 1KG")]
    [InlineData("company's profit", 9_999, "9,999", "9K 999G")]
    [InlineData("company's profit", 1_234_000_000_000, "1조 2,340억원", "1T 234B")]
    [InlineData("company's profit", 999_999_999_999_999_999, "999999999999999999원", "999999999999999999G")]
    public void Each_label_tells_a_sum_in_its_own_way(string form, long sum, string korean, string english)
    {
        setting_controll.Speak("1");
        Assert.Equal(korean, s_forms[form](sum));

        setting_controll.Speak("2");
        Assert.Equal(english, s_forms[form](sum));
    }
}
