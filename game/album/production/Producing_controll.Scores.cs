namespace Lumora;

public partial class Producing_controll
{
    /// <summary>The members have been dressed: shows what that has done to the concepts.</summary>
    public void abilty_sco_Controll_concept() => RememberScores();

    static void RememberScores()
    {
        Now_cool = COOL_Sco;
        Now_cute = CUTE_Sco;
        Now_pretty = PRETTY_Sco;
        Now_sexy = SEXY_Sco;
    }
}
