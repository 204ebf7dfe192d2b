namespace Lumora;

/// <summary>The contestants walk up, the last of the ranking first, and each joins the team of a concept.</summary>
public partial class pdu_concept_select : Episode
{
    /// <summary>How many have joined each team.</summary>
    public static int cool_p,
        cute_p,
        pretty_p,
        sexy_p;

    /// <summary>The entrant's team: 1 COOL, 2 CUTE, 3 PRETTY, 4 SEXY; 0 before the first choice.</summary>
    public static int my_concept;

    public static ref int SizeOf(Stat concept)
    {
        switch (concept)
        {
            case Stat.Cool:
                return ref cool_p;
            case Stat.Cute:
                return ref cute_p;
            case Stat.Pretty:
                return ref pretty_p;
            default:
                return ref sexy_p;
        }
    }
}
