namespace Lumora;

/// <summary>The show: its clock, the spectators who stream in, and the hand-over to the result.</summary>
public partial class concert_controll
{
    const int ShowTicks = 60;
    const float BoostedTickSeconds = .5f;
    const float StageDelay = .1f;
    const float FansPerTick = 5;
    const float CurtainSeconds = 10;
    const float EndingPitch = .8f;

    /// <summary>So much of their strength the singers keep with the boost; without it none.</summary>
    const float KeptHP = .3f;

    Node con_time_text,
        sepc_fill,
        ticket_price2_text_T,
        exp_text_T,
        love_gem_text_T,
        spectator_text_T,
        income_text_T;
    talk_box_controll talk_box;

    /// <summary>The spectators that the singers' fans alone bring in a whole show.</summary>
    long test_tatal_rank;

    /// <summary>The spectators that the two concepts add with every tick.</summary>
    long concept_int_fan;

    /// <summary>All who would have come so far at a fair price.</summary>
    float concert_spectator_2;

    IReadOnlyList<Character> _singers = [];

    void SetUpShow()
    {
        Panels.Enter(Node, back: null, holds: true, UnderWay);
        audio_controll.concept_song();
        boosts.MoveTo(boosts_in_show, keep: false);
        LoadShow();
        avenu_check_controll();
        FindBestIdols();
        concert_panel_2_data();
        concert_panel_2_data_2();

        var tick = schedule_controll.IsBoosted ? BoostedTickSeconds : 1;
        Every(tick / FansPerTick, fan_Spawn_, first: 0);
        Every(tick, spec_controll, first: 0);
        Every(tick / FansPerTick, fan_plus_check, first: 1);
        After(StageDelay, idol_spwan);
        talk_box.start_2();
        Every(tick, con_time_controll, first: 0);
    }

    void LoadShow()
    {
        _singers = StoredConcert.Members;
        ticket_price_int = StoredConcert.TicketPrice;
        concert_buff_check = StoredConcert.PriceCode;
        budget_long = StoredConcert.Budget;
        spec_long = StoredConcert.Rent;
        con_time = ShowTicks;
        concert_exp = 0;
        concert_love_gem = 0;
        test_tatal_rank = Concert.spec;
        concept_int_fan = Average(concert_sell.main_string) + Average(concert_sell.sub_string) / 2;
    }

    static long Average(string concept) => member_N == 0 ? 0 : concert_sell.Total(concept) / member_N;

    // ---------------------------------------------------------------- the spectators

    public void spec_controll()
    {
        effect_conctroll();
        if (con_time < 1)
        {
            SlowEffects();
            Cancel(fan_plus_check);
        }
        else if (IsHallFull)
            SellOut();
        else
            LetSpectatorsIn();

        concert_panel_2_data();
    }

    void LetSpectatorsIn()
    {
        if (test_tatal_rank >= 0 && PriceClass.Current is { } price)
        {
            concert_spectator_2 += test_tatal_rank / ShowTicks + concept_int_fan;
            concert_spectator = MathF.Min(concert_spectator_2 * price.Crowd, spec_real_int);
        }

        concert_income = ticket_price_int * (IsHallFull ? spec_real_int : (long)concert_spectator);
    }

    void SellOut()
    {
        concert_spectator = spec_real_int;
        var banner = Main_controll.Open("concert/prefab/con_sold_out");
        banner.Index = Node.Index + 1; // the player may have opened the vault over the show
        Cancel(spec_controll);
    }

    public void concert_panel_2_data()
    {
        ticket_price2_text_T.Text = MoneyWords.InFull(ticket_price_int);
        money_text_3();
        spectator_text_T.Text = $"{SpectatorsInWords}/{spec_real_int:n0}";
        sepc_fill.Fill = Fullness;
        sea.Fullness = Fullness;
    }

    public void money_text_3() => income_text_T.Text = MoneyWords.Tickets(concert_income);

    public void concert_panel_2_data_2()
    {
        exp_text_T.Text = $"{concert_exp:n0}";
        love_gem_text_T.Text = $"{concert_love_gem:n0}";
    }

    // ---------------------------------------------------------------- the end

    public void con_time_controll()
    {
        con_time--;
        con_time_text.Text = $"00:{con_time:00}";
        if (con_time != 0)
            return;

        Cancel(con_time_controll);
        MoveFans("fan_motion_10");
        audio_controll.Main_Sound.Pitch = EndingPitch;
        concert_notifi.concert_chcek_int_ending = 1;
        effect_conctroll();
        con_effect[Fireworks].Active = false;
        After(CurtainSeconds, call_result);
    }

    public void call_result()
    {
        Cancel(spec_controll);
        goods_profit = Stored.Write(sell_motion_concert.concert_sell_profit);
        StoredConcert.Exp = concert_exp;
        StoredConcert.LoveGems = concert_love_gem;
        Main_controll.Open("Prefab/CONCERT_RESULT", "Money_panel");
        Main_controll.Open("Prefab/Confetti/Confetti", "Money_panel");
        TireSingers();
        Tutorial_controll.GoTo(GuideStep.ConcertResult);
    }

    void TireSingers()
    {
        foreach (var singer in _singers)
            singer.HP = shop_controll.BUFF_HP == 1 ? singer.HP * KeptHP : 0;

        foreach (var figure in setIdolsinOffice.OnView?.Node.Below<Select_IdolInOffice>() ?? [])
            figure.SettingHPrefs();
    }
}
