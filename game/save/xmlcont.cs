using System.Globalization;
using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Lumora;

/// <summary>
/// Owns the save file: the master data of people and things, and a copy of what the store holds. The packaged master
/// copy has the same form; a new save file begins as that copy.
/// </summary>
public partial class xmlcont : Component
{
    /// <summary>The key of the <see cref="Mark"/>. It is about this device's files, so it is never saved.</summary>
    internal const string MarkKey = "MasterData";

    const string PeopleSection = "CharacterInfo";
    const string PersonItem = "trainee";
    const string GameSection = "GameDataControll";
    const string GameItem = "GameData";
    const string ChangesSection = "CreatAndDelete";

    /// <summary>Path of the packaged master copy.</summary>
    public static string MasterCopy = "Xml/trainee";

    /// <summary>The save file, while somebody works with it.</summary>
    public static XDocument? xmlDoc;

    /// <summary>The master copy, while somebody works with it.</summary>
    public static XDocument? ResourcexmlDoc;

    public string filename = "trainee.xml";

    /// <summary>What the check of the file has read already.</summary>
    XDocument? _read;

    /// <summary>The save file could not be written; the master copy stands in for it until the next save.</summary>
    bool _onlyInMemory;

    /// <summary>The save file has to be written at the end of the start.</summary>
    bool _grown;

    public static int NumOfChar => Store.Int(CharacterKeys.Counter);

    static PlayerFiles Files => Device.Now.Files;
    string Place => Files.Place(filename);
    string PlaceAndSize => $"path: {Place} / size: {Files.Length(filename)} bytes";
    DateTime WrittenAt => Files.Written(filename).ToUniversalTime();

    static void Tell(string line) => Log.Write(nameof(xmlcont), line);

    static void Complain(string line) => Log.Error(nameof(xmlcont), line);

    // ---------------------------------------------------------------- text and document

    public static XDocument Parse(string text)
    {
        using var reader = Reader(text);
        return XDocument.Load(reader, LoadOptions.PreserveWhitespace);
    }

