namespace Lumora;

/// <summary>Who made what the game is built of, and under which licences.</summary>
public class CREDITS : Component
{
    /// <summary>A line that begins with this is the heading of what follows.</summary>
    const string HeadingMark = "# ";

    Node list;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit, holds: true);

        // Our own words follow the language. Copyrights and licences stay as their authors wrote them.
        var credits = Texts.Fill(Resources.Text("credits", ".txt")!);
        foreach (var section in credits.Split(HeadingMark, StringSplitOptions.RemoveEmptyEntries))
            AddCard(section);
    }

    void AddCard(string section)
    {
        var endOfHeading = section.IndexOf('\n');
        var card = Templates.Place("Prefab/CREDITS/part", list);
        card.Find("heading")!.Text = section[..endOfHeading].Trim();
        card.Find("words")!.Text = section[endOfHeading..].Trim();
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
