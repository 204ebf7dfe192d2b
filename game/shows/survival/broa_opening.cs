namespace Lumora;

/// <summary>
/// The title card of every episode. It counts to 100 %, then opens the month's first scene; or the player leaves.
/// </summary>
public partial class broa_opening : Episode
{
    /// <summary>A month's first scene, and the rows of its title.</summary>
    sealed record Instalment(string Template, int TitleRow, bool EndsInRanking = false);

    const int RankingRow = 1985;
    const int FullCount = 100;
    const float FirstTickSeconds = 1;
    const float TickSeconds = .05f;

    static readonly Instalment[] s_instalments =
    [
        new("pdu_opening", TitleRow: 1980),
        new("pdu_cameratest", TitleRow: 1981),
        new("pdu_concept_select", TitleRow: 1982, EndsInRanking: true),
        new("pdu_get_team", TitleRow: 1983, EndsInRanking: true),
        new("pdu_ranking", TitleRow: 1984),
    ];

    int count;

    Node card,
        broa_obj1,
        broa_obj2,
        season_text,
        ep_text,
        entrant,
        count_text,
        broa_img,
        QuitorNot;

    public static int pdu_month_int
    {
        get => Season.Month;
        set => Season.Month = value;
    }

    static int Month => Math.Clamp(Season.Month, Season.OpeningMonth, Season.FinalMonth);

    /// <summary>The sports day, a birthday, a story: whatever the new month has brought is seen to first.</summary>
    static bool MonthHasNews => Panels.All.Any(open => open.Node != Places.OnView);

    /// <summary>
    /// At the start of the game: an episode that was cut off begins again, a season's end is told again.
    /// </summary>
    public static void Resume()
    {
        if (!Season.IsOnAir)
            return;

        if (Season.FinalPlace > 0)
        {
            Movement.SkipOpening(ManagerFarewell.Open(Season.FinalPlace)); // nothing lies beneath the title
            return;
        }

        Season.TakeBackPoints();
        Open(nameof(broa_opening));
    }

    // ---------------------------------------------------------------- opening

    /// <summary>It takes the screen only when its turn has come.</summary>
    protected override void Created() { }

    protected override void FirstFrame()
    {
        var comesWithNewMonth = !Season.IsOnAir && Month > Season.OpeningMonth;
        Season.IsOnAir = true;
        if (!comesWithNewMonth)
            Begin();
    }

    /// <summary>By now all panels that came in the same moment have made themselves known.</summary>
    protected override void EveryFrame()
    {
        if (!card.Active && !MonthHasNews)
            Begin();
    }

    void Begin()
    {
        TakeOver();
        audio_controll.pdu_song();
        pdu_event.article_price = 0;
        if (Month == Season.OpeningMonth)
            Season.KeptPoints = 0;

        Season.LoadPoints();
        ShowCard();
        Every(TickSeconds, _count, first: FirstTickSeconds);
    }

    void ShowCard()
    {
        var instalment = s_instalments[Month];
        var ranking = instalment.EndsInRanking ? "+ " + text_controll.data[RankingRow] : "";

        card.Active = true;
        Movement.SkipOpening(card); // the player's place is hidden by now
        broa_obj1.Sprite = broa_obj2.Sprite = Season.HasBoysLook ? "broad_1" : "broad_0";
        season_text.Text = $"SEASON {Season.Number}";
        ep_text.Text = $"EP{Month + 1}. {text_controll.data[instalment.TitleRow]}{ranking}";
        entrant.Active = Season.Entrant != null;
        ShowFigure.Dress(entrant, Season.EntrantAmong(Season.Roster));
    }

    void _count()
    {
        if (count >= FullCount)
        {
            InstantObj();
            return;
        }

        count++;
        count_text.Text = $"{count}%";
        broa_img.Fill = (float)count / FullCount;
    }

    public void InstantObj()
    {
        Cancel(_count);
        HandOver(s_instalments[Month].Template);
    }

    // ---------------------------------------------------------------- leaving the show

    public void Btn_ResetPdu()
    {
        audio_controll.btn_1();
        Cancel(_count);
        QuitorNot.Active = true;
        Panels.Enter(QuitorNot, Quit_No_btn, holds: true);
    }

    public void Quit_No_btn()
    {
        audio_controll.btn_1();
        QuitorNot.Active = false;
        Cancel(_count);
        Every(TickSeconds, _count, first: 0);
    }

    public void Quit_Ok_btn()
    {
        audio_controll.btn_1();
        if (Month > Season.OpeningMonth)
            CITY_controll.Give(Material.Apples, Programme.Survival.Price);

        Season.Entrant = null;
        Season.Month = Season.OpeningMonth;
        Season.Points = 0;
        Cancel(_count);
        audio_controll.main_song();
        LeaveStudio();
    }
}
