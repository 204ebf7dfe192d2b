namespace Lumora;

/// <summary>Where on the screen the tutorial's guide likes to stand, where it hides nothing there.</summary>
public static class GuideHeight
{
    public const float Top = 1110;
    public const float High = 345;
    public const float OverStage = -260;
    public const float Usual = -440;
    public const float UnderCard = -1180;
    public const float Low = -1500;
    public const float Bottom = -1650;
}
