namespace Lumora;

/// <summary>The judges at their table. Whoever has the word talks, the others listen.</summary>
public class ShowJury : Component
{
    Node[] judges;

    static Voice[] Voices => [Voice.FirstJudge, Voice.Presenter, Voice.SecondJudge, Voice.GuestJudge];

    /// <summary>Gives the figure of the one who speaks; null when it is none of them.</summary>
    public Node? GiveWord(Voice? voice)
    {
        var speaking = judges.ElementAtOrDefault(Array.IndexOf(Voices, voice));
        foreach (var judge in judges)
            judge.Animation = judge == speaking ? "talk" : "idle";

        return speaking;
    }

    public void Applaud()
    {
        foreach (var judge in judges)
            judge.Animation = "clap";
    }
}
