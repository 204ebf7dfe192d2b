using System.Xml.Linq;

namespace Lumora.Tests;

public class TemplateTest : GameTest
{
    /// <summary>All but those that another one includes, which are opened with it. Keyframes and the game's data are files of the same kind.</summary>
    public static TheoryData<string> All()
    {
        var roots = Resources.Paths(".xml").Where(p => p != "kit" && !p.StartsWith("Xml/")).ToDictionary(p => p, p => XDocument.Load(Resources.Find(p, ".xml")!).Root!);
        var included = roots.Values.SelectMany(r => r.Descendants("include")).Select(i => (string)i.Attribute("template")!).ToHashSet(StringComparer.OrdinalIgnoreCase);
        return [.. roots.Where(r => r.Value.Name != "animation" && !included.Contains(r.Key)).Select(r => r.Key).Order()];
    }

    [Theory, MemberData(nameof(All))]
    public void Every_template_is_sound(string path) => Assert.Empty(Templates.Check(path));
}
