namespace Lumora;

/// <summary>The emeralds on the main screen, and the way to the shop that takes them.</summary>
public class cash_sell_itempakage_2 : Component
{
    /// <summary>A balance below zero gets back the price of a costume, as often as it takes.</summary>
    const int Refund = 50;

    Node? point_text,
        event_popup;

    static bool HasSeenShop
    {
        get => Store.Int("popup_int") != 0;
        set => Store.Set("popup_int", value ? 1 : 0);
    }

    protected override void FirstFrame()
    {
        x_mas_point_renew();
        event_popup?.Active = !HasSeenShop;
    }

    public void x_mas_point_renew()
    {
        while (event_x_mas.x_mas_point < 0)
            event_x_mas.x_mas_point += Refund;

        point_text?.Text = $"{event_x_mas.x_mas_point}";
    }

    public void btn()
    {
        audio_controll.btn_1();
        HasSeenShop = true;
        event_popup?.Active = false;
        Main_controll.Open("Prefab/HAIR_CLO_PAC_2", "Money_panel");
    }
}
