namespace Lumora;

/// <summary>The master data of people: into the store once, and from there into arrays that are read by id.</summary>
public partial class MainPlayerprefs
{
    /// <summary>Room for all that a new store is told about the people.</summary>
    const int PeopleKeys = 8000;

    // What a character begins with, by id.
    public static long[] BCD_sing = [];
    public static long[] BCD_dance = [];
    public static long[] BCD_variety = [];
    public static long[] BCD_act = [];
    public static long[] BCD_write = [];
    public static long[] BCD_comp = [];
    public static long[] BCD_cool = [];
    public static long[] BCD_cute = [];
    public static long[] BCD_pretty = [];
    public static long[] BCD_sexy = [];
    public static long[] BCD_fan = [];
    public static int[] BCD_age = [];
    public static string[] BCD_Basic_Hair = [];
    public static string[] BCD_Basic_Clo = [];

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

    /// <summary>Gives the store what it lacks about the characters, then fills the arrays.</summary>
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

    /// <summary>Fills the arrays from the store.</summary>
    public void GetCharactersBasicData()
    {
        Corrections.LoversNames();

        BCD_sing = OfEverybody(who => who.Base(Stat.Sing));
        BCD_dance = OfEverybody(who => who.Base(Stat.Dance));
        BCD_variety = OfEverybody(who => who.Base(Stat.Variety));
        BCD_act = OfEverybody(who => who.Base(Stat.Act));
        BCD_write = OfEverybody(who => who.Base(Stat.Write));
        BCD_comp = OfEverybody(who => who.Base(Stat.Comp));
        BCD_cool = OfEverybody(who => who.Base(Stat.Cool));
        BCD_cute = OfEverybody(who => who.Base(Stat.Cute));
        BCD_pretty = OfEverybody(who => who.Base(Stat.Pretty));
        BCD_sexy = OfEverybody(who => who.Base(Stat.Sexy));
        BCD_fan = OfEverybody(who => who.RoundedBaseFans);
        BCD_age = OfEverybody(who => who.BaseAge);
        BCD_Basic_Hair = OfEverybody(who => who.BaseHair);
        BCD_Basic_Clo = OfEverybody(who => who.BaseClothes);

        GetNationalInfo();
    }

    static T[] OfEverybody<T>(Func<Character, T> what) =>
        [.. Enumerable.Range(0, xmlcont.NumOfChar).Select(id => what(new Character(id)))];
}
