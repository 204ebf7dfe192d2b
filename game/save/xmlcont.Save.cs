using System.Globalization;
using System.Xml.Linq;

namespace Lumora;

/// <summary>Copies the store into the save file, and a save file back into the store.</summary>
public partial class xmlcont
{
    /// <summary>How far a save has come; nobody has to look at it.</summary>
    public Node? SaveText;

    /// <summary>Whether the last save has reached the disk. Who tells the player that the game is saved asks this first.</summary>
    public static bool Saved;

    /// <summary>Saves and shows it in the open box of the backup. See Saved for the result.</summary>
    public void SaveFile() => SaveFileInternal(true);

    /// <summary>Saves silently.</summary>
    public bool SaveFileForFirebase() => SaveFileInternal(false);

    public bool SaveFileInternal(bool useSaveUi)
    {
        var mode = useSaveUi ? "Normal" : "Firebase";
        Saved = false;
        try
        {
            Store.Flush();
            void Step(float amount, string state)
            {
                if (useSaveUi)
                    SetSaveProgress(amount, state);
            }

            Step(.2f, "가");
            if (!Open() || _onlyInMemory || !Files.Exists(filename))
            {
                Log.Error("xmlcont", "XML 저장 실패 / trainee.xml 없음 / path: " + Place);
                return false;
            }
            Step(.3f, "나");
            Save_trainee_Xml();
            Step(.4f, "다");
            Save_Hair_Xml();
            Step(.45f, "라");
            Save_Clo_Xml();
            Step(.5f, "마");
            Save_SpHair_Xml();
            Step(.55f, "바");
            Save_SpClo_Xml();
            Step(.6f, "사");
            CreateAndSave_Change();
            Step(.65f, "아");
            Save_GD_Xml();
            Save_Others();
            Step(.68f, "자");
            Files.Write(filename, Text(xmlDoc!), written => Parse(written));
            Step(.7f, "완료");
            Saved = true;
            Log.Write(
                "xmlcont",
                $"trainee.xml 저장 성공 / mode: {mode} / path: {Place} / size: {Files.Length(filename)} bytes / writeUtc: {Files.Written(filename).ToUniversalTime():o}"
            );
        }
        catch (Exception e)
        {
            Log.Error("xmlcont", $"trainee.xml 저장 실패 / mode: {mode} / exception: {e}");
        }
        finally
        {
            Forget();
        }
        return Saved;
    }

    void SetSaveProgress(float amount, string state)
    {
        if (SaveText != null)
            SaveText.Text = state;
        if (GPGS_controll.Noti is not { Removed: false } box)
            return;
        if (box.Find("LoadingBar") is { } bar)
            bar.Fill = amount;
        if (box.Find("LoadingText") is { } text)
            text.Text = $"{MathF.Round(amount * 100)}%";
    }

    // ---------------------------------------------------------------- people

    static readonly string[] s_worn = ["Hair", "Clo", "SpHair", "SpClo"];

    /// <summary>Copies the state of every member and trainee into the save file.</summary>
    public void Save_trainee_Xml()
    {
        Load_trainee_Xml();
        for (var g = 0; g < Store.Int("NumOfGroups"); g++)
        for (var m = 0; m < Store.Int("NumofIdols_" + g); m++)
            Save(Store.Text($"Idol_Member_Numbers_{g}_{m}"));
        for (var i = 0; i < Store.Int("NumofTrainees"); i++)
            Save(Store.Text("Trainee_Numbers_" + i));
    }

    void Save(string number)
    {
        if (!int.TryParse(number, out var id) || id < 0 || id >= nodes.Count)
            return;
        void Put(string element, string text) => nodes[id].SetElementValue(element, SaveSection.Clean(text));
        Put("age", Store.Int("Me_Idol_age_" + id).ToString(CultureInfo.InvariantCulture));
        if (nodes[id].Element("birthday") != null)
            Put("birthday", Store.Text("Me_Idol_birthday_" + id));
        Put("SV_stagename", Store.Text("Me_Idol_stagename" + id));
        foreach (var stat in Master.Stats)
            Put(
                "SV_" + stat,
                stat == "fan" ? Store.Text($"Char_N_{id}_fan").Split('.')[0] : Store.Text($"Char_N_{id}_{stat}")
            );
        foreach (var state in new[] { "HP", "HPmax", "Passion" })
            Put(state, SaveSection.Number(Store.Float($"Me_Idol_{state}_{id}")));
        foreach (var worn in s_worn)
            Put("New" + worn, Store.Text($"Idol{worn}{id}"));
    }

