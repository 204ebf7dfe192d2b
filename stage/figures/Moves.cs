using System.Globalization;

namespace Lumora.Stage.People;

/// <summary>
/// All movements, read from people/moves.txt: keyframes of the joints, in beats of half a second. Names are those that
/// the game asks for; a name may have states behind a colon, "Character/Char_Animation/Train_Me_Anim:idol_sing".
/// </summary>
public sealed class Moves
{
    readonly Dictionary<string, Move> _moves = new(StringComparer.OrdinalIgnoreCase);

    public Moves()
    {
        var m = new Move("", 1);
        foreach (
            var line in (
                Resources.Text("people/moves", ".txt") ?? throw new FileNotFoundException("people/moves.txt")
            ).Split('\n')
        )
        {
            var t = line.Split('#')[0].Split([' ', '\r'], StringSplitOptions.RemoveEmptyEntries);
            if (t.Length == 0)
                continue;
            if (t[0] == "=")
            {
                if (t.Length > 2)
                    m = Begin(t);
                _moves[t[1]] = m;
            } // a name without beats is another name of the same
            else if (t[0] == "~")
                _moves[t[1]] = m.Flipped(t[1]);
            else if (t[0] == "mirror")
                m.Append(m.Flipped(m.Name));
            else if (t[0] == "again")
                m.Append(m);
            else
                Key(m, t);
        }
    }

    public IEnumerable<string> Names => _moves.Keys;

    public Move? Find(string name) => _moves.GetValueOrDefault(name);

    /// <summary>The first state of a movement that has only states.</summary>
    public Move? FirstState(string path)
    {
        foreach (var (name, move) in _moves)
            if (
                name.Length > path.Length
                && name[path.Length] == ':'
                && name.StartsWith(path, StringComparison.OrdinalIgnoreCase)
            )
                return move;
        return null;
    }

    /// <summary>A state of this name, whatever movement it belongs to.</summary>
    public Move? State(string state)
    {
        foreach (var (name, move) in _moves)
            if (name.EndsWith(":" + state, StringComparison.OrdinalIgnoreCase))
                return move;
        return null;
    }

    public Move this[string name] => Find(name) ?? throw new ArgumentException("moves.txt has no " + name);

    static float Number(string v) => float.Parse(v, CultureInfo.InvariantCulture);

    static Move Begin(string[] t)
    {
        var m = new Move(t[1], Number(t[2]));
        foreach (var word in t[3..])
            if (word == "sharp")
                m.Sharp = true;
            else if (word == "once")
                m.Once = true;
            else if (word == "strolls")
                m.Strolls = true;
            else if (word.StartsWith("bounce="))
                m.Bounce = Number(word[7..]);
            else if (word.StartsWith("item/"))
                m.Item = word;
        return m;
    }

    static void Key(Move m, string[] t)
    {
        var beat = Number(t[0]);
        for (var i = 1; i < t.Length; )
        {
            var name = t[i++];
            if (name is "face" or "mouth")
            {
                (name == "face" ? m.Faces : m.Mouths).Add((beat, t[i++]));
                continue;
            }
            var joint = Array.IndexOf(Move.Joints, name);
            if (joint < 0)
                throw new FormatException("moves.txt: no joint " + name);
            for (var part = 0; part < 3; part++)
                if (i < t.Length && !char.IsLetter(t[i][0]))
                    m.Add(joint, part, beat, Number(t[i++]));
                else if (name is "l" or "r")
                    m.Add(joint, part, beat, 0); // a leg that is named stretches its knee
        }
    }
}

/// <summary>
/// One movement: a track of keyframes for every joint. After its last beat it begins again without a seam.
/// </summary>
public sealed class Move(string name, float beats)
{
    internal static readonly string[] Joints =
    [
        "x",
        "y",
        "hip",
        "lean",
        "roll",
        "head",
        "nod",
        "turn",
        "look",
        "flare",
        "L",
        "R",
        "l",
        "r",
    ];

    internal float Beats = beats,
        Bounce;
    internal bool Sharp;
    Faces? _all;
    internal readonly List<(float Beat, string Name)> Faces = [],
        Mouths = [];
    readonly List<(float Beat, float Value)>?[] _tracks = new List<(float, float)>?[Joints.Length * 3];

