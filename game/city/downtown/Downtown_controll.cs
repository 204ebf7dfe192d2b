namespace Lumora;

/// <summary>A walk downtown: five talks with whoever strolls by, and perhaps a meeting with a hidden talent.</summary>
public partial class Downtown_controll : Component
{
    const int TalksOfAWalk = 5;
    const int Emeralds = 1;
    const int Townspeople = 25;

    /// <summary>The walker with this number may be one of the six.</summary>
    const int TalentsTurn = 3;

    const float SecondsBetweenWalkers = 2.6f;

    /// <summary>The last one may finish their line.</summary>
    const float SecondsToEnd = 1.6f;

    /// <summary>Where the first walkers already are when the walk begins.</summary>
    static readonly float[] s_headStarts = [900, 450];

    /// <summary>From the shops to the front. People walk to the right on every other one.</summary>
    Node[] lane = [];

    Node count_t,
        end_window,
        reward;

    int _walkers;
    int _talks;

    /// <summary>The walk has earned its emerald.</summary>
    bool _isComplete;

    /// <summary>Each walk meets the townspeople in their order, beginning with anybody.</summary>
    int _firstTownsperson;

    protected override void Shown()
    {
        Panels.Enter(Node, btn_close, holds: true);
        Array.ForEach(lane, street => street.Clear());
        _walkers = 0;
        _talks = 0;
        _isComplete = false;
        _firstTownsperson = Dice.Loose.Next(Townspeople);
        end_window.Active = false;
        ShowCount();

        foreach (var way in s_headStarts)
            SendWalker(way);

        Every(SecondsBetweenWalkers, NextWalker, first: 0);
    }

    protected override void Hidden() => CancelAll();

    void ShowCount() => count_t.Text = $"{_talks}/{TalksOfAWalk}";

    void NextWalker() => SendWalker(headStart: 0);

    void SendWalker(float headStart)
    {
        var laneNumber = _walkers % lane.Length;
        var way = laneNumber % 2 == 0 ? 1 : -1;
        _walkers++;

        var walker = Templates.Place("Prefab/CITY/walker", lane[laneNumber]).Get<Townsperson>()!;
        walker.Node.X = way * (headStart - Stroller.Edge);
        if (_walkers == TalentsTurn && DrawTalent() is { } talent)
            walker.Begin(way, talent);
        else
            walker.Begin(way, (_firstTownsperson + _walkers) % Townspeople);
    }

    /// <summary>Every other time one of the six who is not with the agency.</summary>
    static Character? DrawTalent()
    {
        if (Dice.Int(0, 2) != 0)
            return null;

        return Character.OfDowntown.Where(who => who.Group == null && !Roster.Contains(who)).ToArray().PickOne();
    }

    /// <summary>Somebody can be talked to until the fifth talk.</summary>
    public bool HasTime => !_isComplete && !end_window.Active;

    public void CountTalk()
    {
        _talks++;
        ShowCount();
        Movement.Jump(count_t);
        if (_talks < TalksOfAWalk)
            return;

        Complete();
        After(SecondsToEnd, OpenEndWindow);
    }

    void Complete()
    {
        _isComplete = true;
        Money_controll.EmeraldsDue = Emeralds;
    }

    /// <summary>The special casting. Closing its card ends the walk.</summary>
    public void Cast(Character talent)
    {
        Complete();
        gacha_controll.Present(talent);
    }

    /// <summary>The walk is over.</summary>
    public void OpenEndWindow()
    {
        if (end_window.Active)
            return;

        audio_controll.notifi();
        Cancel(OpenEndWindow);
        end_window.Active = true;
        Panels.Enter(end_window, btn_ok);
        reward.Active = _isComplete;

        Money_controll.GiveEmeraldsDue();
    }

    public void btn_close() => OpenEndWindow();

    public void btn_ok()
    {
        audio_controll.btn_1();
        Node.Active = false;
        if (_isComplete)
            NewTopic.Find(Topic.CottonCandy);
    }
}
