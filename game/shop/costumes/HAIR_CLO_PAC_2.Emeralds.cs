namespace Lumora;

/// <summary>The window in which emeralds are had: one for a fortune, or a pack if the storefront allows it.</summary>
public partial class HAIR_CLO_PAC_2
{
    /// <summary>What the pig costume pack holds.</summary>
    const int PigClothes = 1137;
    const int PigHat = 95;
    const int PigEmeralds = 200;
    const int PigGems = 2022;

    static readonly Price s_oneEmerald = new(Currency.Money, 100_000_000_000_000_000);

    /// <summary>In the order of their buttons.</summary>
    static readonly Pack[] s_packs =
    [
        new("emeralds_10", Btn_GetEmerald_10),
        new("emeralds_50", Btn_GetEmerald_50),
        new("emeralds_100", Btn_GetEmerald_100),
        new("emeralds_210", Btn_GetEmerald_210),
        new("emeralds_350", Btn_GetEmerald_350),
        new("pig_costume", Btn_PigCostume),
    ];

    /// <summary>The special hair that is being given.</summary>
    public static int ResultSPHair_N;

    Node ex_window_obj;
    Node btn_ex;
    Node[] pack_buttons = [];

    /// <param name="Give">Checks no payment: only the storefront's yes may lead to it.</param>
    sealed record Pack(string Name, Action Give);

    public void ex_window_open()
    {
        ex_window_obj.Active = true;
        Panels.Enter(ex_window_obj, ex_window_close, holds: true);
        btn_ex.CanTap = s_oneEmerald.IsAffordable;

        foreach (var (pack, button) in s_packs.Zip(pack_buttons))
        {
            button.CanTap = Storefront.MayTake(pack.Name);
            button.Tapped = () => Take(pack);
        }
    }

    public void ex_window_close() => ex_window_obj.Active = false;

    public void btn_ex_()
    {
        if (!s_oneEmerald.IsAffordable)
            return;

        s_oneEmerald.Pay();
        Money_controll.GiveEmeralds(1);
        audio_controll.cha_ching();
        ex_window_open();
    }

    void Take(Pack pack)
    {
        if (!Storefront.MayTake(pack.Name))
            return;

        Storefront.MarkTaken(pack.Name);
        pack.Give();
        ex_window_open();
    }

    public static void Btn_GetEmerald_10() => AddEmerald(10);

    public static void Btn_GetEmerald_50() => AddEmerald(50);

    public static void Btn_GetEmerald_100() => AddEmerald(100);

    public static void Btn_GetEmerald_210() => AddEmerald(210);

    public static void Btn_GetEmerald_350() => AddEmerald(350);

    public static void AddEmerald(int amount)
    {
        audio_controll.btn_1();
        Money_controll.GiveEmeralds(amount);
        Store.SaveSoon();
    }

    public static void Btn_PigCostume()
    {
        SelectGenderItem = WomenTab;
        ResultClo_N = PigClothes;
        CheckClo();
        ResultSPHair_N = PigHat;
        CheckSPHair();

        AddEmerald(PigEmeralds);
        Money_controll.GiveGems(PigGems);
    }

    public static void CheckSPHair() =>
        RandomShop.GotoResultSHair = ItemGrant.GiveUncounted(Catalogue.SpHair[ResultSPHair_N], Gender);
}
