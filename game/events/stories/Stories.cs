namespace Lumora;

/// <summary>All events, and the words in which their table is written.</summary>
public static partial class Stories
{
    /// <summary>What a pattern may name, in the order in which the popup hands them over.</summary>
    public const string IdolName = "{0}";
    public const string GroupName = "{1}";
    const string FanClub = "{2}";
    const string AlbumTitle = "{3}";
    const string Network = "{4}";
    const string FirstTwin = "{5}";
    const string SecondTwin = "{6}";

    /// <summary>The two who may turn up in the same outfit.</summary>
    public static readonly IReadOnlyList<Character> Twins = [new(17), new(15)];

    /// <summary>Each at the place of its number.</summary>
    [Cache]
    public static readonly IReadOnlyList<Story> All =
    [
        .. Troubles()
            .Concat(Days())
            .Concat(Characters())
            .Concat(Illnesses())
            .Concat(Presents())
            .Concat(Milestones())
            .Concat(Shows())
            .Concat(Albums())
            .OrderBy(story => story.Number),
    ];

    /// <summary>A newspaper does that only once in a game.</summary>
    public static bool AgencyWasPraised
    {
        get => Store.Int("event_26") != 0;
        private set => Store.Set("event_26", value ? 1 : 0);
    }

    /// <summary>What the places of the stories are called among the pictures.</summary>
    static class Place
    {
        public const string MeetingRoom = "_127";
        public const string NightStreet = "_127_1";
        public const string PressWall = "_127_2";
        public const string Festival = "_127_4";
        public const string OldPhoto = "_127_5";
        public const string Post = "_127_6";
        public const string Radio = "_127_9";
        public const string TvStudio = "_127_10";
        public const string Street = "_127_11";
        public const string Rain = "_127_12";
        public const string CatAlley = "_127_13";
        public const string Bedroom = "_127_14";
        public const string DanceRoom = "_127_15";
        public const string BusStop = "_127_16";
        public const string Subway = "_127_17";
        public const string Bus = "_127_18";
        public const string BigScreen = "_127_19";
        public const string Tower = "_127_20";
        public const string Moon = "_127_21";
        public const string Booth = "_127_22";
        public const string TalkShow = "_127_23";
        public const string FilmSet = "_127_24";
        public const string ScoreSheets = "_127_25";
        public const string Ballpark = "_127_26";
    }

    static Backdrop In(string place, Ground ground = Ground.First) => new(ground, place);

    static Backdrop Before(string place) => new(Ground.Scenery, place);

    static Line Idol(int row) => new(Talker.Idol, $"[{row}]");

    static Line Members(int row) => new(Talker.Group, $"[{row}]");

    static Line Manager(int row) => new(Talker.Manager, $"[{row}]");

    static Outcome ForIdol(params Change[] changes) => new(Touches.Idol, changes);

    static Outcome ForAll(params Change[] changes) => new(Touches.Members, changes);

    static void Tears(Event popup) => popup.ShowTears();
}
