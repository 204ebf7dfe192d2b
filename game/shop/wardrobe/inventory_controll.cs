namespace Lumora;

/// <summary>The wardrobe's head: the ways to the shop, to the photo studio, and out.</summary>
public class inventory_controll : Component, IEndsWithGroup
{
    const string Studio = "Prefab/DRESSROOM";

    /// <summary>1 while the player has gone on to the shop, whose exit then leads back here.</summary>
    public static int inventory_N;

    protected override void FirstFrame()
    {
        inventory_N = 0;
        Panels.Enter(Node, btn_exit, holds: true);
    }

    public void btn_go_shop()
    {
        audio_controll.btn_1();
        inventory_N = 1;
        Node.Remove();
        Main_controll.open_shop();
    }

    public void btn_go_dress_room()
    {
        audio_controll.btn_1();
        Places.Hide();
        Main_controll.Open(Studio, "dress_room_panel");
        Node.Remove();
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        inventory_N = 0;
        Node.Remove();
    }
}
