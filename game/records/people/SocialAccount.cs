namespace Lumora;

/// <summary>A character's account on one of the four social networks.</summary>
public sealed record SocialAccount(Character Owner, int Kind)
{
    public const int MostLevel = 10;

    /// <summary>What <see cref="Kind"/> can be.</summary>
    public const int Insta = 0,
        Face = 1,
        Twi = 2,
        You = 3;

    /// <summary>The four networks, as the store spells them.</summary>
    public static readonly IReadOnlyList<string> Kinds = ["Insta", "Face", "Twi", "You"];

    public bool IsOpen
    {
        get => Store.Int($"SNS_have_{Kinds[Kind]}{Owner}") == 1;
        set => Store.Set($"SNS_have_{Kinds[Kind]}{Owner}", value ? 1 : 0);
    }

    /// <summary>1 to 10.</summary>
    public int Level
    {
        get => Store.Int($"SNS_{Kinds[Kind]}_Lv{Owner}", 1);
        set => Store.Set($"SNS_{Kinds[Kind]}_Lv{Owner}", value);
    }
}
