namespace Lumora.Tests;

public class TemplateTest : GameTest
{
    public static TheoryData<string> All => [.. Resources.Paths(".xml").Where(p => p != "kit" && !IsData(p)).Order()];

    /// <summary>Movements, keyframes and the game's data are files of the same kind but no templates.</summary>
    static bool IsData(string path) => File.ReadLines(Resources.Find(path, ".xml")!).First(l => l.Trim() != "" && !l.StartsWith("<?")) is var first && (first.StartsWith("<animation") || first.StartsWith("<dataroot"));

    [Theory, MemberData(nameof(All))]
    public void Every_template_is_sound(string path) => Assert.Empty(Templates.Check(path));
}
