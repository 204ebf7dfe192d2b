namespace Lumora;

/// <summary>A member on a group's card.</summary>
public partial class GroupThumnailImg : Component
{
    public void Show(string id) { if (int.TryParse(id, out var number)) Wardrobe.Dress(Node, number); }
}
