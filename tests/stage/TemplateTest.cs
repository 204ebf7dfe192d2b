using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lumora.Tests;

public class left_hand : Component
{
    public static string Waves = "";

    public void wave() => Waves += "left ";
}

public class right_hand : Component
{
    public void wave() => left_hand.Waves += "right ";
}

public class TemplateTest : GameTest
{
    /// <summary>All but those that another one includes, which are opened with it. Keyframes and the game's data are files of the same kind.</summary>
    public static TheoryData<string> All()
    {
        var roots = Resources
            .Paths(".xml")
            .Where(p => p != "kit" && !p.StartsWith("Xml/"))
            .ToDictionary(p => p, p => XDocument.Load(Resources.Find(p, ".xml")!).Root!);
        var included = roots
            .Values.SelectMany(r => r.DescendantsAndSelf("include"))
            .Select(i => (string)i.Attribute("template")!)
            .ToHashSet(StringComparer.OrdinalIgnoreCase);
        return
        [
            .. roots.Where(r => r.Value.Name != "animation" && !included.Contains(r.Key)).Select(r => r.Key).Order(),
        ];
    }

    [Theory, MemberData(nameof(All))]
    public void Every_template_is_sound(string path) => Assert.Empty(Templates.Check(path));

    /// <summary>No compiler tells when a template renames what the game looks for.</summary>
    [Fact]
    public void Every_object_that_the_game_looks_for_by_name_is_made_somewhere()
    {
        var code = GameCode();
        var sought = Names(@"(?:Find|FindAll|IsOpen|ShowsAny)(?:<\w+>)?\(""([^""]+)""\)")
            .Concat(Names(@"""([^""{}\s]+\(Clone\))""(?!\] =)")); // the key of a table is not looked for
        var made = All()
            .SelectMany(path => Templates.Make(path).Family())
            .Select(node => node.Name)
            .Concat(Resources.Paths(".xml").Select(path => Path.GetFileName(path) + "(Clone)"))
            .Concat(Names(@"(?:new Node\(|\.Name =\s*)""([^""]+)"""));
        Assert.Empty(sought.Except(made));

        IEnumerable<string> Names(string pattern) =>
            Regex.Matches(code, pattern).Select(found => found.Groups[1].Value);
    }

    [Theory]
    [InlineData("<button1/>", "the kit has no part <button1 style=\"\">")]
    [InlineData("<button sice=\"9 9\"/>", "<button> makes nothing of sice=\"9 9\"")]
    [InlineData("<panel controller=\"third_hand\"/>", "no controller third_hand")]
    [InlineData("<panel field=\"ring\"/>", "no field ring in left_hand")]
    [InlineData("<panel tap=\"clap\"/>", "no method clap() in left_hand")]
    [InlineData("<picture sprite=\"ui/none\"/>", "no picture ui/none")]
    [InlineData("<panel animation=\"none\"/>", "no animation none")]
    [InlineData("<label row=\"99999\"/>", "no text 99999")]
    [InlineData("<label style=\"none\"/>", "no text style none")]
    [InlineData("<panel size=\"wide 9\"/>", "The input string 'wide' was not in a correct format.")]
    [InlineData("<panel fill=\"#12\"/>", null)]
    [InlineData("<figure facing=\"up\"/>", "Requested value 'up' was not found.")]
    [InlineData("<effect kind=\"none\"/>", "no effect none")]
    [InlineData("<include template=\"Prefab/NONE\"/>", "no template Prefab/NONE")]
    [InlineData("<each><panel/></each>", null)]
    [InlineData("<panel>", null)]
    public void A_faulty_part_is_told_with_its_line_and_the_rest_is_drawn(string part, string? told)
    {
        var text =
            $"<panel size=\"900\" controller=\"left_hand\">\n{part}\n<panel name=\"sound\" size=\"90\" fill=\"#FFF\"/></panel>";
        var faults = Templates.Check("test", text);
        if (told != null)
            Assert.Contains("test:2: " + told, faults);
        if (part == "<panel>")
        {
            Assert.StartsWith("test:3: ", Assert.Single(faults));
            return;
        }
        Templates.Define("test", text);
        for (var i = 0; i < 2; i++)
            Templates.Place("test", Scene.Root);
        Pictures.Exact = true;
        using var surface = SkiaSharp.SKSurface.Create(new SkiaSharp.SKImageInfo(54, 117));
        Scene.Advance(.02f);
        App.Draw(surface.Canvas, 54, 117);
        Pictures.Exact = false;
        Assert.NotNull(Scene.Find("test(Clone)/sound"));
        Assert.InRange(Lines.Count, 0, 2);
        NoErrors();
    }

    [Fact]
    public void A_placed_template_bears_its_own_name_however_it_was_asked_for()
    {
        var n = Templates.Place("prefab/notification", Scene.Root);
        Assert.Equal("NOTIFICATION(Clone)", n.Name);
        Assert.Same(n, Scene.Find("NOTIFICATION(Clone)"));
    }

    [Fact]
    public void Of_several_controllers_a_tap_says_which_one()
    {
        var faults = new List<string>();
        var was = Templates.Fault;
        Templates.Fault = faults.Add;
        try
        {
            var hands = Templates.Make(
                Templates.Parse(
                    """<panel controller="left_hand right_hand"><panel tap="left_hand.wave"/><panel tap="right_hand.wave"/><panel tap="wave"/><panel controller="right_hand" tap="wave"/></panel>""",
                    "hands"
                )
            );
            foreach (var i in new[] { 0, 1, 3 })
                hands[i].Tapped!();
            Assert.Equal("left right right ", left_hand.Waves);
            Assert.Contains("several classes have a method wave()", Assert.Single(faults));
        }
        finally
        {
            Templates.Fault = was;
        }
    }
}
