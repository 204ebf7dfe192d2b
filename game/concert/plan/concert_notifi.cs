namespace Lumora;

/// <summary>The manager's word before a concert: all is set, and then what the fans think of the price.</summary>
public class concert_notifi : Component, IEndsWithGroup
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
        lang_();
    }

    public void lang_() => content_texxt.Row = AllSetRow;

    /// <summary>Once the fans have been asked, there is no way back.</summary>
    public void go_1()
    {
        audio_controll.btn_1();
        lang_2();
        btn_go[0].Active = false;
        btn_go[1].Active = true;
        btn_exit.Active = false;
        Panels.Enter(Node, back: null, name: "cannotgoback");
    }

    public void lang_2()
    {
        if (PriceClass.Current is not { } verdict)
            return;

        content_texxt.Row = verdict.VerdictRow;
        effect[0].Active = verdict == PriceClass.TooDear;
        effect[1].Active = verdict == PriceClass.Lucky;
        plain_ticket.Active = verdict == PriceClass.Fair;
        manager.Person.Face = verdict == PriceClass.TooDear ? "sad" : "laugh";
    }

    /// <summary>Begins the ticket sale.</summary>
    public void go_2()
    {
        audio_controll.btn_1();
        StoredConcert.Members = Concert.Singers;
        concert_chcek_int = Selling;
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
        if (!Tutorial_controll.Runs)
            Node.Remove();
    }
}
