namespace Lumora;

/// <summary>The whole tutorial, block by block.</summary>
static class StepTable
{
    /// <summary>At the sports day the guide keeps off the lanes.</summary>
    const float OverTheStands = 1080;

    /// <summary>In the concert's plan it keeps off the members and the price.</summary>
    const float OverLockedVenues = -1050;

    /// <summary>In the album's wardrobe it keeps off the idols and their first clothes.</summary>
    const float UnderTheItems = -1335;

    /// <summary>In the monthly report it keeps off the button at the bottom.</summary>
    const float OverTheLastButton = -1395;

    /// <summary>When somebody moves in, the lobby in which the idols walk about is to be seen.</summary>
    const float UnderTheLobby = -700;

    /// <summary>So long there is time for a look before the guide speaks on.</summary>
    const float Glance = 1;
    const float Look = 3;

    /// <summary>What says where to tap in a show makes way for what is to be tapped.</summary>
    const float HandsFullSeconds = 7;

    public static IEnumerable<Step> All() =>
        [
            .. NamingSteps(),
            .. CastingSteps(),
            .. FirstGroupSteps(),
            .. TraineesSteps(),
            .. ShopSteps(),
            .. FirstAlbumSteps(),
            .. FirstMonthSteps(),
            .. SportsDaySteps(),
            .. AlbumSaleSteps(),
            .. FirstConcertSteps(),
            .. OfficeSteps(),
            .. FarewellSteps(),
        ];

    /// <summary>The agency gets its name.</summary>
    static Step[] NamingSteps() =>
        [new(GuideStep.Welcome, "Next"), new(GuideStep.AgencyName, "company_name MakeCompanyName_Btn")];

    /// <summary>Six trainees are cast.</summary>
    static Step[] CastingSteps() =>
        [
            new(GuideStep.Casting, "open_casting", "CASTING_btn"),
            new(GuideStep.InternetCasting, "InternetCasting", "CASTING_internetbtn"),
            new(GuideStep.Search, Bright: true),
            new(GuideStep.SixTrainees, "Exit_Btn", Bright: true, Slim: true, Height: GuideHeight.UnderCard),
        ];

    /// <summary>The first group, its fans and their light stick.</summary>
    static Step[] FirstGroupSteps() =>
        [
            new(GuideStep.Manage, "open_manage"),
            new(GuideStep.NewGroup, "FirstMake_btn(Clone)", Height: GuideHeight.UnderCard),
            new(GuideStep.GroupName, "SelectMIXGroup|SelectGirlGroup|SelectBoyGroup GroupName_t OK_Btn"),
            new(
                GuideStep.Debut,
                "Btn_Selected Btn_Selected Btn_Selected AtCompanyOK_Btn",
                Bright: true,
                Slim: true,
                Height: GuideHeight.OverStage
            ),
            new(
                GuideStep.FirstAccount,
                "Btn_nonSNS OK_Btn",
                Back: "Idol_Member/0|btn_idol_P",
                Passes: () => gacha_controll.GetSSRANK
            ),
            new(GuideStep.GroupTab, "btn_group_P", Prepare: () => Scene.Get<manage_Group>()?.SetSNS()),
            new(
                GuideStep.FanClub,
                "ChangeFanClubName_Panel_3 NewText OK_ChangeName",
                "TUTO_editBtn",
                Back: "btn_group_P"
            ),
            new(
                GuideStep.LightStick,
                "LightStickBtn btn_ok",
                "TUTO_editBtn",
                Back: "btn_group_P",
                Bright: true,
                Height: GuideHeight.High
            ),
        ];

    /// <summary>Of the other trainees one leaves, one helps an idol, and one moves in with the group.</summary>
    static Step[] TraineesSteps() =>
        [
            new(GuideStep.TraineeTab, "btn_trainee_P"),
            new(GuideStep.FirstTrainee, "SelectBtn", Back: "btn_trainee_P"),
            new(GuideStep.Goodbye, "Expulsion_Notice OK_Btn", "TUTO_Expulsion_btn"),
            new(GuideStep.SecondTrainee, "SelectBtn", Back: "btn_trainee_P", After: "ReallyExpulsion(Clone)"),
            new(GuideStep.Transfer, "PlusAbilityBtn", "TUTO_PlusData_btn"),
            new(GuideStep.Receiver, "SelectIdol SelectBtn OK_Btn"),
            new(GuideStep.Transferring, Bright: true),
            new(GuideStep.ThirdTrainee, "SelectBtn", Back: "btn_trainee_P"),
            new(GuideStep.SpecialIdol, "Btn_SpecialIdol"),
            new(GuideStep.CloseManage, "btn_exit"),
            new(GuideStep.SpecialIdolMovesIn, Bright: true, Slim: true, Height: UnderTheLobby, Seconds: Look),
        ];

    /// <summary>Each page of the shop.</summary>
    static Step[] ShopSteps() =>
        [
            new(GuideStep.Shop, "open_shop_2"),
            new(GuideStep.FreeHair, "Hair_0"),
            new(GuideStep.FreeClothes, "Clo_0", After: "GACHA(Clone)"),
            new(GuideStep.ClothesDrawn, Bright: true, After: "GACHA(Clone)", Seconds: Glance),
            new(GuideStep.TeachersTab, "btn_job_offer"),
            new(GuideStep.Teachers, "btn_vocl_upgade btn_dance_upgade"),
            new(GuideStep.Van, "btn_ven_upgade"),
            new(GuideStep.FoodTab, "btn_food_shop"),
            new(GuideStep.FoodInSight, Bright: true, Seconds: Glance),
            new(GuideStep.Meal, "btn_COOL SelectMember OK_btn Exitbtn"),
            new(GuideStep.BetterDrink, "bever_upgrade"),
            new(GuideStep.BoostsTab, "btn_buff_shop"),
            new(GuideStep.StudiosTab, "btn_real_propertyp"),
            new(GuideStep.Studios, "btn_officeR_upgade btn_voclR_upgade btn_danceR_upgade", Height: GuideHeight.Low),
            new(GuideStep.CloseShop, "btn_exit"),
        ];

