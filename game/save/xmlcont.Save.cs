using System.Xml.Linq;

namespace Lumora;

/// <summary>Copies the store into the save file.</summary>
public partial class xmlcont
{
    /// <summary>How far a save has come; nobody has to look at it.</summary>
    public Node? SaveText;

    /// <summary>Whether the last save has reached the disk. Ask it before telling the player so.</summary>
    public static bool Saved;

    /// <summary>A step of a save: how full the bar is when it begins, and what it is called.</summary>
    sealed record SaveStep(float Share, string State, Action Run);

    SaveStep[] SaveSteps =>
        [
            new(.3f, "나", Save_trainee_Xml),
            new(.4f, "다", Save_Hair_Xml),
            new(.45f, "라", Save_Clo_Xml),
            new(.5f, "마", Save_SpHair_Xml),
            new(.55f, "바", Save_SpClo_Xml),
            new(.6f, "사", CreateAndSave_Change),
            new(.65f, "아", SaveTheRest),
            new(.68f, "자", WriteChecked),
        ];

    public bool SaveFileInternal(bool useSaveUi)
    {
        var mode = useSaveUi ? "Normal" : "Firebase";
        Saved = false;
        try
        {
            Saved = Save(useSaveUi);
            if (Saved)
            {
                MarkKnown();
                Tell($"trainee.xml 저장 성공 / mode: {mode} / {PlaceAndSize} / writeUtc: {WrittenAt:o}");
            }
        }
        catch (Exception error)
        {
            Complain($"trainee.xml 저장 실패 / mode: {mode} / exception: {error}");
        }
        finally
        {
            Forget();
        }

        return Saved;
    }

    bool Save(bool useSaveUi)
    {
        const float ShareWhileOpening = .2f;
        const float ShareWhenWritten = .7f; // the rest of the bar belongs to the backup

        Store.Flush();
        SetSaveProgress(ShareWhileOpening, "가", useSaveUi);
        if (!Open() || _onlyInMemory || !Files.Exists(filename))
        {
            Complain("XML 저장 실패 / trainee.xml 없음 / path: " + Place);
            return false;
        }

        foreach (var step in SaveSteps)
        {
            SetSaveProgress(step.Share, step.State, useSaveUi);
            step.Run();
        }

        SetSaveProgress(ShareWhenWritten, "완료", useSaveUi);
        return true;
    }

    /// <summary>The new file takes the old one's place only when it can be read again.</summary>
    void WriteChecked() => Write(xmlDoc!);

    void Write(XDocument document) => Files.Write(filename, Text(document), written => Parse(written));

    void SetSaveProgress(float amount, string stateText, bool useSaveUi)
    {
        if (!useSaveUi)
            return;

        ShowState(stateText);
        GPGS_controll.ShowShare(amount);
    }

    void ShowState(string state) => SaveText?.Text = state;

    // ---------------------------------------------------------------- people

    /// <summary>Copies the state of every member and trainee into the save file.</summary>
    public void Save_trainee_Xml()
    {
        Load_trainee_Xml();
        var signed = Group.AllMembers.Concat(Roster.Trainees);
        foreach (var who in signed.Where(who => who.Id < nodes.Count))
            SavePerson(who, nodes[who.Id]);
    }

    static void SavePerson(Character who, XElement person)
    {
        void Set(string element, string text) => person.SetElementValue(element, SaveSection.Clean(text));

        Set("age", Stored.Write(who.Age));
        if (person.Element("birthday") != null)
            Set("birthday", Store.Text(who.Keys.Birthday));

        Set("SV_stagename", who.ChosenName);
        foreach (var stat in Stat.All)
            Set("SV_" + stat.Key, SavedStat(who, stat));

        foreach (var condition in Master.Conditions)
            Set(condition, Store.Float(who.Keys.Condition(condition)).ToString(Device.Now.Culture));

        foreach (var kind in Catalogue.All)
            Set("New" + kind.WornName, who.Worn(kind).Picture);
    }

    /// <summary>The stored text as it stands; only the fans lose their decimals.</summary>
    static string SavedStat(Character who, Stat stat)
    {
        var text = Store.Text(who.Keys.Current(stat));
        return stat == Stat.Fan ? text.Split('.')[0] : text;
    }

    // ---------------------------------------------------------------- things to wear

    public void Save_Hair_Xml()
    {
        Load_hair_Xml();
        SaveThings(Catalogue.Hair, nodes_hair);
    }

    public void Save_Clo_Xml()
    {
        Load_clo_Xml();
        SaveThings(Catalogue.Clo, nodes_clo);
    }

    public void Save_SpHair_Xml()
    {
        Load_Sphair_Xml();
        SaveThings(Catalogue.SpHair, nodes_Sphair);
    }

    public void Save_SpClo_Xml()
    {
        Load_Spclo_Xml();
        SaveThings(Catalogue.SpClo, node_Spclo);
    }

    /// <summary>Copies the current values of all things of a catalogue into the save file.</summary>
    void SaveThings(Catalogue kind, List<XElement> things)
    {
        _grown = true;
        foreach (var (number, thing) in things.Index())
        {
            foreach (var concept in Stat.Concepts)
                thing.SetElementValue(concept.Key, Store.Text(kind[number].Key(concept)));
        }
    }

    // ---------------------------------------------------------------- everything else

    public void CreateAndSave_Change()
    {
        Load_Change_Xml();
        var changes = nodes_Change[0];
        changes.RemoveNodes();
        SaveLists.Changes(new SaveSection(changes));
    }

    public void Save_GD_Xml()
    {
        WriteGameData(SaveLists.GameData);
        SavePduDataToXml();
        SaveBingoEventDataToXml();
        SaveGemEventDataToXml();
        SavePickHairEventDataToXml();
        SaveMailRewardDataToXml();
        SaveDailyQuestDataToXml();
        SaveOrCreateGameDataNode(Language.Key, Store.Text(Language.Key));
    }

    void SavePduDataToXml() => WriteGameData(SaveLists.SurvivalShow);

    void SaveBingoEventDataToXml() => WriteGameData(SaveLists.Bingo);

    void SaveGemEventDataToXml() => WriteGameData(SaveLists.GemEvent);

    void SavePickHairEventDataToXml() => WriteGameData(SaveLists.HairEvent);

    void SaveMailRewardDataToXml() => WriteGameData(SaveLists.MailRewards);

    void SaveDailyQuestDataToXml() => WriteGameData(SaveLists.DailyQuests);

    void SaveOrCreateGameDataNode(string nodeName, string value) => WriteGameData(file => file.Put(nodeName, value));

    void WriteGameData(Action<SaveSection> list)
    {
        Load_GameData_Xml();
        list(new SaveSection(nodes_GD[0]) { Progress = ShowState });
    }

    void SaveTheRest()
    {
        Save_GD_Xml();

        // emptied first, so that the file is read without what the last save left there
        var others = Child(xmlDoc!.Root!, OtherKeys.Section);
        others.RemoveNodes();
        OtherKeys.Write(others, Read(xmlDoc!));
    }
}
