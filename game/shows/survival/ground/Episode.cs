namespace Lumora;

/// <summary>
/// A panel of the survival show. While it is there the player's place is hidden, no idol comes with a story, and the
/// back key does nothing. Its steps are methods; each names the next one with <see cref="Say"/> or <see cref="Next"/>.
/// </summary>
public abstract class Episode : ToldScene
{
    /// <summary>From one spoken line to the next.</summary>
    protected const float LineSeconds = 3.5f;

    /// <summary>The first show-caption of its template.</summary>
    protected ShowCaption Caption => field ??= Node.Below<ShowCaption>().First();

    /// <summary>The first show-camera of its template.</summary>
    protected ShowCamera Camera => field ??= Node.Below<ShowCamera>().First();

    /// <summary>One has the screen, whatever else is open beneath it.</summary>
    public static bool IsPlaying => Panels.All.Any(open => open.Node.Get<Episode>() != null);

    protected override void Created() => TakeOver();

    protected void TakeOver()
    {
        Panels.Enter(Node, back: null, holds: true);
        Places.Hide();
    }

    /// <summary>Opens a panel of the show, by its name below "Prefab/".</summary>
    public static Node Open(string template) => Main_controll.Open("Prefab/" + template, "dress_room_panel");

    /// <summary>The next step, after as long as a line stands.</summary>
    protected void Next(Action step) => Then(step, LineSeconds);

    /// <summary>Says a row of the texts, waits, and goes on.</summary>
    protected void Say(Voice speaker, int row, Action then) => Say(speaker, text_controll.data[row], then);

    protected void Say(Voice speaker, string line, Action then)
    {
        Caption.Say(speaker, line);
        Next(then);
    }

    /// <summary>Gives way to the next panel of the episode, which may go by a name of its own.</summary>
    protected void HandOver(string template, string? name = null)
    {
        var next = Open(template);
        next.Name = name ?? next.Name;
        Halt();
        Node.Remove();
    }

    /// <summary>The episode is over: the manager's offer is paid, the points are kept, the player is back.</summary>
    protected void CloseMonth(int nextMonth)
    {
        pdu_event.PayOffer();
        Season.Month = nextMonth;
        Season.KeepPoints();
        audio_controll.main_song();
        GoOffAir();
    }

    /// <summary>The same without a next month. The TV station, if the player came from there, is closed too.</summary>
    protected void GoOffAir()
    {
        LeaveStudio();
        broadcasting.Close();
    }

    protected void LeaveStudio()
    {
        Season.IsOnAir = false;
        Halt();
        Node.Remove();
        Places.ShowAgain();
        Scene.Get<ENDING>()?.BeginSong();
    }
}
