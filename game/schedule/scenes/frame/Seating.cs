using System.Numerics;

namespace Lumora;

/// <summary>The place of one performer in the folder of a row, and the template of the figure there.</summary>
public sealed record Seat(string Row, float X, float Y, string Figure = Seat.Standing)
{
    public const string Standing = "schedule/prefab/sche_idol_1";

    public Vector2 Place => new(X, Y);

    /// <summary>The same seat for somebody who is seen from behind.</summary>
    public static Seat TurnedAway(Seat seat) => seat with { Figure = "schedule/prefab/sche_idol_2" };

    /// <summary>Several seats at one height.</summary>
    public static IEnumerable<Seat> Line(string row, float y, params float[] xs) => xs.Select(x => new Seat(row, x, y));
}

/// <summary>With one of these numbers of performers a folder moves here, so that its row stays in the middle.</summary>
public sealed record RowShift(string Row, float X, float Y, IReadOnlyList<int> Performers);

/// <summary>
/// Up to so many in a row stand so much further apart, so that nobody's hair lies over a neighbour's face.
/// </summary>
public sealed record Elbowroom(string Row, int UpTo, float Wider)
{
    public void GiveIn(Node scene)
    {
        var row = scene.Folder(Row);
        var count = row.Children.Count;
        if (count == 0 || count > UpTo)
            return;

        // The middle of the row stays where it was. The row and the figures keep their places: only what holds them moves.
        var middle = (row.Children.Min(figure => figure.X) + row.Children.Max(figure => figure.X)) / 2;
        var floor = row.Parent!;
        floor.X -= middle * (Wider - 1) * row.Scale.X * floor.Scale.X;
        row.Scale *= new Vector2(Wider, 1);
        foreach (var figure in row.Children)
            figure.Scale /= new Vector2(Wider, 1);
    }
}

/// <summary>Where up to ten performers stand. The first seat is the centre's.</summary>
public sealed record Seating(IReadOnlyList<Seat> Seats)
{
    public const string Front = "Idol_folder";
    public const string Back = "Idol_folder_2";

    /// <summary>Seats that differ by much less than this stand in one line.</summary>
    const float SameHeight = 20;

    /// <summary>What most stages with two rows of five do.</summary>
    public static readonly IReadOnlyList<RowShift> TwoRows =
    [
        new(Front, 0, 201, [1, 3, 5]),
        new(Front, 106, 201, [2, 4]),
        new(Back, 106, 201, [7, 9]),
        new(Back, 0, 201, [6, 8, 10]),
    ];

    static readonly Elbowroom s_onStage = new(Front, UpTo: 4, Wider: 1.25f);

    public IReadOnlyList<RowShift> Shifts { get; init; } = [];

    public Elbowroom? Elbowroom { get; init; }

    /// <summary>The seats in the order in which their figures are made.</summary>
    public IReadOnlyList<int> Order { get; init; } = [5, 6, 7, 8, 9, 0, 1, 2, 3, 4];

    /// <summary>The group's centre changes places with whoever has the first seat.</summary>
    public bool SwapsCentre { get; init; } = true;

    /// <summary>Below 1 where the seats lie closer together than figures are wide.</summary>
    public float FigureScale { get; init; } = 1;

    public IEnumerable<string> Rows => Seats.Select(seat => seat.Row).Distinct();

    /// <summary>The figure of a performer on the stage that is shown, or null.</summary>
    public static Node? FigureOf(Character who) => Scene.Find(SceneIdol.NameOf(who));

    /// <summary>Puts the performers on the stage, and gives their figures in the same order.</summary>
    public IReadOnlyList<Node> Fill(Node scene, IReadOnlyList<Character> performers)
    {
        var count = Math.Min(performers.Count, Seats.Count);
        foreach (var shift in Shifts.Where(shift => shift.Performers.Contains(count)))
            scene.Folder(shift.Row).At = new(shift.X, shift.Y);

        var figures = new Node[count];
        foreach (var seat in Order.Where(seat => seat < count))
            figures[seat] = Place(scene, Seats[seat], performers[seat]);

        if (SwapsCentre && Array.Find(figures, IsCentre) is { } centre)
            ChangePlaces(figures[0], centre);

        foreach (var row in Rows)
            SortByDepth(scene.Folder(row));

        (Elbowroom ?? (Shifts == TwoRows ? s_onStage : null))?.GiveIn(scene);

        return figures;
    }

    /// <summary>Puts one performer on one seat.</summary>
    public Node Place(Node scene, Seat seat, Character who)
    {
        var figure = scene.Put(seat.Figure, seat.Row, seat.Place);
        figure.Name = SceneIdol.NameOf(who);
        figure.Scale *= FigureScale;
        return figure;
    }

    /// <summary>Who stands lower is nearer; at one height the middle is, so that nobody covers the centre.</summary>
    public static void SortByDepth(Node row)
    {
        if (row.Children.Count == 0)
            return;

        var middle = row.Children.Average(figure => figure.X);
        var farthestFirst = row
            .Children.OrderByDescending(figure => MathF.Round(figure.Y / SameHeight))
            .ThenByDescending(figure => MathF.Abs(figure.X - middle));
        foreach (var figure in farthestFirst.ToList())
            figure.ToFront();
    }

    static bool IsCentre(Node figure) => Group.Current.Center is { } centre && figure.Name == SceneIdol.NameOf(centre);

    static void ChangePlaces(Node first, Node centre)
    {
        var firstRow = first.Parent!;
        var firstPlace = first.At;
        if (centre.Parent != firstRow)
        {
            first.MoveTo(centre.Parent!);
            centre.MoveTo(firstRow);
        }

        first.At = centre.At;
        centre.At = firstPlace;
    }
}
