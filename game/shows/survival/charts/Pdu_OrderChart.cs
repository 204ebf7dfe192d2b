using System.Numerics;

namespace Lumora;

/// <summary>After a ranking: those who stay are uncovered one by one, from the last to the first.</summary>
public class Pdu_OrderChart : Episode
{
    /// <summary>Where a card and its head go when fewer stay and the last row is laid anew.</summary>
    sealed record Moved(int Place, Vector2 Card, Vector2 Head);

    sealed record Layout(float BodyY, Moved[] LastRow);

    const int RankingRow = 1985;
    const float FirstSeconds = 1.5f;
    const float PlaceSeconds = 2;

    /// <summary>Every other row has the stronger colour.</summary>
    static readonly int[] s_strongPlaces = [1, 4, 5, 6, 11, 12, 13, 14, 15, 20, 21];

    static readonly Dictionary<int, Layout> s_layouts = new()
    {
        [Season.StyleMonth] = new(BodyY: 324, []),
        [Season.TeamMonth] = new(
            BodyY: 123,
            [
                new(11, Card: new(-386, -873), Head: new(-386, -814)),
                new(12, Card: new(0, -873), Head: new(0, -814)),
                new(13, Card: new(386, -873), Head: new(386, -814)),
            ]
        ),
        [Season.FinalMonth] = new(
            BodyY: -103,
            [
                new(4, Card: new(-576, -116), Head: new(-576, -46)),
                new(5, Card: new(-198, -116), Head: new(-193, -46)),
                new(6, Card: new(198, -116), Head: new(193, -46)),
                new(7, Card: new(576, -116), Head: new(576, -46)),
            ]
        ),
    };

    /// <summary>Those who stay.</summary>
    List<Contestant> Pdu_Rank_Info = [];

    int SurviveInt;

    /// <summary>The next place to be uncovered, from 0.</summary>
    int Order;

    /// <summary>For each place: its card, what lies there until then, and what the card says.</summary>
    Node[] bg_tri,
        blanks,
        faces,
        Name_t,
        Rank_t;

    /// <summary>After the final the seven stand below the chart as well.</summary>
    Node[] debutants;

    Node MainPanel,
        Title_t,
        Background,
        CrownImg,
        debut_stage,
        fx_w,
        fx_m,
        EndButton;

    static int Month => Math.Clamp(Season.Month, Season.StyleMonth, Season.FinalMonth);

    protected override void FirstFrame()
    {
        audio_controll.title_sound();
        SurviveInt = Season.Survivors(Month);
        Title_t.Text = $"{text_controll.data[RankingRow]} (1~ {Joins.Place(SurviveInt)})";

        Colour(ChartLook.OfSeason);
        Lay(s_layouts[Month]);
        SetInformation();

        Order = SurviveInt - 1;
        Then(SetObj, FirstSeconds);
    }

    void Colour(ChartLook look)
    {
        Title_t.TextColour = look.Title;
        Background.Animation = look.Background;
        CrownImg.Sprite = look.Crown;
        (Season.IsForBoys ? fx_m : fx_w).Active = true;

        foreach (var (i, card) in bg_tri.Index())
            card.Sprite = Season.Art(s_strongPlaces.Contains(i + 1) ? "pdu_28_1_" : "pdu_28_2_");
    }

    void Lay(Layout layout)
    {
        MainPanel.At = new(0, layout.BodyY);
        debut_stage.Active = Month == Season.FinalMonth;
        foreach (var moved in layout.LastRow)
        {
            var i = moved.Place - 1;
            bg_tri[i].Sprite = Season.Art("pdu_28_1_");
            bg_tri[i].At = blanks[i].At = moved.Card;
            faces[i].At = moved.Head;
        }
    }

    void SetInformation()
    {
        Pdu_Rank_Info = [.. pdu_ranking.Pdu_Rank_Info.Take(SurviveInt)];
        foreach (var (i, survivor) in Pdu_Rank_Info.Index())
        {
            blanks[i].Active = true;
            Rank_t[i].Text = Joins.Place(i + 1);
            Name_t[i].Text = survivor.ShownName;
            ShowFigure.Dress(faces[i], survivor);
        }
    }

    public void SetObj()
    {
        RevealPlace();
        if (Order > 0)
        {
            Order--;
            Then(SetObj, PlaceSeconds);
            return;
        }

        Halt();
        audio_controll.fanfare();
        Effects.Burst("confetti", Node);
        EndButton.Active = true;
    }

    void RevealPlace()
    {
        blanks[Order].Active = false;
        bg_tri[Order].Active = true;
        faces[Order].Active = true;
        audio_controll.Increase_bell_1();
        if (Month == Season.FinalMonth && Order < Pdu_Rank_Info.Count)
        {
            ShowFigure.Dress(debutants[Order], Pdu_Rank_Info[Order]);
            debutants[Order].Active = true;
        }

        if (Pdu_Rank_Info.ElementAtOrDefault(Order) is { IsEntrant: true })
        {
            audio_controll.yeah();
            Effects.Burst("stars", bg_tri[Order]);
        }
    }

    // ---------------------------------------------------------------- what it means for the entrant

    /// <summary>From 1. Whoever is missing from the ranking comes after all who stay.</summary>
    int PlaceOfEntrant
    {
        get
        {
            var index = pdu_ranking.Pdu_Rank_Info.FindIndex(contestant => contestant.IsEntrant);
            return (index < 0 ? SurviveInt : index) + 1;
        }
    }

    bool success => PlaceOfEntrant <= SurviveInt;

    void SetManager_FAIL() => ManagerFarewell.Open(PlaceOfEntrant);

    void SetManager_SUCCESS()
    {
        if (Month == Season.FinalMonth)
            ManagerFarewell.Open(PlaceOfEntrant);
        else
            Open(Month == Season.StyleMonth ? nameof(pdu_event_3) : nameof(pdu_event_4));
    }

    public void Btn_end()
    {
        audio_controll.btn_1();
        if (success)
            SetManager_SUCCESS();
        else
            SetManager_FAIL();

        if (Month == Season.FinalMonth)
            Season.Month = Season.OpeningMonth;

        Season.KeepPointsEarly();
        Halt();
        Node.Remove();
    }
}
