using SkiaSharp;

namespace Lumora.Tools;

/// <summary>Where a template stands while its picture is taken: an empty scene, a device and a store of its own.</summary>
static class Stand
{
    /// <summary>The templates behind a name: one, or all of a folder.</summary>
    public static IEnumerable<string> Templates(string name)
    {
        if (Resources.Find(name, ".xml") != null)
            return [name]; // a panel may have a folder of the same name for its parts
        var all = Resources
            .Paths(".xml")
            .Where(p => p.StartsWith(name.TrimEnd('/') + "/", StringComparison.OrdinalIgnoreCase))
            .Order()
            .ToList();
        return all.Count > 0 ? all : [name];
    }

    public static int Language = 2;

    public static Node Place(string name, List<string> keys, float seconds)
    {
        KnowGame();
        Device.Now = new TestDevice();
        Store.Open(null);
        Texts.Language = Language;
        Store.Set("lang_int", Language.ToString());
        foreach (var k in keys)
            Set(k);
        Scene.Clear();
        var node = File.Exists(name)
            ? Scene.Root.Add(Stage.Templates.Make(Stage.Templates.Parse(File.ReadAllText(name), name)))
            : Stage.Templates.Place(name, Scene.Root);
        Scene.Settle();
        for (var t = 0f; t <= seconds; t += 1 / 60f)
            Scene.Advance(1 / 60f);
        return node;
    }

    /// <summary>Opens templates over the running game as a play leaves it, one after another, and looks at each.</summary>
    public static void Open(string play, List<string> names, List<string> keys, float seconds, Action<string> look)
    {
        KnowGame();
        App.Boot = Game.Boot;
        Pictures.Exact = false;
        foreach (
            var w in Play.Run(
                play,
                null,
                wrong =>
                {
                    if (wrong.Count == 0)
                        Open();
                }
            )
        )
            Console.Error.WriteLine(w);

        void Open()
        {
            Store.Set("Topic_14", 1);
            setting_controll.Speak(Language.ToString());
            foreach (var k in keys)
                Set(k); // no new topic for the language
            foreach (var name in names)
            {
                var panel = Scene.Find("Main_panel")!;
                var before = panel.Children.ToList();
                new Play().Open(name).Wait(MathF.Max(seconds, 1));
                Pictures.Exact = true;
                look(name);
                Pictures.Exact = false;
                foreach (var n in panel.Children.Except(before).ToList())
                    n.Remove();
            }
        }
    }

    /// <summary>Controllers and wardrobe are those of the game.</summary>
    public static void KnowGame() => Stage.Templates.Controllers.Add(typeof(Game).Assembly);

    /// <summary>"alone=5" is a key of the store, "put manage_company.CompanyName=Sunny" a shared field; both as in a play, but for quotes.</summary>
    static void Set(string text)
    {
        var at = text.IndexOf('=');
        var (key, value) = at < 0 ? (text, "1") : (text[..at], text[(at + 1)..]);
        if (!new Word(value).IsNumber && !value.StartsWith('"'))
            value = new Word(value, true).ToString();
        foreach (var wrong in Play.Follow($"{(key.StartsWith("put ") ? key : "set " + key)} {value}"))
            throw new ArgumentException(wrong);
    }

    public static SKImage Shot(float times = 1)
    {
        var size = Scene.Root.Size;
        foreach (var n in Scene.Root.Children)
            size = System.Numerics.Vector2.Max(size, n.Size); // a sheet may be larger than the screen
        int w = (int)MathF.Round(540 * times * size.X / Scene.Width),
            h = (int)(1168.5f * times * size.Y / Scene.Height);
        using var surface = SKSurface.Create(new SKImageInfo(w, h));
        var c = surface.Canvas;
        c.Clear(SKColors.White);
        c.Scale(w / size.X);
        c.Translate(size.X / 2, size.Y / 2);
        Painter.Draw(c, Scene.Root);
        return surface.Snapshot();
    }
}
