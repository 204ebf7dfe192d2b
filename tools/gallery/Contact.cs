using SkiaSharp;

namespace Lumora.Tools;

/// <summary>Contact sheets of all that the game shows: sprites, places, everybody, what they wear, pets.</summary>
static class Contact
{
    const float Name = 20;

    /// <summary>What stands in a cell, from its upper left corner.</summary>
    sealed record Cell(string Name, Action<SKCanvas, SKSize> Draw);

    public static void All(string folder)
    {
        Stand.KnowGame();
        Directory.CreateDirectory(folder);
        var sprites = Resources
            .Paths(".svg")
            .Where(p => !p.StartsWith("people/"))
            .Order(StringComparer.OrdinalIgnoreCase)
            .ToLookup(Kind);
        Save("sprites", sprites["sprite"].Select(Sprite), new(126, 126));
        Save("places", sprites["place"].Select(Sprite), new(250, 400));
        Save("shapes", sprites["shape"].Select(Stretched), new(250, 150));
        var wardrobe = Figures.Wardrobe;
        var special = wardrobe.Names("Sh_").Concat(wardrobe.Names("Sc_")).ToList();
        Save("people", Enumerable.Range(0, 152).Select(i => Person("idol/" + i)), new(126, 190));
        Save(
            "others",
            new[]
            {
                "manager/",
                "writer/",
                "teacher/",
                "fan/",
                "seat/",
                "host/",
                "guard/",
                "crew/",
                "show/",
                "sport/",
                "rival/",
            }
                .SelectMany(wardrobe.Names)
                .Select(Person),
            new(126, 190)
        );
        Save(
            "hair",
            new[] { "fh_", "mh_" }
                .SelectMany(wardrobe.Names)
                .Where((_, i) => i % 9 == 0)
                .Select(id => Sprite($"Character/Idols/Idol_Hair/{id}_b")),
            new(126, 126)
        );
        Save(
            "clothes",
            new[] { "fc_", "mc_" }
                .SelectMany(wardrobe.Names)
                .Where((_, i) => i % 9 == 0)
                .Select(id => Wearing(id[0] == 'm' ? "8" : "19", id, null)),
            new(126, 190)
        );
        Save("special", special.Select((id, i) => Wearing(i % 3 == 0 ? "8" : "19", null, id)), new(160, 240));
        Save("pets", Figures.Parts.Items("pet").Select(Pet), new(250, 200));

        void Save(string name, IEnumerable<Cell> cells, SKSize size)
        {
            var columns = (int)(1560 / (size.Width + 8));
            var rows = (int)(1400 / (size.Height + Name + 8));
            var page = 0;
            foreach (var part in cells.Chunk(columns * rows))
                Sheet.Save(Page(part, columns, size), Path.Combine(folder, $"{name}-{++page}.png"));
        }
    }

    /// <summary>Backdrops are larger than anything else; shapes stretch.</summary>
    static string Kind(string path) =>
        Pictures.Find(path) is { Stretches: true } ? "shape"
        : Pictures.Size(path) is { Width: >= 1000 } ? "place"
        : "sprite";

    /// <summary>The pictures of a folder, or those whose path begins so.</summary>
    public static SKImage Of(string start, float times)
    {
        Stand.KnowGame();
        bool Begins(string path) => path.StartsWith(start, StringComparison.OrdinalIgnoreCase);
        var all = Resources
            .Paths(".svg")
            .Where(p => Begins(p) && (!start.EndsWith('/') || !p[start.Length..].Contains('/')))
            .Order(StringComparer.OrdinalIgnoreCase)
            .Select(Sprite)
            .ToArray();
        if (all.Length == 0 && Pictures.Has(start))
            all = [Sprite(start)];
        if (all.Length == 0)
            throw new ArgumentException("no pictures begin with " + start);
        return Page(all, Math.Clamp((int)(12 / times), 1, all.Length), new(126 * times, 126 * times));
    }

