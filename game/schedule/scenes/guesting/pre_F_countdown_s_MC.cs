using System.Numerics;

namespace Lumora;

/// <summary>One idol hosts the music show. A rival takes the first place, unless the own album is in demand.</summary>
public partial class pre_F_countdown_s_MC : PerformanceScene
{
    const int ScheduleId = 23;
    const string UpperStage = "upper_idol";

    /// <summary>With so many pre-orders the trophy stays with the group.</summary>
    const long WinningPreOrders = 100_000;

    /// <summary>A sale that goes on meanwhile has more of them than it has stored.</summary>
    static long PreOrders => Math.Max(album_sell_controll.pre_record_sales_text_long, AlbumSale.PreOrders);

    const int Rivals = 8;
    const int RivalsForAPlace = 2;
    const int FirstPlaceRow = 757;

    /// <summary>Wins whenever it is nominated.</summary>
    static readonly Rival s_favourite = new(6);

    static readonly Delay s_firstNominee = 3;
    static readonly Delay s_nextNominee = 2;
    static readonly Vector2[] s_nomineePlaces = [new(-684, 244), new(-197, 244), new(230, 244), new(667, 244)];
    static readonly Vector2 s_winnerPlace = new(-3, -75);

    Node trophy_real,
        img_talk,
        img_talk_text;

    public override SceneSettings Settings { get; } =
        pre_F_countdown.MusicShow with
        {
            Seating = new([new(Seating.Front, -490, -129, "schedule/prefab/sche_idol_3")]) { SwapsCentre = false },
            Audience = Audience.Fans,
            Talk = SceneTalk.Hosting,
            Movement = StageMovement.AsPlaced,
        };

    public override Node? FigureOf(int place) => null;

    protected override void Prepare()
    {
        schedule_controll.now_sche_int = ScheduleId;
        AfterScaled(s_firstNominee, idol_spwan_upstair);
    }

    public void idol_spwan_upstair() => Nominate(place: 0, next: idol_spwan_upstair_2);

    public void idol_spwan_upstair_2() => Nominate(place: 1, next: idol_spwan_upstair_3);

    public void idol_spwan_upstair_3() => Nominate(place: 2, next: idol_spwan_upstair_4);

    public void idol_spwan_upstair_4() => Nominate(place: 3, next: null);

    void Nominate(int place, Action? next)
    {
        var first = 1 + place * RivalsForAPlace;
        new Rival(Dice.Int(first, first + RivalsForAPlace)).Enter(Node, UpperStage, s_nomineePlaces[place]);
        if (next != null)
            AfterScaled(s_nextNominee, next);
    }

    /// <summary>A host without strength neither names a winner nor bows.</summary>
    protected override void CloseShow(bool isExhausted)
    {
        if (isExhausted)
            return;

        if (PreOrders < WinningPreOrders)
            NameWinner();

        base.CloseShow(isExhausted);
    }

    void NameWinner()
    {
        var winner = s_favourite.Figure != null ? s_favourite : new Rival(Dice.Int(1, Rivals + 1));
        Rrandom = winner.Number;
        trophy_real.Remove();
        winner.Win(Node, UpperStage, s_winnerPlace);
        img_talk_text.Text = $"{winner.Name}! {text_controll.data[FirstPlaceRow]}!";
        img_talk.Active = true;
    }
}
