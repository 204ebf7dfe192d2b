using System.Numerics;

namespace Lumora;

/// <summary>
/// An idol uses a seat for a while. Only at the end it gains and pays, so leaving early costs nothing.
/// </summary>
public partial class IDOLHOME
{
    /// <summary>So many seconds before the end the result is shown.</summary>
    const float ResultLead = 1;

    /// <summary>One idol on one seat.</summary>
    sealed class HomeAction(Fixture fixture, int seat, Select_IdolInOffice figure)
    {
        public readonly Fixture Fixture = fixture;
        public readonly int Seat = seat;
        public readonly Vector2 Before = figure.Node.At;

        /// <summary>A new one when the dorm has been filled anew.</summary>
        public Select_IdolInOffice Figure = figure;
    }

    /// <summary>How the seats of one fixture are used.</summary>
    sealed class Usage(int seats)
    {
        public readonly bool[] Busy = new bool[seats];

        /// <summary>Who sits there, or sat there last.</summary>
        public readonly Node?[] Figures = new Node?[seats];

        /// <summary>What the last action was promised when it began.</summary>
        public string Promise = "";
    }

    /// <summary>The running ones, oldest first.</summary>
    readonly List<HomeAction> _actions = [];
    readonly Dictionary<Fixture, Usage> _usage = Fixture.All.ToDictionary(
        fixture => fixture,
        fixture => new Usage(fixture.Seats.Length)
    );

    static Select_IdolInOffice? Picked =>
        SelectedIdol_Obj is { Removed: false } figure ? figure.Get<Select_IdolInOffice>() : null;

    bool IsInUse(Fixture fixture) => _usage[fixture].Busy.Contains(true);

    /// <summary>The first one; null when all are taken.</summary>
    int? FreeSeat(Fixture fixture)
    {
        var seat = Array.IndexOf(_usage[fixture].Busy, false);
        return seat >= 0 && seat < fixture.SeatCount ? seat : null;
    }

    /// <summary>It has a free seat; the kitchen needs an empty table, and the table a dish.</summary>
    bool IsReady(Fixture fixture)
    {
        var lacksDish = fixture == Fixture.Table && !Table_Food_Img.Active;
        var hasDishWaiting = fixture == Fixture.Kitchen && Table_Food_Img.Active;
        return FreeSeat(fixture) != null && !lacksDish && !hasDishWaiting;
    }

    /// <summary>The picked idol, if it can use this now. The player is told when it lacks the strength.</summary>
    Select_IdolInOffice? UserOf(Fixture fixture)
    {
        if (Picked is not { } figure)
            return null;

        if (figure.Who.HP > 0)
            return IsReady(fixture) ? figure : null;

        audio_controll.notifi();
        Main_controll._Main_controll2?.NotEnoughHP();
        return null;
    }

    /// <summary>The picked idol takes the first free seat. False when it cannot.</summary>
    bool Use(Fixture fixture)
    {
        if (UserOf(fixture) is not { } figure)
            return false;

        Begin(new(fixture, FreeSeat(fixture)!.Value, figure));
        return true;
    }

    void Begin(HomeAction action)
    {
        audio_controll.Increase_bell_1();
        var usage = _usage[action.Fixture];
        usage.Busy[action.Seat] = true;
        usage.Promise = "+" + action.Fixture.Level;
        _actions.Add(action);

        Occupy(action);
        SetFalseIDOLHOMEBtns();
        After(ActTime - ResultLead, () => ShowResult(action.Fixture, action.Seat));
        After(ActTime, () => Finish(action));
    }

    void Occupy(HomeAction action)
    {
        _usage[action.Fixture].Figures[action.Seat] = action.Figure.Node;
        action.Figure.BeginToUse(action.Fixture);
        _actions.ForEach(Seat);
    }

    /// <summary>A bubble only rises out of the way when there is a neighbour.</summary>
    void Seat(HomeAction action)
    {
        var seat = action.Fixture[action.Seat];
        var isAlone = _actions.Count(other => other.Fixture == action.Fixture) == 1;
        action.Figure.SitAt(isAlone && seat.Bubble == BubbleSide.High ? seat with { Bubble = BubbleSide.Above } : seat);
    }

    /// <summary>Who sits there or sat there last, unless the figure has left the dorm.</summary>
    Select_IdolInOffice? FigureOn(Fixture fixture, int seat) =>
        _usage[fixture].Figures[seat] is { Removed: false } figure ? figure.Get<Select_IdolInOffice>() : null;

    void ShowResult(Fixture fixture, int seat) =>
        FigureOn(fixture, seat)?.ShowResult(fixture.Concept, gain: _usage[fixture].Promise, cost: "-" + fixture.Level);

    void Finish(HomeAction action)
    {
        Complete(action);
        Release(action.Fixture, action.Seat);
        Pay(action.Fixture, action.Seat);
    }

    void Complete(HomeAction action)
    {
        if (SendBack(action))
            PetGoal.CountHomeAction();
    }

    /// <summary>False when the figure has got up already, or has left the dorm.</summary>
    bool SendBack(HomeAction action)
    {
        if (!_actions.Remove(action) || action.Figure.Node.Removed)
            return false;

        action.Figure.GetUp(action.Before);
        SetBackIdol_Obj = action.Figure.Node;
        return true;
    }

    void Release(Fixture fixture, int seat)
    {
        _usage[fixture].Busy[seat] = false;
        if (fixture == Fixture.Kitchen)
            SetFoodImg();
        if (!IsInUse(Fixture.Tv))
            Tv_Img.Active = false;

        ShowButtons();
    }

    void Pay(Fixture fixture, int seat)
    {
        if (FigureOn(fixture, seat) is not { } figure)
            return;

        var who = figure.Who;
        who[fixture.Concept] = Stored.Sum(who[fixture.Concept], fixture.Level, most: long.MaxValue);
        who.HP = MathF.Max(0, MathF.Min(who.HP - fixture.Level, who.MaxHP));
        figure.EndUse();
        audio_controll.Effect_Sound.Clip = null;
        audio_controll.Effect_Sound.Pitch = 1;
    }

    /// <summary>Whatever the idols are doing ends at once, without gain or cost.</summary>
    public void SetPlayStop()
    {
        CancelAll();
        foreach (var action in _actions.ToArray())
        {
            FigureOn(action.Fixture, action.Seat)?.EndUse();
            SendBack(action);
        }

        foreach (var usage in _usage.Values)
            Array.Clear(usage.Busy);

        Tv_Img.Active = false;
        Table_Food_Img.Active = false;
        SetFalseIDOLHOMEBtns();
    }

    /// <summary>All figures have been made anew: who is still here goes on with what it was doing.</summary>
    public void Refilled(setIdolsinOffice room)
    {
        foreach (var action in _actions)
        {
            if (room.FigureOf(action.Figure.Who) is not { } figure)
                continue;

            figure.HomeTimeBar.Fill = action.Figure.HomeTimeBar.Fill;
            action.Figure = figure;
            Occupy(action);
        }

        SetFalseIDOLHOMEBtns();
    }
}