    public readonly string Name = name;

    /// <summary>It stays in its last pose.</summary>
    public bool Once { get; internal set; }

    /// <summary>Whoever an animation leads through it steps only while moving from the spot.</summary>
    public bool Strolls { get; internal set; }

    /// <summary>What the hand holds, e.g. "item/mic".</summary>
    public string? Item { get; internal set; }
    public float Seconds => Beats / 2;

    /// <summary>A pose that does not change.</summary>
    public bool IsStill => Beats <= 1;

    /// <summary>Nothing changes after this moment.</summary>
    public bool Ends(double seconds) => IsStill || Once && seconds >= Seconds;

    internal void Add(int joint, int part, float beat, float value) =>
        (_tracks[joint * 3 + part] ??= []).Add((beat, value));

    /// <summary>
    /// How one stands after so many seconds. With a float, nobody would move any more in a game that is left open for days.
    /// </summary>
    public Pose At(double seconds)
    {
        var p = Bones(seconds);
        if (Beats <= 1)
            return p;
        // hair and skirt follow what the body did a moment ago
        var late = Body(seconds - .04f);
        var before = Body(seconds - .14f);
        float side = late.Head - before.Head,
            hips = late.Hips - before.Hips,
            down = late.Y - before.Y;
        p.Hair = Math.Clamp(-side * .9f, -13, 13);
        p.Skirt = Math.Clamp(-hips * 1.1f, -15, 15);
        p.Rise = Math.Clamp(down * .012f, -.04f, .16f);
        p.Flare +=
            Math.Clamp(down * .012f, -.03f, .2f) + (Math.Max(p.LeftLeg.Turn, 0) + Math.Max(p.RightLeg.Turn, 0)) * .004f;
        return p;
    }

    float Beat(double seconds)
    {
        if (Once)
            return (float)Math.Clamp(seconds * 2, 0, Beats);
        var beat = (float)(seconds * 2 % Beats);
        return beat < 0 ? beat + Beats : beat;
    }

    float Value(float beat, int joint, int part = 0, float rest = 0) =>
        _tracks[joint * 3 + part] is { } keys ? Between(keys, beat) : rest;

    float Hop(float beat) => Bounce == 0 ? 0 : Bounce * (.5f + .5f * MathF.Cos(beat * MathF.Tau));

    /// <summary>How far head and hips are to the side, and how low the body is.</summary>
    (float Head, float Hips, float Y) Body(double seconds)
    {
        var beat = Beat(seconds);
        float x = Value(beat, 0),
            hip = Value(beat, 2),
            turn = Value(beat, 7);
        return (
            x + hip + Value(beat, 3) * 2.2f + Value(beat, 5) * 1.2f + turn * 14,
            x + hip * 1.4f + turn * 10,
            Value(beat, 1) + Hop(beat)
        );
    }

    Pose Bones(double seconds)
    {
        var beat = Beat(seconds);
        var hop = Hop(beat);
        return new()
        {
            X = Value(beat, 0),
            Y = Value(beat, 1) + hop,
            Hip = Value(beat, 2),
            Lean = Value(beat, 3),
            Roll = Value(beat, 4),
            Head = Value(beat, 5),
            Nod = Value(beat, 6) + hop * .3f,
            Turn = Value(beat, 7),
            Look = Value(beat, 8),
            Flare = Value(beat, 9),
            Left = Arm(beat, 10),
            Right = Arm(beat, 11),
            LeftLeg = new(Value(beat, 12, 0, 1), Value(beat, 12, 1), Value(beat, 12, 2)),
            RightLeg = new(Value(beat, 13, 0, 1), Value(beat, 13, 1), Value(beat, 13, 2)),
            Breath = .004f * (float)Math.Sin(seconds * 2.4),
            Face = Last(Faces, beat),
            Mouth = Last(Mouths, beat),
            Faces = _all ??= People.Faces.Of([.. Faces.Concat(Mouths).Select(f => f.Name)]),
            Time = (float)seconds,
        };
    }

