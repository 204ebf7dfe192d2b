namespace Lumora;

/// <summary>The manager's word before a concert: all is set, and then what the fans think of the price.</summary>
public class concert_notifi : Component
{
    const string AllSetRow = "761";

    /// <summary>The values of <see cref="concert_chcek_int"/>.</summary>
    public const int NoConcert = 0,
        Selling = 1,
        Showing = 2;

    /// <summary>How far the concert is. It is not stored: a game that is closed gives the concert up.</summary>
    public static int concert_chcek_int;

    public static bool IsUnderWay => concert_chcek_int != NoConcert;

    /// <summary>1 from the end of the show until its result is closed.</summary>
    public static int concert_chcek_int_ending;

    Node content_texxt,
        btn_exit,
        change_plan,
        manager;

    /// <summary>The one that asks the fans, and the one that begins the sale.</summary>
    Node[] btn_go = [];

    /// <summary>The pictures of a price that is too dear, and of the lucky one.</summary>
    Node[] effect = [];
    Node plain_ticket;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, exit);
        Wardrobe.DressManager(manager);
        change_plan.Active = !Tutorial_controll.Runs;
        lang_();
    }

    public void lang_()
    {
        var askPrice = Texts.Get("concert.ask_price");
        content_texxt.Spell(Texts.Get(AllSetRow), Doubt is { } doubt ? $"{askPrice}\n{doubt}" : askPrice);
    }

    /// <summary>What speaks against the plan; null when the house will be good.</summary>
    static string? Doubt
    {
        get
        {
            if (concert_controll.MayBeTooDear && !FillsAnyway)
                return string.Format(Texts.Get("concert.far_above"), GuestsPayingAnyway);

            var seats = StoredConcert.Seats;
            var crowd = Crowd.In(seats, Concert.Singers);
            var guests = Crowd.InWords(Concert.Singers, seats);
            if (IsLoss(seats))
                return Texts.Get("concert.never_pays");

            if (IsLoss(crowd))
                return string.Format(Texts.Get("concert.a_loss"), guests);

            if (!Crowd.IsGoodHouse(crowd, seats))
                return string.Format(Texts.Get("concert.too_large"), guests, ConcertWords.Count(seats));

            var fewest = Math.Min(Crowd.AtLeast(Concert.Singers), seats);
            return IsLoss(fewest) ? string.Format(Texts.Get("concert.may_lose"), ConcertWords.Count(fewest)) : null;
        }
    }

    /// <summary>So many tickets don't pay the rent and the idols.</summary>
    static bool IsLoss(long spectators)
    {
        var tickets = spectators * StoredConcert.TicketPrice;
        return new Settlement(tickets, Goods: 0, StoredConcert.Budget, Split.Current, HasBoost: false).Profit < 0;
    }

    /// <summary>Once the fans have been asked, there is no way back.</summary>
    public void go_1()
    {
        audio_controll.btn_1();
        lang_2();
        btn_go[0].Active = false;
        btn_go[1].Active = true;
        btn_exit.Active = false;
        change_plan.Active = false;
        Panels.Enter(Node, back: null, name: "cannotgoback");
    }

    public void lang_2()
    {
        if (PriceClass.Current is not { } verdict)
            return;

        if (verdict == PriceClass.TooDear)
            content_texxt.Spell(
                Texts.Get(verdict.VerdictRow),
                FillsAnyway
                    ? Texts.Get("concert.dear_but_full")
                    : string.Format(Texts.Get("concert.too_dear"), GuestsPayingAnyway)
            );
        else
            content_texxt.Row = verdict.VerdictRow;

        effect[0].Active = verdict == PriceClass.TooDear;
        effect[1].Active = verdict == PriceClass.Lucky;
        plain_ticket.Active = verdict == PriceClass.Fair;
        manager.Person.Face = verdict == PriceClass.TooDear ? "sad" : "laugh";
    }

    static string GuestsPayingAnyway => Crowd.InWords(Concert.Singers, StoredConcert.Seats, PriceClass.TooDear.Crowd);

    /// <summary>So many come for sure although it is too dear, whatever else they wish for.</summary>
    static double PayingAnyway => Crowd.AtLeast(Concert.Singers) * PriceClass.TooDear.Crowd;

    /// <summary>So many fans want to come that those who pay too much are enough for the hall.</summary>
    static bool FillsAnyway => PayingAnyway >= StoredConcert.Seats;

    /// <summary>Begins the ticket sale.</summary>
    public void go_2()
    {
        audio_controll.btn_1();
        StoredConcert.Members = Concert.Singers;
        concert_chcek_int = Selling;
        StoredConcert.IsBooked = true;
        Main_controll._Main_controll2?.concert_respwan();
        if (Tutorial_controll.Runs)
            Tutorial_controll.PutVeilAway();

        Tutorial_controll.Advance();
        Node.Remove();
        concert_controll.Open?.Node.Remove();
    }

    public void exit()
    {
        audio_controll.btn_1();
        Tutorial_controll.PutVeilAway();
        Node.Remove();
    }
}
