namespace Lumora;

/// <summary>An idol gets better by just being there, and its social accounts bring something in.</summary>
public partial class Select_IdolInOffice
{
    const int SoonestGain = 20;
    const int LatestGain = 60;

    /// <summary>So long a tap keeps the idol from learning.</summary>
    const float DistractedSeconds = 10;

    /// <summary>From here on nothing is learned in passing.</summary>
    const long Mastery = 100_000_000_000;

    const float PostSeconds = 10;
    const int FewestNewFans = 100;
    const int MostNewFans = 1000;

    /// <summary>The kinds of social accounts.</summary>
    const int Insta = 0,
        Face = 1,
        Twi = 2,
        You = 3;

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

    // ---------------------------------------------------------------- social accounts

    public void SNS()
    {
        if (Who.Passion < Character.FullPassion)
            KeepPosting(Insta, Insta_Passion);

        KeepPosting(Face, Face_Fan);
        KeepPosting(Twi, Twi_Concept);
        KeepPosting(You, You_Gem);
    }

    void KeepPosting(int kind, Action post)
    {
        if (Who.Account(kind).IsOpen && !IsArmed(post))
            Every(PostSeconds, post, first: 0);
    }

    public void Insta_Passion()
    {
        if (CatchesOn(Insta) && Who.Passion < Character.FullPassion)
            Who.Passion = MathF.Min(Character.FullPassion, Who.Passion + 1);
    }

    public void Face_Fan()
    {
        if (!CatchesOn(Face))
            return;

        SNS_notice.GetAmount = Dice.Int(FewestNewFans, MostNewFans);
        Who.Add(Stat.Fan, SNS_notice.GetAmount);
    }

    public void Twi_Concept()
    {
        if (!CatchesOn(Twi))
            return;

        SNS_notice.GetConcept_n = Dice.Int(0, Stat.Concepts.Count);
        Who.Add(Stat.Concepts[SNS_notice.GetConcept_n], 1);
    }

    public void You_Gem()
    {
        if (!CatchesOn(You))
            return;

        SNS_notice.GetAmount = 1;
        Money_controll.alone++;
        Money_controll.G_controll();
    }

    /// <summary>The level of an account is its chance in a hundred.</summary>
    bool CatchesOn(int kind)
    {
        if (!Counts)
            return false;

        SNS_notice.Idol_Number = Who.Id;
        var luck = Dice.Float(0, 100);
        if (luck <= 0 || luck > Who.Account(kind).Level)
            return false;

        SNS_notice.SNS_N = kind;
        return true;
    }
}
