using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using System.Xml;

namespace Lumora.Stage;

/// <summary>
/// Makes objects from templates. A template is written with the parts of resources/kit.xml; "controller" names the
/// classes that give an element life, "name" fills the controller's field of that name, "field" another one, "tap"
/// names the method of a tap.
/// </summary>
public static partial class Templates
{
    static readonly Dictionary<string, Proto> s_protos = new(StringComparer.OrdinalIgnoreCase);
    static readonly System.Collections.Concurrent.ConcurrentDictionary<string, Type> s_kinds = [];

    /// <summary>Where controllers are looked for by their name.</summary>
    public static readonly HashSet<Assembly> Controllers = [];

    /// <summary>Told about every fault in a template; tests fail on them.</summary>
    public static Action<string> Fault = text => Log.Once("Templates", text);

    /// <summary>The file is at fault, not the program.</summary>
    internal static bool IsUnreadable(Exception e) => e is XmlException or FormatException or ArgumentException;

    internal static void Tell(string path, Exception e) =>
        Fault($"{path}:{(e as XmlException)?.LineNumber ?? 1}: {e.Message}");

    // ---------------------------------------------------------------- making objects

    /// <summary>
    /// Places "Prefab/NOTIFICATION" under a parent as "NOTIFICATION(Clone)", at the template's own place.
    /// </summary>
    public static Node Place(string path, Node parent)
    {
        var n = Make(path);
        n.Name = Path.GetFileNameWithoutExtension(Resources.Find(path, ".xml") ?? path + ".xml") + "(Clone)";
        parent.Add(n);
        return n;
    }

    public static Node Place(string path, string parent) => Place(path, Scene.Find(parent) ?? Scene.Root);

    /// <summary>Makes the objects of a template, under no parent yet.</summary>
    public static Node Make(string path)
    {
        Made?.Invoke(path);
        return Make(Load(path));
    }

    /// <summary>Tells the path of every template that is made, for who wants to know which ones never are.</summary>
    public static event Action<string>? Made;

    public static Node Make(Proto proto)
    {
        var bind = new Binding();
        var node = Build(proto, bind, []);
        bind.Finish();
        return node;
    }

    /// <summary>
    /// The template of this path, read once; a start may read the first ones ahead on another thread.
    /// </summary>
    public static Proto Load(string path)
    {
        lock (s_protos)
            return Find(path);
    }

    /// <summary>Whether there is a template of this path.</summary>
    public static bool Has(string path)
    {
        lock (s_protos)
            return s_protos.ContainsKey(path) || Resources.Find(path, ".xml") != null;
    }

    /// <summary>
    /// Reads all texts, templates and animations in the background, so that no panel has to wait for its own.
    /// </summary>
    public static void ReadAhead() =>
        new Thread(() =>
        {
            try
            {
                ReadAll();
            }
            catch (Exception e)
            {
                // Whoever needs it reads it again.
                Log.Error("Templates", e.ToString());
            }
        })
        {
            IsBackground = true,
            Name = "Templates",
            Priority = ThreadPriority.Lowest,
        }.Start();

    /// <summary>The same at once.</summary>
    public static void ReadAll()
    {
        foreach (var table in Texts.Tables.ToList())
            Texts.Table(table);
        var files = Resources
            .Paths(".xml")
            .Where(path => path.Contains('/') && !path.StartsWith("Xml/"))
            .ToDictionary(path => path, path => Resources.Text(path, ".xml")!);
        // What another template includes has holes that only the include fills; it is read with that one.
        var included = files
            .Values.SelectMany(text => Included().Matches(text))
            .Select(match => match.Groups[1].Value)
            .ToHashSet(StringComparer.OrdinalIgnoreCase);
        foreach (var (path, text) in files)
        {
            if (text.Contains("<animation>"))
                Animations.Find(path);
            else if (!included.Contains(path))
                Ready(Load(path));
        }

        var assemblies = Controllers.Append(typeof(Templates).Assembly).ToList();
        foreach (var type in assemblies.SelectMany(assembly => assembly.GetTypes()))
            Compile(type);
    }

    [GeneratedRegex("<include [^>]*?template=\"([^\"]+)\"")]
    private static partial Regex Included();

