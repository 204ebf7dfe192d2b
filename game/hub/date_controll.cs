namespace Lumora;

/// <summary>Every group's own calendar: months, years, birthdays, the weather, and who comes by.</summary>
public partial class date_controll : Component, ISpeaks
{
    const int January = 1;
    const int February = 2;
    const int June = 6;
    const int September = 9;
    public const int December = 12;

    const int YearsOfContract = 5;

    /// <summary>The values of <see cref="ContractCheck"/>.</summary>
    public const int ContractMayEnd = 1;
    public const int ContractRenewed = 2;

    /// <summary>Seconds between the contract's last month and the screen that ends it.</summary>
    const float ContractEndDelay = .5f;

    const int AgeOfTopic = 20;
    const int YearRow = 389;
    const int MonthRow = 390;

    public static Node? date_text_2;

    /// <summary>They stand on the main screen.</summary>
    Node? date_text,
        award_Text;

    /// <summary>Of the current group; 13 only until the next <see cref="date_update"/>.</summary>
    public static int month
    {
        get => Group.Current.Month;
        set => Group.Current.Month = value;
    }

    public static int year
    {
        get => Group.Current.Year;
        set => Group.Current.Year = value;
    }

    public static int ContractYear
    {
        get => Group.Current.ContractYear;
        set => Group.Current.ContractYear = value;
    }

    /// <summary>Whether the contract may end, or has been renewed for this year.</summary>
    public static int ContractCheck
    {
        get => Group.Current[GroupKeys.ContractCheck];
        set => Group.Current[GroupKeys.ContractCheck] = value;
    }

    /// <summary>1 when the merchant has already been there in this month.</summary>
    public static int SanginApear
    {
        get => Group.Current[GroupKeys.MerchantCame];
        set => Group.Current[GroupKeys.MerchantCame] = value;
    }

    /// <summary>1 when the sports day has already been there in this month.</summary>
    public static int AkYukDaeApear
    {
        get => Group.Current[GroupKeys.SportsDayCame];
        set => Group.Current[GroupKeys.SportsDayCame] = value;
    }

    /// <summary>0: weather is shown.</summary>
    public static int weather_on_off
    {
        get => Store.Int("weather_on_off");
        set => Store.Set("weather_on_off", value);
    }

    protected override void Created()
    {
        date_text = Scene.Root.Find("date_text");
        award_Text = Scene.Root.Find("award_Text");
    }

    protected override void FirstFrame()
    {
        date_Controll_ = this;
        date_text_2 = date_text;

        AhYukDae.InviteAgain();
        weather_controll();
        date_update();
        change_lang();
    }

    public void change_lang() => award_Text?.Row = "hub.award";

    // ---------------------------------------------------------------- weather

    public void weather_controll() => ShowWeather();

    /// <summary>It is winter for the current group, and the player wants to see it.</summary>
    public static bool Snows => weather_on_off == 0 && month is December or January or February;

    /// <summary>Petals fall in spring only.</summary>
    static bool Blooms => month is > February and < June;

    /// <summary>Wherever the player is.</summary>
    public static void ShowWeather()
    {
        if (Snows && office_controll.OnView is { } office)
            office.Node.Find("weather_img")!.Sprite = $"Office/Images/office_bg_{office_controll.Office_N}_snow";

        if (Places.OnView is { } place)
            ShowWeatherIn(place);

        foreach (var outside in Scene.Root.Below<IHasWeather>())
            ShowWeatherIn(outside.Node);
    }

    /// <summary>Every place has its own snow, which lies and falls behind its rooms, and the petals of its spring.</summary>
    public static void ShowWeatherIn(Node place)
    {
        foreach (var node in place.Family())
        {
            if (node.Name == "weather_img")
                node.Alpha = Snows ? 1 : 0;
            else if (node.Name == "snow")
                node.Active = Snows;
            else if (node.Name == "blossom")
                node.Active = Blooms;
        }
    }

    // ---------------------------------------------------------------- months and years

