namespace Lumora;

/// <summary>A step of the tutorial. A later feature adds its block to the table below; missing numbers are passed.</summary>
/// <param name="Taps">
/// What the player taps, one thing after the other: the method it calls or its name, "a|b" being either of them. "Next" is the
/// button beside the line; without any the step goes on by itself.
/// </param>
/// <param name="Highlight">A template that lies over the first thing.</param>
/// <param name="Light">What else is bright.</param>
/// <param name="Back">The tab on which the things are, for who has wandered off.</param>
/// <param name="Bright">Nothing is dimmed.</param>
/// <param name="Slim">Only the words, since everything else is to be seen.</param>
/// <param name="Height">Where the guide rather stands.</param>
/// <param name="Passes">True: there is nothing to do.</param>
public sealed record Step(
    int Number,
    string Taps = "",
    string Highlight = "",
    string Light = "",
    string Back = "",
    bool Bright = false,
    bool Slim = false,
    float Height = -440,
    Func<bool>? Passes = null
)
{
    public const int Last = 113;

    public readonly string[][] Things =
    [
        .. Taps.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(t => t.Split('|')),
    ];
    public readonly string[] WayBack = Back == "" ? [] : [Back];
    public bool WaitsForNext => Taps == "Next";

    /// <summary>What the guide says.</summary>
    public string Row => $"{(Number == 0 ? 1098 : 1095 + Number)}";

    static readonly (string Needs, Step[] Steps)[] s_blocks =
    [
        // the agency gets its name
        (
            "Prefab/TUTORIAL",
            [new(0, "Next"), new(1, "company_name MakeCompanyName_Btn"), new(2, "Next", Light: "bbtn_money")]
        ),
        // six trainees
        (
            "Prefab/CASTING",
            [
                new(4, "open_casting", "CASTING_btn"),
                new(5, "InternetCasting", "CASTING_internetbtn"),
                new(6, Bright: true),
                new(7, "Exit_Btn", Bright: true, Slim: true, Height: -1135),
            ]
        ),
        // the first group, its fans and their light stick
        (
            "Prefab/TRAINEE_SELECT",
            [
                new(8, "open_manage"),
                new(9, "FirstMake_btn(Clone)"),
                new(10, "SelectMIXGroup|SelectGirlGroup|SelectBoyGroup GroupName_t OK_Btn"),
                new(11, "Btn_Selected Btn_Selected Btn_Selected AtCompanyOK_Btn", Bright: true),
                new(12, "Next", Bright: true, Height: -1500),
                new(14, "Btn_nonSNS OK_Btn", Back: "btn_idol_P", Passes: () => gacha_controll.GetSSRANK),
                new(15, "btn_group_P"),
                new(16, "ChangeFanClubName_Panel_3 NewText OK_ChangeName", "TUTO_editBtn", Back: "btn_group_P"),
                new(17, "LightStickBtn btn_ok", "TUTO_editBtn", Back: "btn_group_P", Bright: true, Height: 345),
            ]
        ),
        // the other trainees: one leaves, one helps an idol, one moves in
        (
            "Prefab/MANAGE/Trainee_window",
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
            ]
        ),
        // the end
        ("Prefab/TUTORIAL", [new(111, "Next"), new(Last)]),
    ];

    /// <summary>The steps of all features that are there.</summary>
    static readonly Dictionary<int, Step> s_steps = s_blocks
        .Where(b => Resources.Find(b.Needs, ".xml") != null)
        .SelectMany(b => b.Steps)
        .ToDictionary(s => s.Number);

    /// <summary>The step of this number, or the next one that has something to do.</summary>
    public static Step From(int number)
    {
        while (number < Last && (!s_steps.TryGetValue(number, out var step) || step.Passes?.Invoke() == true))
            number++;
        return s_steps[Math.Min(number, Last)];
    }
}
