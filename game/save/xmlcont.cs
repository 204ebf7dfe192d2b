using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Lumora;

/// <summary>
/// Owns the save file: the master data of people and things, and a copy of what the store holds. The packaged master copy has
/// the same form; a new save file begins as that copy.
/// </summary>
public partial class xmlcont : Component
{
    /// <summary>Path of the packaged master copy.</summary>
    public static string MasterCopy = "Xml/trainee";

    public string filename = "trainee.xml";

    /// <summary>The save file and the master copy, while somebody works with them.</summary>
    public static XDocument? xmlDoc,
        ResourcexmlDoc;
    public List<XElement> nodes = [];

    /// <summary>How many characters, hairs, clothes, special hairs and special clothes there are.</summary>
    public static int NumOfChar => Store.Int("SavedNumof_Trainee");
    public static int NumOfHair => MainPlayerprefs.NumOfAllHair;
    public static int NumOfClo => MainPlayerprefs.NumOfAllClo;
    public static int NumOfSpHair => MainPlayerprefs.NumOfAllSpHair;
    public static int NumOfSpClo => MainPlayerprefs.NumOfAllSpClo;

    /// <summary>What the check of the file has read already.</summary>
    XDocument? _read;

    /// <summary>The save file could not be written; the master copy stands in for it until the next save.</summary>
    bool _onlyInMemory;

    /// <summary>The save file has to be written at the end of the start.</summary>
    bool _grown;

    static PlayerFiles Files => Device.Now.Files;
    string Place => Files.Place(filename);

    /// <summary>Reads a save file. It may come from outside, so it must not define anything of its own.</summary>
    public static XDocument Parse(string text)
    {
        using var reader = XmlReader.Create(
            new StringReader(text),
            new() { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null }
        );
        return XDocument.Load(reader, LoadOptions.PreserveWhitespace);
    }

    public static string Text(XDocument document)
    {
        var text = new StringBuilder("<?xml version=\"1.0\" encoding=\"utf-8\"?>\n");
        using (
            var w = XmlWriter.Create(
                text,
                new() { OmitXmlDeclaration = true, NewLineHandling = NewLineHandling.Entitize }
            )
        )
            document.Root!.WriteTo(w);
        return text.Append('\n').ToString();
    }

    // ---------------------------------------------------------------- the start

    /// <summary>Nothing has changed since a start that has read both files: the store knows everything that is in them.</summary>
    public bool IsKnown => Mark is { } mark && Store.Text("MasterData") == mark;

    /// <summary>Changes with either file, with the language, and when the store loses count. Null while a file is missing.</summary>
    string? Mark
    {
        get
        {
            if (Resources.Find(MasterCopy, ".xml") is not { } master || !Files.Exists(filename))
                return null;
            long[] files =
            [
                new FileInfo(master).Length,
                File.GetLastWriteTimeUtc(master).Ticks,
                Files.Length(filename),
                Files.Written(filename).ToUniversalTime().Ticks,
            ];
            return string.Join(' ', [.. files, NumOfChar, .. Catalogue.All.Select(c => Store.Int(c.Counter))])
                + " "
                + Store.Text("lang_int");
        }
    }

    /// <summary>Reads the save file and the master copy; false when there is no master copy.</summary>
    public bool Open()
    {
        SaveResourceToFile();
        if (!LoadResourceFile())
            return false;
        LoadFile();
        _grown = Extend();
        return true;
    }

    /// <summary>Writes the save file if the start has added to it, and forgets the documents.</summary>
    public void Close()
    {
        try
        {
            if (_grown && !_onlyInMemory)
                Files.Write(filename, Text(xmlDoc!));
        }
        catch (Exception e)
        {
            Log.Error("xmlcont", "trainee.xml 저장 실패: " + e);
        }
        Forget();
    }

    void Forget()
    {
        if (!_onlyInMemory && Mark is { } mark)
            Store.Set("MasterData", mark);
        xmlDoc = ResourcexmlDoc = null;
        nodes = [];
        _grown = false;
    }

    // ---------------------------------------------------------------- the file

