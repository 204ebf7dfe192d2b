namespace Lumora;

/// <summary>Shows the ten new looks that the house gives once.</summary>
public class HAIR_CLO_PAC : Component
{
    const string GetRow = "fashion.package_get";

    Node get_btn;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, Exit, holds: true);
        ShowButton();
    }

    void ShowButton() => Storefront.ShowOn(get_btn, cash_sell_itempackage.Pack, GetRow);

    public void Take()
    {
        audio_controll.btn_1();
        cash_sell_itempackage.GetItemPackage();
        ShowButton();
        notification_controll.Show(Notice.NewItem, "Money_panel");
    }

    public void Exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
