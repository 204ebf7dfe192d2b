using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage.People;

/// <summary>
/// One person, ready to move. All layers of a look are printed once onto one sheet (Doll, Sheet); every frame bends
/// that picture like soft paper over the joints of the pose (Bend) and draws it in a single call. People who look alike
/// share one figure.
/// </summary>
public sealed class Figure
{
    public static readonly Vector2 Neck = new(200, 250),
        Shoulder = new(172, 287),
        Elbow = new(172, 335),
        Hand = new(172, 383),
        Cheeks = new(200, 210),
        Waist = new(200, 377),
        Hip = new(183, 388),
        Knee = new(184, 482);
    public const float Ground = 600;

    /// <summary>From the crown to the soles.</summary>
    public const float Tall = 537;

    /// <summary>Women and men share every joint; men stand a little taller under an equally large head.</summary>
    internal static (float Body, float Head) Build(string sex) => sex == "m" ? (1.05f, .885f) : (1f, .92f);

    /// <summary>Shoulder and elbow of the arms that hold what is worn; how far hip and knee turn in a long skirt.</summary>
    Vector2? _left,
        _right,
        _legs;
    readonly (float Body, float Head) _build;
    readonly float _blink;
    readonly List<Sheet> _sheets = [];

    static int s_count;

    public Figure(Look look)
    {
        Look = look;
        _build = Build(look.Sex);
        _blink = s_count++ * 1.37f;
        _faces = Faces.Of(look.Face, "closed");
    }

    public Look Look { get; }

    /// <summary>
    /// From the soles to the top of hair and hat, as it stands at rest; 0 until it is printed.
    /// </summary>
    internal float Height { get; private set; }

    /// <summary>Something on it moves by itself: wings, flames, what flies around.</summary>
    public bool Lives { get; private set; }

    /// <summary>It cannot be put together, which has been told; nobody tries again.</summary>
    internal bool IsBroken;

    /// <summary>How much room everything it shows takes, on the canvas of the parts.</summary>
    public SKRect Bounds
    {
        get
        {
            using var doll = new Doll(Figures.Parts, Look, false, default);
            var box = SKRect.Empty;
            foreach (var p in doll.Pieces)
                if (box.IsEmpty)
                    box = p.Box;
                else
                    box.Union(p.Box);
            return box;
        }
    }

    // ---------------------------------------------------------------- its sheets

    /// <summary>There are four sizes for every doubling, each a little larger than what is drawn with it.</summary>
    static float Size(float scale) => MathF.Pow(2, MathF.Ceiling(4 * MathF.Log2(scale * 1.05f)) / 4);

    /// <summary>All faces that it has shown so far; new sheets have them all.</summary>
    Faces _faces;

    /// <summary>The printed sheet that serves this size best. With any, one of a wrong size will do.</summary>
    Sheet? Find(float scale, bool back, Faces faces, bool any)
    {
        Sheet? best = null;
        lock (_sheets)
            foreach (var s in _sheets)
                if (
                    s.Back == back
                    && (any || s.Scale >= scale * .9f && s.Scale <= scale * 1.7f && (back || s.Faces.Has(faces)))
                    && (best == null || MathF.Abs(s.Scale - scale) < MathF.Abs(best.Scale - scale))
                )
                    best = s;
        return best;
    }

    /// <summary>Prints the sheet for this size; from any thread. Returns how many bytes it takes.</summary>
    public int Prepare(float scale, bool back)
    {
        var parts = Figures.Parts;
        var faces = _faces;
        scale *= _build.Body;
        Lives = Look.Extras.Any(e => parts.Layers(Doll.Part(e)).Any(l => l.Motion != null));
        _left = Worn("left");
        _right = Worn("right");
        _legs = Worn("legs");
        using var doll = new Doll(parts, Look, back, faces);
        var sheet = new Sheet(doll, Size(scale), back, faces, Look.Bare);
        Height = MathF.Max(Height, HeightOf(sheet));
        lock (_sheets)
            _sheets.Add(sheet);
        return sheet.Bytes;

        Vector2? Worn(string note) =>
            ((string?[])[Look.Dress, Look.Top, Look.Bottom, .. Look.Extras])
                .OfType<string>()
                .Select(item => parts.Pair(Doll.Part(item), note))
                .FirstOrDefault(pair => pair != null);
    }

