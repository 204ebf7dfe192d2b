namespace Lumora;

/// <summary>A run of rows in the text table, any of which will do.</summary>
public sealed record Lines(int First, int Count = 1)
{
    public IReadOnlyList<string> All => [.. Enumerable.Range(0, Count).Select(index => this[index])];

    /// <summary>Which of them, from 0. A single row needs no draw.</summary>
    public int DrawIndex() => Count > 1 ? Dice.Int(0, Count) : 0;

    public string this[int index] => text_controll.data[First + index];

    public string Any() => this[DrawIndex()];
}
