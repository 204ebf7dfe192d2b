namespace Lumora;

/// <summary>How all tabs take money, and the window that asks before gems are spent.</summary>
public partial class shop_controll
{
    Node gem_confirm_window;
    Node gem_ware;
    Node gem_text;

    /// <summary>The window has a button for every offer, of which one is shown.</summary>
    Node[] btn_ok = [];

    public static void notifi_1() => notification_controll.Show(Notice.NotEnoughMoney);

    public static void notifi_2() => notification_controll.Show(Notice.NotEnoughGems);

    /// <summary>Takes the money, or tells that there is not enough.</summary>
    static bool TakeMoney(long amount) => new Price(Currency.Money, amount).TryPay();

    /// <summary>Opens the window with the button of this offer.</summary>
    public void AskForGems(int slot, int price, string picture = "ui/icon_fashion")
    {
        foreach (var (place, button) in btn_ok.Index())
            button?.Active = place == slot;

        gem_ware.Sprite = picture;
        ShowAskedThing(null);
        gem_text.Text = Stored.Write(price);
        gem_confirm_window.Active = true;
        Panels.Enter(gem_confirm_window, pre_btn_Hair_2_no);
    }

    public void CloseGemWindow()
    {
        gem_confirm_window.Active = false;
        pop_up_check = 0;
    }

    public void pre_btn_Hair_2_no()
    {
        audio_controll.btn_1();
        CloseGemWindow();
    }
}
