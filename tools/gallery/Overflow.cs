namespace Lumora.Tools;

/// <summary>Finds texts that do not fit, in all eight languages.</summary>
static class Overflow
{
    public static int Tell(List<string> names)
    {
        Log.Written = _ => { }; // cards miss the panel that they belong to
        var count = 0;
        if (names.Count == 0)
            names = ["Prefab"];
        foreach (var name in names.SelectMany(Stand.Templates))
            for (Stand.Language = 1; Stand.Language <= 8; Stand.Language++)
            {
                var node = Stand.Place(name, [], 0);
                foreach (var n in node.Family())
                    if (n.IsLabel && n.Overflows)
                    {
                        count++;
                        Console.WriteLine($"{n.Proto?.Place ?? name} language {Stand.Language}: {n.Text}");
                    }
            }
        Console.WriteLine(count == 0 ? "every text fits" : count + " texts do not fit");
        return count == 0 ? 0 : 1;
    }
}
