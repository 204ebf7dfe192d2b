namespace Lumora;

/// <summary>Draws whom a casting finds. The result stays in shared fields, where the cards read it.</summary>
public partial class gacha_controll : Component, ISpeaks
{
    /// <summary>Who was found last: its id, "m" or "f", and its grade, "f" to "ss".</summary>
    public static int Result_Numbers_i;
    public static string Result_Sex = "",
        Result_Rank = "";

    /// <summary>A new trainee; else somebody who is here already: a group's member (true) or a trainee, and the name of the group.</summary>
    public static bool GotoResult,
        TraineeOrMember;
    public static string GachaGroupName = "";

    /// <summary>Who was found when six are cast at once; sexes and grades only of the six with whom the game begins.</summary>
    public static int[] TutoTrainee = new int[6];
    public static string[] TutoResult_Sex = ["", "", "", "", "", ""],
        TutoIdolRank = ["", "", "", "", "", ""];

    /// <summary>The tutorial saw a member of grade S or better.</summary>
    public static bool GetSSRANK;

    /// <summary>The last rolls: of a casting, and of the first one.</summary>
    public static float Probability_i,
        TutoIdolPer;

    /// <summary>Which of the first six is being welcomed.</summary>
    public static int tutoIdol_N;

    /// <summary>Ids of each grade: the first one, and the first one after it.</summary>
    static readonly Dictionary<string, (int First, int End)> s_grades = new()
    {
        ["F"] = (0, 30),
        ["D"] = (30, 60),
        ["C"] = (60, 90),
        ["B"] = (90, 110),
        ["A"] = (110, 130),
        ["S"] = (130, 140),
        ["SS"] = (140, 146),
    };

    /// <summary>For each method the grades it can find, the best one first, and below which roll of 100 it does.</summary>
    static readonly (string Grade, float Below)[][] s_odds =
    [
        [],
        [("D", 30), ("F", 100)],
        [("S", .5f), ("A", 2), ("B", 15), ("C", 30), ("D", 55), ("F", 100)],
        [("S", .6f), ("A", 2.6f), ("B", 22), ("C", 52), ("D", 100)],
        [("SS", .08f), ("S", .88f), ("A", 3.3f), ("B", 26), ("C", 54), ("D", 100)],
        [("SS", .1f), ("S", 1), ("A", 12), ("B", 52), ("C", 100)],
        [("SS", .3f), ("S", 1.4f), ("A", 5), ("B", 15), ("C", 43), ("D", 73), ("F", 100)],
        [("SS", 10), ("S", 50), ("A", 100)],
    ];

    /// <summary>The chances of a method in words, as they are drawn: "F : 70%, D : 30%". No line breaks within a chance.</summary>
    public static string Chances(int method)
    {
        var odds = s_odds[method];
        string Chance(int i) =>
            (odds[i].Below - (i > 0 ? odds[i - 1].Below : 0)).ToString(
                "0.##",
                System.Globalization.CultureInfo.InvariantCulture
            );
        return string.Join(", ", odds.Select((o, i) => $"{o.Grade}\u00A0:\u00A0{Chance(i)}%").Reverse());
    }

    // ---------------------------------------------------------------- the castings

    public static void Gacha_InternetCasting()
    {
        if (Tutorial_controll.Runs)
            FirstCasting();
        else
            Cast(1);
    }

    public static void Gacha_StreetCasitng() => Cast(2);

    public static void Gacha_DomesticAuditon() => Cast(3);

    public static void Gacha_OverseasAuditon() => Cast(4);

    public static void Gacha_TraineeScout() => Cast(5);

    public static void Gacha_CastingByAds() => Cast(6);

    /// <summary>Gifts of one grade.</summary>
    public static void GetIdol_A()
    {
        Find("A");
        CheckResult();
    }

    public static void GetIdol_S()
    {
        Find("S");
        CheckResult();
    }

    public static void GetIdol_SS()
    {
        Find("SS");
        CheckResult();
    }

