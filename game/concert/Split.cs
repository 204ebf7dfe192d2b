namespace Lumora;

/// <summary>How the takings of a concert are split between the agency and the idols, and how they take it.</summary>
/// <param name="Ratio">The agency's tenths.</param>
/// <param name="IdolsShare">What the idols get of the takings; below 0 they pay.</param>
/// <param name="Passion">What each of them wins or loses by it.</param>
/// <param name="FirstRow">The first of two things that the leader may say; 0: nothing.</param>
public sealed record Split(int Ratio, double IdolsShare, int Passion, int FirstRow, bool Tears = false)
{
    public const int Even = 5;
    public const int Whole = 10;

    /// <summary>The idols pay for singing, and half their fans leave.</summary>
    public const int Greediest = 11;

    static readonly Split[] s_all =
    [
        new(0, IdolsShare: 1, Passion: 10, FirstRow: 1399),
        new(1, IdolsShare: .9, Passion: 8, FirstRow: 1401),
        new(2, IdolsShare: .8, Passion: 6, FirstRow: 1403),
        new(3, IdolsShare: .7, Passion: 4, FirstRow: 1405),
        new(4, IdolsShare: .6, Passion: 2, FirstRow: 1407),
        new(5, IdolsShare: .5, Passion: 0, FirstRow: 0),
        new(6, IdolsShare: .4, Passion: -10, FirstRow: 1409),
        new(7, IdolsShare: .3, Passion: -20, FirstRow: 1411, Tears: true),
        new(8, IdolsShare: .2, Passion: -30, FirstRow: 1413, Tears: true),
        new(9, IdolsShare: .1, Passion: -40, FirstRow: 1415, Tears: true),
        new(10, IdolsShare: 0, Passion: -50, FirstRow: 1417, Tears: true),
        new(11, IdolsShare: -.1, Passion: -100, FirstRow: 1419, Tears: true),
    ];

    /// <summary>That of the concert under way.</summary>
    public static Split Current => s_all[Math.Clamp(concert_controll.idol_ratio, 0, Greediest)];

    /// <summary>The idols' part of these takings. The whole is exact, which it would not be as a double.</summary>
    public long Of(long takings) => Ratio == 0 ? takings : (long)(takings * IdolsShare);
}
