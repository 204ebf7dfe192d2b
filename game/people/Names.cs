namespace Lumora;

/// <summary>Names that the player gives.</summary>
public static class Names
{
    /// <summary>Some signs separate several names where the store keeps them in one text. A name with one of them is refused, and the player is told.</summary>
    public static bool Refuses(string name)
    {
        if (name.IndexOfAny(['/', '_', '=', ':', ',']) < 0)
            return false;
        notification_controll.Show(Notice.ForbiddenSigns, "Money_panel");
        return true;
    }
}
