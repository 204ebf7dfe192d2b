namespace Lumora;

/// <summary>The casting panel: five ways to find trainees for money, one for a short break, each for one trainee or for six at once.</summary>
public partial class casting_controll : Component, ISpeaks
{
    /// <summary>The method at work: 0 none, 1 to 5 the paid ones, 6 for a short break, 7 among the best.</summary>
    public static int casting_N;

    /// <summary>1: six are cast at once; and which of them is being drawn.</summary>
    public static int _10continu,
        ContinuousN;

    static readonly long[] s_prices = [5_000_000, 100_000_000, 500_000_000, 1_000_000_000, 100_000_000_000];

    Node con_on,
        con_off,
        speed_icon,
        Probability_Obj,
        window,
        gem_text,
        BestChances,
        _10_window;
    Node[] CastingPrice_t,
        Title_t,
        Prob_t;

    /// <summary>The method that somebody is being looked for with.</summary>
    int _method;

    static bool Six => _10continu == 1;

    /// <summary>Somebody is being looked for. Until that is over nothing else begins and no price changes.</summary>
    public static bool Running => Scene.Find("CASTING_ING(Clone)") != null;

    /// <summary>What each method costs now.</summary>
    public static long[] CastingPrice => Array.ConvertAll(s_prices, p => Six ? 6 * p : p);

    protected override void FirstFrame()
    {
        casting_N = _10continu = 0;
        speed_icon.Active = (shop_controll.BUFF_SPEED = Store.Int("BUFF_SPEED")) == 1;
        window.Active = Probability_Obj.Active = false;
        Panels.Enter(Node, btn_exit, true);
        text_controll.CustomProcess();
        for (var i = 0; i < Prob_t.Length; i++)
        {
            Title_t[i].Row = i < 6 ? $"{45 + i}" : "1613";
            Prob_t[i].Text = gacha_controll.Chances(i + 1);
        }
        BestChances.Text = gacha_controll.Chances(7);
        Show();
        Every(30, c_g_, 0);
    }

    /// <summary>A good moment to tidy up: people come and go here.</summary>
    void c_g_() => GC.Collect(2, GCCollectionMode.Optimized, false);

    // ---------------------------------------------------------------- prices

    void Show()
    {
        con_on.Active = Six;
        con_off.Active = !Six;
        SetCastingPrice_t();
        SetPrice_Color();
    }

    public void change_lang() => SetCastingPrice_t();

    void SetCastingPrice_t()
    {
        for (var i = 0; i < s_prices.Length; i++)
            CastingPrice_t[i].Text = Price(CastingPrice[i]);
    }

    /// <summary>"5,000,000G", "500만원": written out, where a language does not count by ten thousands.</summary>
    public static string Price(long price)
    {
        string Short(string tenThousands, string hundredMillions) =>
            price >= 100_000_000 ? price / 100_000_000 + hundredMillions : price / 10_000 + tenThousands;
        return Texts.Language switch
            {
                1 => Short("만", "억"),
                4 => Short("万", "億"),
                5 or 6 => Short(Money_controll.man_s, Money_controll.eok_s),
                _ => price.ToString("n0", System.Globalization.CultureInfo.InvariantCulture),
            } + text_controll.G_text;
    }

    /// <summary>Red: too dear.</summary>
    void SetPrice_Color()
    {
        for (var i = 0; i < s_prices.Length; i++)
            CastingPrice_t[i].TextColour =
                CastingPrice[i] > Money_controll.living ? SkiaSharp.SKColors.Red : SkiaSharp.SKColors.Black;
    }

    public void _10_times_on() => Times(1);

    public void _10_times_off() => Times(0);

    public void _10_times() => Times(Six ? 0 : 1);

    void Times(int six)
    {
        if (Tutorial_controll.Runs || Running)
            return;
        _10continu = six;
        Show();
    }

    public void _10_esc() => _10_window.Active = false;

    // ---------------------------------------------------------------- a casting for money

    public void InternetCasting() => Cast(1);

    public void StreetCasitng() => Cast(2);

    public void DomesticAuditon() => Cast(3);

    public void OverseasAuditon() => Cast(4);

