namespace Lumora;

/// <summary>The shop's panel: its six tabs, and what its closing brings up to date.</summary>
public partial class shop_controll : Component, IEndsWithGroup
{
    /// <summary>How far the loading bar is once the shop is ready.</summary>
    const int LoadingStep = 9;

    /// <summary>In the order of the tabs.</summary>
    enum Page
    {
        Fashion,
        Teachers,
        Food,
        Boosts,
        Studios,
        Estate,
    }

    /// <summary>The cards of the fashion page still turn.</summary>
    public bool ProductCloAnim;

    Node[] _tabs = [];
    Node[] _pages = [];
    Scroll[] Scrolls = [];

    /// <summary>The shop's step of the start. Its levels need no loading: they are read from the store.</summary>
    public static void playerpref_get_controll() => MainPlayerprefs.Gauge(LoadingStep);

    /// <summary>Stores every level, also those that have only been 1 by default.</summary>
    public static void playerpref_set_controll()
    {
        venT_lv = VanLevel;
        beverage_lv = Drink.Level;
        foreach (var studio in Studio.All)
            studio.Level = studio.Level;

        foreach (var studio in Studio.Lessons)
        {
            studio.TeacherLevel = studio.TeacherLevel;
            studio.LessonPoints = studio.LessonPoints;
        }
    }

    protected override void FirstFrame()
    {
        Panels.Enter(Node, btn_exit, holds: true);
        audio_controll.shop_song();
        ProductCloAnim = true;
        food_shop_controll();
        Refresh();

        foreach (var list in Scrolls.Append(Node.Find("Scroll_Fancy")?.Get<Scroll>()))
            list?.Enabled = !Tutorial_controll.Runs;

        if (office_controll.OnView == null)
            return;

        OfficeUpgrade_b = false;
        SetTraineeStop();
    }

    /// <summary>The cash shop above it has closed: what was taken there counts from now on.</summary>
    public void StartFromCashshop()
    {
        OfficeUpgrade_b = false;
        Refresh();
    }

    void Refresh()
    {
        playerpref_get_controll();
        ShowFood();
        job_offer_controll();
        buff_shop_controll();
        real_property_controll();
        ShowEstate();
        SetPriceText();
    }

    public static void SetTraineeStop() => office_controll.SetTraineeStop();

    // ---------------------------------------------------------------- tabs

    /// <summary>Once its cards have stopped, the page only comes back with a new shop.</summary>
    public void btn_fany_shop()
    {
        if (!TurnTo(Page.Fashion))
            return;

        SetPriceText();
        if (ProductCloAnim)
            return;

        Node.Remove();
        Main_controll.open_shop();
        Movement.SkipOpening(Main_controll._child!);
    }

    public void btn_job_offer()
    {
        if (TurnTo(Page.Teachers, GuideStep.TeachersTab))
            job_offer_controll();
    }

    public void btn_food_shop()
    {
        if (!TurnTo(Page.Food, GuideStep.FoodTab))
            return;

        food_shop_controll();
        FoodImage.Active = true;
    }

    public void btn_buff_shop()
    {
        if (TurnTo(Page.Boosts, GuideStep.BoostsTab))
            buff_shop_controll();
    }

    public void btn_real_propertyp()
    {
        if (TurnTo(Page.Studios, GuideStep.StudiosTab))
            ShowStudios();
    }

    public void btn_furniture_shop()
    {
        if (TurnTo(Page.Estate))
            furniture_controll();
    }

    /// <summary>False when the tutorial waits for something else.</summary>
    bool TurnTo(Page page, int? tutorialStep = null)
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs && TUTORIAL.Tuto_Step_N != tutorialStep)
            return false;

        Tutorial_controll.Advance();
        if (page != Page.Fashion && ProductCloAnim)
        {
            ProductAnimFalse();
            ProductCloAnim = false;
        }

        foreach (var (place, tab) in _tabs.Index())
        {
            tab.On = place == (int)page;
            _pages[place].Active = tab.On;
        }

        return true;
    }

    // ---------------------------------------------------------------- closing

    public void btn_exit()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.CloseShop))
            return;

        Tutorial_controll.Advance();
        RealExit();
    }

    /// <summary>The wardrobe, from which the player may have come, does not open again.</summary>
    void IEndsWithGroup.GroupEnds()
    {
        inventory_controll.inventory_N = 0;
        RealExit();
    }

    /// <summary>Everything that a purchase may have changed is shown anew.</summary>
    public void RealExit()
    {
        audio_controll.main_song();
        foreach (var figure in Places.OnView?.Below<Select_IdolInOffice>() ?? [])
            figure.HPSetting();

        var hub = Main_controll._Main_controll2!;
        hub.SetImgHPBtn();
        hub.SetInvenNotice();
        hub.RepeatCountFancyTime();

        office_controll.Building?.SetVen();
        Places.OnView?.Get<CAFETERIA>()?.SetVen();
        office_controll.OnView?.SetNewOfficeRooms();
        Places.Home?.idol_home_check();
        Places.Home?.SetInterior();

        Node.Remove();
        if (inventory_controll.inventory_N == 1)
            Main_controll.Open("Prefab/INVENTORY");
    }
}
