/*
 * Pins the limits at which numbers of fans and abilities change their grade, badge and background,
 * and the way stored numbers are read and kept in range. The rows sit on both sides of a limit, so
 * moving a limit by one breaks a test. The last tests write through Character and read back either
 * the Store or the character.
 */
namespace Lumora.Tests;

public class GradeTest : GameTest
{
    /// <summary>
    /// A negative value has no grade, and the top grade has no upper end. A limit belongs to the
    /// higher grade: 19_999_999 is A+ and 20_000_000 is S-.
    /// </summary>
    [Theory]
    [InlineData(-1, null)]
    [InlineData(0, "F-")]
    [InlineData(99, "F-")]
    [InlineData(100, "F")]
    [InlineData(999, "F+")]
    [InlineData(1_000, "D-")]
    [InlineData(19_999_999, "A+")]
    [InlineData(20_000_000, "S-")]
    [InlineData(1_999_999_999, "SS+")]
    [InlineData(2_000_000_000, "P-")]
    [InlineData(99_999_999_999, "PP")]
    [InlineData(100_000_000_000, "PP+")]
    [InlineData(long.MaxValue, "PP+")]
    public void Abilities_have_27_steps(long value, string? grade) => Assert.Equal(grade, Grade.Of(value));

    [Fact]
    public void Some_screens_know_fewer_steps()
    {
        // On offer everything from 10_000_000_000 is P, while casting already says P below that
        // and P+ from there on.
        Assert.Equal(
            ["SS+", "SS+", "P", "P"],
            new[] { 1_999_999_999, 9_999_999_999, 10_000_000_000, long.MaxValue }.Select(Grade.OnOffer)
        );
        Assert.Equal(["P", "P+", "P+"], new[] { 9_999_999_999, 10_000_000_000, long.MaxValue }.Select(Grade.OfCasting));
    }

    /// <summary>
    /// The last number is what is missing to the next letter, not to the next sign: 100 fans need
    /// 900 more to reach 1_000. At the top it is 0.
    /// </summary>
    [Theory]
    [InlineData(0, "icon_102", "icon_104_1", "_59_f", 1_000)]
    [InlineData(999, "icon_102", "icon_104", "_59_f", 1)]
    [InlineData(100, "icon_102", "", "_59_f", 900)]
    [InlineData(20_000_000, "Animation/S_mark", "icon_104_1", "Animation/MnGrp_thumnail_backImg_S", 180_000_000)]
    [InlineData(200_000_000, "Animation/SS_mark", "icon_103_1", "Animation/MnGrp_thumnail_backImg_SS", 1_800_000_000)]
    [InlineData(
        20_000_000_000,
        "Animation/PP_mark",
        "icon_103_1",
        "Animation/MnGrp_thumnail_backImg_P",
        30_000_000_000
    )]
    [InlineData((long)50e9f, "Animation/PP_mark", "", "Animation/MnGrp_thumnail_backImg_P", 50_000_000_000)]
    [InlineData((long)100e9f, "Animation/PP_mark", "icon_103", "Animation/MnGrp_thumnail_backImg_P", 0)]
    public void Fans_have_a_badge_with_a_sign_and_a_background(
        long fans,
        string badge,
        string sign,
        string back,
        long missing
    )
    {
        Node b = new(),
            s = new(),
            i = new();
        Grade.Badge(b, s, fans);
        Grade.Back(i, fans, Grade.Portrait);
        // Reads what a player would see: nothing at alpha 0, the animation if one is running, else
        // the sprite.
        string Seen(Node n) => n.Alpha == 0 ? "" : (n.Animated ? n.Animation ?? n.Sprite : n.Sprite)!;
        Assert.Equal((badge, sign, back, missing), (Seen(b), Seen(s), Seen(i), Grade.Missing(fans)));
        Grade.Badge(b, s, -1);
        Grade.Back(i, -1, Grade.Portrait);
        Assert.Equal((badge, back), (Seen(b), Seen(i))); // below 0 all stays as it is
        // The nodes are used again, so an animated badge has to give way to a plain sprite.
        Grade.Badge(b, s, 5_000);
        Grade.Back(i, 5_000, Grade.Portrait);
        Assert.Equal(("icon_101", "", "_59_d"), (Seen(b), Seen(s), Seen(i)));
    }

    /// <summary>
    /// The text goes through a float, whose steps are 8 wide near 123456789, hence 123_456_792.
    /// Fractions are cut towards zero, an overflow gives long.MinValue and an empty text 0.
    /// </summary>
    [Theory]
    [InlineData("123456789", 123_456_792)]
    [InlineData("19999999", 20_000_000)]
    [InlineData("12.9", 12)]
    [InlineData("-1.5", -1)]
    [InlineData("1e30", long.MinValue)]
    [InlineData("", 0)]
    public void Fans_are_counted_like_floats(string stored, long fans) =>
        Assert.Equal(fans, Stored.ParseRounded(stored));

    /// <summary>
    /// Too much is cut to the upper limit, but too little becomes 0; -1_000 is the lowest value
    /// that is kept.
    /// </summary>
    [Theory]
    [InlineData(1_000_000_000_000_000_000, "900000000000000000")]
    [InlineData(Stored.Most, "900000000000000000")]
    [InlineData(-1_001, "0")]
    [InlineData(-1_000, "-1000")]
    public void A_stat_out_of_range_is_repaired(long stored, string kept)
    {
        var who = new Character(3);
        who[Stat.Sing] = stored;
        who.Repair(Stat.Sing);
        Assert.Equal(kept, Store.Text("Char_N_3_sing"));
    }

    [Fact]
    public void Numbers_stay_in_their_range()
    {
        var who = new Character(3);
        who[Stat.Sing] = Stored.Most;
        // A plain addition would wrap round to a negative number here.
        who.Add(Stat.Sing, long.MaxValue);
        Assert.Equal(Stored.Most, who[Stat.Sing]);
        Assert.Equal(-5, Stored.Sum(-10, 5));
    }
}
