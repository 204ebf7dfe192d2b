namespace Lumora;

/// <summary>
/// The bar of a running sale, the part "sale-bar" of the kit. Folded it shows only its head, open also the street
/// below it. The bars stand on the main buttons, one on the other, wherever their owners put the objects around them;
/// the drinks and the move button ride on top.
/// </summary>
public sealed class SaleBar : Component, IHasWeather
{
    const float HeadHeight = 210;
    const float Gap = 15;

    /// <summary>The upper edge of the main buttons.</summary>
    const float Floor = -1065;

    /// <summary>Any higher, the riders would stick in the purse. Two open bars cover them instead.</summary>
    const float HighestRide = 1800;

    /// <summary>How fast it opens and folds, in shares of the way a second. The building makes room as fast.</summary>
    public const float Pace = 14;

    /// <summary>The bars that are there, the lowest first.</summary>
    static readonly List<SaleBar> s_stack = [];

    /// <summary>The upper edge of the bars when all of them are folded.</summary>
    public static float FoldedTop => Floor + s_stack.Count * (HeadHeight + Gap);

    float _openHeight;
    float _height;

    /// <summary>Whether the street is seen. The eye follows in a moment.</summary>
    public bool IsOpen { get; set; }

    /// <summary>The click of its buttons. At the start, when they are pressed by themselves, there is none.</summary>
    public static void Click()
    {
        if (Scene.Find("COMPANY_LOGO") == null)
            audio_controll.btn_1();
    }

    protected override void Shown()
    {
        if (_openHeight == 0)
            _openHeight = Node.Size.Y;

        _height = HeadHeight;
        s_stack.Add(this);
        s_stack.Sort((one, other) => one.Node.IsOver(other.Node) ? 1 : -1);
    }

    protected override void FirstFrame()
    {
        date_controll.ShowWeatherIn(Node);
        Stack();
    }

    protected override void Hidden()
    {
        s_stack.Remove(this);
        Stack();
    }

    protected override void EveryFrame()
    {
        var way = (IsOpen ? _openHeight : HeadHeight) - _height;
        _height += MathF.Abs(way) < 1 ? way : way * MathF.Min(1, Scene.Delta * Pace);
        Stack();
    }

    /// <summary>Puts every bar at its place; to be called at once when the object around one has moved.</summary>
    public static void Stack()
    {
        var top = Floor;
        foreach (var bar in s_stack)
        {
            bar.Node.Size = bar.Node.Size with { Y = bar._height };
            bar.Node.Screen = new(0, top + Gap + bar._height / 2);
            top += Gap + bar._height;
        }

        Ride(MathF.Min(top - Floor, HighestRide));
    }

    /// <summary>The talk of the idols keeps off the drawer that rides along.</summary>
    static void Ride(float height)
    {
        if (Scene.Find("above_sales") is not { } riders || riders.Y == height)
            return;

        riders.Y = height;
        canvas_controll.canvas_Controll_?.PlaceTalk();
    }
}
