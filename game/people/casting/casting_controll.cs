namespace Lumora;

/// <summary>
/// The casting panel: five ways to find trainees for money, each for one or for six at once, and one for a fan cam.
/// </summary>
public partial class casting_controll : Component, ISpeaks
{
    /// <summary>So many are found when several are cast at once.</summary>
    public const int Six = 6;

    const int SearchSeconds = 9,
        BoostedSearchSeconds = 3,
        BoostedSixSeconds = 9;

    const float TidyingSeconds = 30;

    /// <summary>The number of the <see cref="CastingMethod"/> at work, or 0.</summary>
    public static int casting_N;

    /// <summary>1: six are cast at once.</summary>
    public static int _10continu;

    /// <summary>Which of the six is being drawn.</summary>
    public static int ContinuousN;

    Node speed_icon,
        Probability_Obj,
        window,
        gem_text,
        BestChances;
    Node[] Title_t,
        Prob_t;

    public static bool CastsSix
    {
        get => _10continu == 1;
        private set => _10continu = value ? 1 : 0;
    }

    public static bool IsBoosted => shop_controll.BUFF_SPEED == 1;

    /// <summary>Somebody is being looked for. Until that is over nothing else begins and no price changes.</summary>
    public static bool Running => Scene.Find("CASTING_ING(Clone)") != null;

    /// <summary>How long it takes to find one, or six.</summary>
    public static int Seconds
    {
        get
        {
            if (!IsBoosted)
                return Wanted * SearchSeconds;

            return CastsSix ? BoostedSixSeconds : BoostedSearchSeconds;
        }
    }

    /// <summary>How many trainees a paid method finds now.</summary>
    static int Wanted => CastsSix ? Six : 1;

    protected override void FirstFrame()
    {
        casting_N = CastingMethod.None;
        CastsSix = false;
        speed_icon.Active = IsBoosted;
        window.Active = false;
        Probability_Obj.Active = false;

        Panels.Enter(Node, btn_exit, holds: true);
        text_controll.CustomProcess();
        ShowOdds();
        ShowPrices();
        Every(TidyingSeconds, c_g_, 0);
    }

    void ShowOdds()
    {
        foreach (var (place, method) in CastingMethod.All.Index())
        {
            Title_t[place].Row = $"{method.TitleRow}";
            Prob_t[place].Text = method.OddsInWords();
        }

        BestChances.Text = Prob_t[^1].Text;
    }

    /// <summary>A good moment to tidy up: people come and go here.</summary>
    void c_g_() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Default, blocking: false);

    public static void CannotCasting() => notification_controll.Show(Notice.RosterFull);

    public static void notifi_1() => notification_controll.Show(Notice.NotEnoughMoney);

    // ---------------------------------------------------------------- a casting for money

    public void InternetCasting() => Cast(CastingMethod.Internet);

    public void StreetCasitng() => Cast(CastingMethod.Street);

    public void DomesticAuditon() => Cast(CastingMethod.DomesticAudition);

    public void OverseasAuditon() => Cast(CastingMethod.OverseasAudition);

    public void TraineeScout() => Cast(CastingMethod.Scout);

    void Cast(CastingMethod method)
    {
        var isTaught = method == CastingMethod.Internet;
        if (Running || (Tutorial_controll.Runs && !isTaught))
            return;

        audio_controll.btn_1();
        if (!PriceOf(method).IsAffordable)
        {
            notification_controll.Show(Notice.NotEnoughMoney);
            return;
        }

        if (!Roster.HasRoomFor(Wanted))
        {
            CannotCasting();
            return;
        }

        if (Tutorial_controll.Runs)
        {
            CastFirstSix();
            return;
        }

        Search(method);
        SetResult(method);
    }

    /// <summary>The first casting of a game is free and drawn at once; the search then shows whom it found.</summary>
    void CastFirstSix()
    {
        Tutorial_controll.ShowArrow(false);
        Tutorial_controll.Advance();
        gacha_controll.Gacha_InternetCasting();

        Search(CastingMethod.Internet);
        Tutorial_controll.DimBehind(Main_controll._child);
    }

    void Search(CastingMethod method)
    {
        casting_N = method.Number;
        gacha_controll.get_casting_window();

        if (method == CastingMethod.DomesticAudition)
            casting_ing_controll.audition_1 += Wanted;
        else if (method == CastingMethod.OverseasAudition)
            casting_ing_controll.audition_2 += Wanted;

        SetPrice_Color();
    }

    void SetResult(CastingMethod method)
    {
        After(Seconds, () => DoGacha(method));
        After(Seconds, CastsSix ? SetResultWindow_Continuous : SetResultWindow);
    }

    /// <summary>Now it is paid, and the draw decides.</summary>
    static void DoGacha(CastingMethod method)
    {
        PriceOf(method).Pay();
        if (!CastsSix)
        {
            gacha_controll.Cast(method);
            return;
        }

        for (ContinuousN = 0; ContinuousN < Six; ContinuousN++)
            gacha_controll.Cast(method);
    }

    static void SetResultWindow() => gacha_controll.SetResultCard();

    static void SetResultWindow_Continuous() => Tuto_ResultCard_trainee.Open();

    // ---------------------------------------------------------------- a casting for a fan cam

    public void CastingByAds()
    {
        if (Tutorial_controll.Runs || Running)
            return;

        audio_controll.btn_1();
        if (!Roster.HasRoomFor(1))
        {
            CannotCasting();
            return;
        }

        casting_N = CastingMethod.FanCam.Number;
        UnityAds_controller.ShowAdsFor(AdReward.Casting);
        SetPrice_Color();
    }

    /// <summary>It has been watched.</summary>
    public static void CastingByAds_Result_ST() =>
        Scene.Find<casting_controll>("CASTING(Clone)")?.CastingByAds_Result();

    void CastingByAds_Result()
    {
        if (Tutorial_controll.Runs)
            return;

        casting_N = CastingMethod.FanCam.Number;
        gacha_controll.Gacha_CastingByAds();
        gacha_controll.SetResultCard();
    }

    // ---------------------------------------------------------------- its windows, and the way out

    public void Btn_INFO()
    {
        Probability_Obj.Active = true;
        Panels.Enter(Probability_Obj, Btn_Exit_INFO);
    }

    public void Btn_Exit_INFO() => Probability_Obj.Active = false;

    /// <summary>Asks before a casting among the best.</summary>
    public void window_open()
    {
        gem_text.Text = $"{gacha_controll.BestCastingPrice.Amount:n0}";
        window.Active = true;
        Panels.Enter(window, window_close);
    }

    public void window_close() => window.Active = false;

    public void btn_exit()
    {
        if (Probability_Obj.Active || Running)
            return;

        audio_controll.btn_1();
        CastsSix = false;
        if (Tutorial_controll.Runs)
            return;

        gacha_controll.QuestCheck_Notice();
        Node.Remove();
    }
}
