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
    static Step[] NamingSteps() => [new(0, "Next"), new(1, "company_name MakeCompanyName_Btn")];

    /// <summary>Six trainees are cast.</summary>
    static Step[] CastingSteps() =>
        [
            new(4, "open_casting", "CASTING_btn"),
            new(5, "InternetCasting", "CASTING_internetbtn"),
            new(6, Bright: true),
            new(7, "Exit_Btn", Bright: true, Slim: true, Height: GuideHeight.UnderCard),
        ];

    /// <summary>The first group, its fans and their light stick.</summary>
    static Step[] FirstGroupSteps() =>
        [
            new(8, "open_manage"),
            new(9, "FirstMake_btn(Clone)", Height: GuideHeight.UnderCard),
            new(10, "SelectMIXGroup|SelectGirlGroup|SelectBoyGroup GroupName_t OK_Btn"),
            new(
                11,
                "Btn_Selected Btn_Selected Btn_Selected AtCompanyOK_Btn",
                Bright: true,
                Slim: true,
                Height: GuideHeight.OverStage
            ),
            new(14, "Btn_nonSNS OK_Btn", Back: "Idol_Member/0|btn_idol_P", Passes: () => gacha_controll.GetSSRANK),
            new(15, "btn_group_P"),
            new(16, "ChangeFanClubName_Panel_3 NewText OK_ChangeName", "TUTO_editBtn"),
            new(17, "LightStickBtn btn_ok", "TUTO_editBtn", Bright: true, Height: GuideHeight.High),
        ];

    /// <summary>Of the other trainees one leaves, one helps an idol, and one moves in with the group.</summary>
    static Step[] TraineesSteps() =>
        [
            new(19, "btn_trainee_P"),
            new(20, "SelectBtn", Back: "btn_trainee_P"),
            new(21, "Expulsion_Notice OK_Btn", "TUTO_Expulsion_btn"),
            new(22, "SelectBtn", Back: "btn_trainee_P", After: "ReallyExpulsion(Clone)"),
            new(23, "PlusAbilityBtn", "TUTO_PlusData_btn"),
            new(24, "SelectIdol SelectBtn OK_Btn"),
            new(25, Bright: true),
            new(26, "SelectBtn", Back: "btn_trainee_P"),
            new(27, "Btn_SpecialIdol"),
            new(28, "btn_exit"),
            new(29, Bright: true, Seconds: Look),
        ];

    /// <summary>Each page of the shop.</summary>
    static Step[] ShopSteps() =>
        [
            new(30, "open_shop_2"),
            new(31, "Hair_0"),
            new(32, "Clo_0", After: "GACHA(Clone)"),
            new(33, Bright: true, After: "GACHA(Clone)", Seconds: Glance),
            new(34, "btn_job_offer"),
            new(36, "btn_vocl_upgade btn_dance_upgade"),
            new(37, "btn_ven_upgade"),
            new(38, "btn_food_shop"),
            new(39, Bright: true, Seconds: Glance),
            new(40, "btn_COOL SelectMember OK_btn Exitbtn"),
            new(41, "bever_upgrade"),
            new(43, "btn_buff_shop"),
            new(45, "btn_real_propertyp"),
            new(48, "btn_officeR_upgade btn_voclR_upgade btn_danceR_upgade", Height: GuideHeight.Low),
            new(49, "btn_exit"),
        ];

    /// <summary>The first album is made.</summary>
    static Step[] FirstAlbumSteps() =>
        [
            new(50, "open_Producing2"),
            new(
                51,
                "open_title title_text btn_okey open_topic topic_select_0 btn_concept_COOL "
                    + "SeleceAllBtn|CheckIdol btn_next1_controll ignore_2",
                "TUTO_editBtn"
            ),
            new(53, "SelectBtn SelectBtn btn_next2_controll"),
            new(54, "SelectBtn SelectBtn btn_next3_controll btn_okey"),
            new(
                56,
                Bright: true,
                Height: UnderTheItems,
                Prepare: () => Scene.Get<Inventory>()?.SetNewNotices_Hair(),
                Seconds: Look
            ),
            new(57, "btn_next4_controll", "TUTO_pro_next_albumstart", After: "pro_Inven_SelectIdol_panel"),
        ];

    /// <summary>A month is planned and played.</summary>
    static Step[] FirstMonthSteps() =>
        [
            new(58, "open_schedule2"),
            new(61, "btn_choice btn_choice"),
            new(62, "btn_solo_controll"),
            new(63, "btn_choice btn_choice", Passes: () => Week.FirstFree == null),
            new(64, "btn_go"),
            new(65, Bright: true, Slim: true, Height: GuideHeight.Bottom, WordsFor: HandsFullSeconds),
            new(66, Bright: true),
            new(67, Bright: true),
            new(68, Bright: true),
            new(69, "btn_exitscheresult", "TUTO_manage_Exit", Slim: true, Height: OverTheLastButton),
        ];

    /// <summary>The sports day.</summary>
    static Step[] SportsDaySteps() =>
        [
            new(70, "btn_sport btn_athlete btn_go", Bright: true),
            new(71, Bright: true, Slim: true, Height: OverTheStands, WordsFor: HandsFullSeconds),
            new(72, "RewardPanelExitBtn", Bright: true),
        ];

    /// <summary>The album goes on sale. The concert's button folds the sale's bar, and so ends two steps.</summary>
    static Step[] AlbumSaleSteps() =>
        [
            new(73, "open_Producing2"),
            new(75, Bright: true, Height: GuideHeight.Top, Seconds: Look),
            new(76, "btn_exit notifi_exit", "TUTO_manage_Exit", Bright: true, Height: GuideHeight.Top),
            new(77, Bright: true, Slim: true, Height: GuideHeight.Low),
            new(79, Bright: true),
            new(80, "album_sell_go"),
            new(86, "concert_open"),
        ];

    /// <summary>The first concert.</summary>
    static Step[] FirstConcertSteps() =>
        [
            new(87, "concert_open"),
            new(89, "AllBtn", Height: OverLockedVenues),
            new(90, Bright: true, Seconds: Glance),
            new(92, "btn_plus", Height: OverLockedVenues),
            new(93, "venue_1", Height: OverLockedVenues),
            new(
                94,
                "btn_next_go go_1 go_2",
                "TUTO_pro_next_start",
                Back: "AllBtn",
                Lacks: () => Concert.Singers.Count == 0,
                Height: OverLockedVenues
            ),
            new(95, Bright: true, Slim: true, Height: GuideHeight.Low),
            new(98, "concert_go"),
            new(99, Bright: true, Slim: true, Height: GuideHeight.Low, WordsFor: HandsFullSeconds),
            new(105, "Btn_Exit_ClearRewardWineow exit"),
        ];

    /// <summary>A lesson and a drink in the office.</summary>
    static Step[] OfficeSteps() =>
        [new(107, "Me_button Prac_Btn"), new(109, "Me_button"), new(110, "HPBtn", Back: "Me_button")];

    /// <summary>The farewell and its present.</summary>
    static Step[] FarewellSteps() => [new(111, "Next"), new(Step.Last)];
}
