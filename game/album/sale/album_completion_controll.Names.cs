namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class album_completion_controll
{
    public long Lyric_p => _steps[0];
    public long Comp_p => _steps[1];
    public long Vocal_p => _steps[2];
    public long Cool_p => _steps[4];
    public long Cute_p => _steps[5];
    public long Pretty_p => _steps[6];
    public long Sexy_p => _steps[7];

    public static string journal_string => Stored.Write(journal_long);
    public long Dance_p => _steps[3];
}
