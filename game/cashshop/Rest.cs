namespace Lumora;

/// <summary>
/// What costs nothing but a fan cam rests for a while once it has been taken. The main screen counts, whatever is
/// open; a closed game keeps what is left.
/// </summary>
/// <param name="Key">Where the seconds that are left are stored.</param>
public sealed record Rest(string Key, int Seconds)
{
    public static readonly Rest Casting = new("event_time_Casting", 10 * ClockText.Minute);

    static readonly Rest[] s_all = [Casting];

    public int SecondsLeft
    {
        get => Store.Int(Key);
        set => Store.Set(Key, value);
    }

    public bool IsRunning => SecondsLeft > 0;

    public static void CountSecond()
    {
        foreach (var rest in s_all.Where(rest => rest.IsRunning))
            rest.SecondsLeft--;
    }

    /// <summary>As with all clocks, the first second counts at once.</summary>
    public void Begin() => SecondsLeft = Seconds - 1;

    /// <summary>The button is grey meanwhile, and its clock tells when it opens again.</summary>
    public void Show(Node button, Node clock)
    {
        button.CanTap = !IsRunning;
        button.Refused = () => Movement.Refuse(clock);
        clock.Active = IsRunning;
        clock.Text = ClockText.Minutes(SecondsLeft);
    }
}
