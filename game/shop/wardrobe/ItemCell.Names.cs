namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class ItemCell
{
    public static Item? Last(Catalogue kind) => s_last.GetValueOrDefault(kind);

    protected static string? LastNumber(Catalogue kind) => Last(kind) is { } item ? Stored.Write(item.Number) : null;

    protected static string? LastValue(Catalogue kind, Stat concept) =>
        Last(kind) is { } item ? Stored.Write(item[concept]) : null;
}
