using System.Globalization;

namespace Lumora;

/// <summary>What a character wears of one kind: hair, clothes, special hair or special clothes.</summary>
public sealed record Worn(Character Wearer, Catalogue Kind)
{
    /// <summary>The picture's id: the character's own, a bought thing's, or "" for no special thing.</summary>
    public string Picture
    {
        get => Store.Text(Wearer.Keys.Picture(Kind));
        set => Store.Set(Wearer.Keys.Picture(Kind), value);
    }

    /// <summary>The picture of the bought thing that was put on last, or "".</summary>
    public string BoughtPicture
    {
        get => Store.Text(Wearer.Keys.BoughtPicture(Kind));
        set => Store.Set(Wearer.Keys.BoughtPicture(Kind), value);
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

    /// <summary>The picture's id when nothing bought is worn.</summary>
    public string OwnPicture
    {
        get
        {
            if (Kind.IsSpecial)
                return "";

            return Kind == Catalogue.Hair ? Wearer.BaseHair : Wearer.BaseClothes;
        }
    }

    /// <summary>The bought thing that is seen on the wearer. An old save file may know only its picture.</summary>
    public Item? Seen
    {
        get
        {
            var picture = Picture;
            if (picture == "" || picture == OwnPicture)
                return null;

            return Item?.Picture == picture ? Item : Kind.Items.FirstOrDefault(item => item.Picture == picture);
        }
    }

    /// <summary>The thing whose values are part of the wearer's style.</summary>
    public Item? Counted => Kind.IsSpecial && Picture == "" ? null : Item;

    /// <summary>Puts a thing on, or with null the wearer's own. The wearer's style is left to the caller.</summary>
    public void Change(Item? item)
    {
        Picture = item?.Picture ?? OwnPicture;
        BoughtPicture = item?.Picture ?? "";
        Item = item;
    }

    string NumberKey => $"Idol{Kind.WornName}_Number{Wearer}";
}
