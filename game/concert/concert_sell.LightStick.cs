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
        var group = IdolGroup.NowGroup_N;
        manage_light_stick.art_light_stick_on = Store.Int("art_light_stick_on" + group);
        var own = manage_light_stick.art_light_stick_on != 0;
        var ready = Store.Text("ResultStick_ID_" + group);
        foreach (var (part, image) in new[] { ("art_stick/", stick), ("art_light/", light), ("art_deco/", deco) })
            if (image != null)
            {
                image.Active = own;
                if (own)
                    image.Sprite = "Light_Stick/" + Store.Text(part + group).Split('/')[0];
            }
        foreach (var image in light_stick)
        {
            image.Active = !own && ready != "";
            if (image.Active)
                image.Sprite = "Light_Stick/lightstick_" + ready;
        }
        if (!own)
        {
            foreach (var f in flower)
                f.Sprite = "icon_165_" + ready.Split('_')[^1];
            return;
        }
        if (
            Store.Text("art_light/" + group).Split('/')[0].Split('_') is [_, _, var colour, ..]
            && int.TryParse(colour, out var c)
            && c >= 0
            && c < s_bouquets.Length
        )
            foreach (var f in flower)
                f.Sprite = "icon_165_" + s_bouquets[c];
    }
}
