using static Lumora.AwardStep;

namespace Lumora;

/// <summary>The hall: hosts, audience, curtain and trophy, as the steps of the show ask for them.</summary>
public partial class pre_award
{
    const int FirstTrophyDesign = 2;
    const int LastTrophyDesign = 9;
    const int HallFans = 21;
    const float HallRow = -725;
    const int HairsOfAStyle = 25;
    const int HurryUp = 810;
    const float CallSeconds = 1.5f;
    const float NoticeDelay = 1;

    /// <summary>The heads of the two hosts, he and she, and of the presenter.</summary>
    public static string mcf_1 = "";
    public static string mcf_2 = "";
    public static string mcf_3 = "";

    talk_box_controll talk_box;

    Node bodygaurd,
        presenter,
        dummy_MC_M,
        dummy_MC_W,
        MC_face_M,
        MC_face_W,
        MC2_face,
        MC2_clo,
        MC2_leg_1,
        MC2_leg_2,
        curtain,
        curtain_open,
        curtain_close,
        light,
        ending_effect,
        marquee,
        prize_sign,
        winner_sign,
        trophy_glory,
        TTrophy,
        nominee_beam,
        nominees,
        winners,
        winner_beam,
        idol_folder_set,
        mc_talk,
        mc_talk_text;

    Node[] nominee_sign = [];

    static string gender => Group.Current.Gender;

    static string nname => Week.Current.Soloist.Name;

    /// <summary>Who calls the nominees and the winner.</summary>
    public Node Presenter => presenter;

    /// <summary>The host "m" or "f", who is hidden when an idol has that place.</summary>
    public Node Host(string sex) => sex == "m" ? dummy_MC_M : dummy_MC_W;

    void EnterHall()
    {
        Clear([.. AwardSeating.Carpet.Rows, "fan_back", "fan_front"]);
        Cancel(effect_drop);
        Cancel(notifi_controll);
        talk_box_talk_controll.main_prize_img_int = Dice.Int(FirstTrophyDesign, LastTrophyDesign + 1);
        talk_box_talk_controll.trophy_get_int = 0;
        talk_box_talk_controll.x_mas_point_award = 0;
        talk_box_talk_controll.rooky_prize_check = false;

        Scene.Find("black_panel(Clone)")?.PlayState("black_panel2_2");
        panel_0.Active = false;
        panel_1.Active = true;
        schedule_controll.buff_check();
        bodygaurd.Active = shop_controll.BUFF_HP != 0;
        CallHosts();
        MC_2_setting();
        fan_N = 0;
        fan_Spawn_1_2();
        talk_box.start_3();
    }

    // ---------------------------------------------------------------- hosts and audience

    void CallHosts()
    {
        var isBoyGroup = gender == "m";
        dummy_MC_M.Active = !IsSolo || !isBoyGroup;
        dummy_MC_W.Active = !IsSolo || isBoyGroup;
        MC_Face();
        if (IsSolo)
            idol_spwan_2();
    }

    public void MC_Face()
    {
        if (dummy_MC_M.Active)
            mcf_1 = GiveAnyHead(MC_face_M, "m");
        if (dummy_MC_W.Active)
            mcf_2 = GiveAnyHead(MC_face_W, "f");
    }

    /// <summary>Every prize has its own presenter.</summary>
    public void MC_2_setting()
    {
        var isWoman = Dice.Int(0, 2) == 1;
        var clothes = isWoman ? "fc_s_13" : "mc_p_19";
        mcf_3 = GiveAnyHead(MC2_face, isWoman ? "f" : "m");
        MC2_clo.Sprite = Garments.Top(clothes);
        MC2_leg_1.Sprite = Garments.Leg(clothes);
        MC2_leg_2.Sprite = Garments.Leg(clothes);
    }

    static string GiveAnyHead(Node face, string sex)
    {
        var head = Garments.Hair($"{sex}h_{Item.Code(Stat.Concepts.PickOne()!)}_{Dice.Int(0, HairsOfAStyle)}");
        face.Sprite = head;
        return head;
    }

    /// <summary>The idol who co-hosts takes her place.</summary>
    public void idol_spwan_2() =>
        (dummy_MC_M.Active ? AwardSeating.InHerPlace : AwardSeating.InHisPlace).Fill(Node, [Week.Current.Soloist]);

