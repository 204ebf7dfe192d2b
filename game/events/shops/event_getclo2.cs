namespace Lumora;

/// <summary>The shop of the costume event: any hair or clothes there are, a few listed things, and a trainee.</summary>
public partial class event_getclo2 : Component
{
    const int HairPrice = 700;
    const int ClothesPrice = 500;
    const int ListedPrice = 500;
    const int SpecialPrice = 600;
    const int TraineePrice = 1000;
    const int VideoPoints = 10;

    const float CostumeSeconds = 2;

    /// <summary>The model wears one of the first so many of a concept.</summary>
    const int ModelledItems = 30;

    /// <summary>The number of the thing that was picked last.</summary>
    public static int selectedNumber;

    Node frame,
        getclo_int_Text,
        btn_haed,
        btn_clo,
        btn_trainee;
    Node[] itemsBtn = [],
        spitemsBtn = [];
    Node model,
        head,
        body,
        leg1,
        leg2;

    static int Points => evnet_getclo.evnet_getclo_int;

    protected override void FirstFrame()
    {
        event_getclo2_ = this;
        text_controll.CustomProcess_2();
        Panels.Enter(Node, _Exit);

        // The notice board places it off the middle.
        frame.At = -Node.At;

        ChooseTab(Girls);
        update_point();
        Every(CostumeSeconds, costume_change, first: 0);
    }

    public void update_point()
    {
        getclo_int_Text.Text = $"{Points}";
        btn_haed.CanTap = Points >= HairPrice;
        btn_clo.CanTap = Points >= ClothesPrice;
        btn_trainee.CanTap = Points >= TraineePrice;
        foreach (var button in itemsBtn)
            button.CanTap = Points >= ListedPrice;

        foreach (var button in spitemsBtn)
            button.CanTap = Points >= SpecialPrice;
    }

    public void costume_change()
    {
        var hairSex = DrawSex();
        var style = $"{Item.Code(Stat.Concepts.PickOne())}_{Dice.Int(0, ModelledItems)}";
        var clothes = $"Character/Idols/Idol_Clo/{DrawSex()}c_{style}";

        head.Sprite = $"Character/Idols/Idol_Hair/{hairSex}h_{style}_b";
        body.Sprite = clothes + "_a";
        leg1.Sprite = leg2.Sprite = clothes + "_d";
        Movement.Jump(model);
    }

    static string DrawSex() => Dice.Int(0, 2) == 0 ? Girls : Boys;

    // ---------------------------------------------------------------- buying

    /// <summary>A button that was lit may be too dear by now, so the balance is read again.</summary>
    static bool TryPay(int price)
    {
        if (Points < price)
            return false;

        evnet_getclo.AddPoints(-price);
        return true;
    }

    void Buy(Item item, int price)
    {
        if (!TryPay(price))
            return;

        if (item.Kind.IsForHead)
            ResultHair_N = item.Number;
        else
            ResultClo_N = item.Number;

        LastGift.Give(item);
        notification_controll.Show(Notice.NewItem, "Money_panel");
    }

    public void Btn_Buy_item()
    {
        audio_controll.btn_1();
        if (Touch.Last?.Above<HAIR_CLO_PAC_product>()?.Item is not { } item)
            return;

        selectedNumber = item.Number;
        Buy(item, ListedPrice);
    }

    public void Btn_Buy_Spitme()
    {
        audio_controll.btn_1();
        if (Touch.Last?.Above<EventProduct_Sphair>()?.Item is { } item)
            Buy(item, SpecialPrice);
    }

    /// <summary>Nobody is cast during the tutorial, and nothing is paid then.</summary>
    public void btn_get_trainee()
    {
        audio_controll.btn_1();
        if (!Roster.HasRoomFor(1))
            notification_controll.Show(Notice.RosterFull, "Money_panel");
        else if (!Tutorial_controll.Runs && TryPay(TraineePrice))
            CastingByAds();
    }

    public static void CastingByAds()
    {
        if (!Roster.HasRoomFor(1) || Tutorial_controll.Runs)
            return;

        gacha_controll.Cast(CastingMethod.FanCam);
        Main_controll.Open("Prefab/ResultCard_trainee", "Money_panel");
    }

    public void AdsButton() => UnityAds_controller.ShowAdsFor(AdReward.CostumePoints);

    /// <summary>Also when the shop has been closed meanwhile.</summary>
    public static void PlusSprouts() => evnet_getclo.AddPoints(VideoPoints);

    public void _Exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}

/// <summary>A window of that shop, which only hides.</summary>
public class event_getclo_select : Component
{
    protected override void Shown() => Panels.Enter(Node, _Exit);

    public void _Exit()
    {
        audio_controll.btn_1();
        Node.Active = false;
    }
}
