namespace Lumora;

/// <summary>Names that the player gives.</summary>
public static class Names
{
    /// <summary>These separate several names where the store keeps them in one text.</summary>
    const string Separators = "/_=:,";

    /// <summary>A name with a separator in it is refused, and the player is told.</summary>
    public static bool Refuses(string name)
    {
        if (!name.Any(Separators.Contains))
            return false;

        notification_controll.Show(Notice.ForbiddenSigns, "Money_panel");
        return true;
    }
}
