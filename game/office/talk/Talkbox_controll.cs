namespace Lumora;

/// <summary>The bubble on the main screen in which a member says something every few seconds.</summary>
public partial class Talkbox_controll : Component
{
    /// <summary>The bounds of the pause before a line, in seconds.</summary>
    const int MinS = 5,
        MaxS = 10;

    const float OpenSeconds = 5;
    const float ClosingSeconds = 1;

    /// <summary>The name of the member whom the line is about; another one may be saying it.</summary>
    public string nameS = "";

    /// <summary>The name of the member who has handed the word to another one.</summary>
    public string MyRealName = "";

    Node TalkboxOBJ,
        Name,
        Talk_t;

    Character _speaker = new(0);

    /// <summary>The bubble of the main screen, also while that is hidden.</summary>
    public static Talkbox_controll Bubble => Scene.Root.Below<Talkbox_controll>().First();

    static Group Group => Group.Current;

    IReadOnlyList<Character> Others => [.. Group.Members.Where(member => member != _speaker)];

    protected override void FirstFrame()
    {
        if (!setting_controll.IdolsAreSilent && !Tutorial_controll.Runs)
            SetFalse();
    }

    /// <summary>Starts the talk, whatever the settings say.</summary>
    public void InvokeAgain()
    {
        SetFalseTalkbox();
        SetFalse();
    }

    /// <summary>Ends the talk.</summary>
    public void SetFalseTalkbox()
    {
        CancelAll();
        TalkboxOBJ.Active = false;
    }

    public void SetData()
    {
        CancelAll();
        if (Group.Members.Count == 0)
        {
            SetFalse();
            return;
        }

        TalkboxOBJ.Active = true;
        TalkboxOBJ.PlayState("Talkbox");
        HandTo(AnyOf(Group.Members));
        nameS = _speaker.Name;
        Talk_t.Text = ChooseLine();
        setIdolsinOffice.OnView?.FigureOf(_speaker)?.Node.Get<Me_Idol_controll>()?.Speak();
        After(OpenSeconds, CloseTalkbox);
    }

    public void CloseTalkbox()
    {
        TalkboxOBJ.PlayState("Talkbox_close");
        After(ClosingSeconds, SetFalse);
    }

    public void SetFalse()
    {
        TalkboxOBJ.Active = false;
        After(Dice.Int(MinS, MaxS), SetData);
    }

    void HandTo(Character speaker)
    {
        _speaker = speaker;
        Name.Text = speaker.Name;
        setImg();
    }

    public void setImg() => Wardrobe.Dress(TalkboxOBJ, _speaker);

    public void ChangeToOhterMember()
    {
        MyRealName = _speaker.Name;
        HandTo(AnyOf(Others));
    }

    /// <summary>Null for somebody who is alone.</summary>
    public string? RandomMemberName() => Others.Count > 0 ? AnyOf(Others).Name : null;

    static T AnyOf<T>(IReadOnlyList<T> choices) => choices[Dice.Int(0, choices.Count)];

    static string Line(int row) => text_controll.data_talk[row];

    /// <summary>Null when the name is missing.</summary>
    static string? LineAbout(string? name, int row) => string.IsNullOrEmpty(name) ? null : name + Line(row);
}