    /// <summary>Reads a save file. It may come from outside, so it must not define anything of its own.</summary>
    static XmlReader Reader(string text)
    {
        var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null };
        return XmlReader.Create(new StringReader(text), settings);
    }

    public static string Text(XDocument document) =>
        $"<?xml version=\"1.0\" encoding=\"utf-8\"?>\n{Markup([document.Root!])}\n";

    /// <summary>Carriage returns are written as entities, or reading would drop them.</summary>
    static string Markup(IEnumerable<XNode> content)
    {
        var text = new StringBuilder();
        var settings = new XmlWriterSettings
        {
            ConformanceLevel = ConformanceLevel.Fragment,
            NewLineHandling = NewLineHandling.Entitize,
        };
        using var writer = XmlWriter.Create(text, settings);
        foreach (var node in content)
            node.WriteTo(writer);

        writer.Flush();
        return text.ToString();
    }

    // ---------------------------------------------------------------- the start

    /// <summary>Nothing has changed since a start that read both files: the store knows all that is in them.</summary>
    public bool IsKnown => Mark is { } mark && Store.Text(MarkKey) == mark;

    /// <summary>
    /// Changes with either file, with the language, and when the store loses count. Null while a file is missing.
    /// </summary>
    string? Mark
    {
        get
        {
            if (Resources.Find(MasterCopy, ".xml") is not { } master || !Files.Exists(filename))
                return null;

            long[] numbers =
            [
                new FileInfo(master).Length,
                File.GetLastWriteTimeUtc(master).Ticks,
                Files.Length(filename),
                WrittenAt.Ticks,
                NumOfChar,
                .. Catalogue.All.Select(kind => Store.Int(kind.Counter)),
            ];
            return $"{string.Join(' ', numbers)} {Store.Text(Language.Key)}";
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
        catch (Exception error)
        {
            Complain("trainee.xml 저장 실패: " + error);
        }

        MarkKnown();
        Forget();
    }

    /// <summary>Spares the next start the files. Only for who has given the store all that is in them.</summary>
    void MarkKnown()
    {
        if (!_onlyInMemory && Mark is { } mark)
            Store.Set(MarkKey, mark);
    }

    void Forget()
    {
        xmlDoc = null;
        ResourcexmlDoc = null;
        ForgetNodes();
        _grown = false;
    }

    // ---------------------------------------------------------------- the file

    /// <summary>Makes sure that there is a readable save file. A broken one is kept under another name.</summary>
    public void SaveResourceToFile()
    {
        _onlyInMemory = false;
        _read = null;
        Tell("trainee.xml 준비 확인 / path: " + Place);

        if (Files.Exists(filename))
        {
            if (CheckFile())
                return;

            PutBrokenFileAside();
        }

        if (!_onlyInMemory && LoadResourceFile())
            CreateFile();
    }

    bool CheckFile()
    {
        try
        {
            _read = Parse(Files.Read(filename));
            Tell($"기존 trainee.xml 유지 / size: {Files.Length(filename)} bytes");
            return true;
        }
        catch (Exception error)
        {
            // no error for the log, since a new file takes its place at once
            Tell("기존 trainee.xml 검증 실패. 백업 후 기본 파일 재생성: " + error);
            return false;
        }
    }

    void PutBrokenFileAside()
    {
        try
        {
            var when = Device.Now.Clock.ToString("yyyyMMdd_HHmmss", CultureInfo.InvariantCulture);
            var kept = $"trainee_broken_{when}.xml";
            Files.Move(filename, kept);
            Tell("손상 XML 백업 완료 / path: " + Files.Place(kept));
        }
        catch (Exception error)
        {
            _onlyInMemory = true;
            Complain("손상 XML 백업 실패: " + error);
        }
    }

    void CreateFile()
    {
        try
        {
            Files.Write(filename, Resources.Text(MasterCopy, ".xml")!);
            _read = new XDocument(ResourcexmlDoc!);
            Tell("최초 trainee.xml 생성 완료 / " + PlaceAndSize);
        }
        catch (Exception error)
        {
            _onlyInMemory = true;
            Complain("최초 trainee.xml 생성 실패: " + error);
        }
    }

    /// <summary>Reads the save file; while it cannot be written the master copy stands in for it.</summary>
    public void LoadFile()
    {
        xmlDoc = _read;
        _read = null;
        if (xmlDoc != null)
            return;

        var standsIn = _onlyInMemory && LoadResourceFile();
        xmlDoc = standsIn ? new XDocument(ResourcexmlDoc!) : Parse(Files.Read(filename));
    }

    /// <summary>Reads the master copy, unless somebody works with it already. Without it no game can begin.</summary>
    public bool LoadResourceFile()
    {
        ResourcexmlDoc ??= ReadMasterCopy();
        return ResourcexmlDoc != null;
    }

    static XDocument? ReadMasterCopy()
    {
        try
        {
            if (Resources.Text(MasterCopy, ".xml") is { } text)
                return Parse(text);

            Complain("Resources/Xml/trainee 파일을 찾을 수 없음");
        }
        catch (XmlException error)
        {
            Complain("Resources/Xml/trainee XML 루트가 없음: " + error.Message);
        }

        return null;
    }

    // ---------------------------------------------------------------- after an update of the game

    /// <summary>Gives the save file all that is new in the master copy; false when nothing is.</summary>
    public bool Extend()
    {
        var grown = Extend(PeopleSection, PersonItem);
        foreach (var kind in Catalogue.All)
            grown |= Extend(kind.Xml.Section, kind.Xml.Item);

        return grown;
    }

    static bool Extend(string sectionName, string item)
    {
        var section = Child(xmlDoc!.Root!, sectionName);
        var saved = section.Elements(item).ToList();
        var packaged = Nodes(ResourcexmlDoc, sectionName, item);

        var grown = saved.Count < packaged.Count;
        foreach (var (entry, whole) in saved.Zip(packaged))
            grown |= Complete(entry, whole);

        foreach (var entry in packaged.Skip(saved.Count))
            section.Add(new XElement(entry), "\n");

        return grown;
    }

    /// <summary>Gives an entry the elements that it lacks; false when it lacks none.</summary>
    static bool Complete(XElement entry, XElement whole)
    {
        var grown = false;
        foreach (var part in whole.Elements().Where(part => entry.Element(part.Name) == null))
        {
            entry.Add(new XElement(part));
            grown = true;
        }

        return grown;
    }

    /// <summary>Copies the Korean profiles of the master copy into the save file.</summary>
    public void SaveNesNames()
    {
        Load_trainee_Xml();
        foreach (var (saved, packaged) in nodes.Zip(Resource_nodes))
        {
            foreach (var field in ProfileLanguage.Korean.Fields)
                TakeOver(saved, field.Element, Master.Text(packaged, field.Element));
        }
    }

    void TakeOver(XElement person, string element, string text)
    {
        if (Master.Text(person, element) == text)
            return;

        person.SetElementValue(element, text);
        _grown = true;
    }

    /// <summary>The element of this name, which is added where an older file lacks it.</summary>
    static XElement Child(XElement parent, string name)
    {
        if (parent.Element(name) is { } found)
            return found;

        var child = new XElement(name);
        parent.Add(child, "\n");
        return child;
    }
}
