namespace Lumora;

/// <summary>The group poses for the month's report: the centre in the middle, the others to both sides.</summary>
static class GroupPhoto
{
    const int InARow = 5;

    /// <summary>How far apart neighbours stand: in one row, and when a second row looks through the gaps.</summary>
    const float Apart = 310;
    const float ApartInTwoRows = 290;

    /// <summary>So much higher stands the second row, and so much lower the first one before it.</summary>
    const float Step = 95;

    static readonly string[] s_poses = ["still/cheer", "still/wave", "still/heart", "still/peace", "still/hip"];
    static readonly string[] s_faces = ["laugh", "happy", "happy", "wink", "laugh"];

    public static void Take(IReadOnlyList<Node> figures, Group group, bool isGlad)
    {
        var members = group.Members.OrderByDescending(member => member == group.Center).ToList();
        LineUp.Show(figures, members);

        foreach (var (index, figure) in figures.Take(members.Count).Index())
        {
            figure.At = Place(index, members.Count);
            figure.ToBack();
            figure.Animation = isGlad ? s_poses[index % InARow] : "still/shy";
            figure.Person.Face = isGlad ? s_faces[index % InARow] : "sad";
        }
    }

    static System.Numerics.Vector2 Place(int index, int count)
    {
        // From the middle outwards: 0, -1, 1, -2, 2.
        var seat = index % InARow;
        var side = (seat + 1) / 2 * (seat % 2 == 0 ? 1 : -1);
        if (count <= InARow)
            return new((side + (count % 2 == 0 ? .5f : 0)) * Apart, 0);

        if (index < InARow)
            return new((side - .25f) * ApartInTwoRows, -Step);

        return new((side + .25f) * ApartInTwoRows, Step);
    }
}
