namespace Lumora;

/// <summary>What the player has found out about a character downtown.</summary>
public sealed partial record Character
{
    /// <summary>So many things can be found out about a trainee in the city.</summary>
    public const int CityFacts = 6;

    const int FirstOfDowntown = 146;

    /// <summary>The six who come to no casting: they are only met downtown.</summary>
    public static IEnumerable<Character> OfDowntown =>
        Enumerable.Range(FirstOfDowntown, 6).Select(id => new Character(id));

    /// <summary>One for each meeting downtown.</summary>
    public int CityHearts
    {
        get => Store.Int("TR_heart_" + Id);
        set => Store.Set("TR_heart_" + Id, value);
    }

    public bool HasTold(int fact) => Store.Int(FactKey(fact)) == 1;

    public void Tell(int fact) => Store.Set(FactKey(fact), 1);

    /// <summary>The hearts won in the city, and what was found out there, are gone.</summary>
    public void ForgetCity()
    {
        CityHearts = 0;
        for (var fact = 0; fact < CityFacts; fact++)
            Store.Set(FactKey(fact), 0);
    }

    string FactKey(int fact) => $"GetTR_Info_Type_{fact}_{Id}";
}
