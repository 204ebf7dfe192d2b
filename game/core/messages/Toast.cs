namespace Lumora;

/// <summary>A word in passing, over everything: Toast.Show("28") says a row of the texts for two seconds.</summary>
public class Toast : Component
{
    const float Length = 2;

    Node words;

    public static void Show(string row) => Open().Row = row;

    /// <summary>The same with words that no single row says.</summary>
    public static void Say(string words) => Open().Text = words;

    static Node Open()
    {
        Scene.Find("TOAST(Clone)")?.Remove();
        return Templates.Place("Prefab/TOAST", Scene.Root).Get<Toast>()!.words;
    }

    protected override void FirstFrame() => After(Length, Node.Remove);
}
