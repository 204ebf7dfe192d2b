namespace Lumora;

/// <summary>One draw: what came, for whom, and its values just before and just after.</summary>
public sealed record FancyGachaResultData(
    bool IsHair,
    int ItemNumber,
    string Gender,
    bool IsNew,
    StyleValues Before,
    StyleValues After
)
{
    public Catalogue Kind => IsHair ? Catalogue.Hair : Catalogue.Clo;

    public long BeforeCool => Before.Cool;
    public long BeforeCute => Before.Cute;
    public long BeforePretty => Before.Pretty;
    public long BeforeSexy => Before.Sexy;

    public long AfterCool => After.Cool;
    public long AfterCute => After.Cute;
    public long AfterPretty => After.Pretty;
    public long AfterSexy => After.Sexy;
}
