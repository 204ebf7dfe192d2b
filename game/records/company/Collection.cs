namespace Lumora;

/// <summary>A quest of the book: some trainees, all of whom have to be found.</summary>
public sealed record Collection(int Number, int TitleRow, int[] Ids, string TitleEnd = "")
{
    public enum States
    {
        Open,
        Ready,
        Claimed,
    }

    public static readonly IReadOnlyList<Collection> All =
    [
        new(0, 521, [3, 6, 9, 11]),
        new(1, 522, [5, 15, 16, 17]),
        new(2, 523, [7, 11, 22, 23]),
        new(3, 524, [8, 12, 14, 24]),
        new(4, 525, [3, 19]),
        new(5, 532, [10, 13, 20, 48]),
        new(6, 526, [7, 28, 66, 81]),
        new(7, 527, [39, 40, 50, 51]),
        new(8, 528, [32, 33, 34, 64]),
        new(9, 530, [30, 31, 60, 90]),
        new(10, 529, [41, 52, 53, 70]),
        new(11, 531, [41, 70, 91, 100]),
        new(12, 532, [76, 77, 95, 102], TitleEnd: "2"),
        new(13, 533, [62, 63, 92, 93]),
        new(14, 534, [0, 1, 18, 143]),
        new(15, 535, [130, 131, 135, 136]),
    ];

    /// <summary>Only these light the badge before the book is opened.</summary>
    public static IEnumerable<Collection> Watched => All.Take(5);

    public IEnumerable<Character> Trainees => Ids.Select(id => new Character(id));

    public States State
    {
        get => (States)Store.Int($"Complete_{Number}_i");
        set => Store.Set($"Complete_{Number}_i", (int)value);
    }

    /// <summary>Everybody has been found, and the book does not know it yet.</summary>
    public bool HasJustFilled => State == States.Open && Trainees.All(who => who.IsCollected);
}
