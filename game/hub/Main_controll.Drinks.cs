namespace Lumora;

/// <summary>Drinks give back strength: one for the selected idol, or enough for everybody. And the short messages of the main screen.</summary>
public partial class Main_controll
{
    /// <summary>Who was tapped last.</summary>
    public static string SelectHPIdol_N = "";

    /// <summary>What a drink for everybody costs, and what all of them lack together.</summary>
    public static long AllHP_Price;
    public static float LackAllHP;

    Node? HPBtn_obj,
        All_HPBtn_obj,
        HpItemImg,
        AllHPItemImg,
        HpPlus_t,
        bever_price_text,
        AllHpPlus_t;
    long bever_price;

    /// <summary>The members of the group, and the guest who may stay with them.</summary>
    static IEnumerable<string> Thirsty =>
        Store.Int("SpecialIdol_Int") == 1 ? Members.Append(Store.Text("SpecialIdol_Numbers")) : Members;

    /// <summary>Price, effect and picture follow the level of the drink, which the shop raises.</summary>
    public void SetImgHPBtn()
    {
        var level = shop_controll.beverage_lv = Math.Max(1, Store.Int("beverage_lv", 1));
        bever_price = level * 5000L;
        shop_controll.beverage_lv_hp = level * 2;
        if (bever_price_text != null)
            bever_price_text.Text = $"{bever_price:n0}";
        if (HpPlus_t != null)
            HpPlus_t.Text = $"HP +{shop_controll.beverage_lv_hp:n0}";
        foreach (var picture in new[] { HpItemImg, AllHPItemImg })
            if (picture != null && level <= 50)
                picture.Sprite = "icon_" + (76 + Math.Min(9, level / 5));
    }

    /// <summary>Offers drinks for the idol that was tapped.</summary>
    public void SetHPBtn()
    {
        Show(HPBtn_obj, true);
        Show(All_HPBtn_obj, false);
        if (!Select_IdolInOffice.AllHP_b)
            return;
        SetAll_Hp_Living_t();
        Show(All_HPBtn_obj, AllHP_Price > 0);
    }

    public void SetFalseHPBtn()
    {
        Show(HPBtn_obj, false);
        Show(All_HPBtn_obj, false);
    }

    public void SetAll_Hp_Living_t()
    {
        LackAllHP = 0;
        foreach (var id in Thirsty)
            LackAllHP += MathF.Max(0, Store.Float("Me_Idol_HPmax_" + id) - Store.Float("Me_Idol_HP_" + id));
        AllHP_Price = (int)(LackAllHP * .5f) * 5000L;
        if (AllHpPlus_t != null)
        {
            AllHpPlus_t.Text = $"{AllHP_Price:n0}";
            AllHpPlus_t.TextColour = Money_controll.living < AllHP_Price ? Styles.Colour("bad") : Styles.Colour("ink");
        }
        if (AllHP_Price < 1)
            SetFalseHPBtn();
    }

    public void HPBtn()
    {
        if (Tutorial_controll.AtStep(110))
            NextStep();
        training_controll.HP_Btn_dontselect();
        float hp = Store.Float("Me_Idol_HP_" + SelectHPIdol_N),
            most = Store.Float("Me_Idol_HPmax_" + SelectHPIdol_N);
        if (Money_controll.living < bever_price)
        {
            Tell("100");
            return;
        }
        if (hp >= most)
        {
            Tell("415");
            SetFalseHPBtn();
            return;
        }
        Money_controll.living -= bever_price;
        Money_controll.G_controll();
        Store.Set("Me_Idol_HP_" + SelectHPIdol_N, MathF.Min(most, hp + shop_controll.beverage_lv_hp));
        if (All_HPBtn_obj is { Active: true })
            SetAll_Hp_Living_t(); // the others' drink is cheaper now
        if (
            Figures().FirstOrDefault(f => f.Node.Name.Split('/') is [_, _, var id, ..] && id == SelectHPIdol_N)
            is not { } idol
        )
            return;
        PlusTrainPoint.Icon_N = 0;
        PlusTrainPoint.PlusPoint_HP = shop_controll.beverage_lv_hp;
        Templates.Place("Prefab/PlusTrainPoint", idol.Node);
        idol.SettingHPrefs();
    }

    public void All_HPBtn()
    {
        if (Tutorial_controll.Runs)
            return;
        training_controll.HP_Btn_dontselect();
        SetAll_Hp_Living_t();
        if (Money_controll.living < AllHP_Price)
        {
            if (Scene.Find("No_HP") != null)
                Scene.Find<Money_controll>("Money_panel")?.set_dont_money_true();
            else
                Tell("100");
            return;
        }
        Money_controll.living -= AllHP_Price;
        Money_controll.G_controll();
        foreach (var id in Thirsty)
            Store.Set("Me_Idol_HP_" + id, Store.Float("Me_Idol_HPmax_" + id));
        foreach (var idol in Figures())
        {
            idol.FullPlusPrefab();
            idol.SettingHPrefs();
        }
        SetFalseHPBtn();
    }

    /// <summary>The idols in the office, or at home.</summary>
    static IEnumerable<Select_IdolInOffice> Figures()
    {
        var room =
            OFFICE_OBj is { Shown: true } ? Scene.Find("Idols_grp")
            : Scene.Find("IDOLHOME(Clone)") != null ? Scene.Find("HOMEIdols_grp")
            : null;
        return (room?.Children ?? [])
            .Where(i => i.Name != "PET")
            .Select(i => i.Get<Select_IdolInOffice>())
            .OfType<Select_IdolInOffice>()
            .ToArray();
    }

    // ---------------------------------------------------------------- short messages

    public void NotEnoughHP() => Tell("490");

    /// <summary>A line of words over the office, for a moment.</summary>
    void Tell(string row)
    {
        if (Notice_obj == null || Notice_t == null)
            return;
        Notice_obj.Active = true;
        Notice_obj.ToFront();
        Notice_t.Text = Texts.Get(row);
        Cancel(SetFalseNotice_t);
        After(1.2f, SetFalseNotice_t);
    }

    public void SetFalseNotice_t() => Show(Notice_obj, false);
}