    // ---------------------------------------------------------------- everything else

    XElement Section(params string[] path)
    {
        var at = xmlDoc!.Root!;
        foreach (var name in path)
        {
            if (at.Element(name) is not { } next)
                at.Add(next = new XElement(name), "\n");
            at = next;
        }
        return at;
    }

    public void CreateAndSave_Change()
    {
        var section = Section("CreatAndDelete");
        section.RemoveNodes();
        Changes(new(section));
    }

    public void Save_GD_Xml() =>
        GameData(
            new(Section("GameDataControll", "GameData"))
            {
                Step = state =>
                {
                    if (SaveText != null)
                        SaveText.Text = state;
                },
            }
        );

    /// <summary>Whatever the lists do not name or would give back in another form, so that nothing is lost.</summary>
    void Save_Others()
    {
        var section = Section("Others");
        section.RemoveNodes();
        var back = Read(xmlDoc!);
        foreach (var (key, value) in Store.All)
            if (key != "MasterData" && !(back.TryGetValue(key, out var known) && known.Equals(value)))
                section.Add(
                    new XElement(
                        value is int ? "Int"
                            : value is float ? "Float"
                            : "Text",
                        new XElement("Key", SaveSection.Clean(key)),
                        new XElement("Value", SaveSection.Clean(Convert.ToString(value, CultureInfo.InvariantCulture)!))
                    ),
                    "\n"
                );
        section.Add(new XElement("Absent", string.Join(' ', back.Keys.Where(k => !Store.Has(k)))));
    }

    /// <summary>What the store holds when it is filled from a save file. The master copy must have been read.</summary>
    static Dictionary<string, object> Read(XDocument save)
    {
        var store = new Dictionary<string, object>(32_000);
        var data = save.Root!.Element("GameDataControll")?.Element("GameData") ?? new("GameData");
        store["SavedNumof_Trainee"] = People(save).Count;
        foreach (var c in People(save))
        {
            Master.Seeds(c, store);
            foreach (var p in Master.Spoken(Master.Text(data, "lang_int")))
                Master.Words(c, p, store);
            if (Master.Text(c, "SV_sing") == "")
                continue;
            var id = Master.Whole(c, "Number");
            store["Me_Idol_stagename" + id] = Master.Text(c, "SV_stagename");
            foreach (var stat in Master.Stats)
                store[$"Char_N_{id}_{stat}"] = Master.Text(c, "SV_" + stat);
            foreach (var worn in s_worn)
                store[$"Idol{worn}{id}"] = Master.Text(c, "New" + worn);
            store["NewHair" + id] = store["IdolHair" + id];
            store["NewClo" + id] = store["IdolClo" + id];
        }
        foreach (var c in Catalogue.All)
        {
            c.Seeds(Things(ResourcexmlDoc, c), 0, store);
            foreach (var item in Things(save, c))
            foreach (var concept in Stats.Concepts)
                store[$"{c.Current}{Master.Whole(item, c.Xml.Number)}_{concept}"] = Master.Text(item, concept);
        }
        GameData(new(data, store));
        Changes(new(save.Root.Element("CreatAndDelete") ?? new("CreatAndDelete"), store));
        if (save.Root.Element("Others") is not { } others)
            return store;
        foreach (var e in others.Elements())
        {
            var key = Master.Text(e, "Key");
            var value = Master.Text(e, "Value");
            if (e.Name == "Absent")
                foreach (var absent in e.Value.Split(' '))
                    store.Remove(absent);
            else
                store[key] =
                    e.Name == "Int" ? Master.Whole(e, "Value")
                    : e.Name == "Float" ? Master.Number(value)
                    : value;
        }
        return store;
    }

    /// <summary>Puts a save file in the place of the player's game, perhaps from another device; the game has to boot again after it.</summary>
    public bool Restore(string text)
    {
        try
        {
            var save = Parse(text);
            if (People(save).Count == 0 || save.Root!.Element("GameDataControll") == null)
                throw new FormatException("this is no save file");
            if (!LoadResourceFile())
                return false;
            var store = Read(save);
            Files.Write(filename, text);
            Store.DeleteAll();
            foreach (var (key, value) in store)
                Put(key, value);
            Store.Flush();
            return true;
        }
        catch (Exception e)
        {
            Log.Error("xmlcont", "the save file cannot be restored: " + e.Message);
            return false;
        }
        finally
        {
            Forget();
        }
    }
}
