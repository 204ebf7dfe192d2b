using System.Numerics;

namespace Lumora;

/// <summary>The surprise of the final: when six are seated, there is one more chair.</summary>
public partial class pdu_ranking
{
    const int OneMoreSeatRow = 2116;
    const int DrumRollRow = 650;
    const int SeventhsRows = 2117;
    const int CompleteRow = 2120;
    const int ApplauseRow = 2121;

    /// <summary>The seventh place, counted from 0.</summary>
    const int Seventh = 6;

    static readonly Vector2 s_hostInFront = new(0, -1055);
    static readonly Vector2 s_hostBesideSeventh = new(-368, -694);
    static readonly Vector2 s_hostBeforeTheSeven = new(0, -694);
    static readonly Vector2 s_seventhsSpot = new(0, -1034);

    /// <summary>The player's trainee is not among the six who are seated.</summary>
    static bool EntrantWaitsForSeventh => PlaceOfEntrant > Seventh;

    public void next_rank7_0()
    {
        Rank1_Tears?.Remove();
        BringEverybodyBack("surprised");
        if (EntrantWaitsForSeventh)
            insets.Watch(Entrant, chairs: 1);

        audio_controll.woop();
        Say(Voice.Host, OneMoreSeatRow, next_rank7_1);
    }

    void BringEverybodyBack(string faceOfThoseWaiting)
    {
        MoveHost(s_hostInFront);
        foreach (var figure in FiguresFrom(Seventh).Where(figure => !figure.Active))
            figure.Person.Face = faceOfThoseWaiting;

        foreach (var figure in Figures)
            figure.Active = true;
    }

    public void next_rank7_1()
    {
        foreach (var figure in FiguresFrom(Seventh))
            figure.Person.Face = "closed";

        DrumRoll(true);
        suspense.Race(EntrantWaitsForSeventh);
        Camera.CutTo(MC_Obj, GroupZoom);
        Say(Voice.Host, DrumRollRow, next_rank7_2);
    }

    public void next_rank7_2()
    {
        DrumRoll(false);
        MoveHost(s_hostBesideSeventh);
        foreach (var figure in FiguresFrom(Seventh + 1))
            figure.Active = false;

        var seventh = FigureAt(Seventh);
        BringOut(Seventh, s_seventhsSpot);
        seventh.Person.Face = "surprised";
        Cry(seventh);
        Camera.CutTo(seventh, GroupZoom);
        EndWaiting(lastPlaceWithChair: Seventh + 1, forGood: true);
        Cheer();
        Say(Voice.Host, Pdu_Rank_Info[Seventh].ShownName + "!!", next_rank7_3);
    }

    public void next_rank7_3()
    {
        insets.Close();
        tears.Active = true;
        FigureAt(Seventh).Person.Face = "happy";
        Interview(Seventh, SeventhsRows);
        Next(next_rank7_4);
    }

    public void next_rank7_4()
    {
        tears.Active = false;
        Camera.Wide();
        Seat(Seventh);
        FigureAt(Seventh).ToFront();

        // From this chair the mark would lie on the face of the fifth.
        FigureAt(Seventh).Find("entrant_mark")!.Active = false;
        MoveHost(s_hostBeforeTheSeven);
        Say(Voice.Host, CompleteRow, next_rank7_5);
    }

    public void next_rank7_5()
    {
        BringEverybodyBack("sad");
        foreach (var figure in FiguresFrom(Seventh + 1))
            Cry(figure);

        if (PlaceOfEntrant > Seventh + 1)
            Camera.CutTo(FigureOfEntrant, CloseZoom);
        else
            Camera.CutTo(MC_Obj, GroupZoom);

        audio_controll.yeah();
        Say(Voice.Host, ApplauseRow, next_18);
    }
}
