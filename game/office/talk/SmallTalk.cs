namespace Lumora;

/// <summary>
/// What idols talk about when their line has been heard a while ago. The words stand in resources/texts/chat.csv.
/// </summary>
public static class SmallTalk
{
    const int Lines = 24;

    /// <summary>So many lines have to pass before one is heard again.</summary>
    const int Memory = 60;

    static readonly Queue<string> s_heard = [];

    static int s_next = Dice.Loose.Next(Lines);

    /// <summary>The line, or another one if it would be a repetition.</summary>
    public static string Refresh(string line)
    {
        if (s_heard.Contains(line))
        {
            s_next = (s_next + 1) % Lines;
            return Texts.Get($"chat.{s_next}");
        }

        s_heard.Enqueue(line);
        if (s_heard.Count > Memory)
            s_heard.Dequeue();

        return line;
    }
}
