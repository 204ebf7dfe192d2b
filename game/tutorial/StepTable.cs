namespace Lumora;

/// <summary>
/// The whole tutorial in the order in which it is told. The numbers say which button a step waits for; plays and panels
/// know them, so they stay whatever the order is.
/// </summary>
static class StepTable
{
    /// <summary>At the sports day the guide keeps off the lanes.</summary>
    const float OverTheStands = 1080;

    /// <summary>In the concert's plan it keeps off the members and the price.</summary>
    const float OverLockedVenues = -1050;

    /// <summary>In the monthly report it keeps off the button at the bottom.</summary>
    const float OverTheLastButton = -1395;

    /// <summary>The taps on whoever can be hired for the album.</summary>
    const string Coaches = "SelectBtn|SelectVocalT|SelectDanceT";
    const string Writers = "SelectBtn|SelectLyricT|SelectCompT";

    /// <summary>So long the fans are watched before the sale, and when it has begun.</summary>
    const float StreetSeconds = 5;
    const float SaleSeconds = 3;

    /// <summary>What says where to tap in a show makes way for what is to be tapped.</summary>
    const float HandsFullSeconds = 7;

    public static IEnumerable<Step> All() =>
        [
            .. NamingSteps(),
            .. CastingSteps(),
            .. FirstGroupSteps(),
            .. FirstMonthSteps(),
            .. SportsDaySteps(),
            .. FirstLookSteps(),
            .. FirstAlbumSteps(),
            .. PreOrderSteps(),
            .. AlbumSaleSteps(),
            .. FirstConcertSteps(),
            .. FarewellSteps(),
        ];

    /// <summary>The agency gets its name.</summary>
    static Step[] NamingSteps() => [new(0, "Next"), new(1, "MakeCompanyName_Btn")];

    /// <summary>Six trainees are cast.</summary>
    static Step[] CastingSteps() =>
        [
            new(4, "open_casting", "CASTING_btn"),
            new(5, "InternetCasting", "CASTING_internetbtn"),
            new(6, Bright: true),
            new(7, "Exit_Btn", Bright: true, Slim: true, Height: GuideHeight.UnderCard),
        ];

    /// <summary>Up to three of them become the first group.</summary>
    static Step[] FirstGroupSteps() =>
        [
            new(8, "open_manage"),
            new(9, "FirstMake_btn(Clone)", Height: GuideHeight.UnderCard),
            new(10, "SelectMIXGroup|SelectGirlGroup|SelectBoyGroup OK_Btn", Suits: GroupGuide.RecommendsKind),
            new(
                11,
                "Btn_Selected Btn_Selected Btn_Selected AtCompanyOK_Btn",
                Bright: true,
                Slim: true,
                Height: GuideHeight.OverStage,
                Suits: GroupGuide.RecommendsTrainee
            ),
            new(28, "btn_exit", Bright: true, Height: GuideHeight.Low),
        ];

    /// <summary>A month is planned and played.</summary>
    static Step[] FirstMonthSteps() =>
        [
            new(58, "open_schedule2"),
            new(61, "btn_choice btn_choice", Suits: GroupGuide.PaysBest),
            new(62, "btn_solo_controll"),
            new(63, "btn_choice btn_choice", Passes: () => Week.FirstFree == null, Suits: GroupGuide.PaysBest),
            new(64, "btn_go"),
            new(Step.FirstShow, Bright: true, Slim: true, Height: GuideHeight.Bottom, WordsFor: HandsFullSeconds),
            new(66, Bright: true),
            new(67, Bright: true),
            new(68, Bright: true),
            new(69, "btn_exitscheresult", "TUTO_manage_Exit", Bright: true, Slim: true, Height: OverTheLastButton),
        ];

    /// <summary>The sports day, which may be declined.</summary>
    static Step[] SportsDaySteps() =>
        [
            new(70, "btn_sport btn_athlete btn_go", Bright: true, Passes: () => !AhYukDae_Select.IsOpen, No: "ExitBtn"),
            new(
                71,
                Bright: true,
                Slim: true,
                Height: OverTheStands,
                Passes: () => !AhYukDae.IsOn,
                WordsFor: HandsFullSeconds
            ),
            new(72, "RewardPanelExitBtn", Bright: true, Passes: () => !AhYukDae.IsOn),
        ];

