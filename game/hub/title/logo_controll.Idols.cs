using System.Numerics;

namespace Lumora;

/// <summary>The current group on the title's stage, in the order of their fans.</summary>
public partial class logo_controll
{
    const int StandIns = 2;
    const int FrontSeats = 3;
    const float HalfASeat = 106;

    /// <summary>How high a row stands when it is the only one, and how high the back row otherwise.</summary>
    const float OnlyRowY = 82;
    const float BackRowY = 35;

    /// <summary>Where the ranks stand: the first three in front, the others behind them.</summary>
    static readonly Vector2[] s_seats =
    [
        new(0, 88),
        new(-210, 88),
        new(210, 88),
        new(0, 244),
        new(-210, 244),
        new(210, 244),
        new(-410, 244),
        new(410, 244),
        new(-610, 244),
        new(610, 244),
    ];

    /// <summary>The outer seats are filled first, so that the inner ones are drawn over them.</summary>
    static readonly int[] s_seatingOrder = [5, 6, 7, 8, 9, 0, 1, 2, 3, 4];

    /// <summary>The members, the one with the most fans first.</summary>
    IReadOnlyList<Character> IDolNumberslist = [];

    Node? Seat0_IdolObj;
    Node? stage;

    /// <summary>What the two rows stand on.</summary>
    Node? front_row,
        back_row;

    /// <summary>The front row and the back row.</summary>
    Node? Idol_folder,
        Idol_folder_2;

    /// <summary>One of them dances for a player who has no group yet.</summary>
    Node[] dummy = [];

    int NumofIdols => IDolNumberslist.Count;

    /// <summary>How large the stage is drawn, so that all members fit.</summary>
    float StageScale =>
        NumofIdols switch
        {
            < 6 => 1.55f,
            < 8 => 1.5f,
            < 10 => 1.25f,
            _ => 1.1f,
        };

    void FindBestIdols()
    {
        IDolNumberslist = [.. Group.Current.MembersByFans];
        idol_spwan();
        MainPlayerprefs.Gauge(GaugeAfterRanking);
    }

    void idol_spwan()
    {
        foreach (var standIn in dummy)
            standIn.Active = false;

        stage?.Scale = new(StageScale);
        if (Tutorial_controll.Runs)
            ShowStandIn();
        else
            ShowGroup();

        MainPlayerprefs.Gauge(GaugeAfterIdols);
    }

    void ShowStandIn()
    {
        var drawn = Dice.Int(0, StandIns);
        dummy.ElementAtOrDefault(drawn)?.Active = true;
    }

    void ShowGroup()
    {
        PlaceRows();
        foreach (var seat in s_seatingOrder.Where(seat => seat < NumofIdols))
            PlaceIdol(seat);

        PlaceCentre();
    }

    /// <summary>Rows with a gap move half a seat, so that they stand in the middle.</summary>
    void PlaceRows()
    {
        if (NumofIdols == 0)
            return;

        var isEven = NumofIdols % 2 == 0;
        if (NumofIdols <= FrontSeats)
        {
            Idol_folder?.At = new(isEven ? HalfASeat : 0, OnlyRowY);
            if (isEven)
                Idol_folder_2?.At = new(HalfASeat, OnlyRowY);

            return;
        }

        Idol_folder?.At = Vector2.Zero;
        Idol_folder_2?.At = new(isEven ? 0 : HalfASeat, BackRowY);

        if (isEven)
            StepAside();
    }

    /// <summary>
    /// Nobody hides behind somebody else: the back row looks through the gaps of the front one. Both give way for it, but
    /// a back row that takes the whole width stays.
    /// </summary>
    void StepAside()
    {
        var back = NumofIdols < s_seats.Length ? HalfASeat / 2 : 0;
        back_row?.X = back;
        front_row?.X = back - HalfASeat;
    }

    void PlaceIdol(int seat)
    {
        var row = seat < FrontSeats ? "Idol_folder" : "Idol_folder_2";
        var figure = Main_controll.Open("schedule/prefab/sche_idol_1", row);
        figure.Name = FigureName(WhoStandsAt(seat));
        figure.At = s_seats[seat];
        if (seat == 0)
            Seat0_IdolObj = figure;
    }

    /// <summary>In the week of a solo the first seat belongs to its performer.</summary>
    Character WhoStandsAt(int seat)
    {
        var week = schedule_controll.what_week_int;
        var isSoloWeek = Week.IsForOne && week is >= 1 and <= Week.Count;
        return seat == 0 && isSoloWeek ? new(schedule_controll.choice_N_Idol_N[week - 1]) : IDolNumberslist[seat];
    }

    static string FigureName(Character idol) => "sche_idol_1/" + idol;

    /// <summary>The group's centre changes places with the best idol.</summary>
    void PlaceCentre()
    {
        if (Group.Current.Center is not { } centre || Seat0_IdolObj is not { } best)
            return;

        var figure = Idol_folder
            ?.Children.Concat(Idol_folder_2?.Children ?? [])
            .FirstOrDefault(other => other != best && other.Name == FigureName(centre));
        if (figure == null)
            return;

        best.MoveTo(figure.Parent!);
        best.At = figure.At;
        figure.MoveTo(Idol_folder!);
        figure.At = s_seats[0];
    }
}
