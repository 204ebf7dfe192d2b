using System.Globalization;

namespace Lumora;

/// <summary>Boots the game: a new one, or the one that the store remembers.</summary>
public partial class MainPlayerprefs : Component
{
    const string HomeActionKey = "ActTime";

    /// <summary>How long a lesson, and an action at home, take in a new game.</summary>
    public const float LessonSeconds = 5;
    public const float HomeActionSeconds = 10;

    /// <summary>What the gauge shows while each step runs.</summary>
    enum BootStep
    {
        Begin,
        Files,
        Language,
        People,
        Times,
        Hair,
        Clo,
        SpHair,
        SpClo,
    }

    public static readonly IReadOnlyList<string> LessonTimeKeys =
    [
        "PracTrain_time",
        "RecoTrain_time",
        "VeraTrain_time",
        "ActTrain_time",
        "WriteTrain_time",
        "CompTrain_time",
    ];

    /// <summary>The album topics that every agency knows.</summary>
    static readonly Topic[] s_firstTopics = [Topic.BigDreams, Topic.FirstLove, Topic.Flowers, Topic.Midnight];

    /// <summary>The buffs that were paid for, which a new game keeps.</summary>
    static readonly string[] s_lastingBuffs = ["BUFF_AUTO", "BUFF_EXP", "BUFF_PROFIT", "BUFF_SPEED", "BUFF_AD"];

    /// <summary>How far the start has come, 0 to 100.</summary>
    public static float LoadingGage;

    public xmlcont _xmlcont;
    public Node? loading_t;

    /// <summary>1 in every store that was started once: it and the save file hold plain text.</summary>
    public static int DontEncry
    {
        get => Store.Int("DontEncry");
        set => Store.Set("DontEncry", value);
    }

    // ---------------------------------------------------------------- the gauge

    /// <summary>Shows the gauge's number and the device's language.</summary>
    public static void SettingLoadingBAR()
    {
        if (Scene.Find<MainPlayerprefs>("Main_panel")?.loading_t is not { } label)
            return;

        var culture = Device.Now.Culture;
        var language = CultureInfo.GetCultureInfo(culture.TwoLetterISOLanguageName).EnglishName;
        label.Text = $"{LoadingGage.ToString(culture)}% {language}";
    }

    public static void Gauge(float value)
    {
        LoadingGage = value;
        SettingLoadingBAR();
    }

    static void Gauge(BootStep step) => Gauge((int)step);

    // ---------------------------------------------------------------- the start

    protected override void Created()
    {
        Move_notifi.NowPLACE = 0;
        Gauge(BootStep.Begin);
        _xmlcont = Node.Get<xmlcont>() ?? Node.Add<xmlcont>();
        _xmlcont.SaveText = loading_t;

        Gauge(BootStep.Files);
        var isNewGame = Tutorial_controll.Runs;
        var needsFiles = isNewGame || !_xmlcont.IsKnown || SetNewNames == 0;
        if (needsFiles && !_xmlcont.Open())
            Stop();
        else
            FillStore(isNewGame);
    }

    /// <summary>Gives the store what a new game needs, or what an old one lacks.</summary>
    void FillStore(bool isNewGame)
    {
        if (isNewGame)
            Wipe();

        DontEncry = 1;
        Gauge(BootStep.Language);
        text_controll.SetLang_Int();
        GiveFirstTopics();

        if (isNewGame)
            BeginGame();
        else
            ContinueGame();

        LoadCatalogues();
        shop_controll.playerpref_get_controll();
        CorrectMasterData();
        _xmlcont.Close();
    }

    /// <summary>Without its master data the game cannot go on. The player's store is as it was.</summary>
    static void Stop() =>
        Scene.Later(() =>
        {
            foreach (var screen in Scene.Root.Children)
                screen.Active = false;

            Templates.Place("Prefab/NO_MASTER", Scene.Root);
        });

    /// <summary>A new game forgets everything but the buffs that were paid for.</summary>
    static void Wipe()
    {
        var kept = s_lastingBuffs.Where(buff => Store.Int(buff) == 1).ToList();
        shop_controll.LastBodyguard = Boost.Bodyguard.Flag;
        Store.DeleteAll();
        foreach (var buff in kept)
            Store.Set(buff, 1);

        logo_controll.WhenEntered(() => shop_controll.LastBodyguard = null);
    }

    /// <summary>They head the list, unless a coupon has filled it with all topics in their own order.</summary>
    static void GiveFirstTopics()
    {
        if (Store.Int("ALLTOPICCPN_") != 0)
            return;

        foreach (var (place, topic) in s_firstTopics.Index())
            Topics.Put(place, topic);
    }

    void BeginGame()
    {
        Gauge(BootStep.People);
        SetCharactersBasicData();
        Topics.Count = s_firstTopics.Length;
        SetGameDate();
    }

    void ContinueGame()
    {
        Corrections.Counters();
        Gauge(BootStep.People);
        SetCharactersBasicData();
        GetGameDate();
        Gauge(BootStep.Times);
    }

    void LoadCatalogues()
    {
        SetHairBasicData();
        SetCloBasicData();
        SetSpHairBasicData();
        SetSpCloBasicData();
    }

    void CorrectMasterData()
    {
        if (SetNewNames == 0)
        {
            SetNewNames_BasicData();
            SetNewNames = 1;
        }

        Corrections.ClothesPictures();
        Corrections.SpecialClothes();
    }

    // ---------------------------------------------------------------- how long things take

    /// <summary>Stores the times of a new game's lessons and home actions.</summary>
    public static void SetGameDate()
    {
        foreach (var key in LessonTimeKeys)
            Store.Set(key, LessonSeconds);

        Store.Set(HomeActionKey, HomeActionSeconds);
        GetGameDate();
    }

    /// <summary>Loads these times, shortened by the speed factor.</summary>
    public static void GetGameDate()
    {
        LoadLessonTimes();
        IDOLHOME.ActTime = Shortened(HomeActionKey, HomeActionSeconds);
    }

    public static void LoadLessonTimes()
    {
        schedule_controll.LoadPlayCounts();
        schedule_controll.buff_check();

        training_controll.PracTrain_time = Shortened("PracTrain_time");
        training_controll.RecoTrain_time = Shortened("RecoTrain_time");
        training_controll.VeraTrain_time = Shortened("VeraTrain_time");
        training_controll.ActTrain_time = Shortened("ActTrain_time");
        training_controll.WriteTrain_time = Shortened("WriteTrain_time");
        training_controll.CompTrain_time = Shortened("CompTrain_time");
    }

    static float Shortened(string key, float missing = 0)
    {
        var seconds = Store.Float(key, missing);
        return seconds - seconds * schedule_controll.speed_buff_f;
    }
}
