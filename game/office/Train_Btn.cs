namespace Lumora;

/// <summary>The rooms in which a lesson runs.</summary>
public partial class Train_Btn : Component
{
    public static bool Prac_Btn_b,
        Reco_Btn_b,
        Vera_Btn_b,
        Act_Btn_b,
        Write_Btn_b,
        Comp_Btn_b;
}
