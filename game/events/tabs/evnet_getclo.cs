namespace Lumora;

/// <summary>The tab of the costume event, and the way to its shop.</summary>
public class evnet_getclo : Component
{
    const string PointsKey = "evnet_getclo_int";

    public const string PointIcon = "ui/pick_dress";

    Node evnet_popup;

    public static int evnet_getclo_int
    {
        get => Store.Int(PointsKey);
        set => Store.Set(PointsKey, value);
    }

    /// <summary>The one way to give costume points, or to take them. For the eye they may fly to the tab.</summary>
    public static void AddPoints(int points, Node? from = null)
    {
        Stored.Count(PointsKey, points);
        foreach (var shop in Scene.FindAll("event_getclo2(Clone)"))
            shop.Get<event_getclo2>()?.update_point();

        if (from != null && Scene.Get<evnet_getclo>() is { } tab)
            Movement.Fly(PointIcon, from, tab.Node, wait: 0);
    }

    public void open()
    {
        audio_controll.btn_1();
        evnet_popup.Active = false;
        Main_controll.OpenPanel("Prefab/event_getclo2", "content");
    }
}
