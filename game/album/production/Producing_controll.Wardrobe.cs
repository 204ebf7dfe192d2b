namespace Lumora;

/// <summary>The last step belongs to the wardrobe; the panel only lays its scores and buttons over it.</summary>
public partial class Producing_controll
{
    /// <summary>Title, scores and buttons, which stay through all steps.</summary>
    Node head_and_foot;

    Inventory Dressing => Members._Inventroy.Get<Inventory>()!;

    /// <summary>It shows the members who are ticked now.</summary>
    public void FillWardrobe()
    {
        btn_hair = Dressing.Node.Find("HairBtn")!;
        btn_clo = Dressing.Node.Find("CloBtn")!;
        btn_concept2 = [.. Stat.Concepts.Select(concept => Dressing.Node.Find(concept + "Btn")!)];

        var figures = Dressing.Node.Get<INVENTORY_Idol>()!;
        Inventory.Pro_SetPrevData();
        Dressing.Instantmembers();
        figures.DestoryProInvenIdol();
        figures.Pro_FindBestIdols();
    }

    /// <summary>In the wardrobe they lie beneath its window, which asks who is to wear something.</summary>
    void LayHeadAndFoot(bool inWardrobe)
    {
        var parent = inWardrobe ? Dressing.Node : Node;
        if (head_and_foot.Parent != parent)
            head_and_foot.MoveTo(parent, index: inWardrobe ? parent.Children.Count - 1 : -1);
    }
}
