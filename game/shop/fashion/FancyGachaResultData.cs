namespace Lumora;

/// <summary>One draw: what came, for whom, and its values just before and just after.</summary>
public sealed partial record FancyGachaResultData(
    bool IsHair,
    int ItemNumber,
    string Gender,
    bool IsNew,
    StyleValues Before,
    StyleValues After
)
{
    public Catalogue Kind => IsHair ? Catalogue.Hair : Catalogue.Clo;
}
