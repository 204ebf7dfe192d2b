using System.Xml.Linq;

namespace Lumora;

/// <summary>Copies a save file back into the store.</summary>
public partial class xmlcont
{
    /// <summary>About so many keys come out of a save file.</summary>
    const int SavedKeys = 32_000;

    /// <summary>
    /// Puts a save file, perhaps from another device, in the place of the player's game. The game has to boot again
    /// after it. False: it cannot be read. When the disk does not take it, today's game stays and an IOException tells.
    /// </summary>
    /// <param name="before">Runs once the file has proved readable.</param>
    public bool Restore(string text, Action? before = null)
    {
        try
        {
            if (Understand(text) is not { } values)
                return false;

            Replace(text, values, before);
            return true;
        }
        finally
        {
            Forget();
        }
    }

    /// <summary>What the store will hold; null when the text is no save file.</summary>
    Dictionary<string, object>? Understand(string text)
    {
        try
        {
            var save = ParseSave(text);
            return LoadResourceFile() ? Read(save) : null;
        }
        catch (Exception error) when (error is not (IOException or UnauthorizedAccessException))
        {
            // no error of the game: the file may come from anywhere
            Tell("the save file cannot be restored: " + error.Message);
            return null;
        }
    }

    /// <summary>The new file takes the old one's place only when the store has reached the disk as well.</summary>
    void Replace(string text, Dictionary<string, object> values, Action? before)
    {
        var today = Store.All.ToDictionary();
        try
        {
            before?.Invoke();
            Files.Write(filename, text, check: _ => Store.Replace(values));
        }
        catch (Exception error)
        {
            PutBack(today);
            throw new IOException("the restored game cannot be written: " + error.Message, error);
        }
    }

    /// <summary>Touches only what differs: a full disk has no room to write the whole game again.</summary>
    static void PutBack(Dictionary<string, object> today)
    {
        foreach (var key in Store.All.Keys.Except(today.Keys).ToArray())
            Store.Delete(key);

        Put(today);
    }

    static XDocument ParseSave(string text)
    {
        RefuseDepths(text);
        var save = Parse(text);
        if (People(save).Count == 0 || save.Root!.Element(GameSection) == null)
            throw new FormatException("this is no save file");

        return save;
    }

    /// <summary>A document takes the square of its depth to build: half a million levels would never be done.</summary>
    static void RefuseDepths(string text)
    {
        const int Deepest = 100; // a save file has five levels

        using var reader = Reader(text);
        while (reader.Read())
        {
            if (reader.Depth > Deepest)
                throw new FormatException("no save file is so deep");
        }
    }

    /// <summary>Whether a game could be restored from this text.</summary>
    public bool IsSaveFile(string text)
    {
        try
        {
            return Understand(text) != null;
        }
        finally
        {
            Forget();
        }
    }

    /// <summary>Stores a value of any of the three kinds.</summary>
    public static void Put(string key, object value)
    {
        if (value is int whole)
            Store.Set(key, whole);
        else if (value is float number)
            Store.Set(key, number);
        else
            Store.Set(key, (string)value);
    }

    public static void Put(Dictionary<string, object> values)
    {
        foreach (var (key, value) in values)
            Put(key, value);
    }

    /// <summary>What the store holds when it is filled from a save file. The master copy must have been read.</summary>
    static Dictionary<string, object> Read(XDocument save)
    {
        var values = new Dictionary<string, object>(SavedKeys);
        var root = save.Root!;
        var data = root.Element(GameSection)?.Element(GameItem) ?? new XElement(GameItem);
        var changes = root.Element(ChangesSection) ?? new XElement(ChangesSection);

        ReadPeople(save, Master.Text(data, Language.Key), values);
        foreach (var kind in Catalogue.All)
            ReadThings(save, kind, values);

        var game = new SaveSection(data, values);
        var agency = new SaveSection(changes, values);
        ReadGameData(game);
        SaveLists.Changes(agency);
        if (root.Element(OtherKeys.Section) is { } others)
            OtherKeys.Read(others, values);

        game.CheckLengths();
        agency.CheckLengths();

        return values;
    }

    /// <summary>All that <see cref="Save_GD_Xml"/> has written.</summary>
    static void ReadGameData(SaveSection file)
    {
        SaveLists.GameData(file);
        SaveLists.SurvivalShow(file);
        SaveLists.Bingo(file);
        SaveLists.GemEvent(file);
        SaveLists.HairEvent(file);
        SaveLists.MailRewards(file);
        SaveLists.DailyQuests(file);
        file.Text(Language.Key);
    }

    static void ReadPeople(XDocument save, string language, Dictionary<string, object> into)
    {
        var people = Newcomers(save);
        var languages = ProfileLanguage.KeptFor(language);
        into[CharacterKeys.Counter] = people.Count;
        foreach (var person in people)
        {
            Master.SeedPerson(person, into);
            Master.SeedProfile(person, languages, into);
        }

        foreach (var person in People(save))
        {
            ReadCondition(person, into);

            var wasSigned = Master.Text(person, "SV_sing") != "";
            if (wasSigned)
                ReadCareer(person, into);
        }
    }

    /// <summary>How somebody is today. An older file may not tell all of it.</summary>
    static void ReadCondition(XElement person, Dictionary<string, object> into)
    {
        var keys = new CharacterKeys(Master.Id(person));
        if (person.Element("age") is { } age)
            into[keys.Age] = Master.Whole(age.Value);

        if (person.Element("birthday") is { } birthday)
            into[keys.Birthday] = birthday.Value;

        foreach (var condition in Master.Conditions)
        {
            if (person.Element(condition) is { } value)
                into[keys.Condition(condition)] = Stored.ParseFloat(value.Value);
        }
    }

    /// <summary>What has become of somebody in the agency.</summary>
    static void ReadCareer(XElement person, Dictionary<string, object> into)
    {
        var keys = new CharacterKeys(Master.Id(person));
        into[keys.ChosenName] = Master.Text(person, "SV_stagename");
        foreach (var stat in Stat.All)
            into[keys.Current(stat)] = Master.Text(person, "SV_" + stat.Key);

        foreach (var kind in Catalogue.All)
        {
            var picture = Master.Text(person, "New" + kind.WornName);
            into[keys.Picture(kind)] = picture;
            if (!kind.IsSpecial)
                into[keys.BoughtPicture(kind)] = picture;
        }
    }

    /// <summary>The save file has only the present values; the first ones come from the master copy.</summary>
    static void ReadThings(XDocument save, Catalogue kind, Dictionary<string, object> into)
    {
        foreach (var thing in Things(ResourcexmlDoc, kind))
            Master.SeedThing(kind, thing, into);

        foreach (var thing in Things(save, kind))
        {
            var item = kind[Master.Whole(thing, kind.Xml.Number)];
            foreach (var concept in Stat.Concepts)
                into[item.Key(concept)] = Master.Text(thing, concept.Key);
        }
    }
}
