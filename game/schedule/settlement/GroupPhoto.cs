using System.Numerics;

namespace Lumora;

/// <summary>
/// Some idols pose together: the first in the middle, the others to both sides, from the sixth on behind.
/// </summary>
static class GroupPhoto
{
    const int InARow = 5;

    /// <summary>Two rows stand so high.</summary>
    const float FrontRowY = -10;
    const float BackRowY = 285;

    /// <summary>They stand so far to either side, in distances between neighbours.</summary>
    const float RowShift = .25f;

    static readonly string[] s_poses = ["still/cheer", "wave", "clap", "hop", "wave"];
    static readonly string[] s_faces = ["laugh", "happy", "happy", "wink", "laugh"];

    public static void Take(IReadOnlyList<Node> figures, IReadOnlyList<Character> idols, bool isGlad)
    {
        LineUp.Show(figures, idols);
        var (_, scale) = Room(idols.Count);
        foreach (var (index, figure) in figures.Take(idols.Count).Index())
        {
            figure.At = Place(index, idols.Count);
            figure.Scale = new(scale);
            figure.ToBack();
            figure.Animation = isGlad ? s_poses[index % InARow] : Gestures.Droop;
            figure.Person.Face = isGlad ? s_faces[index % InARow] : "sad";
        }
    }

    /// <summary>
    /// How far apart so many stand, and how large they are: the picture shows all hair of the outermost.
    /// </summary>
    static (float Apart, float Scale) Room(int count) =>
        count switch
        {
            <= 3 => (420, 1),
            4 => (310, 1),
            5 => (265, .9f),
            _ => (265, .69f),
        };

    static Vector2 Place(int index, int count)
    {
        var (apart, _) = Room(count);

        // From the middle outwards: 0, -1, 1, -2, 2.
        var seat = index % InARow;
        var side = (seat + 1) / 2 * (seat % 2 == 0 ? 1 : -1);
        if (count <= InARow)
        {
            var shift = count % 2 == 0 ? .5f : 0;
            return new((side + shift) * apart, 0);
        }

        // Those behind look through the gaps.
        return index < InARow ? new((side - RowShift) * apart, FrontRowY) : new((side + RowShift) * apart, BackRowY);
    }
}