    float HeightOf(Sheet sheet)
    {
        Assemble(sheet.Mesh, new(this, sheet, new(), 0, 0, _build.Body, "", "", "", false, Show.All));
        return -sheet.Mesh.Bounds.Top;
    }

    /// <summary>Gives back the sheets that nobody has drawn with since that frame, and tells their bytes.</summary>
    public int Forget(long before)
    {
        var bytes = 0;
        lock (_sheets)
        {
            for (var i = _sheets.Count - 1; i >= 0; i--)
            {
                var sheet = _sheets[i];
                if (sheet.Used >= before)
                    continue;

                bytes += sheet.Bytes;
                sheet.Drop();
                _sheets.RemoveAt(i);
            }
        }

        return bytes;
    }

    // ---------------------------------------------------------------- drawing

    /// <summary>Everything that the picture of a figure depends on.</summary>
    internal readonly record struct Plan(
        Figure Figure,
        Sheet Sheet,
        Pose Pose,
        float X,
        float Y,
        float Scale,
        string Face,
        string Eyes,
        string Mouth,
        bool Shadow,
        Show Show
    );

    /// <summary>
    /// Draws the person with the middle of the soles at (x, y), Tall * scale high. What is not printed yet is printed
    /// now, unless the caller does not want to wait: then a worker does it, and until then nothing is drawn.
    /// </summary>
    public void Draw(
        SKCanvas canvas,
        float x,
        float y,
        float scale,
        Pose pose,
        Facing facing = Facing.Front,
        string? face = null,
        bool shadow = true,
        Show show = Show.All,
        bool wait = true
    )
    {
        if (Arrange(Painter.Dots(canvas), x, y, scale, pose, facing, face, shadow, show, wait) is { } plan)
            Paint(canvas, plan, 1, null);
    }

    /// <summary>
    /// Finds the sheet and the face for a drawing with this many pixels to a unit; null while nothing can be drawn.
    /// </summary>
    internal Plan? Arrange(
        float dots,
        float x,
        float y,
        float scale,
        Pose pose,
        Facing facing,
        string? face,
        bool shadow,
        Show show,
        bool wait
    )
    {
        if (IsBroken)
            return null;
        var back = facing == Facing.Back;
        var size = Math.Clamp(scale * dots, .02f, 2); // larger ones are stretched
        var mouth = MouthOf(pose, mood: face);
        face ??= pose.Face ?? Look.Face;
        mouth ??= face;
        var faces = pose.Faces | Faces.Of(face, mouth);
        if (!_faces.Has(faces))
            _faces |= faces;
        var sheet = Find(size * _build.Body, back, faces, false);
        if (sheet == null && wait)
        {
            Figures.Print(this, size, back);
            sheet = Find(size * _build.Body, back, faces, false);
        }
        if (sheet == null)
        {
            sheet = Find(size * _build.Body, back, faces, true);
            if (!wait)
                Figures.Order(this, size, back); // last, or who is printed in no time would appear without fading in
        }
        if (sheet == null)
            return null;
        sheet.Used = Scene.Frame;
        if (facing is Facing.Left or Facing.Right)
            pose.Turn = facing == Facing.Left ? -1 : 1;
        Restrain(ref pose);
        var eyes =
            pose.Time > 0 && (pose.Time + _blink) % 3.7f < .13f && face is not ("laugh" or "wink" or "sleep" or "cry")
                ? "closed"
                : face;
        return new(this, sheet, pose, x, y, scale * _build.Body, face, eyes, mouth, shadow, show);
    }

