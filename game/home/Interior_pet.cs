namespace Lumora;

/// <summary>The page on which the pet is chosen.</summary>
public partial class Interior_pet : Component
{
    /// <summary>Another pet has been chosen: the wait for its gift begins anew.</summary>
    public static bool ChangePet;
}
