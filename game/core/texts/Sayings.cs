namespace Lumora;

/// <summary>So many rows of the text table that follow each other, any of which may be said.</summary>
public readonly record struct Sayings(int FirstRow, int Count)
{
    public string DrawRow() => $"{FirstRow + Dice.Int(0, Count)}";

    public string DrawWords() => Texts.Get(DrawRow());
}
