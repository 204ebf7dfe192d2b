using System.Globalization;
using SkiaSharp;

namespace Lumora.Tools;

/// <summary>Where a template stands while its picture is taken: an empty scene, a device and a store of its own.</summary>
static class Stand
{
    /// <summary>The templates behind a name: one, or all of a folder.</summary>
    public static IEnumerable<string> Templates(string name)
    {
        if (Directory.Exists(name)) return Directory.GetFiles(name, "*.xml").Where(f => Path.GetFileName(f) != "cast.xml").Order();
        if (Resources.Find(name, ".xml") != null) return [name]; // a panel may have a folder of the same name for its parts
        var all = Resources.Paths(".xml").Where(p => p.StartsWith(name.TrimEnd('/') + "/", StringComparison.OrdinalIgnoreCase)).Order().ToList();
        return all.Count > 0 ? all : [name];
    }

    public static int Language = 2;

    public static Node Place(string name, List<string> keys, float seconds)
    {
        Device.Now = new TestDevice(); Store.Open(null); Texts.Language = Language; Store.Set("lang_int", Language.ToString());
        foreach (var k in keys) Set(k);
        KnowGame();
        Scene.Clear(); Node node;
        if (File.Exists(name)) Scene.Root.Add(node = Samples.Make(name)); else node = Stage.Templates.Place(name, Scene.Root);
        Scene.Settle(); for (var t = 0f; t <= seconds; t += 1 / 60f) Scene.Advance(1 / 60f);
        return node;
    }

    /// <summary>The same over the running game, as a player sees it: a new one that has just been entered.</summary>
    public static void Open(string name, List<string> keys, float seconds)
    {
        if (!App.IsRunning)
        {
            Device.Now = new TestDevice(); App.Boot = Game.Boot; Game.Prepare(); Play.Anew(); Store.InMemory = true;
            Store.Open(Device.Now.Files.Folder); Store.Set("lang_int", Language.ToString()); Pictures.Exact = false;
            Play.Start().Enter().Wait(1);
        }
        foreach (var k in keys) Set(k);
        var before = Scene.Find("Main_panel")!.Children.ToList(); var play = new Play().Open(name).Wait(MathF.Max(seconds, 1)); Pictures.Exact = true;
        s_opened.AddRange(Scene.Find("Main_panel")!.Children.Except(before));
    }

    static readonly List<Node> s_opened = [];
    public static void Shut() { foreach (var n in s_opened) n.Remove(); s_opened.Clear(); Pictures.Exact = false; }

    /// <summary>Controllers and wardrobe are those of the game.</summary>
    public static void KnowGame() { if (!Stage.Templates.Controllers.Contains(typeof(Game).Assembly)) Stage.Templates.Controllers.Add(typeof(Game).Assembly); }

    static void Set(string text)
    {
        var at = text.IndexOf('='); var (key, value) = at < 0 ? (text, "1") : (text[..at], text[(at + 1)..]);
        if (key.StartsWith('.')) { Put(key[1..].Split('.'), value); return; }
        if (int.TryParse(value, out var whole)) Store.Set(key, whole);
        else if (float.TryParse(value.TrimEnd('f'), CultureInfo.InvariantCulture, out var part)) Store.Set(key, part);
        else Store.Set(key, value.Trim('"'));
    }

    static void Put(string[] place, string value)
    {
        var field = typeof(Game).Assembly.GetType("Lumora." + place[0])?.GetField(place[^1]) ?? throw new ArgumentException("no shared field " + string.Join('.', place));
        field.SetValue(null, Convert.ChangeType(value, field.FieldType, CultureInfo.InvariantCulture));
    }

    public static SKImage Shot(float times = 1)
    {
        var size = Scene.Root.Size;
        foreach (var n in Scene.Root.Children) size = System.Numerics.Vector2.Max(size, n.Size); // a sheet may be larger than the screen
        int w = (int)MathF.Round(540 * times * size.X / Scene.Width), h = (int)(1168.5f * times * size.Y / Scene.Height);
        using var surface = SKSurface.Create(new SKImageInfo(w, h)); var c = surface.Canvas;
        c.Clear(SKColors.White); c.Scale(w / size.X); c.Translate(size.X / 2, size.Y / 2); Painter.Draw(c, Scene.Root); return surface.Snapshot();
    }
}
