namespace Lumora;

/// <summary>A member on a group's card.</summary>
public class GroupThumnailImg : Component
{
    /// <summary>Whom the next one shows.</summary>
    public static string Member_Numbers = "";

    public void SetCharacterImages()
    {
        if (Character.Parse(Member_Numbers) is { } member)
            Wardrobe.Dress(Node, member);
    }
}
