namespace Lumora;

/// <summary>
/// The season of the survival show: who takes part, how far it has come, what one month leaves for the next.
/// </summary>
public static class Season
{
    public const int Seats = 35;

    /// <summary>In the style battle.</summary>
    public const int MostInStyleTeam = 9;

    /// <summary>On the colour-team stage.</summary>
    public const int ColourTeamSize = 3;

    /// <summary>A debut ends with the last of so many months; those before it are paid.</summary>
    public const int DebutMonths = 6;

    /// <summary>The show's months; each has one episode.</summary>
    public const int OpeningMonth = 0,
        CenterMonth = 1,
        StyleMonth = 2,
        TeamMonth = 3,
        FinalMonth = 4;

    /// <summary>What <see cref="Kind"/> can be.</summary>
    public const int Girls = 1,
        Boys = 2;

    /// <summary>So many stay after the ranking of a month.</summary>
    public static int Survivors(int month) =>
        month switch
        {
            StyleMonth => 21,
            TeamMonth => 13,
            FinalMonth => 7,
            _ => Seats,
        };

    // ---------------------------------------------------------------- which season, and how far

    /// <summary>Counts from 1. Girls and boys have their seasons by turns.</summary>
    public static int Number
    {
        get => Store.Int("produ_static_int", 1);
        set => Store.Set("produ_static_int", value);
    }

    /// <summary>Whose turn it is: the contestants' names and heads follow it.</summary>
    public static bool IsForBoys => Number % 2 == 0;

    /// <summary>Whose season it was when the hub was opened last: the set and the costumes follow it.</summary>
    public static int Kind
    {
        get => Store.Int("pdu_N", Girls);
        set => Store.Set("pdu_N", value);
    }

    public static bool HasBoysLook => Kind == Boys;

    /// <summary>A picture of the set in the season's colours: Art("pdu_22_").</summary>
    public static string Art(string name) => $"broadcasting/{name}{(HasBoysLook ? Boys : Girls)}";

    /// <summary>The month whose episode comes next. The opening's is also that of no show at all.</summary>
    public static int Month
    {
        get => Store.Int("pdu_month_int");
        set => Store.Set("pdu_month_int", value);
    }

    /// <summary>An episode has begun and not ended: the next start plays it again.</summary>
    public static bool IsOnAir
    {
        get => Store.Int("pdu_finish") == 1;
        set => Store.Set("pdu_finish", value ? 1 : 0);
    }

    // ---------------------------------------------------------------- the player's trainee

    public static Character? Entrant
    {
        get => Character.Parse(Store.Text("Produ_selectTR_N"));
        set => Store.Set("Produ_selectTR_N", value?.ToString() ?? "");
    }

    /// <summary>In the player's language. The show knows no stage names.</summary>
    public static string EntrantName => Entrant?.RealName ?? "";

    /// <summary>The name as the opening wrote it down.</summary>
    public static string EnrolledName
    {
        get => Store.Text("PduMyTR_Name");
        set => Store.Set("PduMyTR_Name", value);
    }

    /// <summary>The grade with which the season began.</summary>
    public static int EnrolledGrade
    {
        get => Store.Int("PduMyTR_Rank");
        set => Store.Set("PduMyTR_Rank", value);
    }

    const string PointsOfMonth = "Pdu_MonthPoints";

    /// <summary>The entrant's show points. They are in memory until <see cref="KeepPoints"/>.</summary>
    public static int Points
    {
        get => pdu_firstmeet.bonus_point;
        set => pdu_firstmeet.bonus_point = value;
    }

    /// <summary>Those with which the next start goes on.</summary>
    public static int KeptPoints
    {
        get => Store.Int("bonus_point");
        set => Store.Set("bonus_point", value);
    }

    public static void AddPoints(long more) => Points = (int)Stored.Sum(Points, more, int.MaxValue);

    public static void LoadPoints() => Points = KeptPoints;

    /// <summary>The month is over; the next one begins with these.</summary>
    public static void KeepPoints()
    {
        KeptPoints = Points;
        Store.Delete(PointsOfMonth);
    }

    /// <summary>Keeps them before the month is over. What it began with is put aside.</summary>
    public static void KeepPointsEarly()
    {
        if (!Store.Has(PointsOfMonth))
            Store.Set(PointsOfMonth, KeptPoints);

        KeptPoints = Points;
    }

