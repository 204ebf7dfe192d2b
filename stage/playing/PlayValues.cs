using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Lumora.Stage;

/// <summary>What stands in a line of a play: a text in quotes, or a bare word or number.</summary>
public readonly record struct Word(string Text, bool Quoted = false)
{
    public bool Is(string word) => !Quoted && Text == word;

    /// <summary>12, 12.5 and 12f are numbers, 12. is none.</summary>
    public bool IsNumber =>
        !Quoted
        && Digits != ""
        && char.IsAsciiDigit(Digits[^1])
        && double.TryParse(Digits, NumberStyles.Float, CultureInfo.InvariantCulture, out _);
    public bool IsWhole => IsNumber && !Text.AsSpan().ContainsAny('.', 'f', 'e');
    public double Number => double.Parse(Digits, NumberStyles.Float, CultureInfo.InvariantCulture);

    /// <summary>Without the f of a float.</summary>
    public string Digits => Text.EndsWith('f') ? Text[..^1] : Text;

    public override string ToString() => Quoted ? Play.Show(Text) : Text;
}

/// <summary>How a play finds objects and fields, and compares what it finds.</summary>
public sealed partial class Play
{
    const BindingFlags Own =
        BindingFlags.Instance
        | BindingFlags.Static
        | BindingFlags.Public
        | BindingFlags.NonPublic
        | BindingFlags.DeclaredOnly;

    [GeneratedRegex(@"^(.*?)((?:\[\d+\])+)$")]
    private static partial Regex Element();

    [GeneratedRegex(@"^(\w+)\.(\w+)(.*)$")]
    private static partial Regex Member();

    [GeneratedRegex(@"\[(?:(\d+)|([^\[\]]+))\]|\.(\w+)|(.)")]
    private static partial Regex Further();

    // ---------------------------------------------------------------- objects

    /// <summary>The shown object of this name, or what a controller's field of this name holds, shown or not.</summary>
    public static Node? Object(string name) =>
        Scene.Find(name) is { } node
            ? Filled(node)
            : Held(name).OrderByDescending(IsSeen).FirstOrDefault() ?? InFarCell(name);

    /// <summary>"LIST/57/button" is there as soon as somebody scrolls to it.</summary>
    static Node? InFarCell(string name)
    {
        var cut = name.LastIndexOf('/');
        if (cut < 0 || Scene.Find(name[..cut]) is not { } place || place.Parent?.Get<CellList>() == null)
            return null;

        Filled(place);
        return Scene.Find(name) ?? Held(name).FirstOrDefault();
    }

    /// <summary>A place far down a list has no cell until somebody scrolls to it.</summary>
    static Node Filled(Node node)
    {
        if (node.Children.Count == 0 && node.Parent?.Get<CellList>() is { } list)
        {
            Scroll.Show(node);
            Scene.Run(() => list.Make(node));
        }

        return node;
    }

    /// <summary>An object that has this name itself is meant before one that another controller calls so.</summary>
    static bool IsHidden(string name)
    {
        if (Scene.Find(name) is { } there)
            return !IsSeen(there);

        // What waits beside the screen, like a closed drawer, is meant only where its panel is named.
        var all = Held(name).Where(node => name.Contains('/') || MathF.Abs(node.Screen.X) < Scene.Width / 2).ToList();
        var own = name[(name.LastIndexOf('/') + 1)..];
        return all.Exists(n => n.Name == own) || !all.Exists(IsSeen);
    }

    /// <summary>
    /// What fields of this name hold, in shown controllers, the newest first; "PANEL/name" looks only on and below that
    /// panel.
    /// </summary>
    static IEnumerable<Node> Held(string name)
    {
        Node? below = null;
        var cut = name.LastIndexOf('/');
        if (cut > 0)
        {
            below = Scene.Find(name[..cut]) ?? Held(name[..cut]).FirstOrDefault();
            if (below == null)
                yield break;
            name = name[(cut + 1)..];
        }
        var element = Element().Match(name);
        if (element.Success)
            name = element.Groups[1].Value;

        var isHeld = false;
        var shown = (below ?? Scene.Root).Family().Where(node => node.Shown);
        foreach (var c in shown.SelectMany(node => node.Components).Reverse().ToArray())
        {
            if (Find(c.GetType(), name) is not FieldInfo f)
                continue;
            var held = f.GetValue(c);
            foreach (Match i in Further().Matches(element.Groups[2].Value))
                held = At(held, i.Groups[1].Value);
            foreach (var n in Nodes(held))
            {
                isHeld = true;
                yield return n;
            }
        }

        // without such a field, "cell[2]" is the third object of that name
        if (!isHeld && int.TryParse(element.Groups[2].Value.Trim('[', ']'), out var place))
        {
            var namesakes = (below ?? Scene.Root).Family().Where(node => node.Name == name);
            if (namesakes.ElementAtOrDefault(place) is { } namesake)
                yield return namesake;
        }
    }

    static IEnumerable<Node> Nodes(object? held) =>
        held switch
        {
            Node { Removed: false } n => [n],
            Component { Node.Removed: false } c => [c.Node],
            IList all => all.Cast<object?>().SelectMany(Nodes),
            _ => [],
        };

    internal static bool IsSeen(Node n)
    {
        if (!n.Shown)
            return false;
        for (var p = n; p != null; p = p.Parent)
            if (p.Alpha <= 0 || p.Played?.Alpha <= 0)
                return false;
        return n.IsLabel ? n.TextColour?.Alpha != 0 : n.Tint.Alpha > 0 || n.Sprite == null || n.Children.Count > 0;
    }

    static string Called(Node node)
    {
        if (node.Name != "")
            return node.Name;
        if (node.Parent == null || node.Parent == Scene.Root)
            return "an object without a name";

        return "a part of " + Called(node.Parent);
    }

