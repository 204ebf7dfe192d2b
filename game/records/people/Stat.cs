namespace Lumora;

/// <summary>What is counted for a character: six abilities, four style concepts, and the fans.</summary>
public enum Stat
{
    Sing,
    Dance,
    Variety,
    Act,
    Write,
    Comp,
    Cool,
    Cute,
    Pretty,
    Sexy,
    Fan,
}

/// <summary>The kinds of stats, and their names in the store.</summary>
public static class StatKinds
{
    static readonly Stat[] s_all = Enum.GetValues<Stat>();
    static readonly Stat[] s_abilities = [Stat.Sing, Stat.Dance, Stat.Variety, Stat.Act, Stat.Write, Stat.Comp];
    static readonly Stat[] s_concepts = [Stat.Cool, Stat.Cute, Stat.Pretty, Stat.Sexy];
    static readonly string[] s_keys = [.. s_all.Select(stat => stat.ToString().ToLowerInvariant())];

    extension(Stat stat)
    {
        public static IReadOnlyList<Stat> All => s_all;
        public static IReadOnlyList<Stat> Abilities => s_abilities;
        public static IReadOnlyList<Stat> Concepts => s_concepts;

        /// <summary>"sing", "cool", "fan": the end of its keys, and its element in the save file.</summary>
        public string Key => s_keys[(int)stat];
    }
}
