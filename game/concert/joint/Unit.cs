namespace Lumora;

/// <summary>A kind of unit: one to three idols of any groups who share a stage of the joint concert.</summary>
/// <param name="Index">Its row in the list of units.</param>
/// <param name="Greeting">The row of what one of its idols says first; the lines for later follow it.</param>
/// <param name="Cheers">The rows of what fans say during its stage.</param>
public sealed record Unit(int Index, int NameRow, string Icon, int Greeting, Lines Cheers)
{
    public const int MostMembers = 3;

    /// <summary>Codes below this one are groups.</summary>
    const int FirstCode = 6;

    public static readonly Unit Dance = new(0, NameRow: 126, "icon_190_3", Greeting: 2384, Cheers: new(2410, Count: 5));
    public static readonly Unit Vocal = new(1, NameRow: 125, "icon_190_2", Greeting: 2389, Cheers: new(2415, Count: 5));
    public static readonly Unit HipHop = new(
        2,
        NameRow: 2283,
        "icon_190_4",
        Greeting: 2394,
        Cheers: new(2420, Count: 5)
    );
    public static readonly Unit Talk = new(3, NameRow: 2284, "icon_190_5", Greeting: 2399, Cheers: new(2425, Count: 5));
    public static readonly Unit Game = new(4, NameRow: 2285, "icon_190_5", Greeting: 2404, Cheers: new(2430, Count: 5));

    public static readonly IReadOnlyList<Unit> All = [Dance, Vocal, HipHop, Talk, Game];

    /// <summary>What a stage that it holds has in <see cref="allcon_2.select_int"/>.</summary>
    public int Code => FirstCode + Index;

    /// <summary>What <see cref="allcon_2.unit_stage_check"/> is while its idols are picked.</summary>
    public int PickerCode => Index + 1;

    /// <summary>"Dance Stage".</summary>
    public string Title => Joins.Tidy($"{text_controll.data[NameRow]} {text_controll.data[Act.StageRow]}");

    /// <summary>The ids of its idols, in the order in which they were picked.</summary>
    public List<int> LineUp => allcon_2.LineUps[Index];

    public IReadOnlyList<Character> Members => [.. LineUp.Select(id => new Character(id))];

    /// <summary>What its rank goes by; 0 without members.</summary>
    public long AverageFans => Stored.Total(Members.Select(idol => idol.RoundedFans)) / Math.Max(1, LineUp.Count);

    public bool IsOnStage => allcon_2.select_int.Contains(Code);
}
