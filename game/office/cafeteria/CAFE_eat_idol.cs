using System.Numerics;

namespace Lumora;

/// <summary>An idol of another group, who eats in the cafeteria, chats a little and leaves again.</summary>
public class CAFE_eat_idol : Component
{
    const int FirstLineRow = 1658;
    const int Lines = 10;
    const int LongestPause = 10;
    const int ShortestStay = 10;
    const int LongestStay = 30;

    /// <summary>Those who sit so near fall silent when it speaks, or their bubbles would cover each other.</summary>
    const float Earshot = 600;

    Node TalkingBox,
        TalkingT;

    CAFETERIA? _CAFETERIA;
    Character _who = new(0);

    internal void SitDown(CAFETERIA cafeteria, Character who, CafeSeat seat)
    {
        _CAFETERIA = cafeteria;
        _who = who;
        Node.Name = $"CAFE_eat_idol/{seat.Number}/{who}/{seat.Table}";
        seat.Seat(Node);
        if (seat.FacesUs)
            SetFrontImage();
        else
            SetBackImage();
    }

    protected override void FirstFrame()
    {
        ChooseLine();
        After(Dice.Int(0, LongestPause), TalkingBox_SetTrue);
        After(Dice.Int(ShortestStay, LongestStay), DestoryMyself);
    }

    public void SetFrontImage() => Eat(Facing.Front, "Me_Table");

    public void SetBackImage() => Eat(Facing.Back, "CAFE_table_back");

    void Eat(Facing facing, string movement)
    {
        Wardrobe.Dress(Node, _who, facing);
        Node.Animation = Me_Idol_controll.Movements + movement;
    }

    public void TalkingBox_SetTrue()
    {
        // It may be time to speak in the very moment in which it has left.
        if (Node.Parent is not { } guests)
            return;

        foreach (var other in guests.Below<CAFE_eat_idol>().Where(IsWithinEarshot))
            other.TalkingBox.Active = other == this;

        ChooseLine();
        After(Dice.Int(0, LongestPause), TalkingBox_SetFalse);
    }

    bool IsWithinEarshot(CAFE_eat_idol other) => Vector2.Distance(other.Node.At, Node.At) < Earshot;

    public void TalkingBox_SetFalse()
    {
        TalkingBox.Active = false;
        After(Dice.Int(0, LongestPause), TalkingBox_SetTrue);
    }

    void ChooseLine() => TalkingT.Row = $"{FirstLineRow + Dice.Int(0, Lines)}";

    public void DestoryMyself() => Node.Remove();

    protected override void Removed()
    {
        _CAFETERIA?.NowEatingMemberN.Remove(_who.Id);
        _CAFETERIA?.Release(this);
    }
}
