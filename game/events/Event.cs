namespace Lumora;

/// <summary>An event that an idol brings.</summary>
public partial class Event : Component
{
    /// <summary>The idol it is about.</summary>
    public static int EventIdol_Number;

    /// <summary>What it tells, how it can be answered, and how it looks.</summary>
    public static int Event_N,
        YesOrNot,
        EventType;

    /// <summary>The social account it began on: its kind, 0 to 3, and its name.</summary>
    public static int SNS_i;
    public static string SNSname = "";

    /// <summary>The good end of the event; the popup has done its work.</summary>
    public void event_Yes_Result() => Node.Remove();
}