    static void Ready(Proto p)
    {
        _ = (p.Rules, p.Coat, p.Style);
        foreach (var name in p["controller"]?.Split(' ') ?? [])
            Kind(name);
        foreach (var i in p.Inside)
            Ready(i);
    }

    /// <summary>Makes machine code of a class now, not when its panel opens.</summary>
    static void Compile(Type type)
    {
        const BindingFlags own =
            BindingFlags.Instance
            | BindingFlags.Static
            | BindingFlags.Public
            | BindingFlags.NonPublic
            | BindingFlags.DeclaredOnly;
        if (type.ContainsGenericParameters)
            return;
        foreach (var m in type.GetMembers(own).OfType<MethodBase>())
            if (m.GetMethodBody() != null && !m.ContainsGenericParameters)
                RuntimeHelpers.PrepareMethod(m.MethodHandle);
    }

    static Proto Find(string path)
    {
        if (s_protos.TryGetValue(path, out var known))
            return known;

        try
        {
            if (Resources.Find(path, ".xml") is { } file)
                return s_protos[path] = Parse(File.ReadAllText(file), path);

            Fault($"no template {path}");
        }
        catch (Exception e) when (IsUnreadable(e))
        {
            Tell(path, e);
        }

        return new("panel", [], path);
    }

    /// <summary>A template that is no file of its own, for tests.</summary>
    public static void Define(string path, string text) => s_protos[path] = Parse(text, path);

    /// <summary>Reads a template that is no file; its path is told with its faults.</summary>
    public static Proto Parse(string text, string path) => Kit.Read(text, path);

    /// <param name="above">The controllers of the elements in which it lies, the outermost first.</param>
    static Node Build(Proto proto, Binding bind, List<Component> above)
    {
        var node = Plain(proto);
        if (node.IsLabel)
            Word(node, proto);

        above = WithControllers(node, proto, bind, above);
        FillField(node, proto, bind, above);
        node.Tapped = Call(proto, "tap", above);

        foreach (var inner in proto.Inside)
            node.Add(Build(inner, bind, above));

        Animate(node, proto, above);
        return node;
    }

    /// <summary>An element's object as it looks, without words, children or life.</summary>
    static Node Plain(Proto proto)
    {
        var node = new Node(proto["name"] ?? proto["as"] ?? "")
        {
            Proto = proto,
            IsLabel = proto.Tag == "label",
            Sprite = proto["sprite"],
            Solid = proto.Is("solid") || proto.Tag == "scroll",
        };
        if (proto.Is("hidden") || proto.Given.ContainsKey("shown") && !proto.Is("shown"))
            node.Active = false;
        if (proto["full"] != null)
            node.Fill = proto.Number("full") / 100;
        if (proto.Is("worn"))
            node.Worn = true;
        if (proto["alpha"] != null)
            node.Alpha = proto.Number("alpha");
        if (proto["turn"] != null)
            node.Turn = proto.Number("turn");
        if (proto.Numbers("scale") is { } scale)
            node.Scale = new(scale[0], scale.Length > 1 ? scale[1] : scale[0]);

        return node;
    }

    static void Word(Node label, Proto proto)
    {
        if (proto["row"] is { } row)
            label.Row = row;
        else if (proto["text"] is { } text)
        {
            if (Named(text) || Texts.HasHoles(text))
                label.Row = text;
            else
                label.Write(text);
        }
    }

    /// <summary>Makes the element's own controllers, and gives them behind those above it.</summary>
    static List<Component> WithControllers(Node node, Proto proto, Binding bind, List<Component> above)
    {
        foreach (var name in proto["controller"]?.Split(' ') ?? [])
        {
            if (Kind(name) is not { } kind)
            {
                Fault($"{proto.Place}: no controller {name}");
                continue;
            }

            var controller = (Component)Activator.CreateInstance(kind)!;
            controller.Node = node;
            bind.Later.Add((node, controller));
            above = [.. above, controller];
        }

        return above;
    }

    /// <summary>A "field" must exist; a "name" need not be one.</summary>
    static void FillField(Node node, Proto proto, Binding bind, List<Component> above)
    {
        if (proto["field"] is { } field)
        {
            if (!bind.Field(node, field, above))
                Fault($"{proto.Place}: no field {field} in {ClassNames(above)}");
        }
        else if (proto["name"] is { } name)
            bind.Field(node, name, above);
    }

