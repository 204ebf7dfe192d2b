namespace Lumora;

/// <summary>
/// What stands in and around the building: the van, the tree, the trophies, the way to the cafeteria.
/// </summary>
public partial class office_controll
{
    const int ShelfPlaces = 3;
    const float ShelfStep = 124;

    Node Ven;
    Node Appletree_P;
    Node Office_List;

    /// <summary>The button over the shelf has been built.</summary>
    public bool trophy_b => TrophyHolder != null;

    Node? TrophyHolder => Office_List.Find("Trophy_parent");

    Node Trophymini_P => _rooms[Studio.Lobby].Find("trophy")!;

    void FitOutLobby()
    {
        SetVen();
        SetTrophyBtn();
        SetTrophy();
    }

    /// <summary>Gives a picture the look of the agency's van.</summary>
    public static void ShowVan(Node picture)
    {
        picture.Sprite = "Ven/vancar_" + Ven_N;
        picture.NativeSize();
    }

    public void SetVen()
    {
        ShowVan(Ven);
        Ven.Active = BuildingPlan.Now.Van != null;
        if (BuildingPlan.Now.Van is { } place)
            Ven.At = place;
    }

    /// <summary>One tree bears both apples and emeralds, and moves with the building.</summary>
    public void set_tree()
    {
        if (shop_controll.em_tree_int != 1 && coupon_controll.apple_tree_int != 1)
            return;

        var plan = BuildingPlan.Now;
        var tree = Appletree_P.Find("appletree(Clone)") ?? Templates.Place("Prefab/appletree", Appletree_P);
        tree.At = plan.Tree;
        tree.Get<apple_tree>()!.ShowFruit();
        Appletree_P.At = plan.Garden - plan.Tree;
    }

    // ---------------------------------------------------------------- trophies

    public void SetTrophyBtn()
    {
        if (trophy_b)
            return;

        var holder = Office_List.Add(new Node("Trophy_parent") { At = Trophymini_P.At });
        Templates.Place("Office/Prefab/Trophy_btn", holder);
    }

    public void DestoryTrophyBtn() => TrophyHolder?.Remove();

    /// <summary>The newest trophies, the latest on the left.</summary>
    public void SetTrophy()
    {
        deleteMiniTrophy();
        var count = Trophy_controll.NumofTrophy;
        for (var i = 0; i < Math.Min(count, ShelfPlaces); i++)
        {
            var trophy = Templates.Make("Prefab/Trophy_mini");
            trophy.Name = $"trophymini/{count - 1 - i}";
            trophy.At = new(ShelfStep * (i - 1), 0);
            Trophymini_P.Add(trophy);
        }
    }

    public void deleteMiniTrophy() => Trophymini_P.Clear();

    public void Btn_Cafeteria()
    {
        audio_controll.btn_1();
        Places.EnterCafeteria();
    }
}
