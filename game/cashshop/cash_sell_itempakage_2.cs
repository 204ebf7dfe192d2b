namespace Lumora;

/// <summary>The emeralds on the main screen, and the way to the shop that takes them.</summary>
public partial class cash_sell_itempakage_2 : Component
{
    Node? point_text,
        event_popup;

    protected override void FirstFrame()
    {
        x_mas_point_renew();
        if (event_popup != null)
            event_popup.Active = Store.Int("popup_int") == 0;
    }

    public void x_mas_point_renew()
    {
        var points = event_x_mas.x_mas_point = Store.Int("x_mas_point");
        while (event_x_mas.x_mas_point < 0)
            event_x_mas.x_mas_point += 50;
        if (event_x_mas.x_mas_point != points)
            Store.Set("x_mas_point", event_x_mas.x_mas_point);
        if (point_text != null)
            point_text.Text = $"{event_x_mas.x_mas_point:n0}";
    }

    public void btn()
    {
        audio_controll.btn_1();
        Store.Set("popup_int", 1);
        if (event_popup != null)
            event_popup.Active = false;
        Main_controll.Open("Prefab/HAIR_CLO_PAC_2", "Money_panel");
    }
}