    /// <summary>What needs the children to be there: its state, its view, and what moves or takes input.</summary>
    static void Animate(Node node, Proto proto, List<Component> above)
    {
        if (proto.Is("on"))
            node.On = true;
        node.View = proto.View;

        if (proto.Tag == "scroll")
            node.Add(new Scroll { Firm = proto.Is("firm") }.Ways(proto["way"]));
        if (node.View is Effect)
            node.Add(new EffectLife { Leaves = proto["leaves"] != null, SparesWords = proto.Is("spares-words") });
        if (proto.Is("in-sight"))
            node.Add(new InSight { Stays = proto["in-sight"] == "whole" });
        if (proto["entry"] != null)
            Entry.Make(node, proto, Call(proto, "done", above), Call(proto, "changed", above));
        if (proto["animation"] is { } animation)
            node.Animation = animation;
    }

    /// <summary>The method that an attribute names, or null.</summary>
    static Action? Call(Proto proto, string attribute, List<Component> above)
    {
        if (proto[attribute] is not { } name)
            return null;

        var calls = Methods(above, name);
        if (calls.Count == 0)
            Fault($"{proto.Place}: no method {name}() in {ClassNames(above)}");
        if (calls.Count > 1)
            Fault($"{proto.Place}: several classes have a method {name}(); write Class.{name}");

        return calls.FirstOrDefault();
    }

    static string ClassNames(List<Component> controllers) =>
        string.Join(", ", controllers.Select(controller => controller.GetType().Name));

    /// <summary>
    /// What makes the view of an element: "figure", "crowd", "effect". The element's attributes say what it shows.
    /// </summary>
    public static readonly Dictionary<string, Func<Proto, View>> Views = new()
    {
        ["figure"] = p => new Person(p),
        ["crowd"] = p => new Crowd(p),
        ["pet"] = p => new Pet(p),
        ["effect"] = Effects.Make,
        ["scatter"] = p => new Scatter(p),
    };

    /// <summary>"settings.later" is a text by its name when there is such a table.</summary>
    static bool Named(string text)
    {
        var dot = text.IndexOf('.');
        return dot > 0 && !text.Contains(' ') && Resources.Find("texts/" + text[..dot], ".csv") != null;
    }

    // ---------------------------------------------------------------- checking

    /// <summary>
    /// Everything that is wrong with a template, each fault with file and line: for tests, which open them all. A text
    /// stands for one that is no file.
    /// </summary>
    public static List<string> Check(string path, string? text = null)
    {
        var faults = new List<string>();
        var was = Fault;
        Fault = faults.Add;
        s_protos.Remove(path);
        try
        {
            if (text != null)
                Define(path, text);
            foreach (var node in Make(path).Family())
            {
                if (node.Proto is not { } proto)
                    continue;

                // Reading them brings out their faults.
                _ = proto.Rules;
                _ = proto.Coat;
                if (proto["animation"] != null && node.Playing == null)
                    faults.Add($"{proto.Place}: no animation {proto["animation"]}");
            }

            Check(Load(path), faults);
        }
        catch (Exception e) when (IsUnreadable(e))
        {
            Tell(path, e);
        }
        finally
        {
            Fault = was;
        }
        return [.. faults.Distinct()];
    }

    static void Check(Proto p, List<string> faults)
    {
        string?[] sprites = [p["sprite"], p["on-sprite"], .. p["sprites"]?.Split(' ') ?? []];
        foreach (var sprite in sprites)
            if (sprite != null && !Pictures.Has(sprite))
                faults.Add($"{p.Place}: no picture {sprite}");
        if (p.Tag == "label")
        {
            foreach (var style in new[] { p["style"], p["on-style"] })
                if (style != null && !Styles.Words.ContainsKey(style))
                    faults.Add($"{p.Place}: no text style {style}");
            var rows = RowHole().Matches(p["text"] ?? "").Select(m => m.Groups[1].Value).ToList();
            if (p["row"] is { } row)
                rows.Add(row);
            else if (p["text"] is { } text && Named(text))
                rows.Add(text);
            foreach (var r in rows)
                if (!Texts.Has(r))
                    faults.Add($"{p.Place}: no text {r}");
            if (p["text"] is { } fixedText && Texts.ForeignNumber().IsMatch(fixedText))
                faults.Add($"{p.Place}: \"{fixedText}\" is written otherwise elsewhere, say {{number 1000}}");
        }
        foreach (var i in p.Inside)
            Check(i, faults);
    }