    /// <summary>One draw of a method; whoever it finds is welcomed.</summary>
    static void Cast(int method)
    {
        Probability_i = Draw.Float(0, 100);
        var odds = s_odds[method];
        var found = Array.FindIndex(odds, o => Probability_i < o.Below);
        Find(odds[found < 0 ? ^1 : found].Grade);
        if (method <= 5 && casting_controll._10continu == 1 && casting_controll.ContinuousN is >= 0 and < 6)
            TutoTrainee[casting_controll.ContinuousN] = Result_Numbers_i;
        CheckResult();
    }

    /// <summary>Anybody of a grade.</summary>
    public static void Find(string grade)
    {
        var (first, end) = s_grades[grade];
        Result_Numbers_i = Draw.Int(first, end);
        Result_Sex = Main_controll.GenderOf(Result_Numbers_i) ?? "";
        Result_Rank = grade.ToLowerInvariant();
    }

    /// <summary>Writes the draw down, counts it for the quest, and welcomes whoever was found.</summary>
    public static void CheckResult()
    {
        TraineeOrMember = false;
        if (Tutorial_controll.Runs)
        {
            CountQuest();
            ResultIdolAdd_First();
            return;
        }
        var draw = Store.Int("numofCasting");
        Store.Set("CastedNumer" + draw, Result_Numbers_i.ToString());
        Store.Set("numofCasting", draw + 1);
        CountQuest();
        Welcome();
    }

    static void CountQuest()
    {
        QUEST.Count("TQ_0_traineePick");
        QUEST.TQ_0_traineePick_pt = Store.Float("TQ_0_traineePick_pt");
        QUEST.TQ_0_traineePick_max = Store.Float("TQ_0_traineePick_max", 10);
    }

    // ---------------------------------------------------------------- the first casting

    /// <summary>Who can be the first, second ... sixth trainee of a game: three or four usual ones, then the lucky ones.</summary>
    static readonly int[][] s_first =
    [
        [0, 1, 4, 71],
        [7, 8, 10, 36],
        [12, 13, 14, 113],
        [18, 20, 21, 53],
        [22, 23, 24, 25, 137, 145],
        [26, 27, 28, 29, 109],
    ];

    /// <summary>Below which roll which lucky ones come.</summary>
    static readonly (float Below, int[] Lucky)[] s_luck =
    [
        (39, []),
        (69, [36]),
        (89, [36, 53]),
        (99, [71]),
        (99.45f, [109]),
        (99.75f, [113]),
        (99.95f, [137]),
        (float.MaxValue, [145]),
    ];

    static void FirstCasting()
    {
        TutoIdolPer = Draw.Float(0, 100);
        var usual = s_first.Select((ids, i) => ids[Draw.Int(0, i < 4 ? 3 : 4)]).ToArray();
        var lucky = Array.Find(s_luck, l => TutoIdolPer < l.Below).Lucky;
        for (var i = 0; i < 6; i++)
        {
            TutoTrainee[i] = lucky.FirstOrDefault(id => s_first[i].Contains(id), usual[i]);
            TutoIdolRank[i] = s_grades.First(g => TutoTrainee[i] < g.Value.End).Key;
            TutoResult_Sex[i] = i < 3 ? "m" : "f";
        }
        for (tutoIdol_N = 0; tutoIdol_N < 6; tutoIdol_N++)
            CheckResult();
    }

    // ---------------------------------------------------------------- trainees to collect

    static readonly int[][] s_collections =
    [
        [3, 6, 9, 11],
        [5, 15, 16, 17],
        [7, 11, 22, 23],
        [8, 12, 14, 24],
        [3, 19],
    ];

    /// <summary>A collection is complete and can be claimed.</summary>
    public static void SetQuest_notice()
    {
        for (var k = 0; k < s_collections.Length; k++)
            if (Store.Int($"Complete_{k}_i") == 0 && s_collections[k].All(id => Store.Int("Quest_Idol_N_" + id) == 1))
                Store.Set("Quest_Rq", 1);
    }

    public static void QuestCheck_Notice()
    {
        SetQuest_notice();
        Scene.Find<Main_controll>("Main_panel")?.SetQuestNotice();
    }
}
