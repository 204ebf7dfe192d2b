namespace Lumora;

/// <summary>Drinks give back strength: one for the selected idol, or enough for everybody.</summary>
public partial class Main_controll
{
    /// <summary>What each level of the drink costs.</summary>
    const long DrinkPrice = 5000;

    /// <summary>The name of the panel in which the manager warns of tired members.</summary>
    const string TirednessWarning = "No_HP";

    /// <summary>Who was tapped last.</summary>
    public static string SelectHPIdol_N = "";

    /// <summary>What a drink for everybody costs.</summary>
    public static long AllHP_Price;

    /// <summary>What all of them lack together.</summary>
    public static float LackAllHP;

    /// <summary>The button for one drink.</summary>
    Node? HPBtn_obj,
        HpItemImg,
        HpPlus_t,
        bever_price_text;

    /// <summary>The button for everybody.</summary>
    Node? All_HPBtn_obj,
        AllHPItemImg,
        AllHpPlus_t;

    long bever_price;

    /// <summary>The members of the group, and the guest who may stay with them.</summary>
    static IEnumerable<Character> Thirsty =>
        Roster.SpecialIdol is { } guest ? Group.Current.Members.Append(guest) : Group.Current.Members;

    // ---------------------------------------------------------------- the buttons

    /// <summary>Price, effect and picture follow the level of the drink, which the shop raises.</summary>
    public void SetImgHPBtn()
    {
        bever_price = Drink.Level * DrinkPrice;
        shop_controll.beverage_lv_hp = Drink.HP;

        bever_price_text?.Text = $"{bever_price:n0}";
        HpPlus_t?.Text = $"HP +{shop_controll.beverage_lv_hp:n0}";
        if (Drink.Level > Drink.TopLevel)
            return;

        HpItemImg?.Sprite = Drink.Picture;
        AllHPItemImg?.Sprite = Drink.Picture;
    }

    /// <summary>Offers drinks for the idol that was tapped.</summary>
    public void SetHPBtn()
    {
        HPBtn_obj?.Active = true;
        All_HPBtn_obj?.Active = false;
        if (!Select_IdolInOffice.AllHP_b)
            return;

        SetAll_Hp_Living_t();
        All_HPBtn_obj?.Active = AllHP_Price > 0;
    }

    public void SetFalseHPBtn()
    {
        HPBtn_obj?.Active = false;
        All_HPBtn_obj?.Active = false;
    }

    /// <summary>A round costs as much as the whole drinks of the first level that it replaces.</summary>
    public static void PriceRound(IEnumerable<Character> idols)
    {
        LackAllHP = idols.Aggregate(0f, (sum, idol) => sum + idol.MissingHP);
        AllHP_Price = (int)(LackAllHP / Drink.HPPerLevel) * DrinkPrice;
    }

    public void SetAll_Hp_Living_t()
    {
        ShowRoundPrice();
        if (AllHP_Price < 1)
            SetFalseHPBtn();
    }

    void ShowRoundPrice()
    {
        PriceRound(Thirsty);
        AllHpPlus_t?.Text = $"{AllHP_Price:n0}";
        AllHpPlus_t?.TextColour = Styles.Colour(Money_controll.living < AllHP_Price ? "bad" : "ink");
    }

    // ---------------------------------------------------------------- drinking

    public void HPBtn()
    {
        if (Tutorial_controll.AtStep(GuideStep.Drink))
            Tutorial_controll.Advance();

        training_controll.HP_Btn_dontselect();
        if (Money_controll.living < bever_price)
        {
            Tell(NotEnoughMoneyRow);
            return;
        }

        if (Character.Parse(SelectHPIdol_N) is not { MissingHP: > 0 } idol)
        {
            Tell(HPIsFullRow);
            SetFalseHPBtn();
            return;
        }

        PayForDrinks(bever_price);
        idol.HP = MathF.Min(idol.MaxHP, idol.HP + shop_controll.beverage_lv_hp);
        ShowRoundPrice();
        ShowDrink(idol);
    }

    static void ShowDrink(Character idol)
    {
        if (setIdolsinOffice.OnView?.FigureOf(idol) is not { } figure)
            return;

        PlusTrainPoint.PlusPoint_HP = shop_controll.beverage_lv_hp;
        figure.SetHPText();
        figure.SettingHPrefs();
    }

    public void All_HPBtn()
    {
        if (Tutorial_controll.Runs)
            return;

        training_controll.HP_Btn_dontselect();
        SetAll_Hp_Living_t();
        if (Money_controll.living < AllHP_Price)
        {
            RefuseRound();
            return;
        }

        PayForDrinks(AllHP_Price);
        foreach (var idol in Thirsty)
            idol.HP = idol.MaxHP;

        foreach (var figure in setIdolsinOffice.OnView?.Figures ?? [])
        {
            figure.FullPlusPrefab();
            figure.SettingHPrefs();
        }

        SetFalseHPBtn();
    }

    /// <summary>The manager's warning would cover the short message, so there the purse tells it.</summary>
    void RefuseRound()
    {
        if (Scene.Find(TirednessWarning) != null)
            Scene.Find<Money_controll>("Money_panel")?.set_dont_money_true();
        else
            Tell(NotEnoughMoneyRow);
    }

    static void PayForDrinks(long price) => new Price(Currency.Money, price).Pay();

    // ---------------------------------------------------------------- the idols' figures

    /// <summary>No idol is picked any more, and the buttons for it go.</summary>
    public static void SetFalse_Train_Btn()
    {
        Deselect();
        _Main_controll2?.SetFalseHPBtn();
    }

    internal static void Deselect()
    {
        Select_IdolInOffice.Me_Selected = false;
        Train_Btn.DestroyBtns();
        training_controll.SetFalseTeacherImg();
        foreach (var figure in setIdolsinOffice.AllFigures)
            figure.Arrow.Active = false;
    }
}
