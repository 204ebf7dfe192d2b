namespace Lumora;

/// <summary>A button that leads to another panel, by its name and that panel's template.</summary>
sealed record PanelButton(string Name, string Template)
{
    /// <summary>A button whose panel is not there is not shown.</summary>
    public void ShowIn(Node panel) => panel.Find(Name)!.Active = Resources.Find(Template, ".xml") != null;

    public Node Open(string parent)
    {
        audio_controll.btn_1();
        return Main_controll.Open(Template, parent);
    }
}
