namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class position_controll
{
    public Node Title_t;
    public Node[] Position_t;
}
