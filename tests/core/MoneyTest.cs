namespace Lumora.Tests;

public class MoneyTest : GameTest
{
    Node _bar = null!;

    /// <summary>The purse alone, started on what the store holds.</summary>
    void Start(string language = "2")
    {
        Store.Set("lang_int", language);
        _bar = Scene.Root.Add(
            Templates.Make(
                Templates.Parse(
                    """
                    <panel name="Money_panel" controller="Money_controll">
                      <picture name="no_money"/><label name="MMoney_text" field="living_p2"/><label name="alone_P2"/><label name="idol_P2"/><panel name="dont_have_money_obj"><label name="dont_have_money_text"/></panel>
                    </panel>
                    """,
                    "test"
                )
            )
        );
        Scene.Settle();
    }

    string Money => _bar.Find("MMoney_text")!.Text;

    [Theory]
    [InlineData("1", 0, "0원")]
    [InlineData("1", 9_999, "9,999원")]
    [InlineData("1", -9_999, "-9,999원")]
    [InlineData("1", 10_000, "1만원")]
    [InlineData("1", 10_001, "1만 1원")]
    [InlineData("1", 123_456_789, "1억 2,345만 6,789원")]
    [InlineData("1", 100_000_001, "1억 0만 1원")]
    [InlineData("1", 1_000_100_000_000, "1조 1억원")]
    [InlineData("1", 10_000_000_100_000_000, "1경 0조 1억원")]
    [InlineData("1", -100_000_000, "-1억원")]
    [InlineData("1", 7_999_999_999_999_999_999, "799경 9,999조 9,999억 9,999만 9,999원")]
    [InlineData("1", -2_000_000_000_000_000_000, "-99경 9,999조 9,999억 9,999만원")]
    [InlineData("4", 20_000, "2萬円")]
    [InlineData("5", 1_234_567, "123萬 4,567G")]
    [InlineData("2", 999, "999G")]
    [InlineData("7", 1_000, "1KG")]
    [InlineData("2", 1_234_567, "1M 234K 567G")]
    [InlineData("2", 1_000_100_000_000, "1T 0B 100MG")]
    [InlineData("2", 12_345_678_901_234_567, "12Q 345T 678B 901M 234K 567G")]
    [InlineData("2", 1_000_000_000_000_000_000, "1,000QG")]
    [InlineData("2", -999_999_999_999_999_999, "-999Q 999T 999B 999M 999KG")]
    [InlineData("2", long.MaxValue, "MAX")]
    public void Money_is_written_as_the_language_counts(string language, long amount, string text)
    {
        Start(language);
        Money_controll.living = amount;
        Money_controll.G_controll();
        Assert.Equal(text, Money);
        Assert.Equal(
            Math.Clamp(amount, -999_999_999_999_999_999, 8_000_000_000_000_000_000).ToString(),
            Store.Text("living_text")
        );
    }

    [Theory]
    [InlineData("", 0, "0G")]
    [InlineData("-1000000000", -1_000_000_000, "-1BG")]
    [InlineData("-1000000001", 0, "0")]
    [InlineData("12 apples", 0, "0G")]
    public void The_start_reads_what_was_kept_and_forgives_a_great_debt(string kept, long amount, string text)
    {
        Store.Set("living_text", kept);
        Store.Set("alone", -3);
        Start();
        Assert.Equal((amount, text, "-3"), (Money_controll.living, Money, _bar.Find("alone_P2")!.Text));
        Assert.Equal(amount.ToString(), Store.Text("living_text"));
        Assert.Equal(kept.Contains("apples"), Lines.Exists(l => l.Contains(kept) && kept != ""));
        Assert.Equal(kept.StartsWith('-') ? 1 : 0, _bar.Find("no_money")!.Alpha); // until money moves
    }

    [Fact]
    public void A_debt_is_kept_alike_where_the_minus_sign_is_another()
    {
        System.Globalization.CultureInfo.CurrentCulture = new("sv-SE");
        Store.Set("living_text", "-500");
        Start();
        Assert.Equal((-500L, "-500"), (Money_controll.living, Store.Text("living_text")));
    }

    [Fact]
    public void The_banner_shows_for_two_seconds()
    {
        Start();
        var banner = _bar.Find("dont_have_money_obj")!;
        Assert.False(banner.Shown);
        _bar.Get<Money_controll>()!.set_dont_money_true();
        Assert.Equal((true, "Not enough money!"), (banner.Shown, banner.Text));
        Wait(1.9);
        Assert.True(banner.Shown);
        Wait(.2);
        Assert.False(banner.Shown);
    }
}