    public void TraineeScout() => Cast(5);

    void Cast(int method)
    {
        if (Tutorial_controll.Runs && method != 1 || Running)
            return;
        audio_controll.btn_1();
        if (CastingPrice[method - 1] > Money_controll.living)
        {
            notifi_1();
            return;
        }
        if (!HasRoom(Six ? 6 : 1))
        {
            CannotCasting();
            return;
        }
        if (Tutorial_controll.Runs)
        {
            if (TUTORIAL.TutorialArrow is { } arrow)
                arrow.Active = false;
            Tutorial_controll.TutorialObj?.NextBtn();
            gacha_controll.Gacha_InternetCasting();
        }
        casting_N = _method = method;
        gacha_controll.get_casting_window();
        if (Tutorial_controll.Runs && Scene.Find("Gray_panel") is { } grey)
            grey.MoveTo(Main_controll._child!, index: 0);
        if (method is 3 or 4)
        {
            var key = "audition_" + (method - 2);
            Store.Set(key, Store.Int(key) + (Six ? 6 : 1));
        }
        SetPrice_Color();
        SetResult();
    }

    static bool HasRoom(int trainees) =>
        (manage_Trainee.NumofTrainees = Store.Int("NumofTrainees")) + trainees <= manage_Trainee.TraineeMaxint;

    public static void CannotCasting() => notification_controll.Show(Notice.RosterFull);

    public static void notifi_1() => notification_controll.Show(Notice.NotEnoughMoney);

    /// <summary>How long it takes to find one, or six; with the speed boost it is quicker.</summary>
    public static int Seconds =>
        Store.Int("BUFF_SPEED") == 1
            ? Six
                ? 9
                : 3
            : Six
                ? 54
                : 9;

    /// <summary>The first casting of a game is over already; its panel shows whom it found.</summary>
    void SetResult()
    {
        if (!Tutorial_controll.Runs)
        {
            After(Seconds, DoGacha);
            After(Seconds, Six ? SetResultWindow_Continuous : SetResultWindow);
        }
    }

    /// <summary>Now it is paid, and the draw decides.</summary>
    void DoGacha()
    {
        Money_controll.living -= CastingPrice[_method - 1];
        Money_controll.G_controll();
        Action draw = _method switch
        {
            1 => gacha_controll.Gacha_InternetCasting,
            2 => gacha_controll.Gacha_StreetCasitng,
            3 => gacha_controll.Gacha_DomesticAuditon,
            4 => gacha_controll.Gacha_OverseasAuditon,
            _ => gacha_controll.Gacha_TraineeScout,
        };
        if (Six)
            for (ContinuousN = 0; ContinuousN < 6; ContinuousN++)
                draw();
        else
            draw();
    }

    static void SetResultWindow() => gacha_controll.SetResultCard();

    static void SetResultWindow_Continuous() => Main_controll.Open("Prefab/TUTORIAL/Tuto_ResultCard_trainee");

    // ---------------------------------------------------------------- a casting for a short break

    public void CastingByAds()
    {
        if (Tutorial_controll.Runs || Running)
            return;
        audio_controll.btn_1();
        if (!HasRoom(1))
        {
            CannotCasting();
            return;
        }
        casting_N = 6;
        UnityAds_controller.VideoADs_N = 1;
        UnityAds_controller.ShowAds();
        SetPrice_Color();
    }

    /// <summary>It has been watched.</summary>
    public static void CastingByAds_Result_ST() =>
        Scene.Find<casting_controll>("CASTING(Clone)")?.CastingByAds_Result();

    void CastingByAds_Result()
    {
        if (Tutorial_controll.Runs)
            return;
        casting_N = 6;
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

    public void window_open()
    {
        gem_text.Text = "10,000";
        window.Active = true;
        Panels.Enter(window, window_close);
    }

    public void window_close() => window.Active = false;

    public void btn_exit()
    {
        if (Probability_Obj.Active || Running)
            return;
        audio_controll.btn_1();
        _10continu = 0;
        if (Tutorial_controll.Runs)
            return;
        gacha_controll.QuestCheck_Notice();
        Node.Remove();
    }
}
