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

    /// <summary>An empty field shakes, says what it waits for, and has the keyboard again.</summary>
    public static bool IsMissing(Node field)
    {
        if (!string.IsNullOrWhiteSpace(field.Text))
            return false;

        Movement.Refuse(field);
        Toast.Show("people.name_first");
        field.Get<Entry>()?.Focus();
        return true;
    }
}
