namespace Lumora;

/// <summary>Plans an album.</summary>
public partial class Producing_controll : Component
{
    /// <summary>The last state of <see cref="ProducingNow"/>.</summary>
    public const int OnSale = 3;

    /// <summary>The album's main concept: "COOL", "CUTE", "PRETTY", "SEXY" or "".</summary>
    public static string concetp_string
    {
        get => Store.Text("concetp_string");
        set => Store.Set("concetp_string", value);
    }

    /// <summary>How the production turned out: 0.5, 0.2, 0 or -0.5.</summary>
    public static float pro_buff
    {
        get => Store.Float("pro_buff");
        set => Store.Set("pro_buff", value);
    }

    /// <summary>0: no album, 1: it is being made, 2: ready, 3: on sale.</summary>
    public static int ProducingNow
    {
        get => Store.Int("ProducingNow");
        set => Store.Set("ProducingNow", value);
    }
}
