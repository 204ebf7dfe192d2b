namespace Lumora;

/// <summary>
/// The sign in a name field that has names to offer: an empty field begins with one of them, and every tap brings
/// another. The template says which ones: "ideas" is a row of resources/texts/names.csv, in which "/" parts them.
/// </summary>
public class NameIdea : Component, ISpeaks
{
    /// <summary>Every group and every album begins with another one.</summary>
    int _idea = FirstIdea;

    static int FirstIdea => Group.Count + Album.Number - 1;

    /// <summary>The row of the names. Without one there is nothing to offer, and the sign is hidden.</summary>
    public string? Row
    {
        get => field ?? (Node.Proto?["ideas"] is { Length: > 0 } given ? given : null);
        set
        {
            field = value;
            Node.Active = value != null;
        }
    }

    /// <summary>Who gives a new group no name gets a plain one, but not in the tutorial.</summary>
    bool Begins => Tutorial_controll.Runs || Node.Proto?["begins"] != "0";

    Entry Field => Node.Parent!.Get<Entry>()!;

    protected override void Shown()
    {
        if (Row != null && Begins && Node.Parent!.Text == "")
            Offer();
    }

    public void Another()
    {
        audio_controll.btn_1();
        _idea++;
        Offer();
        Field.Focus();
    }

    /// <summary>What the player has typed stays.</summary>
    public void change_lang()
    {
        if (Row != null && Node.Parent!.Text == Field.Suggestion)
            Offer();
    }

    void Offer()
    {
        _idea = FirstFree(Row!, _idea);
        Field.Suggestion = Idea(Row!, _idea);
    }

    /// <summary>The name that a field with these ideas begins with.</summary>
    public static string First(string row) => Idea(row, FirstFree(row, FirstIdea));

    static string[] Ideas(string row) => Texts.Get("names." + row).Split('/');

    static string Idea(string row, int number)
    {
        var ideas = Ideas(row);
        return ideas[number % ideas.Length];
    }

    /// <summary>The next idea that no group, no fan club and not the last album is called by.</summary>
    static int FirstFree(string row, int from)
    {
        var taken = Group
            .All.SelectMany(group => new[] { group.Name, group.FanClub })
            .Append(Album.ReleasedTitle)
            .ToHashSet();
        return Enumerable
            .Range(from, Ideas(row).Length)
            .FirstOrDefault(number => !taken.Contains(Idea(row, number)), from);
    }
}
