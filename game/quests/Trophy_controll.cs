namespace Lumora;

/// <summary>The trophy window.</summary>
public partial class Trophy_controll : Component
{
    public static int NumofTrophy
    {
        get => Store.Int("NumofTrophy");
        set => Store.Set("NumofTrophy", value);
    }
}
