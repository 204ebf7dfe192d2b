namespace Lumora;

/// <summary>Backup and achievements.</summary>
public partial class GPGS_controll : Component
{
    /// <summary>The notification box of a running backup.</summary>
    public static Node? Noti;

    /// <summary>How many different people were ever cast.</summary>
    public static int GPGS_Achieve_1
    {
        get => Store.Int("GPGS_Achieve_1");
        set => Store.Set("GPGS_Achieve_1", value);
    }

    /// <summary>How many topics were found.</summary>
    public static int GPGS_Achieve_4
    {
        get => Store.Int("GPGS_Achieve_4");
        set => Store.Set("GPGS_Achieve_4", value);
    }

    /// <summary>How many trainees have left the roster.</summary>
    public static int GPGS_Achieve_7
    {
        get => Store.Int("GPGS_Achieve_7");
        set => Store.Set("GPGS_Achieve_7", value);
    }

    /// <summary>The stage of the office.</summary>
    public static int GPGS_Achieve_8
    {
        get => Store.Int("GPGS_Achieve_8");
        set => Store.Set("GPGS_Achieve_8", value);
    }

    public static void Achieve_Office() => Report($"office at stage {GPGS_Achieve_8}");

    public static void Achieve_casting() => Report($"{GPGS_Achieve_1} different people cast");

    public static void Achieve_Topic() => Report($"{GPGS_Achieve_4} topics found");

    public static void Achieve_Expulsion() => Report($"{GPGS_Achieve_7} trainees released");

    static void Report(string progress) => Log.Write(nameof(GPGS_controll), progress);
}
