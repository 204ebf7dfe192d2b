namespace Lumora;

/// <summary>
/// The wardrobe of the joint concert. It is shown and hidden, and dresses the act of the coming stage.
/// </summary>
public class Inventory_concert : Inventory
{
    const int StageConceptRow = 2449;
    const string DressRoomRow = "1733";

    Node inventory_text;

    /// <summary>1 to 5 is a group, 6 to 10 one of the units.</summary>
    static int Act => allcon_2.select_int.ElementAtOrDefault(allcon_2.stage_step - 1);

    /// <summary>Null when a unit is on.</summary>
    public static Group? GroupOnStage => Act <= Group.MostGroups ? new(Math.Max(0, Act - 1)) : null;

    public override IReadOnlyList<Character> Members => GroupOnStage?.Members ?? allcon_2.Performers;

    protected override bool LeadsToShop => false;

    /// <summary>It is set up at every showing instead.</summary>
    protected override void FirstFrame() { }

    protected override void Shown()
    {
        Panels.Enter(Node, Btn_CloseInventory);
        change_lang();
        SetUp();
    }

    /// <summary>The room can be entered before the concept of the next stage is drawn.</summary>
    public void change_lang()
    {
        var concept = allcon_2.concpet_stage.ElementAtOrDefault(allcon_2.stage_step - 1);
        if (string.IsNullOrEmpty(concept))
            inventory_text.Row = DressRoomRow;
        else
            inventory_text.Text = $"{text_controll.data[StageConceptRow]} : {concept}";
    }

    public void Btn_CloseInventory()
    {
        audio_controll.btn_1();
        Node.Active = false;
    }

    /// <summary>Here a value below 0 counts as it is.</summary>
    protected override long Counted(long value) => value;
}
