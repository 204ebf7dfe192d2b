namespace Lumora;

/// <summary>How far the agency's album is. The numbers are stored.</summary>
public enum AlbumState
{
    None = 0,
    InProduction = 1,
    Ready = 2,
    OnSale = 3,
}

/// <summary>The one album that the agency works on, from its plan to the end of its sale.</summary>
public static partial class Album
{
    /// <summary>The store keeps more places for its members than a group has.</summary>
    public const int MemberPlaces = 15;

    public static AlbumState State
    {
        get => (AlbumState)Store.Int("ProducingNow");
        set => Store.Set("ProducingNow", (int)value);
    }

    /// <summary>Which of the current group's albums it is, from 1.</summary>
    public static int Number => Math.Max(1, Group.Current[GroupKeys.Albums]);

    // ---------------------------------------------------------------- what it is about

    public static string Title
    {
        get => Store.Text("title_text");
        set => Store.Set("title_text", value);
    }

    /// <summary>The player has agreed to the title.</summary>
    public static bool HasTitle
    {
        get => Store.Int("title_N") != 0;
        set => Store.Set("title_N", value ? 1 : 0);
    }

    /// <summary>The title under which it went on sale; events and the history speak of it.</summary>
    public static string ReleasedTitle
    {
        get => Store.Text("AlbumTitle");
        set => Store.Set("AlbumTitle", value);
    }

    /// <summary>A stored number that is no topic reads as the first one.</summary>
    public static Topic Topic
    {
        get
        {
            var stored = (Topic)Store.Int("topic_select_N");
            return Enum.IsDefined(stored) ? stored : Topic.BigDreams;
        }
        set => Store.Set("topic_select_N", (int)value);
    }

    /// <summary>"COOL", "CUTE", "PRETTY", "SEXY", or "" while there is none.</summary>
    public static string Concept
    {
        get => Store.Text("concetp_string");
        set => Store.Set("concetp_string", value);
    }

    /// <summary>The second concept, which the staff mixes in.</summary>
    public static string SubConcept
    {
        get => Store.Text("sub_concept");
        set => Store.Set("sub_concept", value);
    }

    /// <summary>What the match of topic and concept adds to its sales: 0.5, 0.2, 0 or -0.5.</summary>
    public static float FitBonus
    {
        get => Store.Float("pro_buff");
        set => Store.Set("pro_buff", value);
    }

    /// <summary>How the history names it, behind its group.</summary>
    public static string Description => $"<{ReleasedTitle}>[{Concept},{SubConcept}]";

    // ---------------------------------------------------------------- who makes it, and how well

    public static int MemberCount
    {
        get => Store.Int("NumofProduce");
        set => Store.Set("NumofProduce", value);
    }

    /// <summary>In the order in which they were picked. An entry that names nobody is left out.</summary>
    public static IReadOnlyList<Character> Members
    {
        get =>
            [
                .. Enumerable
                    .Range(0, Math.Clamp(MemberCount, 0, Group.MostMembers))
                    .Select(place => Character.Parse(Store.Text(MemberKey(place))))
                    .OfType<Character>(),
            ];
        set
        {
            MemberCount = value.Count;
            for (var place = 0; place < MemberPlaces; place++)
                Store.Set(MemberKey(place), value.ElementAtOrDefault(place)?.ToString() ?? "");
        }
    }

    static string MemberKey(int place) => "ProduceIdolNumbers_" + place;

    /// <summary>What the staff costs. It is paid out of the sales.</summary>
    public static long Budget
    {
        get => Stored.Parse(BudgetText);
        set => BudgetText = Stored.Write(value);
    }

    public static string BudgetText
    {
        get => Store.Text("budget_total_string");
        set => Store.Set("budget_total_string", value);
    }

    /// <summary>What members and staff bring to a craft together.</summary>
    public static long Sum(Craft craft) => Stored.Number(craft.SumKey);

    /// <summary>The same for each member.</summary>
    public static long Average(Craft craft) => Stored.Number(craft.AverageKey);

    public static void SetAbility(Craft craft, long sum, long average)
    {
        Stored.SetNumber(craft.SumKey, sum);
        Stored.SetNumber(craft.AverageKey, average);
    }

    /// <summary>The members' points for one of the four concepts.</summary>
    public static int Score(Stat concept) => Store.Int(NameOf(concept) + "_Sco");

    public static void SetScore(Stat concept, int score) => Store.Set(NameOf(concept) + "_Sco", score);

    /// <summary>A concept as <see cref="Concept"/> has it: "COOL".</summary>
    public static string NameOf(Stat concept) => concept.Key.ToUpperInvariant();

    // ---------------------------------------------------------------- the album before

    public static Topic LastTopic
    {
        get => (Topic)Store.Int("Before_topic");
        set => Store.Set("Before_topic", (int)value);
    }

    public static string LastConcept
    {
        get => Store.Text("Before_sub");
        set => Store.Set("Before_sub", value);
    }

    /// <summary>Topic and concept are those of the agency's last album, whoever made that.</summary>
    public static bool RepeatsLast => Topic == LastTopic && Concept == LastConcept;

    /// <summary>How often the player has taken the manager's advice to choose again.</summary>
    public static int AdviceTaken
    {
        get => Store.Int("ManagersButak");
        set => Store.Set("ManagersButak", value);
    }

    /// <summary>Makes room for the next album. Title and concepts stay: songs and talk go by them.</summary>
    public static void Clear()
    {
        AlbumSale.Clear();
        Budget = 0;
        MemberCount = 0;
        foreach (var craft in Craft.All)
            SetAbility(craft, sum: 0, average: 0);

        foreach (var concept in Stat.Concepts)
            SetScore(concept, 0);

        State = AlbumState.None;
    }
}
