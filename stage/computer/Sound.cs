namespace Lumora.Stage;

/// <summary>
/// One of the sound sources: music, three for effects, one for buttons. Each plays one clip at a time.
/// </summary>
public sealed class Sound(bool loops)
{
    /// <summary>The four that the game plays on.</summary>
    public static readonly Sound Music = new(true),
        Effect = new(false),
        Extra = new(false),
        Extra2 = new(false);

    /// <summary>The buttons' own source, so that their click cuts none of the game's sounds short.</summary>
    public static readonly Sound Buttons = new(false);
    public static readonly Sound[] All = [Music, Effect, Extra, Extra2, Buttons];

    /// <summary>What a button sounds like when the game answers it with no sound; null: nothing.</summary>
    public static string? ClickClip { get; set; }

    /// <summary>How many effects the game has started: music answers no tap.</summary>
    internal static int Starts { get; private set; }

    /// <summary>Path of the clip, like "BGM/effect/yeah"; null: none. Setting it stops what played.</summary>
    public string? Clip
    {
        get;
        set
        {
            field = value;
            IsPlaying = false;
            Version++;
        }
    }

    /// <summary>Begins again at its end.</summary>
    public bool Loops { get; set; } = loops;

    /// <summary>2 is an octave higher and twice as fast.</summary>
    public float Pitch { get; set; } = 1;
    public float Volume { get; set; } = 1;
    public bool Mute { get; set; }

    /// <summary>While it is off, the game can play nothing on it.</summary>
    public bool IsOn { get; set; } = true;
    public bool IsPlaying { get; internal set; }

    /// <summary>Grows with every start and every change of the clip, so that the output notices them.</summary>
    public int Version { get; private set; }

    /// <summary>Told about every clip that the game starts.</summary>
    public static event Action<string>? Started;

    /// <summary>Plays its clip from the beginning.</summary>
    public void Play()
    {
        if (Clip == null || !IsOn)
            return;
        IsPlaying = true;
        Version++;
        if (this != Music)
            Starts++;
        Started?.Invoke(Clip);
    }

    internal static void Click()
    {
        Buttons.Clip = ClickClip;
        Buttons.IsPlaying = ClickClip != null;
    }

    /// <summary>The output says that a clip has come to its end.</summary>
    public void Ended(int version)
    {
        if (version == Version)
            IsPlaying = false;
    }
}
