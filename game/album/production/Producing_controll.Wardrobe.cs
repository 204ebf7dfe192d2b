namespace Lumora;

/// <summary>The last step belongs to the wardrobe.</summary>
public partial class Producing_controll
{
    /// <summary>It shows the members who are ticked now.</summary>
    public void FillWardrobe() { }
}
