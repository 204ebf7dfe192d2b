namespace Lumora;

/// <summary>A hair and clothes that are sold together.</summary>
public sealed record Costume(int HairNumber, int ClothesNumber)
{
    /// <summary>Most have one number for both.</summary>
    public Costume(int number)
        : this(number, number) { }

    public Item Hair => Catalogue.Hair[HairNumber];
    public Item Clothes => Catalogue.Clo[ClothesNumber];

    /// <summary>Writes what all of them add when they are new into four labels, COOL to SEXY.</summary>
    public static void ShowTotals(IReadOnlyList<Costume> costumes, IEnumerable<Node> labels)
    {
        foreach (var (concept, label) in Stat.Concepts.Zip(labels))
            label.Text = $"{costumes.Sum(costume => costume.Hair.Base(concept) + costume.Clothes.Base(concept))}";
    }
}

/// <summary>Somebody who turns in a costume: the part "costume" of the kit.</summary>
public class CostumeFigure : Turntable
{
    Node figure;
    Node Hair_Img;

    /// <summary>The body and the legs.</summary>
    Node[] clothes = [];

    Costume? _costume;

    /// <summary>It stands still until it is turned, by itself or by its card.</summary>
    public void Wear(Costume costume)
    {
        _costume = costume;
        figure.Person.Who = Models.For(costume.Hair).ToString();
    }

    public override void SetDirectionSprite(Facing facing)
    {
        if (_costume == null)
            return;

        Wardrobe.Lay(Hair_Img, _costume.Hair, facing);
        foreach (var layer in clothes)
            Wardrobe.Lay(layer, _costume.Clothes, facing);
    }
}
