namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Character_controll
{
    public Node Title_t;
    public Node[] Character_t;
}
