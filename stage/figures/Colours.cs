using SkiaSharp;

namespace Lumora.Stage.People;

/// <summary>
/// What fills the placeholders of one wearer: colours like {cloth1-dark}, and the words {sex} and {shape}.
/// </summary>
public sealed class Colours
{
    readonly Dictionary<string, string> _words = [];

    public Pattern? Pattern;

    public string this[string name]
    {
        get => _words[name];
        set => _words[name] = value;
    }

    public string Words(string text)
    {
        var open = text.IndexOf('{');
        if (open < 0)
            return text;
        var close = text.IndexOf('}');
        return _words.TryGetValue(text[(open + 1)..close], out var word)
            ? text[..open] + word + text[(close + 1)..]
            : throw new ArgumentException("no colour for " + text);
    }

    public Colours Copy()
    {
        var copy = new Colours { Pattern = Pattern };
        foreach (var (name, word) in _words)
            copy[name] = word;
        return copy;
    }
}

/// <summary>A print on the cloth: one tile, repeated over every large piece, or only along its hem.</summary>
public sealed class Pattern(SKPicture tile, SKRect size, bool hem)
{
    public void Cover(SKCanvas canvas, SKPath path)
    {
        var b = path.Bounds;
        if (b.Width < 14 || b.Height < 22)
            return; // collars, belts and pockets stay plain
        using var shader = tile.ToShader(
            SKShaderTileMode.Repeat,
            hem ? SKShaderTileMode.Decal : SKShaderTileMode.Repeat,
            SKFilterMode.Linear,
            SKMatrix.CreateTranslation(0, hem ? b.Bottom - size.Height : 0),
            size
        );
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(path, paint);
    }
}