    /// <summary>The shop gives everybody something to wear for the album.</summary>
    static Step[] FirstLookSteps() =>
        [new(30, "open_shop_2"), new(31, "Hair_0"), new(49, "btn_exit", After: "GACHA(Clone)")];

    /// <summary>The first album is made, by whom the agency can pay.</summary>
    static Step[] FirstAlbumSteps() =>
        [
            new(50, "open_Producing2"),
            new(
                51,
                "open_title btn_okey open_topic topic_select_0 btn_concept_COOL SeleceAllBtn|CheckIdol "
                    + "btn_next1_controll ignore_2",
                "TUTO_editBtn",
                Suits: AlbumGuide.IsMissing
            ),
            new(53, $"{Coaches} {Coaches} btn_next2_controll", Suits: AlbumGuide.Recommends),
            new(54, $"{Writers} {Writers} btn_next3_controll btn_okey", Suits: AlbumGuide.Recommends),
            new(
                57,
                "btn_next4_controll",
                "TUTO_pro_next_albumstart",
                Bright: true,
                After: "pro_Inven_SelectIdol_panel"
            ),
        ];

    /// <summary>The album is released. While the fans line up, there is time for a lesson and a drink.</summary>
    static Step[] PreOrderSteps() =>
        [
            .. WhileThereIsAnAlbum(
                new(73, "open_Producing2", Prepare: Main_controll.FinishProduction),
                new(76, "btn_exit notifi_exit", Bright: true, Height: GuideHeight.Top)
            ),
            new(107, "Me_button Prac_Btn"),
            new(109, "Me_button", Suits: GroupGuide.IsThirsty, Passes: () => GroupGuide.NeedsNoDrinks),
            new(110, "HPBtn", Back: "Me_button", Passes: () => GroupGuide.NeedsNoDrinks),
        ];

    /// <summary>The street is full of fans, and the sale begins.</summary>
    static Step[] AlbumSaleSteps() =>
        WhileThereIsAnAlbum(
            new(
                78,
                Bright: true,
                Slim: true,
                Height: GuideHeight.Low,
                Prepare: () => album_sell_controll.ShowStreet(true),
                Passes: () => !album_sell_controll.TakesPreOrders,
                Seconds: StreetSeconds
            ),
            new(80, "album_sell_go", Bright: true, Height: GuideHeight.Low, Prepare: album_sell_controll.OpenTheDoors),
            new(81, Bright: true, Slim: true, Height: GuideHeight.Low, Seconds: SaleSeconds)
        );

    static Step[] WhileThereIsAnAlbum(params Step[] steps) =>
        [.. steps.Select(step => step with { Passes = () => Album.State == AlbumState.None || step.IsOver })];

    /// <summary>The first concert.</summary>
    static Step[] FirstConcertSteps() =>
        [
            new(87, "concert_open", Prepare: () => album_sell_controll.ShowStreet(false)),
            new(89, "AllBtn", Height: OverLockedVenues),
            new(93, "venue_1", Height: OverLockedVenues),
            new(
                94,
                "btn_next_go go_1 go_2",
                "TUTO_pro_next_start",
                Back: "AllBtn|venue_1",
                Height: OverLockedVenues,
                Suits: ConcertGuide.IsNext,
                No: "exit"
            ),
            new(95, Bright: true, Slim: true, Height: GuideHeight.Low),
            new(98, "concert_go"),
            new(99, Bright: true, Slim: true, Height: GuideHeight.Low, WordsFor: HandsFullSeconds),
            new(105, "Btn_Exit_ClearRewardWineow exit"),
        ];

    /// <summary>The farewell and its present. The idols leave the line at the top to the manager.</summary>
    static Step[] FarewellSteps() =>
        [
            new(Step.Farewell, "Next", Light: "banner", Prepare: () => Talkbox_controll.Bubble.FallSilent()),
            new(Step.Last),
        ];
}
