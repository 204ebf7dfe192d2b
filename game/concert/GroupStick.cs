namespace Lumora;

/// <summary>The current group's light stick: a ready-made one, or one that the player has designed.</summary>
public static class GroupStick
{
    /// <summary>For each colour of a designed light, the nearest of the twelve.</summary>
    static readonly int[] s_designedColours = [10, 11, 1, 2, 4, 5, 9, 7, 8, 3, 10, 12];

    /// <summary>Its colour, 1 to 12 as bouquets and the kit's "stick-" colours count; null without a stick.</summary>
    public static int? ColourOf(Group group) =>
        IsDesigned(group) ? DesignedColour(group) : NumberIn(group[GroupKeys.LightStick].Split('_')[^1], 1);

    static bool IsDesigned(Group group) => group[GroupKeys.OwnStickOn] != 0;

    /// <summary>The third word of a light's picture is its colour.</summary>
    static int? DesignedColour(Group group)
    {
        var words = manage_light_stick.StoredPictureOf(group, GroupKeys.OwnStickLight).Split('_');
        return NumberIn(words.ElementAtOrDefault(2), 0) is { } colour ? s_designedColours[colour] : null;
    }

    /// <summary>Shows the ready-made stick, or the three parts of the designed one, or nothing.</summary>
    public static void Show(Node readyMade, Node stick, Node light, Node deco) =>
        Show(Group.Current, readyMade, stick, light, deco);

    /// <summary>The same for any group.</summary>
    public static void Show(Group group, Node readyMade, Node stick, Node light, Node deco)
    {
        var isDesigned = IsDesigned(group);
        readyMade.Active = PutReadyMade(readyMade, group) && !isDesigned;
        stick.Active = isDesigned && PutPart(stick, group, GroupKeys.OwnStickHandle);
        light.Active = isDesigned && PutPart(light, group, GroupKeys.OwnStickLight);
        deco.Active = isDesigned && PutPart(deco, group, GroupKeys.OwnStickDeco);
    }

    public static void ShowReadyMade(Node image) => image.Active = PutReadyMade(image, Group.Current);

    static bool PutReadyMade(Node image, Group group) => Put(image, "lightstick_" + group[GroupKeys.LightStick]);

    static bool PutPart(Node image, Group group, GroupKey<string> part) =>
        Put(image, manage_light_stick.StoredPictureOf(group, part));

    /// <summary>False when there is no such picture: its name is stored, and may be anything.</summary>
    static bool Put(Node image, string picture)
    {
        var path = "Light_Stick/" + picture;
        var exists = Resources.Find(path, ".svg") != null;
        if (exists)
            image.Sprite = path;

        return exists;
    }

    /// <summary>One of twelve numbers that begin at the first, or null.</summary>
    static int? NumberIn(string? word, int first) =>
        int.TryParse(word, out var number) && number >= first && number < first + s_designedColours.Length
            ? number
            : null;
}
