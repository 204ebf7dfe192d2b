namespace Lumora;

/// <summary>A word in passing, over everything: Toast.Show("28") says a row of the texts for two seconds.</summary>
public class Toast : Component
{
    const float Length = 2;

    Node words;

    public static void Show(string row)
    {
        Scene.Find("TOAST(Clone)")?.Remove();
        Templates.Place("Prefab/TOAST", Scene.Root).Get<Toast>()!.words.Row = row;
    }

    protected override void FirstFrame() => After(Length, Node.Remove);
}
