namespace Lumora;

/// <summary>A free draw rests for five minutes, and its button counts them down.</summary>
public partial class FancyShop
{
    /// <summary>The buttons of the free draws, and the clocks over them.</summary>
    Node Hair_1_Btn;
    Node Clo_1_Btn;
    Node Hair_1_timeT;
    Node Clo_1_timeT;

    void ShowRests()
    {
        Rest.HairDraw.Show(Hair_1_Btn, Hair_1_timeT);
        Rest.ClothesDraw.Show(Clo_1_Btn, Clo_1_timeT);
    }
}
