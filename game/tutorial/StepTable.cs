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

    /// <summary>A, steps 0 to 3: the agency gets its name.</summary>
    static Step[] NamingSteps() =>
        [new(0, "Next"), new(1, "company_name MakeCompanyName_Btn"), new(2, "Next", Light: "bbtn_money")];

    /// <summary>B, steps 4 to 7: six trainees are cast.</summary>
    static Step[] CastingSteps() =>
        [
            new(4, "open_casting", "CASTING_btn"),
            new(5, "InternetCasting", "CASTING_internetbtn"),
            new(6, Bright: true),
            new(7, "Exit_Btn", Bright: true, Slim: true, Height: GuideHeight.UnderCard),
        ];

    /// <summary>C, steps 8 to 18: the first group, its fans and their light stick.</summary>
    static Step[] FirstGroupSteps() =>
        [
            new(8, "open_manage"),
            new(9, "FirstMake_btn(Clone)", Height: GuideHeight.UnderCard),
            new(10, "SelectMIXGroup|SelectGirlGroup|SelectBoyGroup GroupName_t OK_Btn"),
            new(11, "Btn_Selected Btn_Selected Btn_Selected AtCompanyOK_Btn", Bright: true),
            new(12, "Next", Bright: true, Height: GuideHeight.Low),
            new(14, "Btn_nonSNS OK_Btn", Back: "btn_idol_P", Passes: () => gacha_controll.GetSSRANK),
            new(15, "btn_group_P"),
            new(16, "ChangeFanClubName_Panel_3 NewText OK_ChangeName", "TUTO_editBtn", Back: "btn_group_P"),
            new(
                17,
                "LightStickBtn btn_ok",
                "TUTO_editBtn",
                Back: "btn_group_P",
                Bright: true,
                Height: GuideHeight.High
            ),
        ];

    /// <summary>D, steps 19 to 29: of the other trainees one leaves, one helps an idol, one moves in.</summary>
    static Step[] TraineesSteps() =>
        [
            new(19, "btn_trainee_P"),
            new(20, "SelectBtn", Back: "btn_trainee_P"),
            new(21, "Expulsion_Notice OK_Btn", "TUTO_Expulsion_btn"),
            new(22, "SelectBtn", Back: "btn_trainee_P"),
            new(23, "PlusAbilityBtn", "TUTO_PlusData_btn"),
            new(24, "SelectIdol SelectBtn OK_Btn"),
            new(25, Bright: true),
            new(26, "SelectBtn", Back: "btn_trainee_P"),
            new(27, "Btn_SpecialIdol"),
            new(28, "btn_exit"),
            new(29, "Next", Bright: true),
        ];

    /// <summary>E, steps 30 to 49: the shop.</summary>
    static Step[] ShopSteps() =>
        [
            new(31, "Hair_0"),
            new(32, "Clo_0", After: "GACHA(Clone)"),
            new(33, "Next", Bright: true, After: "GACHA(Clone)"),
            new(30, "open_shop_2"),
            new(34, "btn_job_offer"),
            new(36, "btn_vocl_upgade btn_dance_upgade"),
            new(37, "btn_ven_upgade"),
            new(38, "btn_food_shop"),
            new(40, "btn_COOL SelectMember OK_btn Exitbtn"),
            new(41, "bever_upgrade"),
            new(43, "btn_buff_shop"),
            new(44, "Next", Bright: true),
            new(45, "btn_real_propertyp"),
            new(48, "btn_officeR_upgade btn_voclR_upgade btn_danceR_upgade", Height: GuideHeight.Low),
            new(49, "btn_exit"),
        ];

    /// <summary>F, steps 50 to 57: the first album is made.</summary>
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
            new(55, "Next", Bright: true, Height: UnderTheItems),
            new(
                56,
                Bright: true,
                Height: UnderTheItems,
                Prepare: () => Scene.Get<Inventory>()?.SetNewNotices_Hair(),
                Seconds: 3
            ),
            new(57, "btn_next4_controll", "TUTO_pro_next_albumstart", After: "pro_Inven_SelectIdol_panel"),
        ];

    /// <summary>G, steps 58 to 69: a month is planned and played.</summary>
    static Step[] FirstMonthSteps() =>
        [
            new(58, "open_schedule2"),
            new(61, "btn_choice btn_choice"),
            new(62, "btn_solo_controll"),
            new(63, "btn_choice btn_choice", Passes: () => Week.FirstFree == null),
            new(64, "btn_go"),
            new(65, Bright: true, Slim: true, Height: GuideHeight.Bottom),
            new(66, Bright: true),
            new(67, Bright: true),
            new(68, Bright: true),
            new(69, "btn_exitscheresult", "TUTO_manage_Exit", Bright: true, Slim: true, Height: OverTheLastButton),
        ];

    /// <summary>H, steps 70 to 72: the sports day.</summary>
    static Step[] SportsDaySteps() =>
        [
            new(70, "btn_sport btn_athlete btn_go", Bright: true, Passes: () => !AhYukDae_Select.IsOpen),
            new(71, Bright: true, Slim: true, Height: OverTheStands, Passes: () => !AhYukDae.IsOn),
            new(72, "RewardPanelExitBtn", Bright: true, Passes: () => !AhYukDae.IsOn),
        ];

    /// <summary>I, steps 73 to 86: the album goes on sale.</summary>
    static Step[] AlbumSaleSteps()
    {
        Step[] steps =
        [
            new(73, "open_Producing2", Prepare: Main_controll.FinishProduction),
            new(74, "Next", Bright: true, Height: GuideHeight.Top),
            new(76, "btn_exit notifi_exit", Bright: true, Height: GuideHeight.Top),
            new(77, Bright: true, Slim: true, Height: GuideHeight.Low),
            new(80, "album_sell_go"),
            new(81, "Next", Bright: true),
            new(86, "btn_1|btn_2"),
        ];
        return [.. steps.Select(step => step with { Passes = () => Album.State == AlbumState.None })];
    }

    /// <summary>J, steps 87 to 105: the first concert.</summary>
    static Step[] FirstConcertSteps() =>
        [
            new(87, "concert_open"),
            new(88, "Next", Bright: true, Height: OverLockedVenues),
            new(89, "AllBtn", Height: OverLockedVenues),
            new(90, "Next", Bright: true, Height: OverLockedVenues),
            new(92, "btn_plus", Height: OverLockedVenues),
            new(93, "venue_1", Height: OverLockedVenues),
            new(94, "btn_next_go go_1 go_2", "TUTO_pro_next_start", Height: OverLockedVenues),
            new(95, Bright: true, Slim: true, Height: GuideHeight.Low),
            new(98, "concert_go"),
            new(99, Bright: true, Slim: true, Height: GuideHeight.Low),
            new(105, "Btn_Exit_ClearRewardWineow exit"),
        ];

    /// <summary>K, steps 106 to 110: a lesson and a drink in the office.</summary>
    static Step[] OfficeSteps() =>
        [
            new(106, "Next", Bright: true),
            new(107, "Me_button Prac_Btn"),
            new(108, "Next", Bright: true),
            new(109, "Me_button"),
            new(110, "HPBtn", Back: "Me_button"),
        ];

    /// <summary>L, steps 111 to 113: the farewell and its present.</summary>
    static Step[] FarewellSteps() => [new(111, "Next"), new(Step.Last)];
}