    /// <summary>
    /// Shows the current group's date and opens what it brings. Whoever ends a month adds one to it first; here the
    /// thirteenth becomes a new year.
    /// </summary>
    public static void date_update()
    {
        TurnCompanyYear();
        if (month > December)
            TurnGroupYear();

        ShowDate();
        ShowAward();
        logo_controll.WhenEntered(OpenWhatIsDue);
    }

    static void TurnCompanyYear()
    {
        if (Company.Month <= December)
            return;

        Company.Year++;
        Company.Month = January;
    }

    static void TurnGroupYear()
    {
        year++;
        ContractYear++;
        month = January;
        if (ContractCheck == ContractRenewed)
            ContractCheck = ContractMayEnd;

        foreach (var member in Group.Current.Members)
            member.HasAgedThisYear = false;
    }

    /// <summary>The current group's date, like "4 mo,2 yr".</summary>
    public static string Today()
    {
        var years = year + text_controll.data[YearRow];
        var months = month + text_controll.data[MonthRow];
        return Language.Chosen.PutsYearFirst ? $"{years},{months}" : $"{months},{years}";
    }

    public static void Write(Node? label) => label?.Text = Today();

    static void ShowDate() => Write(date_text_2);

    /// <summary>December is the month of the awards.</summary>
    static void ShowAward() => Scene.Root.Find("award_icon")?.Alpha = month == December ? 1 : 0;

    static bool IsContractOver => ContractYear >= YearsOfContract && ContractCheck == ContractMayEnd;

    static void OpenWhatIsDue()
    {
        if (IsContractOver)
            Scene.Find<date_controll>("Text_cont")?.Invoke_InstantReContract();

        if (month is June or December && SanginApear == 0)
            InstantSangin();

        if (month is February or September && AkYukDaeApear == 0)
            InstantAkYukDae();

        if (Company.Month == December)
            NewTopic.Find(Topic.FirstSnow);
    }

    /// <summary>Members born in this month grow a year older, once a year.</summary>
    public static void HappyBirthday()
    {
        foreach (var member in Group.Current.Members)
        {
            if (member.HasBirthdayIn(month) && !member.HasAgedThisYear)
                Celebrate(member);
        }
    }

    static void Celebrate(Character member)
    {
        member.Age++;
        member.HasAgedThisYear = true;

        if (!Event_controller.NowEvent)
        {
            Event.EventIdol_Number = member.Id;
            Scene.Find<Event_controller>("Main_panel")?.EventFromBirthday();
        }

        if (member.Age == AgeOfTopic)
            NewTopic.Find(Topic.TurningTwenty);
    }

    // ---------------------------------------------------------------- what the calendar opens

    /// <summary>The contract ends in a moment, once for however many callers.</summary>
    public void Invoke_InstantReContract()
    {
        Event_controller.HoldForPanel(opensIn: ContractEndDelay);
        Cancel(InstantReContract);
        After(ContractEndDelay, InstantReContract);
    }

    /// <summary>Another group may be the current one by now.</summary>
    public void InstantReContract()
    {
        if (IsContractOver && !Panels.IsOpen("ENDING(Clone)"))
            OpenUndisturbed("Prefab/ENDING", "Money_panel");
    }

    /// <summary>The wandering merchant.</summary>
    public static void InstantSangin()
    {
        if (Scene.Find("RandomShop(Clone)") == null)
            OpenUndisturbed("Prefab/RandomShop", "Main_panel");
    }

    /// <summary>The invitation to the sports day.</summary>
    public static void InstantAkYukDae() => OpenUndisturbed("Prefab/AhYukDae_Select", "Money_panel");

    /// <summary>Announces the topic in NewTopic.NewTopic_N.</summary>
    public static void InstantNewTopic() => Main_controll.Open("Prefab/NewTopic", "Money_panel");

    /// <summary>A panel holds events back from its first frame on, but birthdays come before that.</summary>
    static void OpenUndisturbed(string path, string parent)
    {
        Event_controller.HoldForPanel();
        Main_controll.Open(path, parent);
    }
}
