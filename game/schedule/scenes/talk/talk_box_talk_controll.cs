namespace Lumora;

/// <summary>A speech bubble. The running show says who speaks, and of what.</summary>
public partial class talk_box_talk_controll : Component
{
    public const string ResultBubble = "talk_box_text_2(Clone)";

    const float Life = 4;
    const float ResultLife = 5;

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
    void Say(string head, string name, string words)
    {
        talk_box_head.Sprite = head;
        Write(name, words);
    }

    /// <summary>The chosen member says this.</summary>
    void MemberSays(string words)
    {
        if (_speaker == null)
            return;

        Wardrobe.Dress(portrait, _speaker);
        Write(SpeakerName, words);
        SpeakingSign.Show(Seating.FigureOf(_speaker));
    }

    void Write(string name, string words) => talk_text.Text = $"{name} : {words}";
}
