namespace Lumora.Tools;

/// <summary>The finished screens of docs/screens, with their people and the screens beneath them.</summary>
static class Samples
{
    public static Node Make(string file)
    {
        var text = System.Text.RegularExpressions.Regex.Replace(File.ReadAllText(file), "<under screen=\"([^\"]+)\"/>", "");
        return Templates.Make(Templates.Parse(text, file));
    }
}
