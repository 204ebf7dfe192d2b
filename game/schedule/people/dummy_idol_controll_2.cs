namespace Lumora;

/// <summary>The rival group of five.</summary>
public partial class dummy_idol_controll_2 : Component
{
    /// <summary>The number of the one rival group that there is.</summary>
    const int TheGroup = 10;

    static readonly float[] s_places = [-173, -83, 17, 117, 217];

    /// <summary>How many figures the newest group has, and which group it is.</summary>
    public static int idol_N;

    protected override void FirstFrame()
    {
        idol_N = s_places.Length;
        random_dummy = TheGroup;
        dummy_9_1_controll.idol_N_array = new int[idol_N];
        dummy_drop();
    }

    public void dummy_drop()
    {
        foreach (var x in s_places)
            Templates.Place("schedule/prefab/idol9_1", Node).At = new(x, 0);

        Seating.SortByDepth(Node);
    }
}
