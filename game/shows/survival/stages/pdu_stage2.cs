using System.Numerics;

namespace Lumora;

/// <summary>The style battle: all 35 in four teams, COOL, CUTE, PRETTY and SEXY.</summary>
public partial class pdu_stage2 : BattleStage
{
    static readonly DiceRange s_costumeNumbers = new(0, 41);

    /// <summary>A figure of the back row, which stands elsewhere when the team is one short.</summary>
    sealed record Shift(int Figure, Vector2 AmongEight, Vector2 AmongNine);

    static readonly Shift[] s_shifts = [new(5, new(20, 247), new(-161, 247)), new(6, new(-488, 247), new(181, 247))];

    static readonly int[] s_votes = new int[Stat.Concepts.Count];

    /// <summary>The result: everybody with points, the best first. The ranking ceremony reads it.</summary>
    public static readonly List<Contestant> Pdu_data_Arrange = [];

    sealed class StyleTeam(Stat concept)
    {
        public Stat Concept => concept;
        public string Name => concept.Key.ToUpperInvariant();

        /// <summary>With their points, in the order in which they joined.</summary>
        public List<Contestant> Members { get; } = [];
        public int Size { get; set; }
        public long ConceptPoints { get; set; }

        /// <summary>The number of the costume in which it performed.</summary>
        public int Costume { get; set; }

        public List<Contestant> BestFirst => [.. Ranked(Members).Select(member => member with { Points = null })];
    }

    readonly StyleTeam[] _teams = [.. Stat.Concepts.Select(concept => new StyleTeam(concept))];

    /// <summary>The team that was dressed last, from 1.</summary>
    public int costume_int = 1;
    public int clo_ran;

    /// <summary>What each grade would bring the member who is being scored.</summary>
    Dictionary<int, int> _pointsByGrade = [];

    protected override BattleRules Rules => BattleRules.Style;
    protected override int[] Votes => s_votes;
    protected override int TeamOfHearts => pdu_concept_select.my_concept - 1;

    StyleTeam Dressed => _teams[costume_int - 1];

    public static void check_point_sta() => Scene.Find<pdu_stage2>(nameof(pdu_stage2))?.check_point();

    protected override IReadOnlyList<Contestant> LineUpOf(int team) => _teams[team].BestFirst;

    protected override bool IsMine(int team) => _teams[team].Members.Exists(member => member.IsEntrant);

    protected override string Announcement(int team) => text_controll.data[Rules.Acts[team].Row];

    protected override bool ShowsLateHearts(int team) => _teams[team].Concept != Stat.Cool;

    // ---------------------------------------------------------------- the teams

    protected override void Prepare()
    {
        Pdu_data_Arrange.Clear();
        foreach (var team in _teams)
            Gather(team);

        pdu_concept_select.my_concept = Teams.LastOrDefault(IsMine, -1) + 1;
    }

    void Gather(StyleTeam team)
    {
        team.Size = Season.StyleTeamSize(team.Concept);
        foreach (var member in Season.StyleTeam(team.Concept))
        {
            SetRandomPoints();
            var points = member.IsEntrant
                ? StyleOfEntrant(team.Concept)
                : _pointsByGrade.GetValueOrDefault(member.Grade);
            team.Members.Add(member.Scored(points));
            team.ConceptPoints = Stored.Sum(team.ConceptPoints, points);
        }
    }

    static long StyleOfEntrant(Stat concept) => Season.Entrant?[concept] ?? 0;

    public void SetRandomPoints() =>
        _pointsByGrade = GradePoints.All.ToDictionary(row => row.Grade, row => row.Style.Roll());

    // ---------------------------------------------------------------- on the stage

    protected override void BringOn(int team)
    {
        costume_int = team + 1;
        costume_Set();
        pdu_concept_select.SizeOf(Dressed.Concept) = Dressed.Size;
        Arrange(Dressed.Size);
        PlaySong(Dressed.Concept);
    }

    public void costume_Set()
    {
        clo_ran = s_costumeNumbers.Roll();
        Dressed.Costume = clo_ran;
        LightSet(true);
        Dress();
    }

    void Dress()
    {
        ShowHeads(costume_int - 1);
        foreach (var figure in trainee_obj)
            ShowFigure.Wear(figure, CostumeOf(StyleOf(Dressed.Concept), Dressed.Costume));
    }

    /// <summary>A team has eight or nine members.</summary>
    void Arrange(int size)
    {
        var isFull = size == Season.MostInStyleTeam;
        if (!isFull && size != Season.MostInStyleTeam - 1)
            return;

        trainee_obj[^1].Active = isFull;
        foreach (var shift in s_shifts)
            trainee_obj[shift.Figure].At = isFull ? shift.AmongNine : shift.AmongEight;
    }
}