    Arm Arm(float beat, int joint)
    {
        float shoulder = Value(beat, joint, 0, 10),
            elbow = Value(beat, joint, 1, -12);
        // Above the shoulder it passes before the head.
        var hand = MathF.Cos(shoulder * MathF.PI / 180) + MathF.Cos((shoulder + elbow) * MathF.PI / 180);
        return new(
            shoulder,
            elbow,
            hand < -.45f || (hand < .4f && elbow < -110) ? Depth.OverHead : Depth.Front,
            Value(beat, joint, 2)
        );
    }

    static string? Last(List<(float Beat, string Name)> keys, float beat)
    {
        for (var i = keys.Count - 1; i >= 0; i--)
            if (keys[i].Beat <= beat)
                return keys[i].Name;
        return keys.Count == 0 ? null : keys[^1].Name;
    }

    float Between(List<(float Beat, float Value)> k, float beat)
    {
        var n = k.Count;
        if (n == 1)
            return k[0].Value;
        var i = n - 1;
        while (i > 0 && k[i].Beat > beat)
            i--;
        if (Once && i == n - 1)
            return k[i].Value;
        if (k[i].Beat > beat)
            i = n - 1;
        if (beat < k[i].Beat)
            beat += Beats;
        var (a, va) = At(k, i);
        var (b, vb) = At(k, i + 1);
        var u = (beat - a) / (b - a);
        if (Sharp)
        {
            u = Math.Clamp((u - .3f) / .6f, 0, 1);
            return va + (vb - va) * u * u * (3 - 2 * u);
        } // hold, then hit the next beat
        var (o, vo) = At(k, i - 1);
        var (c, vc) = At(k, i + 2);
        float da = (vb - vo) / (b - o) * (b - a),
            db = (vc - va) / (c - a) * (b - a);
        if ((vb - va) * (va - vo) <= 0)
            da = 0;
        if ((vc - vb) * (vb - va) <= 0)
            db = 0; // never beyond a key
        float u2 = u * u,
            u3 = u2 * u;
        return va * (2 * u3 - 3 * u2 + 1) + da * (u3 - 2 * u2 + u) + vb * (3 * u2 - 2 * u3) + db * (u3 - u2);
    }

    /// <summary>Keyframe j, also those of the rounds before and after.</summary>
    (float Beat, float Value) At(List<(float Beat, float Value)> k, int j)
    {
        var rounds = j < 0 ? -((-j + k.Count - 1) / k.Count) : j / k.Count;
        var key = k[j - rounds * k.Count];
        return (key.Beat + rounds * Beats, key.Value);
    }

    /// <summary>The same movement, left for right.</summary>
    internal Move Flipped(string name)
    {
        var f = new Move(name, Beats)
        {
            Bounce = Bounce,
            Sharp = Sharp,
            Once = Once,
            Strolls = Strolls,
            Item = Item,
        };
        f.Faces.AddRange(Faces);
        f.Mouths.AddRange(Mouths);
        for (var i = 0; i < _tracks.Length; i++)
        {
            var joint = i / 3;
            var sign = joint is 0 or 2 or 3 or 4 or 5 or 7 or 8 ? -1 : 1;
            f._tracks[joint >= 10 ? (joint ^ 1) * 3 + i % 3 : i] = _tracks[i]
                ?.Select(k => (k.Beat, k.Value * sign))
                .ToList();
        }
        return f;
    }

    /// <summary>Adds another movement behind this one.</summary>
    internal void Append(Move next)
    {
        for (var i = 0; i < _tracks.Length; i++)
        {
            if (_tracks[i] == null && next._tracks[i] == null)
                continue;
            List<(float Beat, float Value)> rest =
            [
                (
                    0,
                    (i / 3, i % 3) switch
                    {
                        (10 or 11, 0) => 10,
                        (10 or 11, 1) => -12,
                        (12 or 13, 0) => 1,
                        _ => 0,
                    }
                ),
            ];
            _tracks[i] = [.. _tracks[i] ?? rest, .. (next._tracks[i] ?? rest).Select(k => (k.Beat + Beats, k.Value))];
        }
        Faces.AddRange(next.Faces.Select(f => (f.Beat + Beats, f.Name)).ToList());
        Mouths.AddRange(next.Mouths.Select(f => (f.Beat + Beats, f.Name)).ToList());
        Beats *= 2;
    }
}
