namespace Lumora;

/// <summary>The page of the buffs and the trees.</summary>
public partial class shop_controll
{
    const int BodyguardGems = 5000;

    /// <summary>Its button in the window that asks for gems.</summary>
    const int BodyguardSlot = 5;

    static readonly Price s_bodyguardPrice = new(Currency.Gems, BodyguardGems);

    /// <summary>The bodyguard's, and then those of the single packs.</summary>
    Node[] buff_btn = [];
    Node pac3_btn;
    Node all_btn;
    Node _bodyguardGem;

    Node info_window;
    Node info_text;
    Node info_icon;

    public void buff_shop_controll()
    {
        ShowBodyguard();

        Node[] buttons = [.. buff_btn.Skip(1), pac3_btn, all_btn];
        foreach (var (button, pack) in buttons.Zip(BoostPack.All))
            Storefront.ShowOn(button, pack.MayBeTaken, pack.IsOwned);

        ShowStarterPacks();
    }

    void ShowBodyguard()
    {
        var isOwned = Boost.Bodyguard.IsOwned;
        _bodyguardGem.Active = !isOwned;
        if (isOwned)
            Storefront.ShowOn(buff_btn[0], mayTake: false, isOwned);
    }

    // ---------------------------------------------------------------- what they do

    public void info_window_ads() => Explain("1440", "ui/boost_tips");

    public void info_window_auto() => Explain("1441", "ui/boost_auto");

    public void info_window_speed() => Explain("1442", "icon_89");

    public void info_window_exp() => Explain("1443", "icon_90");

    public void info_window_income() => Explain("1444", "icon_92");

    void Explain(string row, string icon)
    {
        info_text.Row = row;
        info_icon.Sprite = icon;
        info_window.Active = true;
        Panels.Enter(info_window, info_window_exit);
    }

    public void info_window_exit() => info_window.Active = false;

    // ---------------------------------------------------------------- taking them

    public void btn_buff_exp() => Take(BoostPack.Exp);

    public void btn_buff_profit() => Take(BoostPack.Profit);

    public void btn_buff_auto() => Take(BoostPack.Auto);

    public void btn_buff_speed()
    {
        if (Take(BoostPack.Speed))
            ShortenLessons();
    }

    public void btn_buff_AD()
    {
        if (Take(BoostPack.NoBanner))
            RemoveBanner();
    }

    public void btn_buff_3pac()
    {
        if (!Take(BoostPack.Three))
            return;

        Store.SaveSoon();
        schedule_controll.buff_check();
    }

    public void btn_buff_all()
    {
        if (!Take(BoostPack.Five))
            return;

        RemoveBanner();
        Scene.Find<concert_sell>("Concert_sell(Clone)")?.btn_2();
    }

    public void btn_apple_tree() => Plant(BoostPack.AppleTree);

    public void btn_em_tree() => Plant(BoostPack.EmeraldTree);

    void Plant(BoostPack tree)
    {
        if (Take(tree))
            office_controll.OnView?.CheckOfficeLevel();
    }

    bool Take(BoostPack pack)
    {
        audio_controll.btn_1();
        if (!pack.MayBeTaken)
            return false;

        Storefront.MarkTaken(pack.Name);
        foreach (var boost in pack.Boosts)
            boost.Grant();

        buff_shop_controll();
        Scene.Find<cash_sell_controll>("cash_sell(Clone)")?.buy_check();
        return true;
    }

    /// <summary>A boost that comes from outside the shop. It works at once.</summary>
    public static void Grant(Boost boost)
    {
        if (boost.IsOwned)
            return;

        boost.Grant();
        Scene.Get<cash_sell_controll>()?.buy_check();
        if (boost == Boost.Speed)
            ShortenLessons();

        if (boost == Boost.NoBanner)
            RemoveBanner();
    }

    static void ShortenLessons()
    {
        schedule_controll.buff_check();
        var rest = 1 - schedule_controll.speed_buff_f;
        training_controll.PracTrain_time *= rest;
        training_controll.RecoTrain_time *= rest;
        training_controll.VeraTrain_time *= rest;
        training_controll.ActTrain_time *= rest;
        training_controll.WriteTrain_time *= rest;
        training_controll.CompTrain_time *= rest;
    }

    static void RemoveBanner()
    {
        PlugIn_controller._PlugIn_controller?.Destroy_BannerAds();
        canvas_controll.canvas_Controll_?.ScreenSetting();
    }

    // ---------------------------------------------------------------- the bodyguard, who is paid in gems

    public void btn_buff_HP()
    {
        audio_controll.btn_1();
        if (s_bodyguardPrice.IsAffordable)
            AskForGems(BodyguardSlot, BodyguardGems, "ui/boost_hp");
        else
            notifi_2();
    }

    public void btn_buy_body()
    {
        if (!s_bodyguardPrice.TryPay())
            return;

        Boost.Bodyguard.Grant();
        buff_shop_controll();
        CloseGemWindow();
    }
}
