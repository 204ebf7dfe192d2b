namespace Lumora;

/// <summary>A walk downtown.</summary>
public partial class Downtown_controll : Component
{
    /// <summary>The walk is over.</summary>
    public void OpenEndWindow() { }
}
