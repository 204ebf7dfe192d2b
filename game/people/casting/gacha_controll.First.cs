namespace Lumora;

/// <summary>The first casting of a game: three men and three women, mostly of grade F.</summary>
public partial class gacha_controll
{
    /// <summary>One of the six places: the ids among which it is drawn, and those that only luck puts there.</summary>
    sealed record FirstPlace(int[] Usual, int[] Lucky);

    /// <summary>The lucky ones who come with a roll below this, unless an earlier row has taken it.</summary>
    sealed record FirstLuck(float Below, int[] Lucky);

    static readonly FirstPlace[] s_firstPlaces =
    [
        new(Usual: [0, 1, 4], Lucky: [71]),
        new(Usual: [7, 8, 10], Lucky: [36]),
        new(Usual: [12, 13, 14], Lucky: [113]),
        new(Usual: [18, 20, 21], Lucky: [53]),
        new(Usual: [22, 23, 24, 25], Lucky: [137, 145]),
        new(Usual: [26, 27, 28, 29], Lucky: [109]),
    ];

    static readonly FirstLuck[] s_firstLuck =
    [
        new(Below: 39, Lucky: []),
        new(Below: 69, Lucky: [36]),
        new(Below: 89, Lucky: [36, 53]),
        new(Below: 99, Lucky: [71]),
        new(Below: 99.45f, Lucky: [109]),
        new(Below: 99.75f, Lucky: [113]),
        new(Below: 99.95f, Lucky: [137]),
        new(Below: float.MaxValue, Lucky: [145]),
    ];

    /// <summary>The sexes of the six.</summary>
    public static string[] TutoResult_Sex = ["", "", "", "", "", ""];

    /// <summary>Their grades, "F" to "SS".</summary>
    public static string[] TutoIdolRank = ["", "", "", "", "", ""];

    /// <summary>The roll that decided about the lucky ones.</summary>
    public static float TutoIdolPer;

    /// <summary>Which of the six is being welcomed.</summary>
    public static int tutoIdol_N;

    static void FirstCasting()
    {
        TutoIdolPer = Dice.Float(0, CastingMethod.FullRoll);
        var luck = s_firstLuck.First(row => TutoIdolPer < row.Below);
        foreach (var (number, place) in s_firstPlaces.Index())
        {
            var usual = place.Usual[Dice.Int(0, place.Usual.Length)];
            var who = new Character(place.Lucky.FirstOrDefault(id => luck.Lucky.Contains(id), usual));
            TutoTrainee[number] = who.Id;
            TutoIdolRank[number] = CastingGrade.Of(who).Letter;
            TutoResult_Sex[number] = who.Sex;
        }

        for (tutoIdol_N = 0; tutoIdol_N < s_firstPlaces.Length; tutoIdol_N++)
            CheckResult();
    }

    /// <summary>One of the six joins the roster, which is empty before them.</summary>
    public static void ResultIdolAdd_First()
    {
        GotoResult = true;
        Result_Numbers_i = TutoTrainee[tutoIdol_N];
        Enroll(Found);
        QuestCheck();
    }
}
