namespace Lumora;

/// <summary>Somebody who strolls through downtown and stops for one talk.</summary>
public class Townsperson : Stroller
{
    /// <summary>The first rows of the downtown's texts are theirs.</summary>
    const int Lines = 7;

    /// <summary>Townspeople are counted from 0 and look like the fan of their number; no fan has the first one.</summary>
    const int LookOfFirst = 141;

    const float TalkSeconds = 2.6f;

    Node body,
        figure,
        shine,
        bubble,
        line_t,
        hearts;

    int _way;
    int _number;
    Character? _talent;
    bool _hasTalked;

    protected override Node Figure => figure;

    Downtown_controll Downtown => Node.Above<Downtown_controll>()!;

    /// <summary>It waits for <see cref="Begin(int, int)"/>.</summary>
    protected override void FirstFrame() { }

    public void Begin(int way, int number)
    {
        _number = number;
        figure.Person.Who = $"fan/{(number == 0 ? LookOfFirst : number)}";
        SetOff(way);
    }

    public void Begin(int way, Character talent)
    {
        _talent = talent;
        Wardrobe.Undress(figure, talent);
        body.Name = "talent";
        shine.Active = true;
        SetOff(way);
    }

    void SetOff(int way)
    {
        _way = way;
        Walk(way);
    }

    protected override void PassEdge() => Node.Remove();

    public void Talk()
    {
        if (_hasTalked || !Downtown.HasTime)
            return;

        _hasTalked = true;
        audio_controll.btn_3();
        Stand("wave");
        Effects.Burst("hearts", hearts.Parent!);
        if (_talent != null)
            TalentCard.Meet(Downtown, _talent, closed: Part);
        else
            Chat();
    }

    void Chat()
    {
        hearts.Text = $"{Stored.Count("NPC_heart_" + _number)}";
        hearts.Active = true;
        line_t.Row = $"lang_DownTown {Dice.Int(0, Lines)}";
        bubble.Active = true;
        Downtown.CountTalk();
        After(TalkSeconds, WalkOn);
    }

    void Part()
    {
        Downtown.CountTalk();
        WalkOn();
    }

    void WalkOn()
    {
        bubble.Active = false;
        Walk(_way);
    }
}
