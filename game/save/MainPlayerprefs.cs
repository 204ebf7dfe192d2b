/*
 * Runs the start of the game when the component is created, in steps shown on a loading gauge.
 * Created opens the master data if it is needed, wipes the store for a new game, brings counters
 * of older stores up to date, and then has the other half of the class seed the store and fill the
 * arrays. The order matters: opening comes before wiping, and counters before seeding. If opening
 * fails, Stop replaces the scene with a notice.
 */
using System.Globalization;

namespace Lumora;

/// <summary>Boots the game: a new one, or the one that the store remembers.</summary>
public partial class MainPlayerprefs : Component
{
    /// <summary>How far the start has come, 0 to 100.</summary>
    public static float LoadingGage;
    public static int DontEncry;
    static readonly string[] s_lessons =
    [
        "PracTrain_time",
        "RecoTrain_time",
        "VeraTrain_time",
        "ActTrain_time",
        "WriteTrain_time",
        "CompTrain_time",
    ];

    public xmlcont _xmlcont;
    public Node? loading_t;

    /// <summary>Shows the gauge's number and the device's language.</summary>
    public static void SettingLoadingBAR()
    {
        // The two-letter name drops the region, so on a pt-BR device at 5 the label reads "5%
        // Portuguese". Without a label nothing is shown.
        var culture = Device.Now.Culture;
        if (Scene.Find<MainPlayerprefs>("Main_panel")?.loading_t is { } label)
            label.Text =
                $"{LoadingGage.ToString(culture)}% {CultureInfo.GetCultureInfo(culture.TwoLetterISOLanguageName).EnglishName}";
    }

    public static void Gauge(float value)
    {
        LoadingGage = value;
        SettingLoadingBAR();
    }

    protected override void Created()
    {
        Move_notifi.NowPLACE = 0;
        Gauge(0);
        _xmlcont = Node.Get<xmlcont>() ?? Node.Add<xmlcont>();
        _xmlcont.SaveText = loading_t;
        Gauge(1);
        var begins = Tutorial_controll.Runs;
        // Open is called only for a new game, an unknown store or names still to be renewed;
        // otherwise the store is enough. It stands before Wipe so that a failure leaves the
        // player's data in place.
        if ((begins || !_xmlcont.IsKnown || SetNewNames == 0) && !_xmlcont.Open())
        {
            Stop();
            return;
        }
        if (begins)
            Wipe();
        Store.Set("DontEncry", DontEncry = 1);
        Gauge(2);
        text_controll.SetLang_Int();

        Trainee_select.MadeFirstGroup = Store.Int("MadeFirstGroup");
        // Gives the four starting topics: each is marked as owned under its own number and listed
        // by position, so topic 18 sets Topic_18 to 1 and TopicList_1 to 18.
        if (Store.Int("ALLTOPICCPN_") == 0)
            foreach (var (i, topic) in new[] { 0, 18, 29, 30 }.Index())
            {
                Store.Set("Topic_" + topic, 1);
                Store.Set("TopicList_" + i, topic);
            }
        Inventory.NumofSpHair = Store.Int("NumofSpHair");
        Inventory.NumofSpClo = Store.Int("NumofSpClo");
        if (!begins) // a store that is older than its counters knows so many already
        {
            // Must run before the seeding below, which would otherwise take a counter of 0 to mean
            // that nothing is known. A value stored for number 0 shows that the store was filled
            // before.
            if (Store.Int("SavedNumof_Trainee") == 0 && Store.Has("BCD_N_0_sing"))
                Store.Set("SavedNumof_Trainee", 146);
            foreach (var c in Catalogue.All)
                if (Store.Int(c.Counter) == 0 && Store.Has(c.Base + "0_cool"))
                    Store.Set(c.Counter, c.Old);
        }
        Gauge(3);
        SetCharactersBasicData();
        if (begins)
        {
            // Wipe has removed the stored times, so a new game writes them first; a remembered
            // game only loads them.
            Store.Set("concept_count", 4);
            SetGameDate();
        }
        else
        {
            GetGameDate();
            Gauge(4);
        }
        SetHairBasicData();
        SetCloBasicData();
        SetSpHairBasicData();
        SetSpCloBasicData();
        shop_controll.playerpref_get_controll();
        // The flag is set after the work, so a start that breaks off in between does it again next
        // time. The master data is open here, because a flag of 0 also makes Created call Open.
        if (SetNewNames == 0)
        {
            SetNewNames_BasicData();
            Store.Set("SetNewNames", 1);
        }
        Correct("Clo_N_295_CloID", "mc_s_38");
        Correct("Clo_N_310_CloID", "mc_s_39");
        // Done once per store, after the seeding so that these values win. The numbers follow
        // Stats.Concepts by position, and only the current values change, not the base ones under
        // BSAD_N_.
        if (Store.Int("ErrorSpClo") == 0)
        {
            foreach (var (n, values) in new[] { (17, "0 20 10 0"), (18, "10 0 20 0"), (19, "10 0 0 20") })
            foreach (var (i, value) in values.Split(' ').Index())
                Store.Set($"SClo_N_{n}_{Stats.Concepts[i]}", value);
            Store.Set("ErrorSpClo", 1);
        }
        _xmlcont.Close();
    }

