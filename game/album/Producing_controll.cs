namespace Lumora;

/// <summary>Plans an album.</summary>
public partial class Producing_controll : Component
{
    /// <summary>The album's main concept: "COOL", "CUTE", "PRETTY", "SEXY" or "".</summary>
    public static string concetp_string = "";
    public static float pro_buff;

    /// <summary>0: no album, 1: it is being made, 2: ready, 3: on sale.</summary>
    public static int ProducingNow;
}
