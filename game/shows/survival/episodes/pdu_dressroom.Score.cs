namespace Lumora;

/// <summary>What the team's abilities and things are worth on the stage.</summary>
public partial class pdu_dressroom
{
    const int PointsForAStep = 10;

    static readonly Stat[] s_abilities = [Stat.Sing, Stat.Dance, Stat.Write, Stat.Comp];

    /// <summary>Between what the abilities of another contestant lie, by the grade.</summary>
    static readonly Dictionary<int, (long From, long Until)> s_talents = new()
    {
        [ShowGrade.F] = (0, 1_000),
        [ShowGrade.D] = (100, 30_000),
        [ShowGrade.C] = (10_000, 200_000),
        [ShowGrade.B] = (100_000, 3_000_000),
        [ShowGrade.A] = (2_000_000, 20_000_000),
        [ShowGrade.S] = (10_000_000, 200_000_000),
        [ShowGrade.SS] = (100_000_000, 10_000_000_000),
        [ShowGrade.P] = (150_000_000, 10_000_000_000),
    };

    /// <summary>What the player's team brings to the stage.</summary>
    public static int MyAllPoint;

    /// <summary>
    /// The points of the abilities that count for it: the team's at first, the entrant's own once anything is changed.
    /// </summary>
    int vocal_p,
        dance_p,
        lyric_p,
        comp_p;

    Node[] grades,
        totals;

    static long[] EntrantsAbilities => [.. s_abilities.Select(ability => Season.Entrant?[ability] ?? 0)];

    static int[] Values(Catalogue kind, Stat concept) => s_values[(kind, concept)];

    /// <summary>What the things of the whole team add to a concept.</summary>
    static int Total(Stat concept) =>
        int.CreateSaturating(s_ids.Keys.SelectMany(kind => Values(kind, concept)).Sum(value => (long)value));

    // ---------------------------------------------------------------- abilities

    void SetAbilityRank()
    {
        var sums = EntrantsAbilities;
        foreach (var other in Pdu_MyTeam.Where(member => !member.IsEntrant))
        {
            for (var i = 0; i < sums.Length; i++)
                sums[i] = Stored.Sum(sums[i], DrawTalent(other.Grade), long.MaxValue);
        }

        long[] averages = [.. sums.Select(sum => Math.Max(0, sum) / Season.ColourTeamSize)];
        CountAbilities(averages);
        foreach (var (pill, average) in grades.Zip(averages))
        {
            pill.Text = Grade.OnOffer(average)!;
            Grade.Colour(pill, Grade.Least(pill.Text));
        }
    }

    static long DrawTalent(int grade)
    {
        if (!s_talents.TryGetValue(grade, out var talent))
            return 0;

        var (from, until) = talent;
        return until > int.MaxValue ? (long)Dice.Float(from, until) : Dice.Int((int)from, (int)until);
    }

    /// <summary>The room's ladder has no "P-": its "P" is the step after "SS+".</summary>
    static int GradePointsOf(long ability)
    {
        var lastSigned = Grade.Step(Grade.Least("SS+"));
        var step = ability >= Grade.Least("P+") ? lastSigned + 1 : Math.Clamp(Grade.Step(ability), 0, lastSigned);
        return step * PointsForAStep;
    }

    void CountAbilities(long[] abilities)
    {
        vocal_p = GradePointsOf(abilities[0]);
        dance_p = GradePointsOf(abilities[1]);
        lyric_p = GradePointsOf(abilities[2]);
        comp_p = GradePointsOf(abilities[3]);
    }

    int AveragePoints => (vocal_p + dance_p + lyric_p + comp_p) / s_abilities.Length;

    // ---------------------------------------------------------------- the score

    public void SetData()
    {
        var style = Stat.Concepts.Sum(concept => (long)Total(concept));
        MyAllPoint = int.CreateSaturating(style + AveragePoints);
        foreach (var (label, concept) in totals.Zip(Stat.Concepts))
            label.Text = $"{Total(concept):n0}";

        CountAbilities(EntrantsAbilities);
        var team = pdu_get_team.MyTeam;
        for (var member = 0; member < team.Count; member++)
            team[member] = team[member].Scored(ClothesPoints(member) + AbilityPoints(team[member]));
    }

    /// <summary>Special things count for the team only.</summary>
    static long ClothesPoints(int member) => Stat.Concepts.Sum(concept => (long)Values(Catalogue.Clo, concept)[member]);

    int AbilityPoints(Contestant member) =>
        member.IsEntrant ? AveragePoints : GradePoints.Of(member.Grade)?.Ability.PickOne() ?? 0;
}
