namespace Lumora;

/// <summary>The group's dorm.</summary>
public partial class IDOLHOME : Component
{
    /// <summary>Seconds that something done at home takes.</summary>
    public static float ActTime = 10;
}
