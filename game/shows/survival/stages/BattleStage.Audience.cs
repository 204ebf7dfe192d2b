namespace Lumora;

/// <summary>The hall fills, quickly at first.</summary>
public abstract partial class BattleStage
{
    const float FirstFansAfter = 1;
    const float FanSeconds = .2f;
    const int FullHouse = 71;
    const int FansInARow = 10;
    const int LastRow = 5;
    const float FirstRowY = -300;
    const float RowDistance = 70;
    const float HalfWidth = 900;

    /// <summary>Fans come in through each door until more than so many are in the hall.</summary>
    static readonly int[] s_doors = [10, 20, 30, 40, 70];

    /// <summary>How many have come.</summary>
    public int FanN;
    public float randomX,
        randomY;

    Node FanParent;

    public void fan_plus_check()
    {
        foreach (var most in s_doors)
        {
            if (FanN > most)
                continue;

            FanN++;
            fan_position();
        }

        if (FanN == FullHouse)
            Cancel(fan_plus_check);
    }

    public void fan_position()
    {
        var row = Math.Min((FanN - 1) / FansInARow, LastRow);
        randomX = Dice.Float(-HalfWidth, HalfWidth);
        randomY = FirstRowY - RowDistance * row;

        var fan = pdu_fan_controll.Seat(FanParent, new(randomX, randomY));
        Movement.Jump(fan);
    }
}