    /// <summary>
    /// A mood that the game gives has a mouth of its own, so that nobody smiles in tears. Only a song or a bite goes on;
    /// null: the mouth of the face.
    /// </summary>
    static string? MouthOf(in Pose pose, string? mood) =>
        mood == null || pose.Mouth is "singing" or "chew" ? pose.Mouth : null;

    static readonly SKPaint s_paint = new();

    internal static void Paint(SKCanvas canvas, in Plan plan, float alpha, SKColorFilter? filter)
    {
        var sheet = plan.Sheet;
        var mesh = sheet.Mesh;
        if (sheet.Parts.Length == 0)
            return;
        plan.Figure.Assemble(mesh, plan);
        var inMemory = Raster.Fits(canvas);
        var paint = inMemory ? s_paint : sheet.Paint;
        paint.Color = SKColors.White.Faded(alpha);
        paint.ColorFilter = filter;
        if (inMemory)
        {
            Raster.Draw(canvas, sheet, mesh, paint);
            return;
        }
        Array.Clear(mesh.Corners, mesh.CornerCount, mesh.Corners.Length - mesh.CornerCount);
        using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, mesh.To, mesh.From, null, mesh.Corners);
        if (alpha >= 1)
        {
            canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
            return;
        }

        // The pieces lie over each other: whoever fades does so as a whole, or the skull would shine through the hair.
        s_paint.Color = paint.Color;
        s_paint.ColorFilter = null;
        paint.Color = SKColors.White;
        canvas.SaveLayer(mesh.Bounds, s_paint);
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
        canvas.Restore();
    }

    /// <summary>Puts the pieces over each other and bends each into the pose.</summary>
    internal void Assemble(Mesh mesh, in Plan plan)
    {
        var sheet = plan.Sheet;
        var p = plan.Pose;
        var show = plan.Show;
        var shadow = plan.Shadow;
        var back = sheet.Back;
        var bend = new Bend(p, back, plan.X, plan.Y, plan.Scale, _build.Head);
        int points = 0,
            corners = 0;

        Put(Bone.Shadow);
        Fly(Bone.FlyUnder);
        Fly(Bone.FlyAround, true);
        if (!back)
        {
            Fly(Bone.FlyBack);
            Put(Bone.HairBack);
            Put(Bone.Behind);
            Arms(Depth.Behind);
            Legs();
            Put(Bone.Trunk);
            Put(Bone.Prop);
            Arms(Depth.Front);
            Put(Bone.Head);
            Put(Bone.Eyes, plan.Eyes);
            Put(Bone.Mouth, plan.Mouth);
            Put(Bone.Wear);
            Put(Bone.Fringe);
            Put(Bone.Brows, plan.Face);
            Put(Bone.Hat);
            Arms(Depth.OverHead);
        }
        else // what is in front of the body lies behind it now
        {
            Put(Bone.Prop);
            Arms(Depth.OverHead);
            Arms(Depth.Front);
            Legs();
            Put(Bone.Trunk);
            Arms(Depth.Behind);
            Put(Bone.Behind);
            Fly(Bone.FlyBack);
            Put(Bone.Fringe);
        }
        Fly(Bone.FlyHead);
        Put(Bone.Over);
        Fly(Bone.FlyOver);
        Fly(Bone.FlyAround);
        mesh.PointCount = points;
        mesh.CornerCount = corners;

        void Arms(Depth depth)
        {
            if (p.Right.Depth == depth)
            {
                Put(Bone.Item);
                Put(Bone.Arm, right: true);
            }
            if (p.Left.Depth == depth && !Put(Bone.Arm2))
                Put(Bone.Arm);
        }

        void Legs()
        {
            var leftFirst = p.LeftLeg.Lift > p.RightLeg.Lift || p.Turn < 0;
            Put(Bone.Leg, right: !leftFirst);
            Put(Bone.Leg, right: leftFirst);
        }

        bool Put(Bone bone, string? name = null, bool right = false)
        {
            if ((show & Shows(bone)) == 0 || bone == Bone.Shadow && (!shadow || show != Show.All))
                return true;
            var index = Faces.Index(name);
            var other = -1;
            for (var i = 0; i < sheet.Parts.Length; i++)
            {
                if (sheet.Parts[i].Bone != bone)
                    continue;
                if (sheet.Parts[i].Face == index)
                {
                    Add(i, right);
                    return true;
                }
                if (other < 0)
                    other = i;
            }
            if (other >= 0)
                Add(other, right); // this face is still being printed
            return other >= 0;
        }

        void Fly(Bone bone, bool behind = false)
        {
            if ((show & Shows(bone)) == 0)
                return;
            for (var i = 0; i < sheet.Parts.Length; i++)
            {
                if (sheet.Parts[i].Bone != bone || sheet.Parts[i].Motion is not { } motion)
                    continue;
                for (var copy = 0; copy < motion.Copies; copy++)
                {
                    if (motion.Behind(p.Time, copy) == behind)
                        Add(i, false, copy);
                }
            }
        }

        void Add(int i, bool right, int copy = 0)
        {
            var part = sheet.Parts[i];
            var first = points;
            var from = part.Places;
            for (var k = 0; k < from.Length; k++, points++)
            {
                var v = part.Motion?.Place(part.Grid[k], p.Time, copy) ?? part.Grid[k];
                mesh.To[points] = bend.Place(part.Bone, v, right);
                mesh.From[points] = from[k];
            }
            foreach (var cell in part.Cells) // two triangles
            {
                int a = first + cell,
                    b = a + part.Columns;
                var to = mesh.Corners;
                to[corners++] = (ushort)a;
                to[corners++] = (ushort)(a + 1);
                to[corners++] = (ushort)b;
                to[corners++] = (ushort)(a + 1);
                to[corners++] = (ushort)(b + 1);
                to[corners++] = (ushort)b;
            }
        }
    }

    /// <summary>Where the hand has something else that it holds, and how many degrees that is turned.</summary>
    public (SKPoint At, float Turn) InHand(float x, float y, float scale, Pose pose) =>
        Joined(Bone.Item, Hand, x, y, scale, pose);

    /// <summary>The same for what lies on the face: the middle between the cheeks.</summary>
    public (SKPoint At, float Turn) OnFace(float x, float y, float scale, Pose pose) =>
        Joined(Bone.Eyes, Neck + (Cheeks - Neck) * _build.Head, x, y, scale, pose);

    (SKPoint At, float Turn) Joined(Bone bone, Vector2 point, float x, float y, float scale, Pose pose)
    {
        Restrain(ref pose);
        var bend = new Bend(pose, false, x, y, scale * _build.Body, _build.Head);
        var at = bend.Place(bone, point, true);
        var down = bend.Place(bone, point + Vector2.UnitY, true) - at;
        return (at, MathF.Atan2(down.X, down.Y) * 180 / MathF.PI);
    }

    static Show Shows(Bone bone) =>
        bone switch
        {
            Bone.Leg => Show.Legs,
            Bone.HairBack or Bone.FlyHead or >= Bone.Head and <= Bone.Hat => Show.Head,
            _ => Show.Body,
        };

    /// <summary>Nobody lets go of what is worn before the body, or kicks a leg out at the side of a long skirt.</summary>
    void Restrain(ref Pose pose)
    {
        if (_left is { } left)
            pose.Left = new(left.X, left.Y);
        var hasHandFull = _left != null && Look.Item != null; // the other arm holds on
        if (_right is { } right && !hasHandFull)
            pose.Right = new(right.X, right.Y);
        if (_legs is not { } most)
            return;

        const float swing = .3f; // so that the hem stays over the feet
        pose.Skirt = Math.Clamp(pose.Skirt, -most.X * swing, most.X * swing);
        pose.LeftLeg = Shorten(pose.LeftLeg);
        pose.RightLeg = Shorten(pose.RightLeg);

        Leg Shorten(Leg leg) =>
            new(Math.Clamp(leg.Turn, -most.X, most.X), Math.Clamp(leg.Knee, -most.Y, most.Y), leg.Lift);
    }
}
