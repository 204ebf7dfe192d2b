namespace Lumora;

/// <summary>Every group's own calendar: months, years, birthdays, the weather, and what comes by in some months.</summary>
public partial class date_controll : Component, ISpeaks
{
    public static date_controll? date_Controll_;

    /// <summary>Date of the current group; 13 only until the next date_update.</summary>
    public static int month = 1,
        year;
    public static int ContractYear;

    /// <summary>1: the contract may end, 2: it has been renewed for this year.</summary>
    public static int ContractCheck = 1;

    /// <summary>0: weather is shown.</summary>
    public static int weather_on_off;

    /// <summary>1 when the merchant, or the sports day, has already been there in this month.</summary>
    public static int SanginApear,
        AkYukDaeApear;
    public static Node? date_text_2,
        snow_static;

    Node? date_text,
        award_Text,
        snow;

    static int Group => IdolGroup.NowGroup_N;

    /// <summary>Ids of the current group's members.</summary>
    static IEnumerable<string> Members =>
        Enumerable
            .Range(0, Store.Int("NumofIdols_" + Group))
            .Select(i => Store.Text($"Idol_Member_Numbers_{Group}_{i}"));

    protected override void Created()
    {
        date_text = Scene.Root.Find("date_text");
        award_Text = Scene.Root.Find("award_Text");
        snow = Scene.Root.Find("snow"); // they stand on the main screen
    }

    protected override void FirstFrame()
    {
        date_Controll_ = this;
        date_text_2 = date_text;
        snow_static = snow;
        setting_controll.lang_int = Store.Text("lang_int");
        weather_controll();
        date_update();
        change_lang();
    }

    public void change_lang()
    {
        if (award_Text != null)
            award_Text.Text = setting_controll.lang_int == "1" ? "시상식" : "AWARD";
    }

    /// <summary>December is the month of the awards.</summary>
    static void ShowAward()
    {
        if (Scene.Root.Find("award_icon") is { } icon)
            icon.Alpha = month == 12 ? 1 : 0;
    }

    // ---------------------------------------------------------------- weather

    public void weather_controll()
    {
        weather_on_off = Store.Int("weather_on_off");
        var snows = weather_on_off == 0 && month is 12 or 1 or 2;
        if (Scene.Find("OFFICE(Clone)") is { } office)
        {
            if (snows && office.Find("weather_img") is { } white)
                white.Sprite = $"Office/Images/office_bg_{office_controll.Office_N}_snow";
            Cover(office, snows);
        }
        if (Scene.Find("CAFETERIA(Clone)") is { } cafeteria)
            Cover(cafeteria, snows);
        if (snow != null)
            snow.Active = snows;
    }

    static void Cover(Node place, bool snows)
    {
        if (place.Find("weather_img") is { } white)
            white.Alpha = snows ? 1 : 0;
    }

    // ---------------------------------------------------------------- months and years

    /// <summary>Loads and shows the current group's date. Whoever ends a month adds one to it first; here the thirteenth becomes a new year.</summary>
    public static void date_update()
    {
        year = Store.Int("year_" + Group);
        month = Store.Int("month_" + Group, 1);
        ContractYear = Store.Int("ContractYear" + Group);
        ContractCheck = Store.Int("ContractCheck" + Group, 1);
        manage_company.Operate_month = Store.Int("Operate_month", 1);
        manage_company.Operate_year = Store.Int("Operate_year");
        if (manage_company.Operate_month >= 13)
        {
            Store.Set("Operate_year", ++manage_company.Operate_year);
            Store.Set("Operate_month", manage_company.Operate_month = 1);
        }
        if (month >= 13)
            NewYear();
        ShowDate();
        ShowAward();
        if (ContractYear > 4 && ContractCheck == 1)
            Scene.Find<date_controll>("Text_cont")?.Invoke_InstantReContract();
        Store.Set("ContractYear" + Group, ContractYear);
        Store.Set("year_" + Group, year);
        Store.Set("month_" + Group, month);
        SanginApear = Store.Int("SanginApear_" + Group);
        AkYukDaeApear = Store.Int("AkYukDaeApear_" + Group);
        if (month is 12 or 6 && SanginApear == 0)
            InstantSangin();
        if (month is 9 or 2 && AkYukDaeApear == 0)
            InstantAkYukDae();
        if (manage_company.Operate_month == 12)
            NewTopicOnce(10);
    }

    static void NewYear()
    {
        year++;
        ContractYear++;
        month = 1;
        if (ContractCheck == 2)
            Store.Set("ContractCheck" + Group, ContractCheck = 1);
        foreach (var id in Members)
            Store.Set("Me_Idol_PlusedAge_" + id, 0);
    }

    static void ShowDate()
    {
        if (date_text_2 == null)
            return;
        string years = year + text_controll.data[389],
            months = month + text_controll.data[390];
        if (setting_controll.lang_int is "1" or "4" or "5" or "6")
            date_text_2.Text = years + "," + months;
        else if (setting_controll.lang_int is "2" or "3" or "7" or "8" or "9")
            date_text_2.Text = months + "," + years;
    }

    /// <summary>Members born in this month grow a year older, once a year.</summary>
    public static void HappyBirthday()
    {
        year = Store.Int("year_" + Group);
        month = Store.Int("month_" + Group, 1);
        foreach (var id in Members)
        {
            if (
                Store.Text("Me_Idol_birthday_" + id).Split('/')[0] != month.ToString()
                || Store.Int("Me_Idol_PlusedAge_" + id) != 0
            )
                continue;
            var age = Store.Int("Me_Idol_age_" + id) + 1;
            Store.Set("Me_Idol_age_" + id, age);
            Store.Set("Me_Idol_PlusedAge_" + id, 1);
            Event.EventIdol_Number = int.Parse(id);
            Scene.Find<Event_controller>("Main_panel")?.EventFromBirthday();
            if (age == 20)
                NewTopicOnce(36);
        }
    }

    /// <summary>Announces a topic, unless the player has it already.</summary>
    public static void NewTopicOnce(int topic)
    {
        if (Store.Int("Topic_" + topic) != 0)
            return;
        Store.Set("Topic_" + topic, 1);
        NewTopic.NewTopic_N = topic;
        InstantNewTopic();
    }

    // ---------------------------------------------------------------- what the calendar opens

    /// <summary>The contract ends in a moment, once for however many callers.</summary>
    public void Invoke_InstantReContract()
    {
        Cancel(InstantReContract);
        After(.5f, InstantReContract);
    }

    public void InstantReContract()
    {
        if (!Panels.IsOpen("ENDING(Clone)"))
            Main_controll.Open("Prefab/ENDING", "Money_panel");
    }

    public static void InstantSangin() => Main_controll.Open("Prefab/RandomShop");

    public static void InstantAkYukDae() => Main_controll.Open("Prefab/AhYukDae_Select", "Money_panel");

    /// <summary>Announces the topic in NewTopic.NewTopic_N.</summary>
    public static void InstantNewTopic() => Main_controll.Open("Prefab/NewTopic", "Money_panel");
}
