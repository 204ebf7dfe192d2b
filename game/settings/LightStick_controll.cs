namespace Lumora;

/// <summary>Chooses a finished light stick.</summary>
public partial class LightStick_controll : Component
{
    /// <summary>Begins with the first design in the first colour.</summary>
    public void SetStart() { }
}
