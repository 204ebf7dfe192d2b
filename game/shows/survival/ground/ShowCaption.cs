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
        Spell(Joins.Tidy(words), Joins.Tidy(words));
        caption_body.PlayState("said");
    }

    /// <summary>For the eye, other words in place of some that are said.</summary>
    public void Reword(string said, string inFull) => Spell(spoken_words.Text, spoken_words.Text.Replace(said, inFull));

    /// <summary>What is said on a stage is said aloud, also where the texts have no mark at its end.</summary>
    void Spell(string words, string inFull)
    {
        var isOpen = inFull.Length > 0 && char.IsLetter(inFull[^1]) && Language.Current.EndsSentences;
        spoken_words.Spell(words, isOpen ? inFull + "!" : inFull);
    }

    public void Hide() => Node.Active = false;
}
