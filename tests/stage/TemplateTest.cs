using System.Xml.Linq;

namespace Lumora.Tests;

public class left_hand : Component { public static string Waves = ""; public void wave() => Waves += "left "; }
public class right_hand : Component { public void wave() => left_hand.Waves += "right "; }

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

    [Fact]
    public void Of_several_controllers_a_tap_says_which_one()
    {
        var faults = new List<string>(); var was = Templates.Fault; Templates.Fault = faults.Add;
        try
        {
            var hands = Templates.Make(Templates.Parse("""<panel controller="left_hand right_hand"><panel tap="left_hand.wave"/><panel tap="right_hand.wave"/><panel tap="wave"/><panel controller="right_hand" tap="wave"/></panel>""", "hands"));
            foreach (var i in new[] { 0, 1, 3 }) hands[i].Tapped!();
            Assert.Equal("left right right ", left_hand.Waves); Assert.Contains("several classes have a method wave()", Assert.Single(faults));
        }
        finally { Templates.Fault = was; }
    }
}
