namespace Lumora;

/// <summary>Where on the screen the tutorial's guide may stand.</summary>
public static class GuideHeight
{
    public const float Top = 1150;
    public const float High = 345;
    public const float Usual = -440;
    public const float UnderCard = -1135;
    public const float Low = -1500;

    /// <summary>Only the words fit there, without the figure.</summary>
    public const float UnderWindow = -1640;

    /// <summary>Where the guide goes to keep out of the way, the best one first.</summary>
    public static readonly IReadOnlyList<float> Choices = [Usual, Low, High, Top];
}
