namespace Lumora;

/// <summary>An idol gets better by just being there.</summary>
public partial class Select_IdolInOffice
{
    const int SoonestGain = 20;
    const int LatestGain = 60;

    /// <summary>So long a tap keeps the idol from learning.</summary>
    const float DistractedSeconds = 10;

    /// <summary>From here on nothing is learned in passing.</summary>
    const long Mastery = 100_000_000_000;

    /// <summary>What is learned next, as a <see cref="Gain"/>.</summary>
    public int PlusType_i;

    /// <summary>Seconds until then.</summary>
    public int AutoPlusAB_Time;

    /// <summary>The last gain.</summary>
    public long PlusAB_Point_pv;

    // ---------------------------------------------------------------- learning

    public void AutoPlusABInvoke()
    {
        PlusType_i = Dice.Int((int)Gain.Practice, (int)Gain.Composing + 1);
        AutoPlusAB_Time = Dice.Int(SoonestGain, LatestGain);
        After(AutoPlusAB_Time, AutoPlusAB);
    }

    public void AutoPlusInvokeAgain()
    {
        Cancel(AutoPlusAB);
        Cancel(AutoPlusABInvoke);
        After(DistractedSeconds, AutoPlusABInvoke);
    }

    public void AutoPlusAB()
    {
        if (Counts)
            Learn(Talent.Of((Gain)PlusType_i));

        AutoPlusABInvoke();
    }

    void Learn(Talent talent)
    {
        var ability = Who[talent.Stat];
        var grows = ability < Mastery || talent.Stat == Stat.Comp && ability == Mastery;
        if (grows)
        {
            PlusAB_Point_pv = talent.GainFrom(ability);
            Who.Add(talent.Stat, PlusAB_Point_pv);
        }

        PlusTrainPoint.MAX_point = ability >= Mastery;
        PlusTrainPoint.PlusPoint = PlusAB_Point_pv;
        SetPointText();
    }

    public void SetPointText() => ShowGain((Gain)PlusType_i);
}
