namespace Lumora;

public partial class concert_sell
{
    Node stick,
        light,
        deco;
    Node[] light_stick = [],
        flower = [];

    /// <summary>Shows the group's light stick, and flowers in its colour.</summary>
    public void _light_stick()
    {
        foreach (var image in light_stick)
            GroupStick.Show(image, stick, light, deco);

        foreach (var image in flower)
            image.Sprite = $"icon_165_{GroupStick.ColourOf(Group.Current)}";
    }
}
