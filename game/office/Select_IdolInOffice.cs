namespace Lumora;

/// <summary>An idol of a room that can be picked.</summary>
public partial class Select_IdolInOffice : Component
{
    public static bool Me_Selected, AllHP_b;
}
