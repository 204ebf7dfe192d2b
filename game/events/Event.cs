namespace Lumora;

/// <summary>An event that an idol brings.</summary>
public partial class Event : Component
{
    /// <summary>The idol it is about.</summary>
    public static int EventIdol_Number;

    /// <summary>Which story it tells.</summary>
    public static int Event_N;

    /// <summary>How it can be answered.</summary>
    public static int YesOrNot;

    /// <summary>How it looks.</summary>
    public static int EventType;

    /// <summary>The kind of social account it began on, 0 to 3.</summary>
    public static int SNS_i;

    /// <summary>The name of that account's network.</summary>
    public static string SNSname = "";

    /// <summary>The letter of the group's fans, by which some stories are priced.</summary>
    public static string? EventGroupRank;

    /// <summary>The good end of the event; the popup has done its work.</summary>
    public void event_Yes_Result() => Node.Remove();
}
