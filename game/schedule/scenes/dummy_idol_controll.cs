namespace Lumora;

/// <summary>Somebody unknown who dances on the title while there is no group yet.</summary>
public partial class dummy_idol_controll : Component
{
    protected override void FirstFrame()
    {
        if (Scene.Find("MAIN") == null)
            return;
        var concept = Store.Text("concetp_string");
        if (concept == "PRETTY")
            concept = "COOL";
        if (concept == "")
            concept = new[] { "COOL", "SEXY", "CUTE", "PRETTY" }[logo_controll.random_idol_dance_N];
        Node.Animation = idol_controll.Dance(concept);
    }
}
