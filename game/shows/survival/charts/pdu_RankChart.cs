namespace Lumora;

/// <summary>
/// All contestants in the rows of their first grades, with an arrow for those whom the camera test has moved.
/// </summary>
public class pdu_RankChart : Episode
{
    public const int NoArrow = 0,
        Up = 1,
        Down = 2;

    const int FirstGradesRow = 1987,
        CameraTestRow = 1988;

    const float ExitSeconds = 6;

    /// <summary>The rows are uncovered from F upward, and the heads of a row from the left.</summary>
    const float RowSeconds = .8f,
        HeadSeconds = .07f;

    const float FirstHeadX = -814,
        HeadStep = 235,
        HeadY = -68;

    /// <summary>The arrow of each seat.</summary>
    public static readonly int[] UpOrDown = new int[Season.Seats];

    /// <summary>From S to F.</summary>
    Node[] rows,
        Rank_t;

    Node title_text,
        bg_img,
        Background,
        exit_btn;

    static bool FollowsCameraTest => Season.Month == Season.CenterMonth;

    protected override void FirstFrame()
    {
        audio_controll.title_sound();
        title_text.Text = $"{text_controll.data[FollowsCameraTest ? CameraTestRow : FirstGradesRow]} (S~F Rank)";
        Colour(ChartLook.OfSeason);
        SetPduRankOrder();
        After(ExitSeconds, btn_exit);
    }

    void Colour(ChartLook look)
    {
        title_text.TextColour = look.Title;
        bg_img.Tint = look.Backdrop;
        Background.Animation = look.Background;
        foreach (var (row, label) in rows.Zip(Rank_t))
        {
            row.Sprite = look.Row;
            label.TextColour = look.Letters;
        }
    }

    void SetPduRankOrder()
    {
        var placed = new int[rows.Length];
        foreach (var (seat, contestant) in Season.Roster.Index())
        {
            if (!ShowGrade.IsKnown(contestant.Grade))
                continue;

            var row = ShowGrade.Row(contestant.Grade);
            InstantHead(contestant, row, place: placed[row]++, UpOrDown[seat]);
        }
    }

    void InstantHead(Contestant contestant, int row, int place, int arrow)
    {
        var node = Templates.Place("Prefab/pdu_charthead", rows[row]);
        node.Name = contestant.ToString();
        node.At = new(FirstHeadX + place * HeadStep, HeadY);

        var rowsBelow = rows.Length - 1 - row;
        var isPointless = arrow == Down && row == 0 || arrow == Up && rowsBelow == 0;
        var head = node.Get<pdu_charthead>()!;
        head.Point(isPointless ? NoArrow : arrow);
        After((rowsBelow + 1) * RowSeconds + place * HeadSeconds, head.Uncover);
    }

    void btn_exit() => exit_btn.Active = true;

    public void Btn_Exit()
    {
        audio_controll.btn_1();
        HandOver(FollowsCameraTest ? nameof(pdu_event_2) : nameof(pdu_event));
    }
}

/// <summary>The colours of both charts.</summary>
sealed record ChartLook(Colour Title, Colour Backdrop, Colour Letters, string Background, string Row, string Crown)
{
    static readonly ChartLook s_girls = new(
        Title: Styles.Colour("chart-girls-title"),
        Backdrop: Styles.Colour("chart-girls-backdrop"),
        Letters: Styles.Colour("chart-girls-letters"),
        Background: "broadcasting/pdu_RankChart",
        Row: "broadcasting/pdu_17_1",
        Crown: "pdu_tiara_f"
    );

    static readonly ChartLook s_boys = new(
        Title: Styles.Colour("chart-boys-title"),
        Backdrop: Styles.Colour("chart-boys-backdrop"),
        Letters: Styles.Colour("chart-boys-letters"),
        Background: "broadcasting/pdu_RankChart 1",
        Row: "broadcasting/pdu_17_2",
        Crown: "pdu_tiara_m"
    );

    public static ChartLook OfSeason => Season.IsForBoys ? s_boys : s_girls;
}
