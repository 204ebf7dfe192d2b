namespace Lumora;

/// <summary>How a character comes to the agency.</summary>
public sealed partial record Character
{
    /// <summary>Everybody in the cast is an adult; the youngest begin with this age.</summary>
    public const int YoungestAge = 18;

    const float FirstHP = 100;

    /// <summary>The age with which it comes to the agency.</summary>
    public int BaseAge => Store.Int(Keys.BaseAge);

    /// <summary>The fans that it begins with, as ranks compare them.</summary>
    public long RoundedBaseFans => Stored.ParseRounded(Store.Text(Keys.Base(Stat.Fan)));

    /// <summary>It counts for the collection quests.</summary>
    public bool IsCollected
    {
        get => Store.Int("Quest_Idol_N_" + Id) == 1;
        set => Store.Set("Quest_Idol_N_" + Id, value ? 1 : 0);
    }

    /// <summary>It has been counted among the different people who were ever cast.</summary>
    public bool WasEverCast
    {
        get => Store.Int("GPGS_Casting_N" + Id) != 0;
        set => Store.Set("GPGS_Casting_N" + Id, value ? 1 : 0);
    }

    /// <summary>A new trainee begins from the base values, whatever an earlier stay in the agency left.</summary>
    public void BeginAnew()
    {
        ReturnToBase();
        ForgetCareer();
        foreach (var concept in Stat.Concepts)
            this[concept] = Base(concept);
    }

    /// <summary>Abilities, fans, strength and looks are as at first; name, style and roles stay.</summary>
    public void ReturnToBase()
    {
        foreach (var stat in Stat.Abilities.Append(Stat.Fan))
            this[stat] = Base(stat);

        HP = FirstHP;
        MaxHP = FirstHP;
        Passion = FullPassion;
        Age = BaseAge;

        WearOwnThings();
        foreach (var account in Accounts)
            account.IsOpen = false;

        SoloVarietyShows = 0;
        SoloVarietyTold = false;
    }

    void WearOwnThings()
    {
        ForgetGainedStyle();
        Worn(Catalogue.Hair).Picture = BaseHair;
        Worn(Catalogue.Clo).Picture = BaseClothes;
        Worn(Catalogue.SpHair).Picture = "";
        Worn(Catalogue.SpClo).Picture = "";
        foreach (var kind in Catalogue.All)
            Worn(kind).Item = null;
    }

    void ForgetCareer()
    {
        ChosenName = "";
        Friendship = 0;
        Position = 0;
        SetTrait(place: 0, trait: 0);
        SetTrait(place: 1, trait: 0);

        WasWelcomed = false;
        BestRank = "";
        MaskCrowns = 0;
    }
}
