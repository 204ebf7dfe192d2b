namespace Lumora;

/// <summary>Ten costumes, of which one hair or one outfit is free when the tab's wait is over.</summary>
public class EVENTHAIR_SELECT : Component
{
    public Node OkBtnT;

    Node OkBtnObj;

    static Item? Picked =>
        HAIR_CLO_PAC_product.Select_ItemType switch
        {
            1 or 3 => Catalogue.Hair[HAIR_CLO_PAC_product.SelectEventHair_N],
            2 or 4 => Catalogue.Clo[HAIR_CLO_PAC_product.SelectEventClo_N],
            _ => null,
        };

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, Exit_Btn);
        HAIR_CLO_PAC_product.Select_ItemType = 0;
        OkBtnObj.CanTap = Event_get_hair.BtnON;
    }

    public void OK_Btn()
    {
        if (!Event_get_hair.BtnON || Picked is not { } item)
            return;

        audio_controll.cha_ching();
        ItemGrant.GiveUncounted(item);
        Scene.Get<Event_get_hair>()?.GiftTaken();
        Node.Remove();
        notification_controll.Show(Notice.NewItem);
    }

    public void Exit_Btn()
    {
        audio_controll.btn_1();
        Node.Remove();
    }

    protected override void Removed()
    {
        if (Event_get_hair.EVENTHAIR_SELECT_ == this)
            Event_get_hair.EVENTHAIR_SELECT_ = null;
    }
}
