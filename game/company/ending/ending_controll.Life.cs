namespace Lumora;

/// <summary>
/// What goes on in an ending for as long as it is looked at: people pass, fans gather, cameras flash.
/// </summary>
public partial class ending_controll
{
    const float FirstPasserDelay = .1f;
    const float PasserSeconds = 1;
    const float CrossingSeconds = 6;
    const float StreetEnd = 917;

    const float FirstFanDelay = 1;
    const float CrowdEnd = 875;

    const float FlashSeconds = .1f;
    const float FlashEnd = 863;
    const float LowestFlash = -350;
    const float HighestFlash = 647;

    /// <summary>It is filled until so many fans are there in all, one after so many seconds.</summary>
    sealed record FanRow(float Y, int Full, float Seconds);

    static readonly FanRow[] s_fanRows = [new(-300, 8, .5f), new(-370, 15, .5f), new(-440, 22, .4f)];

    /// <summary>The three lanes of the street, from the nearest.</summary>
    static readonly float[] s_laneHeights = [-340, -215, -94];

    Node? people_1,
        people_2,
        people_3,
        Down_fan;

    /// <summary>How many fans have come.</summary>
    int fan_N;
    int _fanRow;

    static float Pace => 1 - schedule_controll.speed_buff_f;

    void Begin(EndingLife life)
    {
        switch (life)
        {
            case EndingLife.PassersBy:
                Every(PasserSeconds, LetSomebodyPass, FirstPasserDelay);
                break;
            case EndingLife.Fans:
                Every(s_fanRows[0].Seconds * Pace, LetFanCome, FirstFanDelay * Pace);
                break;
            case EndingLife.Flashes:
                Every(FlashSeconds, Flash, first: 0);
                break;
        }
    }

    void LetSomebodyPass()
    {
        Node?[] lanes = [people_1, people_2, people_3];
        var fromLeft = Dice.Int(0, 2) == 1;
        var lane = Dice.Int(0, lanes.Length);

        var passer = Templates.Place(fromLeft ? "Prefab/casting_trainee" : "Prefab/casting_trainee_2", lanes[lane]!);
        passer.At = new(fromLeft ? -StreetEnd : StreetEnd, s_laneHeights[lane]);
        After(CrossingSeconds, passer.Remove);
    }

    void LetFanCome()
    {
        var x = Dice.Float(-CrowdEnd, CrowdEnd);
        var row = s_fanRows[_fanRow];
        if (fan_N < row.Full)
        {
            Templates.Place("schedule/prefab/sche_fan_1", Down_fan!).At = new(x, row.Y);
            fan_N++;
            return;
        }

        Cancel(LetFanCome);
        _fanRow++;
        if (_fanRow < s_fanRows.Length)
            Every(s_fanRows[_fanRow].Seconds * Pace, LetFanCome, first: row.Seconds * Pace);
    }

    void Flash()
    {
        var x = Dice.Float(-FlashEnd, FlashEnd);
        var y = Dice.Float(LowestFlash, HighestFlash);
        Templates.Place("Prefab/flash_effect", Node).At = new(x, y);
    }
}
