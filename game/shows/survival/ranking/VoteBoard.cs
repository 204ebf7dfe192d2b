namespace Lumora;

/// <summary>
/// The board of the live vote: places 6, 7 and 8, between which the debut is decided, and how far the player's trainee
/// is from that line.
/// </summary>
public partial class VoteBoard : Component
{
    const int YourPlaceRow = 2132;

    /// <summary>The first place on the board, counted from 0.</summary>
    const int FirstShown = 5;

    /// <summary>A gap that a few seconds of hearts can close.</summary>
    const int CloseGap = 4_000;

    /// <summary>A place that is no longer true stays, but pales.</summary>
    const float PastPlace = .3f;

    /// <summary>For each of the three places.</summary>
    Node[] place_cards = [],
        place_labels = [],
        place_faces = [],
        place_names = [],
        place_votes = [];
    Node my_face,
        MyHead,
        MyName,
        MyRank_t,
        gap;

    readonly Dictionary<Node, int> _seatsShown = [];
    bool? _wasIn;

    /// <summary>The player's trainee is within a few hearts of the line, on either side.</summary>
    public bool IsClose { get; private set; }

    /// <summary>She would debut if the vote ended now.</summary>
    public bool IsIn => _wasIn == true;

    static int Debuts => Season.Survivors(Season.FinalMonth);

    public void Open(Contestant? entrant)
    {
        foreach (var (card, label) in place_labels.Index())
            label.Text = Joins.Place(FirstShown + card + 1);

        MyName.Text = Season.EntrantName;
        if (entrant != null)
            ShowFigure.Dress(my_face, entrant);
    }

    public void Show(List<Contestant> standing)
    {
        for (var card = 0; card < place_cards.Length; card++)
            ShowCard(card, standing[FirstShown + card]);

        var place = standing.FindIndex(finalist => finalist.IsEntrant);
        if (place < 0)
            return;

        var isOnBoard = place >= FirstShown && place < FirstShown + place_cards.Length;
        MyRank_t.Alpha = isOnBoard ? 1 : PastPlace;
        if (isOnBoard)
            MyRank_t.Text = $"{text_controll.data[YourPlaceRow]}\n{Joins.Place(place + 1)}";

        ShowGap(standing, place);
    }

    void ShowCard(int card, Contestant finalist)
    {
        place_names[card].Text = finalist.Label;
        place_votes[card].Text = $"{finalist.Points:n0}";
        place_cards[card].On = finalist.IsEntrant;
        ShowFigure.Dress(place_faces[card], finalist);

        if (_seatsShown.TryGetValue(place_cards[card], out var before) && before != finalist.Seat)
            Movement.Jump(place_cards[card]);

        _seatsShown[place_cards[card]] = finalist.Seat;
    }

    /// <summary>To the best who would be out, or to the last who would be in.</summary>
    void ShowGap(List<Contestant> standing, int place)
    {
        var isIn = place < Debuts;
        var rival = isIn ? Debuts : Debuts - 1;
        var votes = Math.Abs((long)(standing[place].Points ?? 0) - (standing[rival].Points ?? 0));
        IsClose = votes < CloseGap;

        gap.On = isIn;
        gap.Text = string.Format(
            Texts.Get(isIn ? "battles.ahead" : "battles.behind"),
            $"{votes:n0}",
            Joins.Place(rival + 1)
        );
        MyHead.Parent!.Person.Face = isIn ? "happy" : "sad";

        if (_wasIn == !isIn)
            AnnounceCrossing(isIn);

        _wasIn = isIn;
    }

    void AnnounceCrossing(bool isIn)
    {
        Movement.Jump(gap);
        if (isIn)
        {
            audio_controll.success();
            Effects.Burst("stars", my_face);
        }
        else
        {
            audio_controll.fail();
            Movement.Refuse(my_face);
        }
    }
}
