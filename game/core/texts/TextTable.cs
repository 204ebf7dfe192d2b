namespace Lumora;

/// <summary>A numbered text table, read in the player's language: data[99].</summary>
public sealed class TextTable(string name)
{
    public string this[int row] => Texts.Get(name, row.ToString());
}
