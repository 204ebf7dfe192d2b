namespace Lumora;

/// <summary>The first meeting: four agencies present their trainees to the jury.</summary>
public partial class pdu_firstmeet : Episode
{
    /// <summary>The show points; see <see cref="Season.Points"/>.</summary>
    public static int bonus_point;
}
