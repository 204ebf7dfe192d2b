using System.Globalization;
using System.Xml.Linq;

namespace Lumora.Tools;

/// <summary>The office and the dorm of a sample screen, put together from their layers: of="office STAGE LOOK" or "dorm HOUSE WALLPAPER FURNITURE".</summary>
static class Buildings
{
    static readonly (float X, float Y)[] s_beds = [(-995, -42), (1090, 533), (1090, -67), (1090, 1133), (-995, 1131)],
        s_furniture = [(-975, -42), (1093, 533), (1093, -67), (1093, 1133), (-976, 1131)];

    /// <summary>Turns every building into a panel with pictures; its people stand at office units, with the hips at their point.</summary>
    public static string Draw(string text)
    {
        var root = XDocument.Parse(text, LoadOptions.PreserveWhitespace);
        foreach (var b in root.Descendants("building").ToList())
        {
            var of = ((string)b.Attribute("of")!).Split(' ');
            var zoom = Numbers(b.Attribute("zoom"), "1.35")[0];
            var focus = Numbers(b.Attribute("focus"), "0 0");
            var office = of[0] == "office";
            float low = office ? 190 : 170,
                tall = office ? 483 : 430;
            foreach (var i in b.Elements())
                if (i.Attribute("spot") is { } spot)
                {
                    var at = Numbers(spot, "");
                    i.SetAttributeValue("at", Text((at[0] - focus[0]) * zoom, (at[1] - low - focus[1]) * zoom));
                    if (i.Name == "figure")
                        i.SetAttributeValue("tall", Text(tall * zoom));
                    spot.Remove();
                }
            var house = new XElement(
                "panel",
                new XAttribute("size", "10 10"),
                new XAttribute("scale", Text(zoom)),
                new XAttribute("at", Text(-focus[0] * zoom, -focus[1] * zoom)),
                office ? Office(of[1], of[2]) : Dorm(int.Parse(of[1]), of[2], of[3])
            );
            b.Name = "panel";
            b.SetAttributeValue("clip", "0");
            b.AddFirst(house);
        }
        return root.ToString(SaveOptions.DisableFormatting);
    }

    static XElement Piece(string sprite, float x, float y) =>
        new("picture", new XAttribute("sprite", sprite), new XAttribute("at", Text(x, y)));

    static IEnumerable<XElement> Office(string stage, string look) =>
        Resources
            .Text("rooms", ".tsv")!
            .Split('\n')
            .Select(l => l.Split('\t'))
            .Where(l => l[0].StartsWith($"Office/Prefab/p_room{stage}/") && l[0].EndsWith($"_{stage}_{look}"))
            .Select(l => Piece(l[1], Proto.Float(l[2]), Proto.Float(l[3])))
            .Prepend(Piece("Office/Images/office_bg_" + stage, 0, 0));

    static IEnumerable<XElement> Dorm(int house, string paper, string furniture)
    {
        var rooms = house < 5 ? house + 1 : 5;
        yield return Piece("Home/home_" + house, 0, 75);
        yield return Piece($"Home/living_{paper}_1", 60, 302);
        yield return Piece("Home/toilet_" + paper, -845, 545);
        for (var i = 0; i < rooms; i++)
            yield return Piece("Home/room_" + paper, s_beds[i].X, s_beds[i].Y);
        yield return Piece($"Home/furniture/ki_{furniture}_1", 0, 960);
        yield return Piece("Home/furniture/liv_" + furniture, 390, -430);
        yield return Piece("Home/furniture/bath_" + furniture, -845, 545);
        for (var i = 0; i < rooms; i++)
            yield return Piece("Home/furniture/room_" + furniture, s_furniture[i].X, s_furniture[i].Y);
    }

    static float[] Numbers(XAttribute? a, string other) => [.. ((string?)a ?? other).Split(' ').Select(Proto.Float)];

    static string Text(params float[] numbers) =>
        string.Join(' ', numbers.Select(n => n.ToString(CultureInfo.InvariantCulture)));
}
