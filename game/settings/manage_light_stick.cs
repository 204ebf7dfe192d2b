namespace Lumora;

/// <summary>Puts a light stick together from parts.</summary>
public partial class manage_light_stick : Component
{
    /// <summary>1: the current group has a light stick of the player's own making.</summary>
    public static int art_light_stick_on;

    /// <summary>Begins with what the group has.</summary>
    public void Start() => art_light_stick_on = Store.Int("art_light_stick_on" + IdolGroup.NowGroup_N);
}
