namespace Lumora;

/// <summary>What the camera test makes of everybody's grade.</summary>
public static class Regrading
{
    /// <summary>
    /// So many of a hundred draws lead to this grade. Those beyond a grade's last chance change nothing.
    /// </summary>
    sealed record Chance(int Draws, int Grade);

    /// <summary>The entrant rises above so many fans, and falls below so many; null: never.</summary>
    sealed record Limits(long? Up, long? Down);

    /// <summary>Nobody moves into a letter that more than so many have had.</summary>
    const int CrowdedLetter = 6;

    const long MostFans = 180_000_000_000_000_000;

    const int P = ShowGrade.P,
        SS = ShowGrade.SS,
        S = ShowGrade.S,
        A = ShowGrade.A,
        B = ShowGrade.B,
        C = ShowGrade.C,
        D = ShowGrade.D,
        F = ShowGrade.F;

    static readonly Dictionary<int, Chance[]> s_chances = new()
    {
        [F] = [new(3, A), new(10, B), new(13, C), new(15, D)],
        [D] = [new(3, A), new(13, B), new(15, C), new(15, F)],
        [C] = [new(5, A), new(10, B), new(15, D), new(10, F)],
        [B] = [new(3, S), new(10, A), new(15, C), new(15, D), new(5, F)],
        [A] = [new(2, SS), new(2, S), new(10, B), new(10, C), new(10, D), new(5, F)],
        [S] = [new(2, P), new(5, SS), new(10, A), new(5, B), new(5, C), new(5, D), new(2, F)],
        [SS] = [new(2, P), new(10, S), new(10, A), new(5, B), new(5, C), new(5, D), new(2, F)],
        [P] = [new(2, SS), new(2, S), new(5, A), new(5, B), new(5, C), new(5, D), new(2, F)],
    };

    /// <summary>By the grade that the fans are worth: four fifths and one fifth of the way to the next one.</summary>
    static readonly Dictionary<int, Limits> s_limits = new()
    {
        [F] = new(Up: 800, Down: null),
        [D] = new(Up: 24_000, Down: 6_000),
        [C] = new(Up: 160_000, Down: 40_000),
        [B] = new(Up: 2_400_000, Down: 600_000),
        [A] = new(Up: 16_000_000, Down: 4_000_000),
        [S] = new(Up: 160_000_000, Down: 40_000_000),
        [SS] = new(Up: 1_600_000_000, Down: 400_000_000),
        [P] = new(Up: null, Down: MostFans),
    };

    /// <summary>How many of them have each letter, from S to F.</summary>
    public static int[] CountLetters(List<Contestant> roster) =>
        [.. ShowGrade.Letters.Select(letter => roster.Count(contestant => contestant.Letter == letter))];

    /// <summary>One draw decides. The letters are counted before the test.</summary>
    public static (int Grade, int Arrow) OfOther(Contestant other, int[] byLetter)
    {
        var draw = Dice.Int(0, 100);
        foreach (var chance in s_chances.GetValueOrDefault(other.Grade, []))
        {
            draw -= chance.Draws;
            if (draw >= 0)
                continue;

            var isCrowded = byLetter[ShowGrade.Row(chance.Grade)] > CrowdedLetter;
            return isCrowded ? Stay(other) : (chance.Grade, Arrow(other.Grade, chance.Grade));
        }

        return Stay(other);
    }

    /// <summary>The stronger ability may lift the entrant by one grade, the weaker one may cost one.</summary>
    public static (int Grade, int Arrow) OfEntrant(Contestant entrant, long fans, bool showedStrength)
    {
        if (ShowGrade.OfFans(fans) is not { } worth)
            return Stay(entrant);

        var moves = showedStrength ? fans > s_limits[worth].Up : fans < s_limits[worth].Down;
        var step = showedStrength ? -1 : 1;
        if (!moves || !ShowGrade.IsKnown(entrant.Grade + step))
            return Stay(entrant);

        return (entrant.Grade + step, Arrow(worth, worth + step));
    }

    static (int, int) Stay(Contestant contestant) => (contestant.Grade, pdu_RankChart.NoArrow);

    /// <summary>Among P, SS and S, which share a letter, there is none.</summary>
    static int Arrow(int from, int to)
    {
        if (ShowGrade.Row(from) == ShowGrade.Row(to))
            return pdu_RankChart.NoArrow;

        return to < from ? pdu_RankChart.Up : pdu_RankChart.Down;
    }
}
