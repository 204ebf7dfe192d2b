using System.Numerics;

namespace Lumora;

/// <summary>The tab of the seasonal points, and the way to their shop. All seasons share one balance.</summary>
public class event_get_gem_3 : SlidingTab
{
    const string PointsKey = "spring_point";

    /// <summary>A closed tab rests a little beside the place where it began.</summary>
    static readonly Vector2 s_restsAt = new(-343, 808);

    Node point_text,
        BG,
        handle_icon,
        dock;
    Vector2 _dockAt;

    public static int spring_point
    {
        get => Store.Int(PointsKey);
        set => Store.Set(PointsKey, value);
    }

    static bool HasSeenShop
    {
        get => Store.Int("itemnew") != 0;
        set => Store.Set("itemnew", value ? 1 : 0);
    }

    protected override Vector2 ClosedAt => new(-333, 790);
    protected override Vector2 OpenAt => new(314, 790);

    /// <summary>The one way to give seasonal points, or to take them. For the eye they may fly to the tab.</summary>
    public static void AddPoints(int points, Node? from = null)
    {
        Stored.Count(PointsKey, points);
        Scene.Get<event_get_gem_3_1>()?.spring_point_renew();
        if (Scene.Get<event_get_gem_3>() is not { } tab)
            return;

        tab.x_mas_point_renew();
        if (from != null)
            Movement.Fly(YearSeason.Now.Icon, from, tab.handle_icon, wait: 0);
    }

    protected override void FirstFrame()
    {
        base.FirstFrame();
        _dockAt = dock.At;
        x_mas_point_renew();
        evnet_popup!.Active = !HasSeenShop;

        BG.Sprite = YearSeason.Now.Frame;
        handle_icon.Sprite = YearSeason.Now.Icon;
    }

    public void x_mas_point_renew() => point_text.Text = $"{spring_point}";

    public override void open()
    {
        base.open();
        Movement.Glide(dock, _dockAt);
    }

    /// <summary>Its handle stays in line with the others all the same.</summary>
    public override void close()
    {
        Slide(s_restsAt, isOpen: false);
        Movement.Glide(dock, _dockAt + ClosedAt - s_restsAt);
    }

    public void btn()
    {
        audio_controll.btn_1();
        Main_controll.OpenPanel("Prefab/event_get_gem_3_1", "Money_panel");
        HasSeenShop = true;
        evnet_popup!.Active = false;
    }

    public void _Exit() => Node.Remove();
}
