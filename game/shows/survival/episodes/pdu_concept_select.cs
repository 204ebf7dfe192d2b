namespace Lumora;

/// <summary>The contestants walk up, the last of the ranking first, and each joins the team of a concept.</summary>
public partial class pdu_concept_select : Episode
{
    const float FirstLineSeconds = 3;

    const int WelcomeRow = 2026,
        FourTeamsRow = 2027,
        OrderRow = 2028,
        CalmDownRow = 2029,
        FullTeamRow = 2030,
        BattleRow = 2031,
        BeginRow = 2032;

    static readonly Sayings s_shouts = new(493, Count: 5);

    /// <summary>How many have joined each team.</summary>
    public static int cool_p,
        cute_p,
        pretty_p,
        sexy_p;

    /// <summary>The entrant's team: 1 COOL, 2 CUTE, 3 PRETTY, 4 SEXY; 0 before the first choice.</summary>
    public static int my_concept;

    List<Contestant> Pdu_Rank_Info = [];

    /// <summary>The seat whose head the last one in the crowd has got.</summary>
    int me_head_int;

    Node[] crowd,
        talk_box2_text;

    Node Panel,
        host,
        talk_box_b2,
        real_me_obj;

    Contestant Entrant => Season.EntrantAmong(Pdu_Rank_Info);

    public static ref int SizeOf(Stat concept)
    {
        switch (concept)
        {
            case Stat.Cool:
                return ref cool_p;
            case Stat.Cute:
                return ref cute_p;
            case Stat.Pretty:
                return ref pretty_p;
            default:
                return ref sexy_p;
        }
    }

    protected override void FirstFrame()
    {
        audio_controll.shop_song();
        cool_p = cute_p = pretty_p = sexy_p = 0;

        Pdu_Rank_Info = [.. Season.Ranking(Season.Seats).Select(contestant => contestant with { Points = null })];
        Turn_N = Pdu_Rank_Info.Count;
        if (!Pdu_Rank_Info[0].IsEntrant)
            Season.OtherCenter = Pdu_Rank_Info[0].Seat;

        extra_head_check();
        ShowFigure.Dress(real_me_obj, Entrant);
        Then(talk_box_1, FirstLineSeconds);
    }

    // ---------------------------------------------------------------- the crowd of those who wait

    static Node HeadOf(Node figure) => figure.Find("head")!;

    static void GiveHead(Node figure, int seat) =>
        HeadOf(figure).Sprite = ShowFigure.HeadOfSeat(seat, Season.HasBoysLook);

    void extra_head_check()
    {
        me_head_int = crowd.Length - 1;
        foreach (var (i, figure) in crowd.Index())
        {
            GiveHead(figure, seat: i + 1);
            ShowFigure.Wear(figure, costume: null);
        }
    }

    /// <summary>Whoever walks up is not seen in the crowd as well.</summary>
    void extra_head_check2()
    {
        me_head_int %= Season.Seats;
        foreach (var figure in crowd.Where(figure => HeadOf(figure).Sprite == me_head.Sprite))
            GiveHead(figure, ++me_head_int);
    }

    void Murmur(bool isLoud)
    {
        talk_box_b2.Active = isLoud;
        foreach (var figure in crowd)
            figure.Animation = isLoud ? "hop" : "idle";

        foreach (var bubble in isLoud ? talk_box2_text : [])
            bubble.Text = s_shouts.DrawWords();
    }

    // ---------------------------------------------------------------- the host explains

    public void talk_box_1()
    {
        Camera.CutTo(host);
        Say(Voice.Host, WelcomeRow, then: talk_box_2);
    }

    public void talk_box_2()
    {
        Camera.Wide();
        Say(Voice.Host, FourTeamsRow, then: talk_box_3);
    }

    public void talk_box_3() => Say(Voice.Host, OrderRow, then: talk_box_4);

    public void talk_box_4()
    {
        Caption.Hide();
        Murmur(true);
        audio_controll.cheering();
        Next(talk_box_5);
    }

    public void talk_box_5()
    {
        Murmur(false);
        Camera.CutTo(host);
        Say(Voice.Host, CalmDownRow, then: talk_box_6);
    }

    public void talk_box_6()
    {
        Camera.Wide();
        Say(Voice.Host, FullTeamRow, then: talk_box_7);
    }

    public void talk_box_7()
    {
        Murmur(true);
        Say(Voice.Host, BattleRow, then: talk_box_8);
    }

    public void talk_box_8()
    {
        Murmur(false);
        Panel.Active = false;
        Say(Voice.Host, BeginRow, then: talk_box_9);
    }
}
