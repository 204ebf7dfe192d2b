namespace Lumora;

/// <summary>The TV station: its three programmes, and the way into them.</summary>
public partial class broadcasting : Component
{
    /// <summary>A season of the survival show begins with the company's year.</summary>
    const int EntryMonth = 1;

    const string OnlyInEntryMonthRow = "1792";
    const string OnAirRow = "1917";
    const int EpisodeSignRow = 463;

    /// <summary>The number of the programme on show. It outlives the station's panel.</summary>
    public static int NowBroad_N;

    Node[] tabs,
        auto_icon;

    /// <summary>The girls' season, the boys' season, the masked singer, the runway.</summary>
    Node[] title_img;

    /// <summary>What belongs to one programme alone: its writers, and why it cannot be entered.</summary>
    Node[] pages;

    Node produ_img_w,
        produ_img_m,
        produ_s_w_text,
        produ_s_m_text,
        mask_s_text,
        apple_n,
        apple_stock,
        btn_go,
        GoButton,
        Produ_Notice,
        Mask_Notice;

    public static Programme OnShow => Programme.All.ElementAtOrDefault(NowBroad_N) ?? Programme.Survival;

    public static int produ_static_int
    {
        get => Season.Number;
        set => Season.Number = value;
    }

    public static int mask_static_int => Programme.MaskedEpisode;

    static bool SeasonRuns => Season.Month > Season.OpeningMonth;

    /// <summary>Nothing but the price could keep the player from the programme on show.</summary>
    static bool TakesEntries
    {
        get
        {
            if (OnShow == Programme.Survival)
                return !SeasonRuns && Company.Month == EntryMonth;

            return OnShow != Programme.Masked || !Programme.MaskedShowIsOver;
        }
    }

    /// <summary>A programme that has ended leaves the player outside the station.</summary>
    public static void Close()
    {
        // It has lain unseen beneath the programme, and must not flash up while both fade.
        var station = Scene.Find("broadcasting(Clone)");
        station?.Alpha = 0;
        station?.Remove();
    }

    // ---------------------------------------------------------------- opening

    /// <summary>Also when the city comes back, with the station in it, after a show that was left at once.</summary>
    protected override void Shown() => Panels.Enter(Node, btn_exit, holds: true);

    protected override void FirstFrame()
    {
        Season.Kind = Season.IsForBoys ? Season.Boys : Season.Girls;
        Writer_Noti.Program_N = Programme.Survival.Number;

        produ_img_w.Active = !Season.IsForBoys;
        produ_img_m.Active = Season.IsForBoys;
        foreach (var icon in auto_icon)
            icon.Active = Boost.Auto.IsOwned;

        WriteNumbers();
        WriteRules();
        SetWriterImg();
        btn_produ();
    }

    void WriteNumbers()
    {
        produ_s_w_text.Text = produ_s_m_text.Text = $"SEASON {Season.Number}";

        var signFollows = Language.Current == Language.Korean || Language.Current == Language.Japanese;
        mask_s_text.Text = signFollows
            ? $"{mask_static_int}{text_controll.data[EpisodeSignRow]}"
            : $"EP.{mask_static_int}";
    }

    // ---------------------------------------------------------------- the three programmes

    public void btn_produ() => Choose(Programme.Survival);

    public void btn_mask() => Choose(Programme.Masked);

    public void btn_bpp() => Choose(Programme.Fashion);

    void Choose(Programme programme)
    {
        audio_controll.btn_1();
        NowBroad_N = programme.Number;
        foreach (var other in Programme.All)
        {
            tabs[other.Number].On = other == programme;
            pages[other.Number].Active = other == programme;
        }

        var isGirlsSeason = programme == Programme.Survival && !Season.IsForBoys;
        var shownTitle = isGirlsSeason ? 0 : programme.Number + 1;
        foreach (var (i, title) in title_img.Index())
            title.Active = i == shownTitle;

        SetGoButton();
    }

    /// <summary>The price, the start button, and the notice of a programme that takes nobody now.</summary>
    public void SetGoButton()
    {
        apple_n.Text = $"{OnShow.Price}";
        apple_n.TextColour = Styles.Colour(OnShow.IsAffordable ? "black" : "red");
        apple_stock.Text = $"{Material.Apples.Stock:n0}";

        Produ_Notice.Active = SeasonRuns || Company.Month != EntryMonth;
        Produ_Notice.Label!.Row = SeasonRuns ? OnAirRow : OnlyInEntryMonthRow;
        Mask_Notice.Active = Programme.MaskedShowIsOver;
        btn_go.Active = OnShow == Programme.Survival && TakesEntries;

        GoButton.CanTap = TakesEntries && OnShow.IsAffordable;
    }

    public void Btn_Go()
    {
        SetGoButton();
        if (!GoButton.CanTap)
        {
            var facts = $"{Material.Apples.Stock} apples in month {Company.Month}";
            Log.Write("Broadcast", $"programme {NowBroad_N} cannot be entered with {facts}");
            return;
        }

        audio_controll.btn_1();
        Templates.Place("Prefab/Broadcast_selectTrainee", Node);
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
