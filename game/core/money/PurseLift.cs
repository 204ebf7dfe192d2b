namespace Lumora;

/// <summary>
/// On a screen that leaves room for the purse. Where the screen opened over the purse, it lifts it back into sight until
/// it closes.
/// </summary>
public class PurseLift : Component
{
    Node? _lifted;
    int _usualPlace;

    /// <summary>Where the next screen has to open so as not to lie beneath this one.</summary>
    public static string Layer => Panels.Top?.Node.Get<PurseLift>()?.Node.Parent!.Name ?? "Main_panel";

    protected override void FirstFrame()
    {
        var purse = Scene.Find("purse_bar");
        if (purse == null || purse.Parent != Node.Parent)
            return;

        _lifted = purse;
        _usualPlace = purse.Index;
        purse.ToFront();
    }

    protected override void Removed() => _lifted?.Index = _usualPlace;
}
