namespace Lumora;

/// <summary>Who makes the album.</summary>
public partial class ProducingIdol_controll : Component
{
    /// <summary>How many members are ticked.</summary>
    public static int NumofProduce;

    readonly MemberRow<MemberCard> _row = new();

    /// <summary>The ticked members, in the order in which they were ticked.</summary>
    public IReadOnlyList<Character> Picked => _row.Picked;

    /// <summary>Their ids; the places behind them are null.</summary>
    public string?[] ProduceIdolNumbers =>
        [.. Enumerable.Range(0, Album.MemberPlaces).Select(place => Picked.ElementAtOrDefault(place)?.ToString())];
}