    /// <summary>Without its master data the game cannot go on. The player's store is as it was.</summary>
    static void Stop() =>
        Scene.Later(() =>
        {
            // The old children are switched off first; the notice is placed afterwards and so
            // stays active.
            foreach (var n in Scene.Root.Children)
                n.Active = false;
            Templates.Place("Prefab/NO_MASTER", Scene.Root);
        });

    /// <summary>
    /// Writes only when the stored text differs, so repeated starts cause no needless changes.
    /// </summary>
    static void Correct(string key, string value)
    {
        if (Store.Text(key) != value)
            Store.Set(key, value);
    }

    /// <summary>A new game forgets everything but the buffs that were paid for.</summary>
    static void Wipe()
    {
        shop_controll.BUFF_EXP = Store.Int("BUFF_EXP");
        shop_controll.BUFF_PROFIT = Store.Int("BUFF_PROFIT");
        shop_controll.BUFF_SPEED = Store.Int("BUFF_SPEED");
        shop_controll.BUFF_AUTO = Store.Int("BUFF_AUTO");
        shop_controll.BUFF_HP = Store.Int("BUFF_HP");
        shop_controll.BUFF_AD = Store.Int("BUFF_AD");
        // The spread runs the filter at once. It has to finish before DeleteAll, after which no
        // buff would be found.
        string[] kept =
        [
            .. new[] { "BUFF_AUTO", "BUFF_EXP", "BUFF_PROFIT", "BUFF_SPEED", "BUFF_AD" }.Where(b => Store.Int(b) == 1),
        ];
        Store.DeleteAll();
        foreach (var buff in kept)
            Store.Set(buff, 1);
    }

    /// <summary>How long lessons and home actions take in a new game.</summary>
    public static void SetGameDate()
    {
        // Stores the full times; GetGameDate shortens them only in memory.
        foreach (var lesson in s_lessons)
            Store.Set(lesson, 5f);
        Store.Set("ActTime", 10f);
        GetGameDate();
    }

    /// <summary>Loads these times, shortened by the speed factor.</summary>
    public static void GetGameDate()
    {
        // The buff has to be loaded and checked before Time uses the speed factor.
        shop_controll.BUFF_SPEED = Store.Int("BUFF_SPEED");
        schedule_controll.buff_check();
        float Time(string key, float other = 0)
        {
            var v = Store.Float(key, other);
            // With a factor of 0.2, a stored 5 becomes 4. The store keeps 5, so repeated calls do
            // not shorten it further.
            return v - v * schedule_controll.speed_buff_f;
        }
        training_controll.PracTrain_time = Time("PracTrain_time");
        training_controll.RecoTrain_time = Time("RecoTrain_time");
        training_controll.VeraTrain_time = Time("VeraTrain_time");
        training_controll.ActTrain_time = Time("ActTrain_time");
        training_controll.WriteTrain_time = Time("WriteTrain_time");
        training_controll.CompTrain_time = Time("CompTrain_time");
        // Falls back to 10 when the store has no value, while the lessons fall back to 0.
        IDOLHOME.ActTime = Time("ActTime", 10);
    }
}

/// <summary>Says that the game has to be installed again.</summary>
public class NoMaster : Component
{
    void Quit() => Device.Now.Quit();
}
