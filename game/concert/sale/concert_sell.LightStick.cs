namespace Lumora;

public partial class concert_sell
{
    /// <summary>The bouquet for each colour of a designed light.</summary>
    static readonly int[] s_bouquets = [10, 11, 1, 2, 4, 5, 9, 7, 8, 3, 10, 12];

    Node? stick,
        light,
        deco;
    Node[] light_stick = [],
        flower = [];

    /// <summary>Shows the group's light stick, and flowers in its colour.</summary>
    public void _light_stick()
    {
        var group = Group.Current;
        var isOwn = group[GroupKeys.OwnStickOn] != 0;
        manage_light_stick.art_light_stick_on = group[GroupKeys.OwnStickOn];

        ShowOwnPart(stick, isOwn, group[GroupKeys.OwnStickHandle]);
        ShowOwnPart(light, isOwn, group[GroupKeys.OwnStickLight]);
        ShowOwnPart(deco, isOwn, group[GroupKeys.OwnStickDeco]);

        var ready = group[GroupKeys.LightStick];
        foreach (var image in light_stick)
        {
            image.Active = !isOwn && ready != "";
            if (image.Active)
                image.Sprite = "Light_Stick/lightstick_" + ready;
        }

        var bouquet = isOwn ? BouquetFor(group[GroupKeys.OwnStickLight]) : ready.Split('_')[^1];
        if (bouquet == null)
            return;

        foreach (var image in flower)
            image.Sprite = "icon_165_" + bouquet;
    }

    static void ShowOwnPart(Node? image, bool isOwn, string design)
    {
        if (image == null)
            return;

        image.Active = isOwn;
        if (isOwn)
            image.Sprite = "Light_Stick/" + PictureOf(design);
    }

    static string PictureOf(string design) => design.Split('/')[0];

    /// <summary>The third word of a light's picture is its colour. Null for a light without one.</summary>
    static string? BouquetFor(string light)
    {
        var isNumber = int.TryParse(PictureOf(light).Split('_').ElementAtOrDefault(2), out var colour);
        return isNumber && colour >= 0 && colour < s_bouquets.Length ? Stored.Write(s_bouquets[colour]) : null;
    }
}
