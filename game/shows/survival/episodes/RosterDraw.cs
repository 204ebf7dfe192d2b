namespace Lumora;

/// <summary>Makes up the names and grades of a season's contestants, by their seats.</summary>
static class RosterDraw
{
    /// <summary>How many may have a grade.</summary>
    sealed record Quota(int Grade, int Least, int Most);

    /// <summary>
    /// A boys' season begins with the seven members of a guest group, whose names are the first rows.
    /// </summary>
    public const int GuestSeats = 7;

    const string NameTable = "langua_Produ_name";
    const int FirstGirlsRow = 37;
    const int NameRows = 74;

    /// <summary>After so many draws the language is taken to have too few names.</summary>
    const int MostNameDraws = 5_000;

    const int NoGrade = 0;

    static readonly Quota[] s_quotas =
    [
        new(ShowGrade.F, 3, 7),
        new(ShowGrade.D, 3, 7),
        new(ShowGrade.C, 2, 7),
        new(ShowGrade.B, 1, 7),
        new(ShowGrade.A, 1, 6),
        new(ShowGrade.S, 1, 2),
        new(ShowGrade.SS, 0, 1),
        new(ShowGrade.P, 0, 1),
    ];

    // ---------------------------------------------------------------- names

    public static List<string> Names(bool forBoys)
    {
        var (first, end) = forBoys ? (GuestSeats, FirstGirlsRow) : (FirstGirlsRow, NameRows);
        List<string> names = [];

        void Offer(int row, int language)
        {
            var name = Texts.Get(NameTable, $"{row}", language);
            if (names.Count < Season.Seats && name != "" && !names.Contains(name))
                names.Add(name);
        }

        for (var row = 0; forBoys && row < GuestSeats; row++)
            Offer(row, Texts.Language);

        for (var draws = 0; names.Count < Season.Seats && draws < MostNameDraws; draws++)
            Offer(Dice.Int(first, end), Texts.Language);

        for (var row = first; row < end; row++)
            Offer(row, Language.English.Code);

        return names;
    }

    // ---------------------------------------------------------------- grades

    /// <summary>Seat 0 is kept for the best: it gets what is left when all grades up to S are given.</summary>
    public static int[] Grades()
    {
        var counts = Counts();
        Log.Write(nameof(pdu_opening), "SetRanking" + string.Join('/', counts));

        var grades = new int[Season.Seats];
        foreach (var (quota, count) in s_quotas.Zip(counts))
        {
            for (var i = 0; i < count; i++)
                grades[SeatFor(quota.Grade, grades)] = quota.Grade;
        }

        return grades;
    }

    static int[] Counts()
    {
        while (true)
        {
            int[] counts = [.. s_quotas.Select(quota => ShowDraws.Between(quota.Least, quota.Most))];
            if (counts.Sum() == Season.Seats)
                return counts;
        }
    }

    static int SeatFor(int grade, int[] grades)
    {
        var onlyFirstIsFree = Array.LastIndexOf(grades, NoGrade) == 0;
        if (grade < ShowGrade.S || onlyFirstIsFree)
            return Array.IndexOf(grades, NoGrade);

        while (true)
        {
            var seat = Dice.Int(0, Season.Seats);
            if (seat != 0 && grades[seat] == NoGrade)
                return seat;
        }
    }
}
