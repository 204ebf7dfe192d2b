using System.Security;
using System.Text;
using Lumora;

// Writes the master data that the game is packaged with from the tables in cast/. With --check it only compares.
var folder = Path.GetFullPath(Path.Combine(Resources.Folder is "" ? Path.GetDirectoryName(Resources.Find("kit", ".xml"))! : Resources.Folder, ".."));
var file = Path.Combine(folder, "resources", "Xml", "trainee.xml");
var xml = new StringBuilder("<?xml version=\"1.0\" encoding=\"utf-8\"?>\n<dataroot>\n");

// the saved elements stand empty until the player's game is saved
string[] saved = ["SV_stagename", .. Master.Stats.Select(s => "SV_" + s), "NewHair", "NewClo", "NewSpHair", "NewSpClo"];
Section("CharacterInfo", "trainee", "characters", "Passion", string.Concat(saved.Select(s => $"<{s}/>")));
foreach (var (catalogue, table) in Catalogue.All.Zip(["hair", "clothes", "special_hair", "special_clothes"])) Section(catalogue.Section, catalogue.Item, table, "sexy", "");
xml.Append("<CreatAndDelete/>\n</dataroot>\n");

// the keys of a game that has not begun
Log.Written = _ => { };
xmlcont.xmlDoc = xmlcont.Parse(xml.ToString()); new xmlcont().Save_GD_Xml();
var text = xmlcont.Text(xmlcont.xmlDoc);
if (args.Contains("--check"))
{
    if (File.Exists(file) && File.ReadAllText(file) == text) { Console.WriteLine("the packaged master data are those of the tables"); return 0; }
    Console.WriteLine("the packaged master data differ from the tables: dotnet run --project tools/master"); return 1;
}
Directory.CreateDirectory(Path.GetDirectoryName(file)!); File.WriteAllText(file, text);
Console.WriteLine($"{file}: {text.Length:n0} letters"); return 0;

// One line for each row of a table, with its columns up to the last one that the game uses.
void Section(string section, string item, string table, string last, string more)
{
    var rows = File.ReadLines(Path.Combine(folder, "tools", "master", "cast", table + ".tsv")).Select(l => l.Split('\t')).ToList();
    var columns = Array.IndexOf(rows[0], last) + 1;
    xml.Append($"<{section}>\n");
    foreach (var row in rows.Skip(1))
        xml.Append($"<{item}>").AppendJoin("", Enumerable.Range(0, columns).Select(i => $"<{rows[0][i]}>{SecurityElement.Escape(row[i])}</{rows[0][i]}>")).Append(more).Append($"</{item}>\n");
    xml.Append($"</{section}>\n");
}
