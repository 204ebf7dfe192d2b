namespace Lumora;

/// <summary>
/// The result of a joint concert: new fans at once, and one of three rewards when it is closed and paid.
/// </summary>
public partial class allcon_result : Component
{
    const int FansRow = 1633;

    /// <summary>Who has this many fans wins no more.</summary>
    const long FansEnough = Stored.Most;

    /// <summary>A reward to choose: one for so many concept points, up to a most.</summary>
    sealed record Offer(long PointsForOne, long Most, string Look, string PickedLook, Action<int, Node?> Give);

    static readonly Offer[] s_offers =
    [
        new(PointsForOne: 1_500, Most: 200, "delete/btn_6", PickedLook: "delete/btn_3", Money_controll.GiveGems),
        new(PointsForOne: 1_000, Most: 200, "delete/btn_7", PickedLook: "delete/btn_4", Money_controll.GiveLoveGems),
        new(PointsForOne: 50_000, Most: 20, "delete/btn_8", PickedLook: "delete/btn_5", Money_controll.GiveEmeralds),
    ];

    /// <summary>What is offered of gems, love gems and emeralds.</summary>
    public readonly long[] gem_get = new long[s_offers.Length];

    /// <summary>The fans that each idol of a stage has won.</summary>
    public readonly int[] get_fan_int = new int[Act.Stages];

    /// <summary>The concept points that count for the offers: those of the first stage do not.</summary>
    public long total_get_con;

    /// <summary>The chosen offer, from 1; 0 while there is none.</summary>
    public int select_num;

    Node select_one_text,
        total_c_t;

    /// <summary>The scores of the stages in their order, whatever their concepts.</summary>
    Node cool_t,
        cute_t,
        pretty_t,
        sexy_t;
    Node total_gem_t,
        total_pink_t,
        total_em_t;
    Node real_total_gem_t,
        real_total_pink,
        real_total_em;
    Node[] act_text = [],
        fan_Text = [],
        _head = [],
        _hat = [],
        _concept_icon = [],
        gem_img = [];

    protected override void FirstFrame()
    {
        ShowScores();
        MakeOffers();
        real_total_gem_t.Text = $"{allcon_2.gem_int:n0}";
        real_total_pink.Text = $"{allcon_2.ps_int:n0}";
        real_total_em.Text = $"{allcon_2.em_int:n0}";
        foreach (var act in Act.All)
        {
            ShowAct(act);
            GrantFans(act);
        }
    }

    void ShowScores()
    {
        Node[] scores = [cool_t, cute_t, pretty_t, sexy_t];
        foreach (var (label, score) in scores.Zip(allcon_2.stage_con))
            label.Text = $"{score:n0}";

        total_c_t.Text = $"{allcon_2.stage_con.Sum():n0}";
    }

    void MakeOffers()
    {
        total_get_con = allcon_2.stage_con.Skip(1).Sum();
        Node[] amounts = [total_gem_t, total_pink_t, total_em_t];
        foreach (var (i, offer) in s_offers.Index())
        {
            gem_get[i] = Math.Clamp(total_get_con / offer.PointsForOne, 0, offer.Most);
            amounts[i].Text = $"{gem_get[i]:n0}";
        }
    }

    void ShowAct(Act act)
    {
        act_text[act.Stage].Text = act.Title;
        if (act.Idols is [var first, ..])
            Wardrobe.DressHead(_head[act.Stage], _hat[act.Stage], first);
        if (act.Concept is { } concept)
            _concept_icon[act.Stage].Sprite = $"icon_180_{concept - Stat.Cool}";
    }

    void GrantFans(Act act)
    {
        if (FanRank.Of(act.Fans) is not { } rank)
            return;

        var won = rank.NewFans.Roll();
        get_fan_int[act.Stage] = won;
        var fans = text_controll.data[FansRow];
        fan_Text[act.Stage].Text = $"{fans} +{won}";
        foreach (var idol in act.Idols.Where(idol => idol.Fans < FansEnough))
            idol.Fans += won;
    }

    // ---------------------------------------------------------------- choosing

    public void select_gem() => Choose(1);

    public void select_ps() => Choose(2);

    public void select_em() => Choose(3);

    void Choose(int number)
    {
        audio_controll.btn_1();
        select_num = number;
        foreach (var (i, offer) in s_offers.Index())
            gem_img[i].Sprite = i + 1 == number ? offer.PickedLook : offer.Look;
    }

    // ---------------------------------------------------------------- closing

    public void _exit()
    {
        if (Node.Removed)
            return;

        audio_controll.main_song();
        audio_controll.btn_1();
        if (select_num == 0)
        {
            select_one_text.TextColour = Styles.Colour("red");
            Movement.Refuse(select_one_text);
            return;
        }

        // Whatever fails, the other steps are done. The panel goes first: it holds back whatever the new month brings.
        Guard(Settle);
        Guard(allcon_2.Undo);
        Guard(Close);
        Guard(MonthEnd.TurnCalendar);
        Guard(() => QUEST.Count(Quest.Concerts));
    }

    void Close()
    {
        Node.Above<concert_controll>()?.Node.Remove();
        Event_controller.NoEventFalse();
    }

    void Settle()
    {
        s_offers[select_num - 1].Give((int)gem_get[select_num - 1], null);
        Money_controll.GiveGems(allcon_2.gem_int);
        Money_controll.GiveLoveGems(allcon_2.ps_int);
        Money_controll.GiveEmeralds(allcon_2.em_int);
        new Price(Currency.Money, Venue.Of(Venue.Joint).Rent).Pay();
    }
}
