namespace Lumora;

/// <summary>What an outcome does to one idol.</summary>
/// <param name="Row">The words behind the name in the summary, like "'s passion rose"; null: it is not told.</param>
/// <param name="Apply">Does it, and gives the amount as the summary tells it.</param>
public sealed record Change(int? Row, Func<Character, string> Apply, string Amount = "")
{
    const int FansRoseRow = 877;
    const int FansDroppedRow = 860;
    const int PassionRoseRow = 889;
    const int PassionDroppedRow = 863;
    const int StrengthRoseRow = 918;
    const int StrengthDroppedRow = 890;

    const int MostLuckyPercent = 10;

    /// <summary>A count of fans below this is broken, and begins anew.</summary>
    const long LeastFans = -10_000;

    public static Change Fans(int percent) =>
        Fixed(
            percent > 0 ? FansRoseRow : FansDroppedRow,
            Signed(percent) + "%",
            idol => SetFans(idol, idol.Fans * Factor(percent))
        );

    /// <summary>The same, counted with more digits than a float has.</summary>
    public static Change FansExactly(int percent) =>
        Fixed(FansRoseRow, Signed(percent) + "%", idol => SetFans(idol, (float)idol.Fans * ((100 + percent) / 100d)));

    /// <summary>Everybody draws one to ten percent.</summary>
    public static Change LuckyFans() => new(FansRoseRow, WinLuckyFans, Amount: "+0%");

    public static Change Passion(int points) =>
        points > 0
            ? Fixed(
                PassionRoseRow,
                Signed(points),
                idol => idol.Passion = MathF.Min(Character.FullPassion, idol.Passion + points)
            )
            : Fixed(PassionDroppedRow, Signed(points), idol => idol.Passion = MathF.Max(0, idol.Passion + points));

    public static Change PassionShare(int percent) =>
        Fixed(
            PassionDroppedRow,
            Signed(percent) + "%",
            idol => idol.Passion = MathF.Max(0, idol.Passion * Factor(percent))
        );

    public static Change PassionBackTo(float passion) => Fixed(row: null, "", idol => idol.Passion = passion);

    public static Change StrengthShare(int percent) =>
        Fixed(StrengthDroppedRow, Signed(percent) + "%", idol => idol.HP = MathF.Max(0, idol.HP * Factor(percent)));

    /// <summary>A share of the full strength comes back, even beyond it.</summary>
    public static Change Rest(int percent) =>
        Fixed(StrengthRoseRow, Signed(percent) + "%", idol => Recover(idol, percent / 100f));

    static Change Fixed(int? row, string amount, Action<Character> apply) =>
        new(
            row,
            idol =>
            {
                apply(idol);
                return amount;
            },
            amount
        );

    static float Factor(int percent) => (100 + percent) / 100f;

    static string Signed(int number) => number > 0 ? "+" + number : "-" + -number;

    static string WinLuckyFans(Character idol)
    {
        var percent = Dice.Int(0, MostLuckyPercent) + 1;
        SetFans(idol, idol.Fans * (1 + percent / 100f));
        return Signed(percent) + "%";
    }

    static void SetFans(Character idol, double fans)
    {
        var whole = long.CreateSaturating(fans);
        idol.Fans = whole < LeastFans ? 0 : Math.Min(whole, Stored.Most);
    }

    static void Recover(Character idol, float share)
    {
        idol.HP += share * idol.MaxHP;
        foreach (var figure in setIdolsinOffice.OnView?.Figures ?? [])
            figure.SettingHPrefs();
    }
}
