namespace Lumora;

/// <summary>An idol in the parade of the encore.</summary>
public partial class allcon_endingidol : Component
{
    /// <summary>World units in one fixed step.</summary>
    const float Stride = .01f;

    const float FirstGreetingSeconds = 3;
    const float GreetingSeconds = 10;
    const string Walking = "Character/Char_Animation/Me_Idol_walk_U";

    static readonly string[] s_moves = ["delete/allcon_ending1", Walking, "delete/allcon_ending2"];

    /// <summary>The stage whose idols set out now, from 0; 4 when all have.</summary>
    public static int Appear_idol;

    /// <summary>Which of its idols is next.</summary>
    public static int group_N;

    /// <summary>This one's stage, its leg of the route, and who it is.</summary>
    public int my_N,
        location;

    protected override void FirstFrame()
    {
        my_N = Appear_idol;
        stage_idol_img_setting();
        Every(GreetingSeconds, motion_cont, FirstGreetingSeconds);
        Node.Animation = Walking;
    }

    public void stage_idol_img_setting()
    {
        var idols = Act.All.ElementAtOrDefault(Appear_idol)?.Idols ?? [];
        if (idols.ElementAtOrDefault(group_N) is { } idol)
        {
            pv = idol.Id;
            Wardrobe.Dress(Node, idol);
        }

        group_N++;
        if (group_N < idols.Count)
            return;

        Appear_idol++;
        group_N = 0;
        Node.Above<allcon_2>()?.PauseParade();
    }

    public void motion_cont() => Node.Animation = s_moves.PickOne();

    /// <summary>The step that ends one leg also begins the next.</summary>
    protected override void FixedStep()
    {
        var legs = ParadeRoute.Of(my_N).Legs;
        while (location < legs.Length && WalkToEndOf(legs[location]))
            location++;

        if (location == legs.Length)
            Node.Remove();
    }

    /// <summary>One stride; true when it has arrived.</summary>
    bool WalkToEndOf(ParadeLeg leg)
    {
        if (Node.Parent!.Name != leg.Box && Node.Parent.Parent?.Find(leg.Box) is { } box)
            Node.MoveTo(box, keep: true);

        Node.World += leg.Way * Stride;
        return leg.EndsAt(Node.At);
    }
}
