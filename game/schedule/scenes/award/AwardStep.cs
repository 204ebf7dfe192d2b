namespace Lumora;

/// <summary>The numbers of the award show's steps, which both its speakers and its hall go by.</summary>
static class AwardStep
{
    /// <summary>The steps with which the three prizes are announced.</summary>
    public const int FirstPrize = 2;
    public const int MainPrize = 11;
    public const int GrandPrize = 20;

    public const int Farewell = 29;
    public const int End = 31;

    /// <summary>So many steps after the announcement of a prize.</summary>
    public const int ToCurtain = 2;
    public const int ToSecondNominee = 4;
    public const int ToDrums = 6;
    public const int ToDecision = 8;
}
