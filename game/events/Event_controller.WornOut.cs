namespace Lumora;

/// <summary>The stories of idols who have lost their passion or their strength.</summary>
public partial class Event_controller
{
    const float LowPassion = 20;
    const float NoPassion = 1;

    /// <summary>With so little strength left an idol may break down, and with this share of it fall ill.</summary>
    const float NoStrength = 1;
    const float WeakShare = .5f;

    /// <summary>At this share of it the end of a month, a concert or a lesson asks whether that happens.</summary>
    const float WornOutShare = .1f;

    /// <summary>The strength of the idol whom <see cref="EventFromHP"/> is asked about.</summary>
    public static float EventHP,
        EventHPmax;

    /// <summary>True when the member is worn out, story or not: nobody else is looked at then.</summary>
    public bool TryWornOut(Character member, float hp)
    {
        if (NowEvent)
            return false;

        if (member.Passion <= LowPassion)
        {
            if (member.Passion < NoPassion)
                PassionZeroEvent();
            else
                Passion20Event();

            return true;
        }

        EventHP = hp;
        EventHPmax = member.MaxHP;
        if (hp > WornOutShare * member.MaxHP)
            return false;

        Event.EventIdol_Number = member.Id;
        EventFromHP();
        return true;
    }

    public static void PassionZeroEvent() => TellOfPassion(MonthChances.NoPassion, below: NoPassion);

    public static void Passion20Event() => TellOfPassion(MonthChances.LowPassion, below: LowPassion);

    /// <summary>About Event.EventIdol_Number.</summary>
    public void EventFromHP()
    {
        if (!NowEvent && EventHP <= NoStrength && DrawInHundred(MonthChances.NoStrength) is { } breakdown)
            Tell(breakdown.Story);

        if (!NowEvent && EventHP <= WeakShare * EventHPmax && DrawInHundred(MonthChances.Weak) is { } illness)
            Tell(illness.Story);
    }

    /// <summary>A group's only member never gives up.</summary>
    static void TellOfPassion(IReadOnlyList<MonthChances.Chance> chances, float below)
    {
        var members = Group.Current.Members;
        if (NowEvent || members.Count < 2 || DrawInHundred(chances) is not { } drawn)
            return;

        var listless = members.Where(member => member.Passion < below).ToList();
        if (listless.Count == 0)
            return;

        var idol = listless[Draw.Int(0, listless.Count)];
        if (drawn.Fits?.Invoke(idol) == false)
            return;

        Event.EventIdol_Number = idol.Id;
        Tell(drawn.Story);
    }

    static MonthChances.Chance? DrawInHundred(IReadOnlyList<MonthChances.Chance> chances)
    {
        var lot = Draw.Int(0, 100);
        return chances.FirstOrDefault(chance => lot <= chance.LastLot);
    }
}