    // ---------------------------------------------------------------- shared fields and methods

    static Type Class(string name)
    {
        var all = Templates.Controllers.Append(typeof(Play).Assembly).SelectMany(a => a.GetTypes());
        return all.Where(t => t.Name == name).MinBy(t => t.IsNested)
            ?? throw new PlayFailed("there is no class " + name);
    }

    static MemberInfo? Find(Type type, string name)
    {
        for (var t = type; t != null && t != typeof(object); t = t.BaseType)
            if (((MemberInfo?)t.GetField(name, Own) ?? t.GetProperty(name, Own)) is { } m)
                return m;
        return null;
    }

    static Component Shown(Type type) =>
        typeof(Component).IsAssignableFrom(type) && Scene.Get(type) is { } c
            ? c
            : throw new PlayFailed($"no {type.Name} is shown");

    /// <summary>Runs a static method, or one of the shown component.</summary>
    public Play Call(string method)
    {
        var member = Member().Match(method);
        if (!member.Success || member.Groups[3].Length > 0)
            throw new PlayFailed(method + " is no method; write Class.method");

        var type = Class(member.Groups[1].Value);
        if (Scene.Get(type) is IHasSteps scene && scene.Step(member.Groups[2].Value) is { } step)
            return Act(step, (Component)scene);

        var found = Method(type, member.Groups[2].Value);
        var owner = found.IsStatic ? null : Shown(type);
        var defaults = found.GetParameters().Select(_ => System.Type.Missing).ToArray();

        const BindingFlags Plainly = BindingFlags.DoNotWrapExceptions | BindingFlags.OptionalParamBinding;
        return Act(() => found.Invoke(owner, Plainly, null, defaults, null), owner);
    }

    /// <summary>A method that needs no arguments. One whose capitals are as written goes first.</summary>
    static MethodInfo Method(Type type, string name)
    {
        bool Fits(MethodInfo method) =>
            method.Name.Equals(name, StringComparison.OrdinalIgnoreCase)
            && method.GetParameters().All(parameter => parameter.IsOptional);

        for (var level = type; level != null; level = level.BaseType)
        {
            var best = level
                .GetMethods(Own)
                .Where(Fits)
                .MinBy(method => (method.Name != name, method.GetParameters().Length));
            if (best != null)
                return best;
        }

        throw new PlayFailed($"{type.Name} has no method {name}()");
    }

    // ---------------------------------------------------------------- comparing

    /// <summary>As it would be written in a play.</summary>
    internal static string Show(object? value) =>
        value switch
        {
            null => "none",
            string s => '"' + s.Replace("\n", "\\n").Replace("\"", "\\\"") + '"',
            bool b => b ? "yes" : "no",
            float f => f.ToString("R", CultureInfo.InvariantCulture) + "f",
            Node n => Called(n),
            IFormattable f => f.ToString(null, CultureInfo.InvariantCulture),
            IList l => $"{l.Count} elements",
            _ => value.ToString() ?? "",
        };

    /// <summary>
    /// Blanks of every kind count as plain ones, and the places where Thai may break a line as nothing.
    /// </summary>
    internal static string Plain(string text) =>
        string.Concat(text.Where(c => c != '\u200b').Select(c => c != '\n' && char.IsWhiteSpace(c) ? ' ' : c));

    internal static bool Same(string found, string wanted) => Plain(found) == Plain(wanted);

    [GeneratedRegex(@" +(?= |\)|\n|$)|(?<=^|\n) +")]
    private static partial Regex Unseen();

    /// <summary>
    /// Words as they look: nobody sees a blank beside another one or at the end of a line, and none stands before a
    /// closing bracket.
    /// </summary>
    static string Visible(string text) => Unseen().Replace(Plain(text), "");

    /// <summary>A number matches when it rounds to the digits written.</summary>
    internal static bool Near(double found, Word wanted)
    {
        var text = wanted.Digits;
        var dot = text.IndexOf('.');
        var digits = dot < 0 ? 0 : text.Length - dot - 1;
        return Math.Abs(found - wanted.Number) <= .5 * Math.Pow(10, -digits) + Math.Abs(wanted.Number) * 1e-7;
    }

    static bool? Truth(Word word) =>
        word.Text switch
        {
            "yes" or "true" or "1" => true,
            "no" or "false" or "0" => false,
            _ => null,
        };

    static bool Matches(object? found, Word wanted) =>
        found switch
        {
            _ when wanted.Is("none") => found is null or Node { Removed: true } or Component { Node.Removed: true },
            null => wanted.Text == "" || wanted.IsNumber && wanted.Number == 0,
            bool b => Truth(wanted) == b,
            float or double => wanted.IsNumber && Near(Convert.ToDouble(found), wanted),
            string s => Same(s, wanted.Text),
            Node n => n.Name == wanted.Text,
            int or long or short or byte or uint or ulong => wanted.IsNumber
                && Convert.ToDecimal(found)
                    == decimal.Parse(wanted.Digits, NumberStyles.Float, CultureInfo.InvariantCulture),
            _ => Convert.ToString(found, CultureInfo.InvariantCulture) == wanted.Text,
        };

    /// <summary>In the store a 12, a 12f and a "12" are different things; an absent key equals 0 and "".</summary>
    static bool Stored(object? found, Word wanted) =>
        found switch
        {
            null => wanted.Is("none") || wanted.Quoted && wanted.Text == "" || wanted.IsNumber && wanted.Number == 0,
            int i => wanted.IsWhole && i == wanted.Number,
            float f => wanted.IsNumber && !wanted.IsWhole && Near(f, wanted),
            string s => wanted.Quoted && Same(s, wanted.Text),
            _ => false,
        };
}
