namespace Lumora;

/// <summary>Decides when an idol brings an event.</summary>
public partial class Event_controller : Component
{
    /// <summary>No event now: one is open, or a panel that must not be disturbed, or the tutorial runs.</summary>
    public static bool NowEvent => Panels.HoldEvents || Tutorial_controll.TutorialObj != null;

    /// <summary>From so many fans on, a birthday brings this event with this chance in a hundred.</summary>
    static readonly (float Fans, int Chance, int Event)[] s_birthdays =
    [
        (2_000_000_000, 76, 66),
        (200_000_000, 71, 65),
        (20_000_000, 66, 64),
        (3_000_000, 61, 63),
        (200_000, 56, 62),
        (30_000, 51, 61),
    ];

    /// <summary>The birthday of Event.EventIdol_Number.</summary>
    public void EventFromBirthday()
    {
        if (
            NowEvent
            || !float.TryParse(
                Store.Text($"Char_N_{Event.EventIdol_Number}_fan"),
                System.Globalization.CultureInfo.InvariantCulture,
                out var fans
            )
        )
            return;
        var band = s_birthdays.FirstOrDefault(b => fans >= b.Fans);
        if (band.Event == 0 || Draw.Int(0, 100) >= band.Chance)
            return;
        Begin(band.Event, 1, 1);
    }

    /// <summary>A post of Event.EventIdol_Number on the account Event.SNS_i.</summary>
    public void EventFromSNS()
    {
        if (NowEvent)
            return;
        var about = (Draw.Int(0, 300), Event.SNS_i) switch
        {
            (<= 4, _) => 16,
            (5, 0) => 17,
            (>= 6 and <= 10, 0) => 18,
            (>= 11 and <= 15, 2) => 19,
            _ => 0,
        };
        if (about > 0)
            Begin(about, 0, 1);
    }

    static void Begin(int number, int answers, int type)
    {
        (Event.Event_N, Event.YesOrNot, Event.EventType) = (number, answers, type);
        if (Scene.Find("EVENT(Clone)") == null)
            Main_controll.Open("Prefab/EVENT", "Money_panel");
    }
}
