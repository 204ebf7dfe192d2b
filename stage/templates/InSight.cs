using System.Numerics;

namespace Lumora.Stage;

/// <summary>
/// in-sight="1": the name or the words of somebody who may stand at the edge of what is seen. They go aside as far as the
/// edge would cut them off, and leave the picture together with their owner. in-sight="whole": between neighbours, who
/// have no room for them, they are seen as a whole or not at all.
/// </summary>
sealed class InSight : Component
{
    const float Margin = 12;

    public bool Stays { get; init; }

    static readonly List<InSight> s_shown = [];

    /// <summary>Where it belongs, and where it has been put instead.</summary>
    float _home,
        _place = float.NaN;

    protected internal override void Shown() => s_shown.Add(this);

    protected internal override void Hidden() => s_shown.Remove(this);

    /// <summary>After the layout, when everybody has a place.</summary>
    internal static void FitAll()
    {
        foreach (var words in s_shown)
            words.Fit();
    }

    void Fit()
    {
        if (Node.X != _place)
            _home = Node.X;

        var toScreen = Node.Parent!.Inside;
        if (toScreen.M11 == 0)
            return; // its owner grows out of nothing

        var middle = Vector2.Transform(new(_home, Node.Y), toScreen).X;
        var half = WordsInSight.BoxOf(Node).Width / 2 + Margin;
        var (left, right) = Seen();
        var aside = MathF.Max(0, left + half - middle) - MathF.Max(0, middle + half - right);
        if (Stays)
        {
            Node.Alpha = aside == 0 ? 1 : 0;
            return;
        }

        Node.X = _place = _home + Math.Clamp(aside, -half, half) / toScreen.M11;
    }

    (float Left, float Right) Seen()
    {
        var left = -Scene.Width / 2;
        var right = Scene.Width / 2;
        for (var frame = Node.Parent; frame != null; frame = frame.Parent)
        {
            if (!frame.Cuts)
                continue;

            var box = WordsInSight.BoxOf(frame);
            left = MathF.Max(left, box.Left);
            right = MathF.Min(right, box.Right);
        }

        return (left, right);
    }
}
