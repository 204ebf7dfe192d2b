namespace Lumora;

/// <summary>
/// The keys of a character that the master data and the save file fill. In play they are read through
/// <see cref="Character"/>.
/// </summary>
public readonly record struct CharacterKeys(int Id)
{
    /// <summary>How many characters the store knows.</summary>
    public const string Counter = "SavedNumof_Trainee";

    // ---------------------------------------------------------------- as it comes to the agency

    public string BaseAge => Base("age");
    public string BaseBirthday => Base("birthday");
    public string BaseHair => "BCD_N_Hair_" + Id;
    public string BaseClothes => "BCD_N_Clo_" + Id;

    public string Base(Stat stat) => Base(stat.Key);

    /// <summary>Any of its first values, and the texts of its profile: "hobby_eng".</summary>
    public string Base(string what) => $"BCD_N_{Id}_{what}";

    // ---------------------------------------------------------------- as the game changes it

    public string ChosenName => "Me_Idol_stagename" + Id;
    public string Age => "Me_Idol_age_" + Id;
    public string Birthday => "Me_Idol_birthday_" + Id;
    public string HP => Condition("HP");
    public string MaxHP => Condition("HPmax");
    public string Passion => Condition("Passion");

    public string Condition(string name) => $"Me_Idol_{name}_{Id}";

    public string Current(Stat stat) => $"Char_N_{Id}_{stat.Key}";

    public string Picture(Catalogue kind) => $"Idol{kind.WornName}{Id}";

    public string BoughtPicture(Catalogue kind) => $"New{kind.WornName}{Id}";
}
