namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial record FancyGachaResultData
{
    public long BeforeCool => Before.Cool;
    public long BeforeCute => Before.Cute;
    public long BeforePretty => Before.Pretty;
    public long BeforeSexy => Before.Sexy;
    public long AfterCool => After.Cool;
    public long AfterCute => After.Cute;
    public long AfterPretty => After.Pretty;
    public long AfterSexy => After.Sexy;
}
