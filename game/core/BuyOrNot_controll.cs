namespace Lumora;

/// <summary>Asks before something is bought: BuyOrNot_controll.Ask(5, 1, 1000) sells purchase 5 for 1,000 gems.</summary>
public partial class BuyOrNot_controll : Component
{
    /// <summary>Paid with 0 money, 1 gems, 2 love gems, 3 gems and love gems, 4 emeralds.</summary>
    public static int MonOrGem_i;
    /// <summary>The price in money, and the one in gems, love gems or emeralds.</summary>
    public static long Amount_living;
    public static int Amount_alone;
    /// <summary>Both parts of a price in gems and love gems.</summary>
    public static int BothAmount_alone, BothAmount_idol;
    /// <summary>What is bought.</summary>
    public static int BuyOrNot_N;

    public static Node Ask(int purchase, int kind, long price, int loveGems = 0, string parent = "Main_panel")
    {
        (BuyOrNot_N, MonOrGem_i) = (purchase, kind);
        if (kind == 0) Amount_living = price;
        else if (kind == 3) (BothAmount_alone, BothAmount_idol) = ((int)price, loveGems);
        else Amount_alone = (int)price;
        return Main_controll.Open("Prefab/BUYORNOT", parent);
    }

    protected override void FirstFrame() => Panels.Enter(Node, Exit_Btn);

    public void Exit_Btn() { audio_controll.btn_1(); Node.Remove(); }
}
