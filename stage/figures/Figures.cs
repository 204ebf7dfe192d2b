using System.Collections.Concurrent;
using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>What a single picture shows of whom.</summary>
public sealed record Layer(string Who, Show Show, Facing Facing);

/// <summary>One person put together from the layers of a paper doll.</summary>
public sealed record Outfit(Look Look, Show Show, Facing Facing)
{
    /// <summary>All drawings of this look, if there are several: a crowd of few looks is not all alike then.</summary>
    public IReadOnlyList<Look> Drawings { get; init; } = [];
}

/// <summary>Knows everybody and what they wear. The game has a class for it, which is found by itself.</summary>
public interface IWardrobe
{
    Look? Person(
        string who,
        string? hair = null,
        string? clothes = null,
        string? specialHair = null,
        string? specialClothes = null
    );
    IEnumerable<string> Names(string prefix = "");
    Layer? Picture(string path);
    Outfit? Compose(string? who, IEnumerable<string> pictures);
}

/// <summary>
/// All figures that are in use: one for each look, shared by whoever looks so. Their sheets are printed by workers, so
/// that no panel has to wait for its people; they appear as soon as they are ready.
/// </summary>
public static class Figures
{
    static readonly Lazy<Parts> s_parts = new(() => new());
    static readonly Lazy<Moves> s_moves = new(() => new());
    static readonly ConcurrentDictionary<Look, Figure> s_figures = new();
    static readonly HashSet<(Figure, bool)> s_ordered = [];
    static long s_bytes;

    public static Parts Parts => s_parts.Value;
    public static Moves Moves => s_moves.Value;
    public static IWardrobe Wardrobe => s_wardrobe.Value;
    static readonly Lazy<IWardrobe> s_wardrobe = new(() =>
    {
        var kind = Templates
            .Controllers.SelectMany(a => a.GetTypes())
            .First(t => t.IsClass && typeof(IWardrobe).IsAssignableFrom(t));
        return (IWardrobe)Activator.CreateInstance(kind)!;
    });

    /// <summary>Sheets may take this much beside those that are being shown.</summary>
    public static long Budget { get; set; } = 48 << 20;

    /// <summary>The figure of everybody who looks so.</summary>
    public static Figure Of(Look look) => s_figures.GetOrAdd(look, static l => new(l));

    /// <summary>
    /// A single picture of somebody: a head, a body, a leg, a thing to wear. Hair may hang out of its box.
    /// </summary>
    internal static Drawing? Picture(string path)
    {
        if (Wardrobe.Picture(path) is not { } layer || Wardrobe.Person(layer.Who) is not { } look)
            return null;
        if (look.Hair == null && layer.Show == Show.Head)
            return null;
        var figure = Of(look with { Item = null });
        const float scale = 600 / Figure.Tall;
        var isGarment = look.Hair == null && layer.Show == Show.Body;
        var show =
            look.Bare ? Show.All
            : isGarment ? Show.Body | Show.Legs // also its trousers
            : layer.Show;
        var box = look.Bare
            ? figure.Bounds
            : show switch
            {
                Show.Head => SKRect.Create(95, 60, 210, 210),
                Show.Legs => SKRect.Create(150, 380, 100, 225),
                Show.Body | Show.Legs => SKRect.Create(70, 252, 260, 353),
                _ => SKRect.Create(100, 252, 200, 280),
            };
        float x = (200 - box.Left) * scale,
            y = (Figure.Ground - box.Top) * scale;
        return new(
            new(box.Width * scale, box.Height * scale),
            c => figure.Draw(c, x, y, scale, new(), layer.Facing, shadow: false, show: show, wait: Pictures.Exact)
        )
        {
            Moves = true,
        };
    }

    // ---------------------------------------------------------------- workers

    // Who was asked for last is being looked at.
    static readonly BlockingCollection<Action> s_work = new(new ConcurrentStack<Action>());
    static int s_workers;
    static bool s_warm;

    /// <summary>
    /// Has the sheet for this size printed. One at a time for each side of a figure: a size that changes is only
    /// followed when it rests.
    /// </summary>
    internal static void Order(Figure figure, float scale, bool back)
    {
        lock (s_ordered)
            if (!s_ordered.Add((figure, back)))
                return;
        if (s_workers == 0)
            Hire();

        // a sheet that is ready only after its scene has gone is no news to the next one
        var scene = Scene.Root;
        s_work.Add(() =>
        {
            Print(figure, scale, back);
            lock (s_ordered)
            {
                s_ordered.Remove((figure, back));
                Monitor.PulseAll(s_ordered);
            }
            Scene.Later(() => Scene.Redraw |= Scene.Root == scene);
        });
    }

    /// <summary>Reads and compiles in the background what the first people will need.</summary>
    public static void Warm()
    {
        if (s_warm)
            return;
        s_warm = true;
        Task.Run(() =>
        {
            _ = new Person(
                new(
                    "figure",
                    new()
                    {
                        ["who"] = "0",
                        ["move"] = "idle",
                        ["facing"] = "front",
                        ["show"] = "head+body",
                        ["tall"] = "600",
                    },
                    "Figures"
                )
            );
            using var surface = SKSurface.Create(new SKImageInfo(64, 96));
            var move = Moves["idle"];
            if (Wardrobe.Compose("0", ["Character/Trains/Train_hair/f0_b"]) is { } somebody)
                for (var i = 0; i < 40; i++)
                    Of(somebody.Look).Draw(surface.Canvas, 32, 90, .15f, move.At(i));
        });
    }

    internal static void Print(Figure figure, float scale, bool back)
    {
        try
        {
            Interlocked.Add(ref s_bytes, figure.Prepare(scale, back));
        }
        catch (Exception e)
        {
            figure.IsBroken = true;
            Log.Error("Figures", $"{figure.Look}: {e}");
        }
    }

    static void Hire()
    {
        s_workers = Math.Clamp(Environment.ProcessorCount - 1, 1, 4);
        for (var i = 0; i < s_workers; i++)
            new Thread(() =>
            {
                foreach (var work in s_work.GetConsumingEnumerable())
                    work();
            })
            {
                IsBackground = true,
                Name = "Figures",
                Priority = ThreadPriority.BelowNormal,
            }.Start();
    }

    /// <summary>Everybody who was asked for can be drawn.</summary>
    public static bool Ready
    {
        get
        {
            lock (s_ordered)
                return s_ordered.Count == 0;
        }
    }

    /// <summary>Waits until everybody who was asked for can be drawn: for single pictures and tests.</summary>
    public static void Wait()
    {
        lock (s_ordered)
            while (s_ordered.Count > 0)
                Monitor.Wait(s_ordered);
    }

    // ---------------------------------------------------------------- memory

    /// <summary>
    /// Once a frame: lets sheets go that nobody has drawn with for long, and newer ones too while there are too many.
    /// </summary>
    internal static void Tidy()
    {
        const int FramesBetweenLooks = 60;
        const long FirstAge = 7200;
        const long LeastAge = 120;

        if (Scene.Frame % FramesBetweenLooks != 0)
            return;

        Person.ForgetOld();
        Forget(Pictures.StaleFrames);
        for (var age = FirstAge; s_bytes > Budget && age >= LeastAge; age /= 4)
            Forget(age);
    }

    static void Forget(long age)
    {
        foreach (var (_, figure) in s_figures)
            Interlocked.Add(ref s_bytes, -figure.Forget(Scene.Frame - age));
    }
}
