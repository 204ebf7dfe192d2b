namespace Lumora;

/// <summary>The finished album: its eight grades, four reviews, and the mark that decides how it will sell.</summary>
public partial class album_completion_controll : Component, IEndsWithGroup
{
    /// <summary>In the order in which the panel shows them, before the four concepts.</summary>
    static readonly Craft[] s_crafts = [Craft.Lyrics, Craft.Composing, Craft.Vocal, Craft.Dance];

    /// <summary>The eight steps together, 0 to 208.</summary>
    public static long Point_rate;

    /// <summary>The journal score.</summary>
    public static long journal_long;

    public string GroupName = "";

    /// <summary>The step of each of the eight grades, 0 to 26.</summary>
    readonly long[] _steps = new long[s_crafts.Length + Stat.Concepts.Count];

    public int _concetp_int => ScoreOf(Album.Concept);
    public int _sub_concetp_int => ScoreOf(Album.SubConcept);

    /// <summary>What the critics go by: the main concept, and half of the second.</summary>
    public long _concept_all_plus_2 => (long)_concetp_int + _sub_concetp_int / 2;

    /// <summary>What the netizens go by.</summary>
    public long _concept_all_plus => Stat.Concepts.Sum(concept => (long)Album.Score(concept));

    Node album_Num_text,
        topic_select_text,
        concept_select_text,
        Rank_img,
        Rank_plus_img;
    Node[] ability_T = [],
        ability_Sco_T = [];

    Node critic_C_Text,
        journal_C_text,
        netizen_C_text,
        fan_C_text;
    Node[] img_star = [];

    protected override void FirstFrame()
    {
        Panels.Enter(Node, btn_exit, holds: true);
        Producing_controll.LoadPlan();
        text_controll.CustomProcess_2();
        change_lang();
        ShowGrades();
        Calcul_Point_rate();
    }

    public void change_lang()
    {
        GroupName = Group.Current.Name;
        topic_select_text.Row = NewTopic.TitleRow(Album.Topic);
        concept_select_text.Text = Album.Concept;
        album_Num_text.Text = string.Format(Texts.Get("sale.headline"), GroupName, Album.Number, Album.Title);
        Album.ReleasedTitle = Album.Title;
    }

    // ---------------------------------------------------------------- grades

    /// <summary>A craft shows what all can do together, and is graded by what each of them can do.</summary>
    void ShowGrades()
    {
        foreach (var (slot, craft) in s_crafts.Index())
            ShowGrade(slot, Album.Sum(craft), Grade.Step(Album.Average(craft)));

        foreach (var (index, concept) in Stat.Concepts.Index())
        {
            var score = Album.Score(concept);
            ShowGrade(s_crafts.Length + index, score, AlbumGrades.ConceptStep(score));
        }
    }

    void ShowGrade(int slot, long value, int step)
    {
        ability_T[slot].Text = $"{value:n0}";
        if (step < 0)
            return;

        _steps[slot] = step;
        Grade.Pill(ability_Sco_T[slot], Grade.Least(step));
    }

    public void Calcul_Point_rate()
    {
        Point_rate = _steps.Sum();
        Log.Write(nameof(album_completion_controll), $"Point_rate{Point_rate}");
        people_text();
    }

    // ---------------------------------------------------------------- reviews

    static int ScoreOf(string conceptName) =>
        Stat.Concepts.Where(concept => Album.NameOf(concept) == conceptName).Sum(Album.Score);

    public void people_text()
    {
        journal_long = Point_rate * _concept_all_plus_2;
        AlbumSale.JournalScore = journal_long;

        ShowReview(critic_C_Text, img_star[0], Reviewer.Critic, _concept_all_plus_2);
        ShowReview(journal_C_text, img_star[1], Reviewer.Journal, journal_long);
        ShowReview(netizen_C_text, img_star[2], Reviewer.Netizens, _concept_all_plus);
        ShowReview(fan_C_text, img_star[3], Reviewer.Fans, Point_rate);
        SetRankImg();
    }

    static void ShowReview(Node words, Node stars, Reviewer reviewer, long value)
    {
        if (value < 0)
            return;

        var level = reviewer.Level(value);
        words.Row = $"{reviewer.WorstRow - level}";
        stars.Sprite = level == 0 ? "icon_131" : "icon_131_" + level;
    }

    public void SetRankImg()
    {
        var step = AlbumGrades.JournalStep(journal_long);
        if (step < 0)
            return;

        Grade.Badge(Rank_img, Rank_plus_img, Grade.Least(step));
        Rank_plus_img.Active = Grade.Letter(Grade.Least(step)) < Grade.P;
    }
}
