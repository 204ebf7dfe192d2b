namespace Lumora;

/// <summary>The cell of owned hair.</summary>
public partial class MyHair() : ItemCell(Catalogue.Hair)
{
    public void SelectHair() => Select();
}

/// <summary>The cell of owned clothes.</summary>
public partial class MyClo() : ItemCell(Catalogue.Clo)
{
    public void SelectClo() => Select();
}

/// <summary>The cell of owned special hair.</summary>
public partial class SpMyHair() : ItemCell(Catalogue.SpHair)
{
    const string BunnyEars = "Sh_ct_10";

    public void SelectHair() => Select();

    protected override bool HasRightSide(Item item) => base.HasRightSide(item) || item.Picture == BunnyEars;
}

/// <summary>The cell of owned special clothes.</summary>
public partial class SpMyClo() : ItemCell(Catalogue.SpClo)
{
    public void SelectClo() => Select();
}