    /// <summary>People and items by their names in looks.txt; a name may end in *.</summary>
    public static SKImage People(string names, float times, Facing facing)
    {
        Stand.KnowGame();
        var all = names
            .Split(' ')
            .SelectMany(n => n.EndsWith('*') ? Figures.Wardrobe.Names(n[..^1]) : [n])
            .Select(name => Person(name, facing))
            .ToArray();
        return Page(all, Math.Clamp((int)(12 / times), 1, all.Length), new(126 * times, 190 * times));
    }

    static SKImage Page(Cell[] cells, int columns, SKSize size)
    {
        var rows = (cells.Length + columns - 1) / columns;
        using var surface = SKSurface.Create(
            new SKImageInfo((int)(columns * (size.Width + 8)) + 8, (int)(rows * (size.Height + Name + 8)) + 8)
        );
        var c = surface.Canvas;
        c.Clear(new(0xEF, 0xE9, 0xFF));
        for (var i = 0; i < cells.Length; i++)
        {
            c.Save();
            c.Translate(8 + i % columns * (size.Width + 8), 8 + i / columns * (size.Height + Name + 8));
            c.Save();
            c.ClipRect(new(0, 0, size.Width, size.Height));
            cells[i].Draw(c, size);
            c.Restore();
            var name = cells[i].Name;
            Letters.Draw(
                c,
                Letters.Set(name.Length > 20 ? name[^20..] : name, 13, 1.2f, size.Width),
                TextStyle.Body,
                SKColors.Black,
                SKRect.Create(0, size.Height, size.Width, Name),
                'm'
            );
            c.Restore();
        }
        return surface.Snapshot();
    }

    static Cell Sprite(string path) =>
        new(
            path[(path.LastIndexOf('/') + 1)..],
            (c, size) =>
            {
                var p = Pictures.Find(path)!;
                var k = MathF.Min(1, MathF.Min(size.Width / p.Size.Width, size.Height / p.Size.Height));
                float w = p.Size.Width * k,
                    h = p.Size.Height * k;
                p.Draw(c, SKRect.Create((size.Width - w) / 2, (size.Height - h) / 2, w, h), 1);
            }
        );

    /// <summary>The same shape wide, high and small, at a third of its size.</summary>
    static Cell Stretched(string path) =>
        new(
            path[(path.LastIndexOf('/') + 1)..],
            (c, size) =>
            {
                var p = Pictures.Find(path)!;
                const float k = 1 / 3f;
                c.Scale(k);
                float w = size.Width / k,
                    h = size.Height / k,
                    own = MathF.Min(p.Size.Height, h * .55f);
                p.Draw(c, SKRect.Create(0, 0, w * .68f, own), k);
                p.Draw(c, SKRect.Create(w * .7f, 0, w * .3f, h), k);
                p.Draw(c, SKRect.Create(0, h * .6f, w * .4f, h * .38f), k);
            }
        );

    static Cell Person(string who) => Person(who, Facing.Front);

    static Cell Person(string who, Facing facing) =>
        Figure(who[(who.IndexOf('/') + 1)..], () => Figures.Wardrobe.Person(who), facing);

    static Cell Wearing(string who, string? clothes, string? special) =>
        Figure(
            clothes ?? special!,
            () =>
                Figures.Wardrobe.Person(
                    who,
                    null,
                    clothes,
                    special?.StartsWith("Sh") == true ? special : null,
                    special?.StartsWith("Sc") == true ? special : null
                )
        );

    static Cell Figure(string name, Func<Look?> look, Facing facing = Facing.Front) =>
        new(
            name,
            (c, size) =>
            {
                if (look() is { } l)
                    Figures
                        .Of(l)
                        .Draw(
                            c,
                            size.Width / 2,
                            size.Height * .95f,
                            size.Height * .85f / Stage.People.Figure.Tall,
                            new(),
                            facing
                        );
            }
        );

    static Cell Pet(string part) =>
        new(
            part,
            (c, size) =>
            {
                foreach (var (facing, x) in new[] { (Facing.Front, .2f), (Facing.Left, .5f), (Facing.Back, .8f) })
                {
                    c.Save();
                    c.Translate(size.Width * x, size.Height * .8f);
                    new Pet
                    {
                        Kind = part[4..],
                        Facing = facing,
                        Tall = 90,
                        Walks = true,
                    }.Draw(c, new Node());
                    c.Restore();
                }
            }
        );
}
