namespace Lumora;

/// <summary>The box at the foot of the picture that says who speaks, and what.</summary>
public class ShowCaption : Component
{
    Node speaker_head,
        spoken_words,
        caption_body;

    public void Say(Voice speaker, int row) => Say(speaker, text_controll.data[row]);

    public void Say(Voice speaker, string line)
    {
        speaker_head.Sprite = speaker.Head;
        speaker_head.Parent!.Person.Who = speaker.Who;
        Write($"{speaker.Name} : {line}");
    }

    /// <summary>Words as they are, beside the head that is there.</summary>
    public void Write(string words)
    {
        Node.Active = true;
        spoken_words.Text = Joins.Tidy(words);
        caption_body.PlayState("said");
    }

    public void Hide() => Node.Active = false;
}
