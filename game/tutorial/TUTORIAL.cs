namespace Lumora;

/// <summary>Guides a new player step by step.</summary>
public partial class TUTORIAL : Component
{
    /// <summary>The current step, 0 to 113.</summary>
    public static int Tuto_Step_N;
    /// <summary>What points at the next button, and the guide's words.</summary>
    public static Node? TutorialArrow, TUTO_OBJ;
    public Node? Gray_panel;

    /// <summary>On to the next step.</summary>
    public void NextBtn() { audio_controll.btn_1(); Tuto_Step_N++; }
}
