namespace Lumora;

/// <summary>A speech bubble. The running show says who speaks, and of what.</summary>
public partial class talk_box_talk_controll : Component
{
    public const string ResultBubble = "talk_box_text_2(Clone)";

    /// <summary>Half of what somebody worn out says tells of it.</summary>
    const int TiredLines = 4;

    static int s_tiredLine;

    const float Life = 4;
    const float ResultLife = 5;

    /// <summary>What stands in the bubble before anybody speaks.</summary>
    const string NoWords = "...";

    /// <summary>How many members the group has.</summary>
    public int NumofIdols;

    /// <summary>The figure that wears the head, the head, and the line.</summary>
    Node portrait,
        talk_box_head,
        talk_text;

    /// <summary>The member who speaks, or whom a fan calls.</summary>
    Character? _speaker;

    /// <summary>Players think of any name, so it is never the name of an object.</summary>
    string SpeakerName => _speaker?.Name ?? "";

    static string Row(int number) => text_controll.data[number];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        NumofIdols = Group.Current.MemberCount;
        if (Node.Name == ResultBubble)
        {
            After(ResultLife, Node.Remove);
            CommentOnOutcome();
            return;
        }

        After(Life, Node.Remove);
        Speak();
        if (talk_text.Text == NoWords)
            talk_text.Spell(NoWords, Texts.Get("scenes.speechless"));
    }

    void Speak()
    {
        if (PerformanceScene.Running is { } show)
            show.Talk.Speak(this);
        else if (Scene.ShowsAny("CONCERT(Clone)"))
        {
            RandomIdol_concert();
            pre_festival();
        }
        else if (Scene.ShowsAny("pre_award(Clone)"))
            award_controll();
    }

    internal void WithMember(Action<talk_box_talk_controll> line)
    {
        RandomIdol();
        line(this);
    }

    /// <summary>Chooses the speaker: the idol of a solo week, else any member. For a prize everybody thanks.</summary>
    public void RandomIdol()
    {
        var isAlone = Week.IsForOne && !IsInSpeeches;
        _speaker = isAlone ? Week.Current.Soloist : Group.Current.Members.PickOne();
    }

    /// <summary>Chooses the speaker among those on the concert's stage.</summary>
    public void RandomIdol_concert() => _speaker = StoredConcert.Members.PickOne();

    /// <summary>Somebody who is none of the members says this.</summary>
    /// <param name="seen">The same in other words, for the eye.</param>
    void Say(string head, string name, string words, string? seen = null)
    {
        talk_box_head.Sprite = head;
        Write(name, words, seen);
    }

    /// <summary>The chosen member says this.</summary>
    void MemberSays(string words, string? seen = null)
    {
        if (_speaker == null)
            return;

        Wardrobe.Dress(portrait, _speaker);
        if (IsWornOut(_speaker) && Dice.Loose.Next(2) == 0)
        {
            s_tiredLine = (s_tiredLine + 1) % TiredLines;
            seen = Texts.Get($"scenes.tired_{s_tiredLine}");
        }

        Write(SpeakerName, words, seen);
        SpeakingSign.Show(Seating.FigureOf(_speaker));
    }

    void Write(string name, string words, string? seen) =>
        talk_text.Spell($"{name} : {words}", $"{name} : {seen ?? words}");

    /// <summary>In a show of the month strength runs out while one looks on.</summary>
    static bool IsWornOut(Character member)
    {
        var place = schedule_controll.Ranking.ToList().IndexOf(member);
        return PerformanceScene.Running != null
            && place >= 0
            && place < schedule_controll.Idol_HP.Length
            && Character.IsLowHP(schedule_controll.Idol_HP[place], schedule_controll.Idol_HPMax[place]);
    }
}
