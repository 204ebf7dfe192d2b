using System.Numerics;

namespace Lumora;

/// <summary>
/// Some idols pose together: the first in the middle, the others to both sides, from the sixth on behind.
/// </summary>
static class GroupPhoto
{
    const int InARow = 5;

    /// <summary>Up to so many have room to spare.</summary>
    const int Few = 3;

    /// <summary>How far apart neighbours stand.</summary>
    const float FewApart = 420;
    const float Apart = 310;

    /// <summary>Two rows are smaller, and stand so much higher.</summary>
    const float TwoRowsScale = .78f;
    const float FrontRowY = -10;
    const float BackRowY = 245;

    /// <summary>Two rows stand so far to either side, in distances between neighbours.</summary>
    const float RowShift = .2f;

    static readonly string[] s_poses = ["still/cheer", "wave", "clap", "hop", "wave"];
    static readonly string[] s_faces = ["laugh", "happy", "happy", "wink", "laugh"];

    public static void Take(IReadOnlyList<Node> figures, IReadOnlyList<Character> idols, bool isGlad)
    {
        LineUp.Show(figures, idols);
        foreach (var (index, figure) in figures.Take(idols.Count).Index())
        {
            figure.At = Place(index, idols.Count);
            figure.Scale = new(idols.Count > InARow ? TwoRowsScale : 1);
            figure.ToBack();
            figure.Animation = isGlad ? s_poses[index % InARow] : Gestures.Droop;
            figure.Person.Face = isGlad ? s_faces[index % InARow] : "sad";
        }
    }

    static Vector2 Place(int index, int count)
    {
        // From the middle outwards: 0, -1, 1, -2, 2.
        var seat = index % InARow;
        var side = (seat + 1) / 2 * (seat % 2 == 0 ? 1 : -1);
        if (count <= InARow)
        {
            var shift = count % 2 == 0 ? .5f : 0;
            return new((side + shift) * (count <= Few ? FewApart : Apart), 0);
        }

        // Those behind look through the gaps.
        return index < InARow ? new((side - RowShift) * Apart, FrontRowY) : new((side + RowShift) * Apart, BackRowY);
    }
}
