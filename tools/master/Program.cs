using System.Security;
using System.Text;
using Lumora;
using Lumora.Tools;

// Writes the master data and the looks that the game is packaged with from the tables in cast/. With --check it only compares.
var root = Path.GetDirectoryName(Resources.Folder)!;
var cast = Path.Combine(root, "tools", "master", "cast");
var xml = new StringBuilder("<?xml version=\"1.0\" encoding=\"utf-8\"?>\n<dataroot>\n");

// the saved elements stand empty until the player's game is saved
string[] saved =
[
    "SV_stagename",
    .. Stat.All.Select(stat => "SV_" + stat.Key),
    "NewHair",
    "NewClo",
    "NewSpHair",
    "NewSpClo",
];
Section("CharacterInfo", "trainee", "characters", "Passion", string.Concat(saved.Select(s => $"<{s}/>")));
foreach (var (catalogue, table) in Catalogue.All.Zip(["hair", "clothes", "special_hair", "special_clothes"]))
    Section(catalogue.Xml.Section, catalogue.Xml.Item, table, "sexy", "");
xml.Append("<CreatAndDelete/>\n</dataroot>\n");

// the keys of a game that has not begun
Log.Written = _ => { };
xmlcont.xmlDoc = xmlcont.Parse(xml.ToString());
new xmlcont().Save_GD_Xml();

var differs = false;
Put("Xml/trainee.xml", xmlcont.Text(xmlcont.xmlDoc));
Put("people/looks.txt", Looks.Write(cast));
return differs ? 1 : 0;

void Put(string path, string text)
{
    var file = Path.Combine(root, "resources", path);
    var same = File.Exists(file) && File.ReadAllText(file) == text;
    if (args.Contains("--check"))
    {
        differs |= !same;
        Console.WriteLine($"{path} {(same ? "is" : "is not")} that of the tables");
        return;
    }
    File.WriteAllText(file, text);
    Console.WriteLine($"{path}: {text.Length:n0} letters");
}

// One line for each row of a table, with its columns up to the last one that the game uses.
void Section(string section, string item, string table, string last, string more)
{
    var rows = File.ReadLines(Path.Combine(cast, table + ".tsv")).Select(l => l.Split('\t')).ToList();
    var columns = Array.IndexOf(rows[0], last) + 1;
    xml.Append($"<{section}>\n");
    foreach (var row in rows.Skip(1))
        xml.Append($"<{item}>")
            .AppendJoin(
                "",
                Enumerable
                    .Range(0, columns)
                    .Select(i => $"<{rows[0][i]}>{SecurityElement.Escape(row[i])}</{rows[0][i]}>")
            )
            .Append(more)
            .Append($"</{item}>\n");
    xml.Append($"</{section}>\n");
}