    /// <summary>One more takes a seat and brings others along, until the hall is full.</summary>
    public void fan_Spawn_1_2()
    {
        if (fan_N >= HallFans)
        {
            Cancel(fan_Spawn_1_2);
            return;
        }

        randomX = Dice.Float(-HalfCrowdWidth, HalfCrowdWidth);
        randomY = HallRow;
        AddFan(Audience.FanClub.Lively, "Down_fan");
        fan_Spwan_open_2();
    }

    public void fan_Spwan_open_2() => Every(FanPeriod, fan_Spawn_1_2, first: 0);

    // ---------------------------------------------------------------- what the show asks for

    /// <summary>Curtain, light and stage as the running step of the show has them.</summary>
    public void curtain_check()
    {
        switch (talk_box_talk_controll.award_int)
        {
            case FirstPrize + ToCurtain or MainPrize + ToCurtain or GrandPrize + ToCurtain:
                ShowCurtain(curtain_open);
                break;
            case FirstPrize + ToDrums or MainPrize + ToDrums or GrandPrize + ToDrums:
                light.Active = true;
                break;
            case FirstPrize + ToDecision or MainPrize + ToDecision:
                Celebrate();
                break;
            case GrandPrize + ToDecision:
                Celebrate();
                ending_effect.Active = true;
                Node.Animate(["Down_fan"], Gestures.Cheer);
                break;
            case MainPrize or GrandPrize:
                Clear(["candidate", "candidate_2", .. AwardSeating.Nominees.Rows, .. AwardSeating.Winners.Rows]);
                winner_sign.Active = false;
                break;
            case End:
                After(NoticeDelay, notifi_controll);
                break;
        }
    }

    void ShowCurtain(Node state)
    {
        curtain.Active = false;
        curtain_open.Active = state == curtain_open;
        curtain_close.Active = state == curtain_close;
    }

    void Celebrate()
    {
        light.Active = false;
        ShowCurtain(curtain_close);
        foreach (var sign in nominee_sign)
            sign.Active = false;

        Templates.Place("Prefab/Confetti/Confetti", Node.Folder("sche_panel"));
    }

    /// <summary>For a moment a beam falls on whoever was called.</summary>
    public void Spotlight(Node called)
    {
        var beam = curtain_close.Active ? winner_beam : nominee_beam;
        beam.Active = false;
        beam.Screen = called.Screen;
        beam.Active = true;
    }

    /// <summary>The seats of an even number lie to one side.</summary>
    static void MoveToMiddle(Node stage, IReadOnlyList<Node> members) =>
        stage.X -= members.Average(member => member.Screen.X);

    /// <param name="position">0 to 2, from the left.</param>
    public void NameNominee(int position, string name) => ShowName(nominee_sign[position], name);

    public void NameWinner(string name) => ShowName(winner_sign, name);

    static void ShowName(Node sign, string name)
    {
        sign.Text = name;
        sign.Active = true;
    }

    public void trophy_setting()
    {
        TTrophy.Sprite = Prize.AtStake.Sprite;
        PrizeIconName = Prize.AtStake.TrophyName;
        marquee.Active = false;
        trophy_glory.Active = true;
        ShowName(prize_sign, Prize.AtStake.Name);
        Movement.Jump(TTrophy);
    }

    public void trophy_setting_blank()
    {
        TTrophy.Sprite = "blank";
        trophy_glory.Active = false;
    }

    /// <summary>An idol who co-hosts is sent up to her group when it is nominated, and comes back afterwards.</summary>
    public void MC_my_idol_setting()
    {
        switch (talk_box_talk_controll.award_int)
        {
            case FirstPrize + ToSecondNominee or MainPrize + ToSecondNominee or GrandPrize + ToSecondNominee:
                idol_folder_set.Active = false;
                mc_talk.Active = true;
                mc_talk_text.Text = nname + text_controll.data[HurryUp];
                After(CallSeconds, mc_talk_false);
                break;
            case MainPrize or GrandPrize or Farewell:
                idol_folder_set.Active = true;
                break;
        }
    }

    public void mc_talk_false() => mc_talk.Active = false;

    /// <summary>The group has won: it comes before the curtain, and the first of them takes the trophy.</summary>
    public void pize_idol_spwan()
    {
        Main_controll.Open("Prefab/award_get_gem", "Money_panel");
        Clear(AwardSeating.Nominees.Rows);
        var members = AwardSeating.Winners.Fill(Node, Guests);
        if (members is not [var first, ..])
            return;

        MoveToMiddle(winners, members);
        first.Get<idol_controll>()?.trophy_ture();
        Spotlight(first);
    }
}
