using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace Lumora;

/// <summary>Whom the path of a picture shows, and the person that several such pictures make.</summary>
public sealed partial class Wardrobe
{
    /// <summary>A family of paths, and what its pictures show.</summary>
    /// <param name="Who">The name that it stands for, with {holes} that the path fills.</param>
    /// <param name="Facing">Null when the last letter of the path tells.</param>
    sealed record PathPattern(Regex Path, string Who, Show Show, Facing? Facing);

    /// <summary>The hole for the letter that tells the side.</summary>
    const string SideHole = "v";

    readonly List<PathPattern> _patterns = [];
    readonly ConcurrentDictionary<string, Layer?> _layers = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Crowds ask for them again and again.</summary>
    readonly ConcurrentDictionary<string, IReadOnlyList<Look>> _drawings = new();

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Hole();

    /// <summary>A line like "/Character/Trains/Train_clo/{id}_d {id} legs front".</summary>
    static PathPattern ReadPattern(string line)
    {
        static string Capture(Match hole)
        {
            var name = hole.Groups[1].Value;
            return name == SideHole ? $"(?<{name}>[a-d])" : $@"(?<{name}>\w+)";
        }

        var words = line[1..].TrimEnd('\r').Split(' ');
        return new(
            Path: new($"^{Hole().Replace(words[0], Capture)}$", RegexOptions.IgnoreCase),
            Who: words[1],
            Show: Enum.Parse<Show>(words[2], ignoreCase: true),
            Facing: words.Length > 3 ? Enum.Parse<Facing>(words[3], ignoreCase: true) : null
        );
    }

    // ---------------------------------------------------------------- one picture

    /// <summary>What the picture of this path shows of whom, or null.</summary>
    public Layer? Picture(string path) =>
        _layers.GetOrAdd(path, static (path, wardrobe) => wardrobe.Recognise(path), this);

    Layer? Recognise(string path)
    {
        foreach (var pattern in _patterns)
        {
            var match = pattern.Path.Match(path);
            if (!match.Success)
                continue;

            var who = Hole().Replace(pattern.Who, hole => match.Groups[hole.Groups[1].Value].Value);
            if (Find(who) == null)
                continue;

            var isHead = pattern.Show == Show.Head || IsSpecialHair(who);
            return new(who, pattern.Show, pattern.Facing ?? Side(match.Groups[SideHole].Value, isHead));
        }

        return null;
    }

    /// <summary>The letter at the end of a picture's name means one thing for heads and another for clothes.</summary>
    static Facing Side(string letter, bool isHead) =>
        (letter, isHead) switch
        {
            ("a", true) => Facing.Right,
            ("c", true) or ("b", false) => Facing.Left,
            ("d", true) or ("c", false) => Facing.Back,
            _ => Facing.Front,
        };

    // ---------------------------------------------------------------- a paper doll

    /// <summary>One person out of the layers of a paper doll; who is the one beneath, if that is known.</summary>
    public Outfit? Compose(string? who, IEnumerable<string> pictures)
    {
        var layers = pictures.Select(Picture).OfType<Layer>().ToList();
        if (layers.Count == 0)
            return null;

        var special = layers.Select(layer => layer.Who).Where(IsSpecial).ToList();
        var plain = layers.Where(layer => !IsSpecial(layer.Who)).ToList();
        var show = plain.Aggregate(Show.None, (all, layer) => all | layer.Show);
        if (show == Show.None)
            return Unworn(special[0], layers[0].Facing);

        var head = plain.FindLast(layer => layer.Show.HasFlag(Show.Head));
        var legs = plain.FindLast(layer => layer.Show == Show.Legs);
        var body = plain.FindLast(layer => !layer.Show.HasFlag(Show.Head) && layer.Show != Show.Legs);

        var own = who == null ? null : Find(who);
        var hair = EntryOf(head);
        var clothes = EntryOf(body ?? legs);
        var face = FaceOf(own, hair, clothes);

        var look = Make(face, hair ?? own, clothes ?? own, special);
        if (body != null && legs != null && legs.Who != body.Who)
            look = WithLegsOf(look, Make(face, null, EntryOf(legs), []));

        return new(look, show, (head ?? body ?? layers[0]).Facing)
        {
            Drawings = head == null ? [] : DrawingsOf(head.Who),
        };
    }

    /// <summary>A row "drawings/NAME" lists them.</summary>
    IReadOnlyList<Look> DrawingsOf(string who) =>
        _drawings.GetOrAdd(
            who,
            static (who, wardrobe) =>
                wardrobe._rows.TryGetValue("drawings/" + who, out var names)
                    ? [.. names.Split(' ').Select(name => wardrobe.Person(name)!)]
                    : [],
            this
        );

    Entry? EntryOf(Layer? layer) => layer == null ? null : Find(layer.Who);

    /// <summary>Something special that nobody wears: a costume for the whole body, or the thing alone.</summary>
    Outfit? Unworn(string special, Facing facing)
    {
        var look = Person(_rows.GetValueOrDefault("alone/" + special, special));
        return look == null ? null : new(look, Show.All, facing);
    }

    /// <summary>A head that is somebody's goes first, then the one beneath, then the owner of a body alone.</summary>
    static Entry FaceOf(Entry? own, Entry? hair, Entry? clothes)
    {
        if (hair is { IsPerson: true })
            return hair;
        if (own != null)
            return own;
        if (hair == null && clothes is { IsPerson: true })
            return clothes;

        return new() { Sex = hair?.Sex ?? clothes?.Sex };
    }

    static Look WithLegsOf(Look look, Look other) =>
        look with
        {
            Bottom = other.Bottom,
            Shoes = other.Shoes ?? look.Shoes,
            Cloth2 = other.Cloth2 ?? other.Cloth,
        };
}
