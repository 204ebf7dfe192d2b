using System.Globalization;

namespace Lumora;

/// <summary>Somebody of the cast: an idol, a trainee, or one who has not been found yet.</summary>
public sealed partial record Character(int Id)
{
    /// <summary>A stat may dip a little below zero in play. What lies below this has overflowed.</summary>
    const long LeastSoundStat = -1_000;

    public const float FullPassion = 100;

    const float TiredShare = .3f;

    /// <summary>Below so many tenths a bar of strength warns.</summary>
    const int LowTenths = 3;

    /// <summary>So many came with the game; newer master data may bring more.</summary>
    const int Packaged = 152;

    /// <summary>The first id after each band. The bands are men and women by turns.</summary>
    static readonly int[] s_bands =
    [
        15,
        30,
        45,
        60,
        75,
        90,
        100,
        110,
        120,
        130,
        135,
        140,
        143,
        146,
        148,
        150,
        151,
        152,
    ];

    /// <summary>How many characters there are.</summary>
    public static int Count => Math.Max(Packaged, Store.Int(CharacterKeys.Counter));

    /// <summary>Whom a stored text or a part of an object's name means; null when it names nobody.</summary>
    public static Character? Parse(string? id)
    {
        var isNumber = int.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out var number);
        return isNumber && number < Count ? new(number) : null;
    }

    /// <summary>The id, as the store and the names of objects have it.</summary>
    public override string ToString() => Id.ToString(CultureInfo.InvariantCulture);

    public CharacterKeys Keys => new(Id);

    // ---------------------------------------------------------------- who it is

    /// <summary>"m" or "f", which follows from the id. Whoever comes after the last band is a woman.</summary>
    public string Sex => SexOf(Id) ?? "f";

    /// <summary>"m" or "f"; null for an id outside all bands.</summary>
    public static string? SexOf(int id)
    {
        var band = Array.FindIndex(s_bands, end => id < end);
        if (id < 0 || band < 0)
            return null;

        return band % 2 == 0 ? "m" : "f";
    }

    /// <summary>The name on stage: the one that the player chose, or the character's own.</summary>
    public string Name => ChosenName != "" ? ChosenName : OwnStageName;

    string Profile(ProfileText text) => Store.Text(Language.Current.Profiles[text].Key(Id));

    public string OwnStageName => Profile(ProfileText.StageName);

    /// <summary>The name from before the stage, by which trainees are called.</summary>
    public string RealName => Profile(ProfileText.Name);

    /// <summary>The stage name that the player gave, or "".</summary>
    public string ChosenName
    {
        get => Store.Text(Keys.ChosenName);
        set => Store.Set(Keys.ChosenName, value);
    }

    public int Age
    {
        get => Store.Int(Keys.Age);
        set => Store.Set(Keys.Age, value);
    }

    /// <summary>Month and day; both are 0 when the store does not know them.</summary>
    public (int Month, int Day) Birthday
    {
        get
        {
            var parts = BirthdayParts;
            return ((int)Stored.Parse(parts[0]), (int)Stored.Parse(parts.ElementAtOrDefault(1) ?? ""));
        }
    }

    /// <summary>Goes by the month as it is written: one with a leading zero never comes.</summary>
    public bool HasBirthdayIn(int month) => BirthdayParts[0] == Stored.Write(month);

    string[] BirthdayParts => Store.Text(Keys.Birthday).Split('/');

    /// <summary>This year's birthday has been counted.</summary>
    public bool HasAgedThisYear
    {
        get => Store.Int("Me_Idol_PlusedAge_" + Id) != 0;
        set => Store.Set("Me_Idol_PlusedAge_" + Id, value ? 1 : 0);
    }

    /// <summary>The group that it is a member of, or null.</summary>
    public Group? Group => Group.All.FirstOrDefault(group => group.Members.Contains(this));

    // ---------------------------------------------------------------- abilities, style and fans

    public long this[Stat stat]
    {
        get => Stored.Number(Keys.Current(stat));
        set => Stored.SetNumber(Keys.Current(stat), value);
    }

    public long Fans
    {
        get => this[Stat.Fan];
        set => this[Stat.Fan] = value;
    }

    /// <summary>The fans with the seven digits of a float, as ranks and orders compare them.</summary>
    public long RoundedFans => Stored.ParseRounded(Store.Text(Keys.Current(Stat.Fan)));

    /// <summary>What the character begins with.</summary>
    public long Base(Stat stat) => Stored.Number(Keys.Base(stat));

    /// <summary>Adds, or takes away, without ever passing <see cref="Stored.Most"/>.</summary>
    public void Add(Stat stat, long more) => Stored.Add(Keys.Current(stat), more);

    /// <summary>Puts right a stat that lies out of range, and gives what is there then. Fans come rounded.</summary>
    public long Repair(Stat stat)
    {
        var value = AsCompared(stat);
        if (value > Stored.Most)
            this[stat] = Stored.Most;
        else if (value < LeastSoundStat)
            this[stat] = 0;

        return AsCompared(stat);
    }

    long AsCompared(Stat stat) => stat == Stat.Fan ? RoundedFans : this[stat];

    // ---------------------------------------------------------------- strength and mood

    public float HP
    {
        get => Store.Float(Keys.HP);
        set => Store.Set(Keys.HP, value);
    }

    public float MaxHP
    {
        get => Store.Float(Keys.MaxHP);
        set => Store.Set(Keys.MaxHP, value);
    }

    /// <summary>How full the bar of strength is, 0 to 1.</summary>
    public float HPShare => MaxHP > 0 ? HP / MaxHP : 0;

    /// <summary>Less than a third of its strength is left.</summary>
    public bool IsTired => HP <= TiredShare * MaxHP;

    /// <summary>Compared in tenths, for three tenths of a hundred come out a little above thirty as a float.</summary>
    public static bool IsLowHP(float hp, float maxHP) => 10 * hp < LowTenths * maxHP;

    public float MissingHP => MathF.Max(0, MaxHP - HP);

    /// <summary>0 to 100.</summary>
    public float Passion
    {
        get => Store.Float(Keys.Passion);
        set => Store.Set(Keys.Passion, value);
    }

    /// <summary>How well it gets on with the other members.</summary>
    public float Friendship
    {
        get => Store.Float("FriendPoint" + Id);
        set => Store.Set("FriendPoint" + Id, value);
    }

    // ---------------------------------------------------------------- roles

    /// <summary>The position in the group, like main vocal; 0 is none.</summary>
    public int Position
    {
        get => Store.Int("MyPostionN_" + Id);
        set => Store.Set("MyPostionN_" + Id, value);
    }

    /// <summary>The trait in the first (0) or second (1) place, 1 to 72; 0 is none.</summary>
    public int Trait(int place) => Store.Int($"MyCharacerN{place}_{Id}");

    public void SetTrait(int place, int trait) => Store.Set($"MyCharacerN{place}_{Id}", trait);

    /// <summary>The account of a kind, 0 to 3, which the character may or may not have.</summary>
    public SocialAccount Account(int kind) => new(this, kind);

    /// <summary>All four kinds in their order, had or not.</summary>
    public IEnumerable<SocialAccount> Accounts => Enumerable.Range(0, SocialAccount.Kinds.Count).Select(Account);

    // ---------------------------------------------------------------- what is worn

    /// <summary>What it wears of one kind of things.</summary>
    public Worn Worn(Catalogue kind) => new(this, kind);

    /// <summary>The picture of the hair with which it came to the agency.</summary>
    public string BaseHair => Store.Text(Keys.BaseHair);

    /// <summary>The picture of the clothes with which it came to the agency.</summary>
    public string BaseClothes => Store.Text(Keys.BaseClothes);
}
