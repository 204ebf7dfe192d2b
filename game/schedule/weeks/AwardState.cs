namespace Lumora;

/// <summary>How far the year-end awards have come. The numbers are stored.</summary>
public static class AwardState
{
    public const int Invited = 0;
    public const int RedCarpet = 1;
    public const int Ceremony = 2;
}