    [GeneratedRegex(@"\{row ([^{}]+)\}")]
    private static partial Regex RowHole();

    // ---------------------------------------------------------------- classes, fields and methods

    static Type? Kind(string name)
    {
        if (s_kinds.TryGetValue(name, out var kind))
            return kind;
        kind = Controllers
            .Append(typeof(Templates).Assembly)
            .SelectMany(a => a.GetTypes())
            .FirstOrDefault(t => t.Name == name && typeof(Component).IsAssignableFrom(t) && !t.IsAbstract);
        if (kind != null)
            s_kinds[name] = kind;
        return kind;
    }

    const BindingFlags Any =
        BindingFlags.Instance
        | BindingFlags.Static
        | BindingFlags.Public
        | BindingFlags.NonPublic
        | BindingFlags.FlattenHierarchy;

    /// <summary>
    /// The method of the nearest controller that has it. "Class.Method" says which one, when an element has several
    /// controllers.
    /// </summary>
    static List<Action> Methods(List<Component> above, string name)
    {
        var calls = new List<Action>();
        Node? nearest = null;
        var cut = name.IndexOf('.');
        for (var i = above.Count - 1; i >= 0 && (nearest == null || above[i].Node == nearest); i--)
        {
            var type = above[i].GetType();
            if (cut > 0 && type.Name != name[..cut] || type.GetMethod(name[(cut + 1)..], Any, []) is not { } m)
                continue;
            nearest = above[i].Node;
            calls.Add(m.IsStatic ? m.CreateDelegate<Action>() : m.CreateDelegate<Action>(above[i]));
        }
        return calls;
    }

    /// <summary>
    /// Collects what fills the fields of the controllers, since lists and arrays get several objects.
    /// </summary>
    sealed class Binding
    {
        public readonly List<(Node, Component)> Later = [];
        readonly Dictionary<(Component, FieldInfo), List<Node?>> _fields = [];

        /// <summary>"buttons" takes the next place of a list, "buttons[3]" that very one.</summary>
        public bool Field(Node n, string name, List<Component> above)
        {
            int? place = null;
            if (name.EndsWith(']') && name.Split('[', ']') is [var listName, var number, ""])
            {
                name = listName;
                place = int.Parse(number);
            }

            for (var i = above.Count - 1; i >= 0; i--)
            {
                FieldInfo? f = null;
                for (var t = above[i].GetType(); t != null && f == null; t = t.BaseType)
                    f = t.GetField(name, Any);
                if (f == null || !Fits(f.FieldType))
                    continue;
                if (!_fields.TryGetValue((above[i], f), out var list))
                    _fields[(above[i], f)] = list = [];
                Put(list, place ?? list.Count, n);
                return true;
            }
            return false;
        }

        static void Put(List<Node?> list, int place, Node node)
        {
            while (list.Count <= place)
                list.Add(null);

            list[place] = node;
        }

        /// <summary>What an array or a list holds; any other type is its own.</summary>
        static Type Inner(Type type)
        {
            var isList = type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);
            return isList ? type.GetGenericArguments()[0] : type.GetElementType() ?? type;
        }

        static bool Fits(Type t)
        {
            t = Inner(t);
            return t == typeof(Node) || typeof(Component).IsAssignableFrom(t);
        }

        public void Finish()
        {
            foreach (var (node, component) in Later)
                node.Add(component);
            foreach (var ((component, field), nodes) in _fields)
            {
                var type = field.FieldType;
                var inner = Inner(type);
                object? One(Node? n) =>
                    inner == typeof(Node) ? n : n?.Components.FirstOrDefault(inner.IsInstanceOfType);
                if (type.IsArray)
                {
                    var a = Array.CreateInstance(inner, nodes.Count);
                    for (var i = 0; i < a.Length; i++)
                        a.SetValue(One(nodes[i]), i);
                    field.SetValue(component, a);
                }
                else if (inner != type)
                {
                    var list = (IList)(field.GetValue(component) ?? Activator.CreateInstance(type)!);
                    list.Clear();
                    foreach (var n in nodes)
                        list.Add(One(n));
                    field.SetValue(component, list);
                }
                else
                    field.SetValue(component, One(nodes[0]));
            }
        }
    }
}
