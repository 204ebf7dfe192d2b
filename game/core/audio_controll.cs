namespace Lumora;

/// <summary>
/// Every sound of the game by name. Music and three kinds of effects play side by side; a new clip replaces the one
/// before it.
/// </summary>
public partial class audio_controll : Component
{
    /// <summary>For the buttons that play nothing themselves.</summary>
    public const string ClickClip = "BGM/effect/btn_1";

    const string Songs = "song/";
    const string Fanfare = "effect/bbangbba";

    /// <summary>Goes on under the talk of the year-end awards.</summary>
    const string AwardMusic = "effect/award";
    const float EndingPitch = .8f;
    const float MainSongPitch = 1.1f;

    public static readonly Sound Main_Sound = Sound.Music,
        Extra_Sound = Sound.Extra,
        Extra_Sound_2 = Sound.Extra2,
        Effect_Sound = Sound.Effect;

    /// <summary>Off until the tap on the title: behind it the office lives already, and only music is to be heard.</summary>
    public static void SwitchEffects(bool on) => Effect_Sound.IsOn = Extra_Sound.IsOn = Extra_Sound_2.IsOn = on;

    static void Play(Sound source, string clip)
    {
        source.Clip = "BGM/" + clip;
        source.Loops = clip == AwardMusic || clip.StartsWith(Songs, StringComparison.Ordinal);
        source.Play();
    }

    /// <summary>Music that goes on when it plays already.</summary>
    static void Keep(string clip)
    {
        if (Main_Sound.Clip != "BGM/" + clip)
            Play(Main_Sound, clip);
    }

    // ---------------------------------------------------------------- music

    public static void title_sound()
    {
        if (Scene.Find("ENDING(Clone)") != null && !Episode.IsPlaying)
            Main_Sound.Pitch = EndingPitch;
        Play(Main_Sound, "song/Title_song");
    }

    public static void main_song()
    {
        Main_Sound.Pitch = MainSongPitch;
        Play(Main_Sound, "song/Main_song");
    }

    public static void shop_song() => Keep("song/shop_song");

    public static void pdu_song() => Keep("song/pdu_song");

    public static void CoolSong() => Play(Main_Sound, "song/cool_song");

    public static void CuteSong() => Play(Main_Sound, "song/cute_song");

    public static void PrettySong() => Play(Main_Sound, "song/pretty_song");

    public static void SexySong() => Play(Main_Sound, "song/sexy_song");

    /// <summary>The song of the group's album.</summary>
    public static void concept_song() => SongOf(Producing_controll.concetp_string);

    /// <summary>The song of a concept, like "CUTE".</summary>
    public static void SongOf(string concept)
    {
        switch (concept)
        {
            case "" or "COOL":
                CoolSong();
                break;
            case "CUTE":
                CuteSong();
                break;
            case "PRETTY":
                PrettySong();
                break;
            case "SEXY":
                SexySong();
                break;
            default:
                Main_Sound.Play();
                break;
        }
    }

    public static void award() => Play(Main_Sound, AwardMusic);

    public static void award_drum() => Play(Main_Sound, "effect/award_drum");

    public static void award_3() => Play(Main_Sound, "effect/award_3");

    /// <summary>In place of the music.</summary>
    public static void bbangbba() => Play(Main_Sound, Fanfare);

    // ---------------------------------------------------------------- effects

    /// <summary>The click of nearly every button.</summary>
    public static void btn_1() => Play(Extra_Sound, "effect/btn_1");

    public static void btn_2() => Play(Extra_Sound, "effect/btn_2");

    public static void btn_3() => Play(Extra_Sound_2, "effect/btn_3");

    public static void cha_ching() => Play(Extra_Sound, "effect/Chaching");

    public static void yeah() => Play(Scene.Find("COMPANY_LOGO") != null ? Main_Sound : Extra_Sound_2, "effect/yeah");

    public static void cheering() => Play(Extra_Sound, "effect/yeah");

    public static void notifi() => Play(Extra_Sound, "effect/notifi");

    public static void door_bell() => Play(Extra_Sound, "effect/door_bell");

    public static void eatting() => Play(Extra_Sound, "effect/eatting");

    /// <summary>For the greatest moments.</summary>
    public static void fanfare() => Play(Extra_Sound, Fanfare);

    public static void levelup() => Play(Extra_Sound, "effect/levelup");

    public static void cat() => Play(Extra_Sound, "effect/Cat");

    public static void bird() => Play(Extra_Sound, "effect/bird");

    public static void coin() => Play(Extra_Sound, "effect/coin");

    public static void shoot() => Play(Extra_Sound, "effect/shoot");

    public static void woop() => Play(Extra_Sound, "effect/Woop");

    public static void success() => Play(Extra_Sound_2, "effect/success");

    /// <summary>Beside cheers and jingles, which it would cut off.</summary>
    public static void heartbeat() => Play(Effect_Sound, "effect/heartbeat");

    public static void fail() => Play(Extra_Sound_2, "effect/fail");

    public static void Increase_bell_1() => Play(Effect_Sound, "effect/Increase_bell_1");

    public static void Increase_bell_2() => Play(Effect_Sound, "effect/Increase_bell_2");

    /// <summary>Rings higher each time, until somebody sets the pitch back.</summary>
    public static void train()
    {
        Effect_Sound.Pitch += schedule_controll.speed_buff_f;
        Increase_bell_2();
    }
}
