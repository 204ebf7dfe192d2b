using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>One direction of size="W H": as the content needs, a number, all the room, or a part of it.</summary>
readonly record struct Length(char Way, float Value)
{
    public static readonly Length Content = new('-', 0);

    public float Of(float room) =>
        Way switch
        {
            '-' => -1,
            '*' => room,
            '%' => room * Value / 100,
            _ => Value,
        };

    public bool Fixed => Way is '%' or 'n';

    public static Length Read(string? text) =>
        text switch
        {
            null or "-" => Content,
            "*" => new('*', 0),
            [.. var percent, '%'] => new('%', Proto.Float(percent)),
            _ => new('n', Proto.Float(text)),
        };
}

/// <summary>What a template says about an object's place, size and the order of its children, read once.</summary>
sealed class Rules
{
    public static readonly Rules None = new(new("panel", [], ""));

    public readonly string Tag,
        Align,
        Spread;
    public readonly string? Side;
    public readonly Length Wide,
        High;
    public readonly float? Left,
        Right,
        Top,
        Bottom;
    public readonly Vector2? At;
    public readonly Vector2 Nudge;
    public readonly SKRect Pad;
    public readonly float GapX,
        GapY,
        Grow,
        Cell,
        Letters,
        Tall,
        Least,
        Most;
    public readonly int Columns,
        Lines;

    /// <summary>lines="1 2": one line as long as it fits, however small, and only then two.</summary>
    public readonly bool OneFirst;
    public readonly bool Free,
        Keep,
        Flows;

    public Rules(Proto p)
    {
        Tag = p.Tag;
        Flows = Tag is "row" or "column" or "grid";
        Align = p["align"] ?? (Tag == "row" ? "middle" : "start");
        Spread = p["spread"] ?? "";
        Side = p["side"];
        var size = p["size"]?.Split(' ') ?? [];
        Wide = Length.Read(size.ElementAtOrDefault(0));
        var isSquare = size.Length == 1 && Tag is not ("label" or "row" or "column" or "grid" or "figure");
        High = isSquare ? Wide : Length.Read(size.ElementAtOrDefault(1));
        Left = Edge("left");
        Right = Edge("right");
        Top = Edge("top");
        Bottom = Edge("bottom");
        float? Edge(string name) => p[name] is { } v ? Proto.Float(v) : null;
        if (p.Numbers("at") is { } at)
            At = new(at[0], at[1]);
        if (p.Numbers("nudge") is { } by)
            Nudge = new(by[0], by[1]);
        var pad = p.Numbers("pad") ?? [0];
        Pad = pad.Length switch
        {
            1 => new(pad[0], pad[0], pad[0], pad[0]),
            2 => new(pad[0], pad[1], pad[0], pad[1]),
            _ => new(pad[0], pad[1], pad[2], pad[3]),
        };
        var gap = p.Numbers("gap") ?? [0];
        GapX = gap[0];
        GapY = gap[^1];
        Grow = p.Number("grow");
        Cell = p.Number("cell");
        Columns = (int)p.Number("columns", 2);
        var lines = p.Numbers("lines") ?? [0];
        Lines = (int)lines[^1];
        OneFirst = lines.Length > 1;
        Letters = p.Number("letters");
        Tall = p.Number("tall", 600);
        Least = p.Number("least");
        Most = p.Number("most", float.MaxValue);
        Free = p["free"] != null;
        Keep = p["keep"] == "1";
    }
}
