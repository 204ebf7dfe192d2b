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
    public const float WornOutShare = .1f;

    /// <summary>The strength of the idol whom <see cref="EventFromHP"/> is asked about.</summary>
    public static float EventHP,
        EventHPmax;

    /// <summary>The members with little passion, and those with none, as <see cref="SetNumber"/> found them.</summary>
    public static List<Character> Numberlist_20 = [],
        Numberlist_0 = [];

    public static void SetNumber()
    {
        Numberlist_20 = [.. Group.Current.Members.Where(member => member.Passion < LowPassion)];
        Numberlist_0 = [.. Numberlist_20.Where(member => member.Passion < NoPassion)];
    }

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

    public static void PassionZeroEvent() => TellOfPassion(Chances.NoPassion, () => Numberlist_0);

    public static void Passion20Event() => TellOfPassion(Chances.LowPassion, () => Numberlist_20);

    /// <summary>About Event.EventIdol_Number.</summary>
    public void EventFromHP()
    {
        if (!NowEvent && EventHP <= NoStrength && DrawInHundred(Chances.NoStrength) is { } breakdown)
            Tell(breakdown.Story);

        if (!NowEvent && EventHP <= WeakShare * EventHPmax && DrawInHundred(Chances.Weak) is { } illness)
            Tell(illness.Story);
    }

    /// <summary>A group's only member never gives up.</summary>
    static void TellOfPassion(IReadOnlyList<Chance> chances, Func<List<Character>> candidates)
    {
        if (NowEvent || Group.Current.Members.Count < 2 || DrawInHundred(chances) is not { } drawn)
            return;

        SetNumber();
        if (candidates().PickOne() is { } idol && drawn.Fits(idol))
            Tell(drawn.Story, idol);
    }

    static Chance? DrawInHundred(IReadOnlyList<Chance> chances) => chances.For(Dice.Int(0, Chances.Hundred));
}
