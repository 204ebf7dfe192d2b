using System.Numerics;

namespace Lumora;

/// <summary>Puts the tabs of the events at the edges of the main screen, and lets their pickups appear.</summary>
public partial class week_event_controll : Component
{
    const float GhostSeconds = 10;
    const float CostumeSeconds = 25;
    const float FirstPickupSeconds = 10;

    const string BoostTab = "Prefab/cash_sell";

    /// <summary>Where on the main screen a pickup may appear.</summary>
    const float PickupHalfWidth = 830;
    const float LowestPickup = -1576;
    const float HighestPickup = 1230;

    /// <summary>Far enough for the tabs of both edges to be out of sight.</summary>
    static readonly Vector2 s_outOfSight = new(0, Scene.Height);

    Node Trs_SellList,
        chain_dock;

    Node[] Docks => [Trs_SellList, chain_dock];

    protected override void FirstFrame()
    {
        SetUp();

        // A new player has enough to look at: the tabs count already, but come only after the tutorial.
        Enabled = Tutorial_controll.Runs;
        if (!Tutorial_controll.Runs)
            return;

        foreach (var dock in Docks)
            dock.At += s_outOfSight;
    }

    protected override void EveryFrame()
    {
        if (Tutorial_controll.Runs)
            return;

        Enabled = false;
        foreach (var dock in Docks)
            Movement.Glide(dock, dock.At - s_outOfSight);
    }

    /// <summary>Makes the tabs that are missing. Every call adds two clocks for pickups.</summary>
    public void SetUp()
    {
        Provide("Prefab/event_getclo");
        Provide("Prefab/event_binggo");
        if (cash_sell_controll.IsSoldOut)
            TabOf(BoostTab)?.Remove();
        else
            Provide(BoostTab);

        Provide("Prefab/event_get_gem");
        Provide("event_get_hair");
        Provide("Prefab/event_get_gem_3");
        Provide("Prefab/cash_sell_itempackage_2");

        Every(GhostSeconds, time_check, FirstPickupSeconds);
        Every(CostumeSeconds, time_check_5, FirstPickupSeconds);
    }

    static Node? TabOf(string template) => Scene.Find(Path.GetFileName(template) + "(Clone)");

    void Provide(string template)
    {
        if (TabOf(template) == null)
            Templates.Place(template, Trs_SellList);
    }

    // ---------------------------------------------------------------- pickups

    public void time_check() => Scatter("Prefab/click_goast");

    public void time_check_5() => Scatter("Prefab/click_getclo");

    /// <summary>A pickup appears anywhere on the main screen, but not while the tutorial points at things.</summary>
    public static void Scatter(string template)
    {
        if (!Tutorial_controll.Runs)
            Drop(template, new(Dice.Float(-PickupHalfWidth, PickupHalfWidth), Dice.Float(LowestPickup, HighestPickup)));
    }

    static void Drop(string template, Vector2 at) => Templates.Place(template, "event_panel").At = at;
}
