namespace Lumora;

/// <summary>The invitation to the sports day.</summary>
public partial class AhYukDae_Select : Component
{
    public static int Sports_N;
}
