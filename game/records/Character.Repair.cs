namespace Lumora;

public sealed partial record Character
{
    /// <summary>A stat may dip a little below zero in play. What lies below this has overflowed.</summary>
    const long LeastSoundStat = -1_000;

    /// <summary>Puts right a stat that lies out of range, and gives what is there then. Fans come rounded.</summary>
    public long Repair(Stat stat)
    {
        var value = AsCompared(stat);
        if (value > Stored.Most)
            this[stat] = Stored.Most;
        else if (value < LeastSoundStat)
            this[stat] = 0;

        return AsCompared(stat);
    }

    long AsCompared(Stat stat) => stat == Stat.Fan ? RoundedFans : this[stat];
}
