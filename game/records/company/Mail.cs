namespace Lumora;

/// <summary>A mail that comes with the game, and the points of an event that it brings.</summary>
/// <param name="Number">Its number in the store.</param>
sealed record Mail(int Number, int TitleRow, int TextRow, int Points, bool IsForCostumes = false)
{
    public enum States
    {
        Unread,
        Read,
    }

    public static readonly IReadOnlyList<Mail> All =
    [
        new(68, TitleRow: 1223, TextRow: 1222, Points: 50),
        new(69, TitleRow: 1790, TextRow: 1789, Points: 700, IsForCostumes: true),
        new(74, TitleRow: 2461, TextRow: 2462, Points: 600),
    ];

    public static States StateOf(int number) => (States)Store.Int(KeyOf(number));

    public bool IsClaimed => StateOf(Number) != States.Unread;

    public void Claim() => Store.Set(KeyOf(Number), (int)States.Read);

    static string KeyOf(int number) => "Mail_" + number;
}
