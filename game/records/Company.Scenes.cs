namespace Lumora;

public static partial class Company
{
    /// <summary>The autograph sessions of all its groups, counted until they have brought their topic.</summary>
    public static int AutographSessions
    {
        get => Store.Int("HowManyPlayAutograph");
        set => Store.Set("HowManyPlayAutograph", value);
    }
}