    /// <summary>The first album is made.</summary>
    static Step[] FirstAlbumSteps() =>
        [
            new(GuideStep.NewAlbum, "open_Producing2"),
            new(
                GuideStep.AlbumIdea,
                "open_title title_text btn_okey open_topic topic_select_0 btn_concept_COOL "
                    + "SeleceAllBtn|CheckIdol btn_next1_controll ignore_2",
                "TUTO_editBtn"
            ),
            new(GuideStep.AlbumCoaches, "SelectBtn SelectBtn btn_next2_controll"),
            new(GuideStep.AlbumWriters, "SelectBtn SelectBtn btn_next3_controll btn_okey"),
            new(
                GuideStep.Wardrobe,
                Bright: true,
                Height: UnderTheItems,
                Prepare: () => Scene.Get<Inventory>()?.SetNewNotices_Hair(),
                Seconds: Look
            ),
            new(
                GuideStep.ProduceAlbum,
                "btn_next4_controll",
                "TUTO_pro_next_albumstart",
                After: "pro_Inven_SelectIdol_panel"
            ),
        ];

    /// <summary>A month is planned and played.</summary>
    static Step[] FirstMonthSteps() =>
        [
            new(GuideStep.Schedule, "open_schedule2"),
            new(GuideStep.GroupJobs, "btn_choice btn_choice"),
            new(GuideStep.SoloTab, "btn_solo_controll"),
            new(GuideStep.SoloJobs, "btn_choice btn_choice", Passes: () => Week.FirstFree == null),
            new(GuideStep.StartMonth, "btn_go"),
            new(GuideStep.FirstWeek, Bright: true, Slim: true, Height: GuideHeight.Bottom, WordsFor: HandsFullSeconds),
            new(GuideStep.SecondWeek, Bright: true),
            new(GuideStep.ThirdWeek, Bright: true),
            new(GuideStep.FourthWeek, Bright: true),
            new(
                GuideStep.MonthlyReport,
                "btn_exitscheresult",
                "TUTO_manage_Exit",
                Slim: true,
                Height: OverTheLastButton
            ),
        ];

    /// <summary>The sports day.</summary>
    static Step[] SportsDaySteps() =>
        [
            new(GuideStep.Athlete, "btn_sport btn_athlete btn_go", Bright: true),
            new(GuideStep.SportsDay, Bright: true, Slim: true, Height: OverTheStands, WordsFor: HandsFullSeconds),
            new(GuideStep.SportsResult, "RewardPanelExitBtn", Bright: true),
        ];

    /// <summary>The album goes on sale. The concert's button folds the sale's bar, and so ends two steps.</summary>
    static Step[] AlbumSaleSteps() =>
        [
            new(GuideStep.FinishedAlbum, "open_Producing2"),
            new(GuideStep.Reviews, Bright: true, Height: GuideHeight.Top, Seconds: Look),
            new(
                GuideStep.ReleaseAlbum,
                "btn_exit notifi_exit",
                "TUTO_manage_Exit",
                Bright: true,
                Height: GuideHeight.Top
            ),
            new(GuideStep.PreOrders, Bright: true, Slim: true, Height: GuideHeight.Low),
            new(GuideStep.PreOrdersOver, Bright: true),
            new(GuideStep.AlbumSale, "album_sell_go"),
            new(GuideStep.FoldSale, "concert_open"),
        ];

    /// <summary>The first concert.</summary>
    static Step[] FirstConcertSteps() =>
        [
            new(GuideStep.Concert, "concert_open"),
            new(GuideStep.Singers, "AllBtn", Height: OverLockedVenues),
            new(GuideStep.SingersChosen, Bright: true, Seconds: Glance),
            new(GuideStep.TicketPrice, "btn_plus", Height: OverLockedVenues),
            new(GuideStep.Venue, "venue_1", Height: OverLockedVenues),
            new(
                GuideStep.StartTicketSale,
                "btn_next_go go_1 go_2",
                "TUTO_pro_next_start",
                Back: "AllBtn",
                Lacks: () => Concert.Singers.Count == 0,
                Height: OverLockedVenues
            ),
            new(GuideStep.TicketSale, Bright: true, Slim: true, Height: GuideHeight.Low),
            new(GuideStep.StartShow, "concert_go"),
            new(GuideStep.Show, Bright: true, Slim: true, Height: GuideHeight.Low, WordsFor: HandsFullSeconds),
            new(GuideStep.ConcertResult, "Btn_Exit_ClearRewardWineow exit"),
        ];

    /// <summary>A lesson and a drink in the office.</summary>
    static Step[] OfficeSteps() =>
        [
            new(GuideStep.Lesson, "Me_button Prac_Btn"),
            new(GuideStep.ThirstyIdol, "Me_button"),
            new(GuideStep.Drink, "HPBtn", Back: "Me_button"),
        ];

    /// <summary>The farewell and its present.</summary>
    static Step[] FarewellSteps() => [new(GuideStep.Farewell, "Next"), new(GuideStep.Last)];
}
