using System.Globalization;
using Lumora.Tools;
using SkiaSharp;

const string help = """
    Pictures of the game without a window.

      gallery -- Prefab/SCHEDULE --lang 7 --set NumofIdols_0=5 --out schedule.png
      gallery -- Prefab/MAIL Prefab/QUEST --out sheet.png       several templates, or a whole folder, on one sheet
      gallery -- docs/kit.xml --out docs/kit.png                the parts of the kit, or any other file
      gallery -- --overflow [Prefab/MAIL ...]                   texts that do not fit in any of the eight languages
      gallery -- --sprites ui/ [--x 3] [--out sheet.png]        all pictures of a folder, or whose path begins so
      gallery -- --people "19 manager/* fc_co_12" [--x 3]       people and items by their names; --back: from behind
      gallery -- --icon desktop/lumora.ico                      the program's icon on Windows
      gallery -- --sheets FOLDER                                contact sheets of all sprites, places, people, items and pets

      --lang N      1 Korean, 2 English, 3 Portuguese, 4 Japanese, 5 and 6 Chinese, 7 Thai, 8 Spanish
      --set K=V     a key of the store before the template is placed; 12 is a whole number, 12.5 or 12f a float, "12" a text
      --put F=V     a shared field, like notification_controll.notifi_N=20
      --game        over the main screen of an agency with one group; --game FILE.play as that play leaves the game
      --wait S      game seconds before the picture is taken, 0.5 if not said
      --x N         N times as large as 540 x 1168
    """;

var names = new List<string>();
var options = new Dictionary<string, string>();
var keys = new List<string>();
for (var i = 0; i < args.Length; i++)
{
    if (!args[i].StartsWith("--"))
    {
        names.Add(args[i]);
        continue;
    }
    var name = args[i][2..];
    var value =
        i + 1 < args.Length
        && !args[i + 1].StartsWith("--")
        && name is not ("overflow" or "back")
        && (name != "game" || args[i + 1].EndsWith(".play"))
            ? args[++i]
            : "";
    if (name is "set" or "put")
        keys.Add(name == "put" ? "put " + value : value);
    else
        options[name] = value;
}
if (names.Count == 0 && !options.Keys.Any(k => k is "overflow" or "sprites" or "people" or "icon" or "sheets"))
{
    Console.WriteLine(help);
    return 1;
}

Stand.Language = int.Parse(options.GetValueOrDefault("lang", "2"));
Pictures.Exact = true;
var times = float.Parse(options.GetValueOrDefault("x", "1"), CultureInfo.InvariantCulture);
var seconds = float.Parse(options.GetValueOrDefault("wait", "0.5"), CultureInfo.InvariantCulture);
var target = options.GetValueOrDefault("out", "");

if (options.ContainsKey("overflow"))
    return Overflow.Tell(names);
if (options.TryGetValue("sheets", out var folder))
{
    Contact.All(folder);
    return 0;
}
if (options.TryGetValue("icon", out var icon))
{
    Icon.Save("ui/maker", icon);
    return 0;
}
if (options.TryGetValue("people", out var people))
{
    var facing = options.ContainsKey("back") ? Facing.Back : Facing.Front;
    Sheet.Save(Contact.People(people, times, facing), target == "" ? "people.png" : target);
    return 0;
}
if (options.TryGetValue("sprites", out folder))
{
    Sheet.Save(Contact.Of(folder, times), target == "" ? "sprites.png" : target);
    return 0;
}

names = [.. names.SelectMany(Stand.Templates)];
var pictures = new List<(string, SKImage)>();
void Look(string name) => pictures.Add((name, Stand.Shot(times)));
if (options.TryGetValue("game", out var play))
    Stand.Open(
        play != "" ? play : Path.Combine(Resources.Folder, "../tests/plays/foundation/00-home.play"),
        names,
        keys,
        seconds,
        Look
    );
else
    foreach (var name in names)
    {
        Stand.Place(name, keys, seconds);
        Look(name);
    }
if (pictures.Count == 0)
    return 1;
Sheet.Save(pictures.Count == 1 ? pictures[0].Item2 : Sheet.Of(pictures, times), target == "" ? "gallery.png" : target);
return 0;
