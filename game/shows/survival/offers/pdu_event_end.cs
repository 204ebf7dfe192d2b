namespace Lumora;

/// <summary>The entrant is out.</summary>
public partial class pdu_event_end
{
    /// <summary>The entrant's place in the last ranking, from 1.</summary>
    public static int ResultRank;
}
