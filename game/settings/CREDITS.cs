namespace Lumora;

/// <summary>Who made what the game is built of, and under which licences.</summary>
public partial class CREDITS : Component
{
    Node list;

    /// <summary>A line that begins with "# " is the heading of what follows.</summary>
    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit, true);
        foreach (var part in Resources.Text("credits", ".txt")!.Split("# ", StringSplitOptions.RemoveEmptyEntries))
        {
            var cut = part.IndexOf('\n');
            var card = Templates.Place("Prefab/CREDITS/part", list);
            card.Find("heading")!.Text = part[..cut].Trim();
            card.Find("words")!.Text = part[(cut + 1)..].Trim();
        }
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
