namespace Lumora;

/// <summary>The group's dorm.</summary>
public partial class IDOLHOME : Component
{
    /// <summary>Seconds that something done at home takes.</summary>
    public static float ActTime = 10;

    /// <summary>The figure that is picked for the next piece of furniture.</summary>
    public static Node? SelectedIdol_Obj;

    /// <summary>The furniture, which answers taps once somebody is picked.</summary>
    readonly List<Node> _furniture = [];

    public void SetTrueIDOLHOMEBtns() => _furniture.ForEach(piece => piece.CanTap = true);
}
