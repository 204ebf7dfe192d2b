namespace Lumora;

/// <summary>The emeralds on the main screen.</summary>
public partial class cash_sell_itempakage_2 : Component
{
    Node? point_text;

    public void x_mas_point_renew()
    {
        var points = event_x_mas.x_mas_point = Store.Int("x_mas_point");
        while (event_x_mas.x_mas_point < 0) event_x_mas.x_mas_point += 50;
        if (event_x_mas.x_mas_point != points) Store.Set("x_mas_point", event_x_mas.x_mas_point);
        if (point_text != null) point_text.Text = $"{event_x_mas.x_mas_point:n0}";
    }
}
