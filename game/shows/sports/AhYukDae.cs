namespace Lumora;

/// <summary>The sports day: five tries to stop a swinging marker in the green, against three rivals.</summary>
public partial class AhYukDae : Component, IHearsSpace, IOutlastsTutorial
{
    const int Tries = 5;
    const float SecondsToStart = 2;
    const float LongestTry = 6;
    const float PauseSeconds = Athlete.MoveSeconds + .4f;

    /// <summary>In the first try the marker goes there and back in so many seconds; each later one is faster.</summary>
    const float FirstSwingSeconds = 2.4f;
    const float Quickening = .88f;

    /// <summary>
    /// What the rivals win is settled, so that the finger alone decides: gold takes three tries in the green and none
    /// beside the yellow, silver five in the yellow. Nobody knows who of them is in which form, and when.
    /// </summary>
    static readonly int[][] s_forms =
    [
        [3, 3, 3, 2, 2],
        [3, 2, 2, 2, 1],
        [2, 2, 2, 1, 1],
    ];

    /// <summary>For the points of a try, from the least: what is called out, and the colour of its dot.</summary>
    static readonly string[] s_calls = ["games.miss", "games.good", "games.perfect"];
    static readonly string[] s_dots = ["ui/round_grey", "ui/round_lemon", "ui/round_mint"];

    Node field,
        sport_t,
        bar,
        green,
        yellow,
        marker,
        call_t;

    Node[] try_dot = [];

    /// <summary>From the back to the front; the last is the player's.</summary>
    Athlete[] lane = [];

    Sport _sport = Sport.All[0];
    Character _idol = new(0);
    TimingBar _bar = new(0);

    int[][] _rivalTries = [];
    int _triesDone;
    bool _isSwinging;
    float _trySeconds;

    /// <summary>The current group is on the field.</summary>
    static bool IsUnderWay
    {
        get => Store.Int("sports_day_runs") == 1;
        set => Store.Set("sports_day_runs", value ? 1 : 0);
    }

    bool IOutlastsTutorial.IsUnderWay => true;

    /// <summary>The game was closed during the contest: the invitation comes once more.</summary>
    public static void InviteAgain()
    {
        if (IsUnderWay)
            date_controll.AkYukDaeApear = 0;

        IsUnderWay = false;
    }

    Athlete Own => lane[^1];

    /// <summary>How often the marker has gone there and back in this try.</summary>
    float Swings => _trySeconds / (FirstSwingSeconds * MathF.Pow(Quickening, _triesDone));

    /// <summary>From -1 to 1. It sets off from the left end.</summary>
    float MarkerPlace => 1 - 4 * Math.Abs(Swings % 1 - .5f);

    public static void Begin(Sport sport, Character idol)
    {
        Main_controll.produ_concert_sell_controll();
        Places.Hide();
        IsUnderWay = true;
        var game = Main_controll.Open("Prefab/AhYukDae/AkYukDae").Get<AhYukDae>()!;
        Movement.SkipOpening(game.Node); // the place beneath it is hidden by now
        game._sport = sport;
        game._idol = idol;
        game._bar = new(idol.Passion);
    }

    protected override void FirstFrame()
    {
        audio_controll.title_sound();
        Panels.Enter(Node, back: null, holds: true);
        field.Sprite = _sport.Field;
        sport_t.Row = _sport.Row;
        green.Size = green.Size with { X = bar.Size.X * _bar.Green };
        yellow.Size = yellow.Size with { X = bar.Size.X * _bar.Yellow };
        ShowMarker();

        Wardrobe.Dress(Own.Figure, _idol);
        Own.Node.Find("name_t")!.Text = _idol.Name;
        Array.ForEach(lane, athlete => athlete.Prepare(_sport));
        _rivalTries = [.. Shuffled(s_forms).Select(Shuffled)];
        After(SecondsToStart, Fire);
    }

    /// <summary>Only the order is chance, and it decides nothing.</summary>
    static T[] Shuffled<T>(T[] things)
    {
        T[] shuffled = [.. things];
        Dice.Loose.Shuffle(shuffled);
        return shuffled;
    }

    void Fire()
    {
        audio_controll.shoot();
        NextTry();
    }

    void NextTry()
    {
        _trySeconds = 0;
        _isSwinging = true;
        ShowMarker();
        call_t.Active = false;
    }

    protected override void EveryFrame()
    {
        // No try is lost while a message lies over the field.
        if (!_isSwinging || Panels.Top?.Node != Node)
            return;

        _trySeconds += Scene.Delta;
        ShowMarker();
        if (_trySeconds >= LongestTry)
            EndTry(TimingBar.LeastPoints);
    }

    void ShowMarker() => marker.X = MarkerPlace * bar.Size.X / 2;

    public void Space() => Stop();

    public void Stop()
    {
        if (_isSwinging)
            EndTry(_bar.PointsAt(MarkerPlace));
    }

    void EndTry(int points)
    {
        _isSwinging = false;
        CallOut(points);
        Own.MoveOn(points);
        foreach (var (rival, tries) in lane[..^1].Zip(_rivalTries))
            rival.MoveOn(tries[_triesDone]);

        _triesDone++;
        if (_triesDone < Tries)
        {
            After(PauseSeconds, NextTry);
            return;
        }

        if (_sport.IsRace)
            RunHome();

        After(PauseSeconds, Finish);
    }

    void CallOut(int points)
    {
        var dot = try_dot[_triesDone];
        dot.Sprite = s_dots[points - 1];
        dot.Text = $"{points}";
        Movement.Jump(dot);
        call_t.Row = s_calls[points - 1];
        call_t.Active = true;

        audio_controll.btn_3();
        if (points < TimingBar.BestPoints)
            return;

        audio_controll.success();
        Effects.Burst("stars", green);
    }
}