    /// <summary>The month was broken off and begins again, with as many points as the first time.</summary>
    public static void TakeBackPoints()
    {
        Points = Store.Int(PointsOfMonth, KeptPoints);
        KeepPoints();
    }

    // ---------------------------------------------------------------- the contestants

    /// <summary>All of them by their seats, with the grades of the opening.</summary>
    public static List<Contestant> Roster => [.. Enumerable.Range(0, Seats).Select(OnSeat)];

    public static Contestant OnSeat(int seat) =>
        new(Store.Int("PduData_Rank_" + seat), Store.Int("PduData_Number_" + seat), Store.Text("PduData_Name_" + seat));

    /// <summary>The entrant's entry. Where a list has lost it, one that shows the same trainee.</summary>
    public static Contestant EntrantAmong(List<Contestant> contestants) =>
        contestants.Find(contestant => contestant.IsEntrant) ?? new(EnrolledGrade, Seat: 0, Name: "");

    public static void Enrol(Contestant contestant)
    {
        Store.Set("PduData_Number_" + contestant.Seat, contestant.Seat);
        Store.Set("PduData_Name_" + contestant.Seat, contestant.Name);
        Store.Set("PduData_Rank_" + contestant.Seat, contestant.Grade);
    }

    public static void ForgetRoster()
    {
        for (var seat = 0; seat < Seats; seat++)
        {
            Store.Delete("PduData_Number_" + seat);
            Store.Delete("PduData_Name_" + seat);
            Store.Delete("PduData_Rank_" + seat);
        }
    }

    /// <summary>The first places of the last ranking, the best first.</summary>
    public static List<Contestant> Ranking(int places) => Read("Pdu_Rank_Info_", places);

    /// <summary>A shorter ranking leaves the places behind it as they were.</summary>
    public static void KeepRanking(IEnumerable<Contestant> ranking) => Write("Pdu_Rank_Info_", ranking);

    /// <summary>The seat of the center, when that is not the entrant.</summary>
    public static int? OtherCenter
    {
        get => int.TryParse(Store.Text("OtherCenterNumber"), out var seat) ? seat : null;
        set => Store.Set("OtherCenterNumber", value == null ? "" : Stored.Write(value.Value));
    }

    /// <summary>The entrant's team of the colour-team stage, its leader first.</summary>
    public static List<Contestant> MyTeam
    {
        get => Read("Pdu_MyteamInfo_", ColourTeamSize);
        set => Write("Pdu_MyteamInfo_", value);
    }

    // ---------------------------------------------------------------- the teams of the style battle

    /// <summary>The team of a concept.</summary>
    public static List<Contestant> StyleTeam(Stat concept) =>
        Read(concept + "_team", Math.Clamp(StyleTeamSize(concept), 0, MostInStyleTeam));

    public static void JoinStyleTeam(Stat concept, int slot, Contestant member) =>
        Store.Set($"{concept}_team{slot}", member.ToString());

    public static int StyleTeamSize(Stat concept) => Store.Int(concept.Key + "_p");

    public static void SetStyleTeamSize(Stat concept, int size) => Store.Set(concept.Key + "_p", size);

    // ---------------------------------------------------------------- after the last ranking

    /// <summary>
    /// The place with which the entrant's season has ended, until the manager has talked about it; else 0.
    /// </summary>
    public static int FinalPlace
    {
        get => Store.Int("Pdu_FinalPlace");
        set => Store.Set("Pdu_FinalPlace", value);
    }

    /// <summary>How long the debut with the show's group still lasts.</summary>
    public static int DebutMonthsLeft
    {
        get => Store.Int("Pdu_NowDebut");
        set => Store.Set("Pdu_NowDebut", value);
    }

    /// <summary>The last of the player's trainees to have won a debut.</summary>
    public static Character? Debutant
    {
        get => Character.Parse(Store.Text("Pdu_NowDebut_N"));
        set => Store.Set("Pdu_NowDebut_N", value?.ToString() ?? "");
    }

    // ---------------------------------------------------------------- lists

    static List<Contestant> Read(string list, int count) =>
        [.. Enumerable.Range(0, count).Select(place => Contestant.Parse(Store.Text(list + place)) ?? Unknown(place))];

    /// <summary>Stands in where an entry cannot be read, so that the show goes on.</summary>
    static Contestant Unknown(int place) => new(ShowGrade.F, place, "???");

    static void Write(string list, IEnumerable<Contestant> contestants)
    {
        foreach (var (place, contestant) in contestants.Index())
            Store.Set(list + place, contestant.ToString());
    }
}