    /// <summary>Makes sure that there is a readable save file. A broken one is kept beside it under another name.</summary>
    public void SaveResourceToFile()
    {
        _onlyInMemory = false;
        _read = null;
        Log.Write("xmlcont", "trainee.xml 준비 확인 / path: " + Place);
        if (Files.Exists(filename))
        {
            try
            {
                _read = Parse(Files.Read(filename));
                Log.Write("xmlcont", $"기존 trainee.xml 유지 / size: {Files.Length(filename)} bytes");
                return;
            }
            catch (Exception e)
            {
                Log.Write("xmlcont", "기존 trainee.xml 검증 실패. 백업 후 기본 파일 재생성: " + e);
            } // mended here and now
            try
            {
                var kept = $"trainee_broken_{Device.Now.Clock:yyyyMMdd_HHmmss}.xml";
                Files.Copy(filename, kept);
                Files.Delete(filename);
                Log.Write("xmlcont", "손상 XML 백업 완료 / path: " + Files.Place(kept));
            }
            catch (Exception e)
            {
                _onlyInMemory = true;
                Log.Error("xmlcont", "손상 XML 백업 실패: " + e);
                return;
            }
        }
        if (!LoadResourceFile())
            return;
        try
        {
            Files.Write(filename, Resources.Text(MasterCopy, ".xml")!);
            _read = new(ResourcexmlDoc!);
            Log.Write("xmlcont", $"최초 trainee.xml 생성 완료 / path: {Place} / size: {Files.Length(filename)} bytes");
        }
        catch (Exception e)
        {
            _onlyInMemory = true;
            Log.Error("xmlcont", "최초 trainee.xml 생성 실패: " + e);
        }
    }

    /// <summary>Reads the save file; while it cannot be written the master copy stands in for it.</summary>
    public void LoadFile()
    {
        xmlDoc = null;
        xmlDoc = _read ?? (_onlyInMemory && LoadResourceFile() ? new(ResourcexmlDoc!) : Parse(Files.Read(filename)));
        _read = null;
    }

    /// <summary>Reads the packaged master copy, unless somebody works with it already. Without it no game can begin.</summary>
    public bool LoadResourceFile()
    {
        try
        {
            if (ResourcexmlDoc == null && Resources.Text(MasterCopy, ".xml") is { } text)
                ResourcexmlDoc = Parse(text);
            if (ResourcexmlDoc == null)
                Log.Error("xmlcont", "Resources/Xml/trainee 파일을 찾을 수 없음");
        }
        catch (XmlException e)
        {
            Log.Error("xmlcont", "Resources/Xml/trainee XML 루트가 없음: " + e.Message);
        }
        return ResourcexmlDoc != null;
    }

    /// <summary>After an update of the game: gives the save file the people and things that are new in the master copy, and what is new about the others.</summary>
    public bool Extend() =>
        Extend("CharacterInfo", "trainee") | Catalogue.All.Count(c => Extend(c.Xml.Section, c.Xml.Item)) > 0;

    static bool Extend(string section, string item)
    {
        var at = xmlDoc!.Root!.Element(section);
        if (at == null)
            xmlDoc.Root.Add(at = new(section), "\n");
        var mine = at.Elements(item).ToList();
        var master = Nodes(ResourcexmlDoc, section, item);
        var grown = mine.Count < master.Count;
        foreach (var (node, whole) in mine.Zip(master))
        foreach (var part in whole.Elements())
            if (node.Element(part.Name) == null)
            {
                node.Add(new XElement(part));
                grown = true;
            }
        foreach (var more in master.Skip(mine.Count))
            at.Add(new XElement(more), "\n");
        return grown;
    }

    // ---------------------------------------------------------------- what is in it

    /// <summary>The elements of one section, in order.</summary>
    public static List<XElement> Nodes(XDocument? document, string section, string item) =>
        [.. document?.Root!.Element(section)?.Elements(item) ?? []];

    public static List<XElement> People(XDocument? document) => Nodes(document, "CharacterInfo", "trainee");

    public static List<XElement> Things(XDocument? document, Catalogue c) => Nodes(document, c.Xml.Section, c.Xml.Item);

    public void Load_trainee_Xml() => nodes = People(xmlDoc);

    /// <summary>Stores a value of any of the three kinds.</summary>
    public static void Put(string key, object value)
    {
        if (value is int i)
            Store.Set(key, i);
        else if (value is float f)
            Store.Set(key, f);
        else
            Store.Set(key, (string)value);
    }

    /// <summary>Copies the Korean profiles of the master copy into the save file.</summary>
    public void SaveNesNames()
    {
        Load_trainee_Xml();
        foreach (var (mine, master) in nodes.Zip(People(ResourcexmlDoc)))
        foreach (var element in Master.Korean.Elements)
            if (Master.Text(mine, element) != Master.Text(master, element))
            {
                mine.SetElementValue(element, Master.Text(master, element));
                _grown = true;
            }
    }

    public void Save_Hair_Xml() => Save(Catalogue.Hair);

    public void Save_Clo_Xml() => Save(Catalogue.Clo);

    public void Save_SpHair_Xml() => Save(Catalogue.SpHair);

    public void Save_SpClo_Xml() => Save(Catalogue.SpClo);

    /// <summary>Copies the current values of all things of a catalogue into the save file.</summary>
    void Save(Catalogue c)
    {
        _grown = true;
        foreach (var (n, item) in Things(xmlDoc, c).Index())
        foreach (var concept in Stats.Concepts)
            item.SetElementValue(concept, Store.Text($"{c.Current}{n}_{concept}"));
    }
}
