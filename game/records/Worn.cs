using System.Globalization;

namespace Lumora;

/// <summary>What a character wears of one kind: hair, clothes, special hair or special clothes.</summary>
public sealed record Worn(Character Wearer, Catalogue Kind)
{
    /// <summary>The picture's id: the character's own, a bought thing's, or "" for no special thing.</summary>
    public string Picture
    {
        get => Store.Text($"Idol{Kind.WornName}{Wearer}");
        set => Store.Set($"Idol{Kind.WornName}{Wearer}", value);
    }

    /// <summary>The picture of the bought thing that was put on last, or "".</summary>
    public string BoughtPicture
    {
        get => Store.Text($"New{Kind.WornName}{Wearer}");
        set => Store.Set($"New{Kind.WornName}{Wearer}", value);
    }

    /// <summary>The bought thing that is worn, whose style counts for the wearer; null for none.</summary>
    public Item? Item
    {
        get
        {
            var text = Store.Text(NumberKey);
            var isNumber = int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number);
            return isNumber ? new(Kind, number) : null;
        }
        set => Store.Set(NumberKey, value == null ? "" : Stored.Write(value.Number));
    }

    string NumberKey => $"Idol{Kind.WornName}_Number{Wearer}";
}
