namespace Lumora.Tools;

/// <summary>The rows of one play in screens/, each beside the title's median frame.</summary>
sealed class Feature(string play)
{
    const int Turns = 3;
    const double MostMedian = 2;
    const double MostSlow = 3;
    const double MostPanel = 4;

    /// <summary>A play is the same every time, so each of its frames counts with its best time.</summary>
    readonly Lazy<Dictionary<string, double>> _frames = new(() => Job.Best(Turns, "screen", play));

    public static IEnumerable<Row> AllRows =>
        Directory
            .EnumerateFiles(Job.Source("tools/bench/screens"), "*.play")
            .Where(file => !Path.GetFileName(file).StartsWith("00-"))
            .Order(StringComparer.Ordinal)
            .SelectMany(file => new Feature(file).Rows());

    IEnumerable<Row> Rows()
    {
        var name = Path.GetFileNameWithoutExtension(play);
        yield return new(name, "its median frame", "ms", MostMedian, () => Beside(FrameTimer.Frames, .5));
        yield return new(name, "its slowest frame in a hundred", "ms", MostSlow, () => Beside(FrameTimer.Frames, .99));
        if (File.ReadLines(play).Any(line => line.TrimStart().StartsWith("measure panel")))
        {
            yield return new(name, "panel: its longest frame", "ms", MostPanel, () => Beside(FrameTimer.Panel, 1))
            {
                AlsoOf = "panel",
            };
        }
    }

    (double Value, double Floor) Beside(string series, double share) =>
        (Slowest(series, share), Slowest(FrameTimer.Title, .5));

    /// <summary>The time that this share of a series' frames stays within.</summary>
    double Slowest(string series, double share)
    {
        var times = _frames.Value.Where(frame => frame.Key.StartsWith(series)).Select(frame => frame.Value);
        var sorted = times.Order().ToList();
        if (sorted.Count == 0)
            throw new JobFailed($"{play}: no frame passes while it measures {series}");
        return sorted[(int)Math.Ceiling(share * sorted.Count) - 1];
    }
}
