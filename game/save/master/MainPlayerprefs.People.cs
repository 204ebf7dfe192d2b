namespace Lumora;

/// <summary>The master data of people, which the store is told once.</summary>
public partial class MainPlayerprefs
{
    /// <summary>Room for all that a new store is told about the people.</summary>
    const int PeopleKeys = 8000;

    public int SetNewNames
    {
        get => Store.Int("SetNewNames");
        set => Store.Set("SetNewNames", value);
    }

    public int SavedNumof_Trainee
    {
        get => Store.Int(CharacterKeys.Counter);
        set => Store.Set(CharacterKeys.Counter, value);
    }

    /// <summary>Gives the store what it lacks about the characters, then reads their profiles.</summary>
    public void SetCharactersBasicData()
    {
        if (xmlcont.xmlDoc != null)
        {
            _xmlcont.Load_trainee_Xml();
            Corrections.ThaiNames(_xmlcont.nodes);
            SeedPeople();
            Corrections.FirstBirthday();
            SavedNumof_Trainee = _xmlcont.nodes.Count;
        }

        GetCharactersBasicData();
    }

    void SeedPeople()
    {
        var seeds = new Dictionary<string, object>(PeopleKeys);
        var languages = KeptLanguages;
        foreach (var person in xmlcont.Newcomers(xmlcont.xmlDoc))
        {
            if (Master.Id(person) >= SavedNumof_Trainee)
                Master.SeedPerson(person, seeds);

            Master.SeedProfile(person, languages, seeds);
        }

        StoreMissing(seeds);
    }

    /// <summary>Stores what is not there yet: nothing that the player has changed is ever thrown back.</summary>
    static void StoreMissing(Dictionary<string, object> seeds)
    {
        foreach (var (key, value) in seeds)
        {
            if (!Store.Has(key))
                xmlcont.Put(key, value);
        }
    }

    public void GetCharactersBasicData()
    {
        Corrections.LoversNames();
        GetNationalInfo();
    }
}
