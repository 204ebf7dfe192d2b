/*
 * Moves master data from the loaded XML into the store, and from the store into static arrays and
 * lists indexed by number. The Set methods seed or mend the store and then call their Get
 * counterparts, which only need the store and so also work when no XML is loaded. Counters such as
 * SavedNumof_Trainee tie the two halves together: they say from which number on seeds are needed,
 * and how long the arrays become. Seeds go through Add, which spares existing keys, while Correct
 * and Put replace what is there. Numbers are expected to run from 0 without gaps.
 */
using System.Globalization;

namespace Lumora;

/// <summary>The master data of people and things: into the store once, and from there into the arrays that everybody reads by number.</summary>
public partial class MainPlayerprefs
{
    /// <summary>What a character begins with, by id.</summary>
    public static long[] BCD_sing = [],
        BCD_dance = [],
        BCD_variety = [],
        BCD_act = [],
        BCD_write = [],
        BCD_comp = [],
        BCD_cool = [],
        BCD_cute = [],
        BCD_pretty = [],
        BCD_sexy = [],
        BCD_fan = [];
    public static int[] BCD_age = [];
    public static string[] BCD_Basic_Hair = [],
        BCD_Basic_Clo = [];

    /// <summary>Profiles by id. The Korean ones are always there, of the others those of the current language.</summary>
    public static string[] BCD_name_kr_str = [],
        BCD_StageName_str = [],
        BCD_home_kr = [],
        BCD_hobby_kr = [],
        BCD_speciality_kr = [],
        BCD_name_eng_str = [],
        BCD_EngStageName_str = [],
        BCD_home_eng = [],
        BCD_hobby_eng = [],
        BCD_speciality_eng = [],
        BCD_name_port_str = [],
        BCD_portStageName_str = [],
        BCD_home_port = [],
        BCD_hobby_port = [],
        BCD_speciality_port = [],
        BCD_name_jp_str = [],
        BCD_jpStageName_str = [],
        BCD_home_jp = [],
        BCD_hobby_jp = [],
        BCD_speciality_jp = [],
        BCD_name_ch_str = [],
        BCD_chStageName_str = [],
        BCD_home_ch = [],
        BCD_hobby_ch = [],
        BCD_speciality_ch = [],
        BCD_name_ch_b_str = [],
        BCD_ch_bStageName_str = [],
        BCD_home_ch_b = [],
        BCD_hobby_ch_b = [],
        BCD_speciality_ch_b = [],
        BCD_name_tl_str = [],
        BCD_tlStageName_str = [],
        BCD_home_tl = [],
        BCD_hobby_tl = [],
        BCD_speciality_tl = [];

    /// <summary>Base values of every hair, clothes, special hair and special clothes, by number.</summary>
    public static readonly List<int> BHD_cool = [],
        BHD_cute = [],
        BHD_pretty = [],
        BHD_sexy = [],
        BAD_cool = [],
        BAD_cute = [],
        BAD_pretty = [],
        BAD_sexy = [],
        BSHD_cool = [],
        BSHD_cute = [],
        BSHD_pretty = [],
        BSHD_sexy = [],
        BSAD_cool = [],
        BSAD_cute = [],
        BSAD_pretty = [],
        BSAD_sexy = [];
    /// <summary>
    /// Set from what Load returns, so each equals the length of its four lists.
    /// </summary>
    public static int NumOfAllHair,
        NumOfAllClo,
        NumOfAllSpHair,
        NumOfAllSpClo;

    /// <summary>
    /// 0 until the first start that has run SetNewNames_BasicData; a wiped store begins at 0 again.
    /// </summary>
    public int SetNewNames => Store.Int("SetNewNames");
    /// <summary>
    /// Both the count of known characters and the first number that still needs seeds: at 146, the
    /// numbers 0 to 145 are known.
    /// </summary>
    public int SavedNumof_Trainee => Store.Int("SavedNumof_Trainee");
    public int SavedNumof_Hair => Store.Int("SavedNumof_Hair");
    public int SavedNumof_Clo => Store.Int("SavedNumof_Clo");
    public int SavedNumof_SpHair => Store.Int("SavedNumof_SpHair");
    public int SavedNumof_SpClo => Store.Int("SavedNumof_SpClo");

    // ---------------------------------------------------------------- people

    /// <summary>Gives the store what it lacks about the characters, then fills the arrays.</summary>
    public void SetCharactersBasicData()
    {
        // Without a loaded save file there is nothing to seed from, and the arrays are filled from
        // what the store already has.
        if (xmlcont.xmlDoc != null)
        {
            _xmlcont.Load_trainee_Xml();
            var seeds = new Dictionary<string, object>(8000);
            foreach (var c in _xmlcont.nodes)
            {
                var n = Master.Whole(c, "Number");
                // These six names are written directly and so replace stored ones, while all other
                // words collected here pass through Add and only fill gaps.
                if (n is >= 146 and <= 151)
                    Store.Set($"BCD_N_{n}_name_tl", Master.Text(c, "tl_Name"));
                // Base and current values are gathered for new characters only. With a counter of
                // 146, number 145 is skipped and 146 is the first to be seeded.
                if (n >= SavedNumof_Trainee)
                    Master.Seeds(c, seeds);
                // Runs for known characters too, because a store filled in one language lacks the
                // profile keys of another.
                foreach (var p in Master.Spoken(setting_controll.lang_int))
                    Master.Words(c, p, seeds);
            }
            // Comes before the corrections, so that a birthday seeded just now is corrected as
            // well.
            Add(seeds);
            Correct("BCD_N_0_birthday", "8/26");
            // The current birthday is replaced only while it is the placeholder 0/0; any other
            // date stays.
            if (Store.Text("Me_Idol_birthday_0") == "0/0")
                Store.Set("Me_Idol_birthday_0", "8/26");
            // Must follow the seeding, which compares against the old count, and precede the
            // filling below, where Each takes the array length from it.
            Store.Set("SavedNumof_Trainee", _xmlcont.nodes.Count);
        }
        GetCharactersBasicData();
    }

    /// <summary>Stores what is not there yet: nothing that the player has changed is ever thrown back.</summary>
    static void Add(Dictionary<string, object> seeds)
    {
        // Checked key by key, so a character that has only some of its keys gets just the missing
        // ones.
        foreach (var (key, value) in seeds)
            if (!Store.Has(key))
                xmlcont.Put(key, value);
    }

    /// <summary>Fills the arrays from the store.</summary>
    public void GetCharactersBasicData()
    {
        // These names are forced on every fill, before the arrays are read, so they also win over
        // texts that SetNewNames_BasicData has just put in.
        Correct("BCD_N_3_name_kr", "이견우");
        Correct("BCD_N_3_stagename_kr", "견우");
        Correct("BCD_N_19_name_kr", "윤직녀");
        Correct("BCD_N_19_stagename_kr", "직녀");
        Correct("BCD_N_3_name_eng", "Romeo");
        Correct("BCD_N_3_stagename_eng", "Romeo");
        Correct("BCD_N_19_name_eng", "Juliet");
        Correct("BCD_N_19_stagename_eng", "Juliet");

        BCD_sing = Stat("sing");
        BCD_dance = Stat("dance");
        BCD_variety = Stat("variety");
        BCD_act = Stat("act");
        BCD_write = Stat("write");
        BCD_comp = Stat("comp");
        BCD_cool = Stat("cool");
        BCD_cute = Stat("cute");
        BCD_pretty = Stat("pretty");
        BCD_sexy = Stat("sexy");
        // Goes through a float because the text may have a decimal mark: "1200,5" becomes 1200.5
        // and is cut to 1200. Above 16,777,216 a float no longer holds every whole number, so
        // large counts may be rounded.
        BCD_fan = Each(n => (long)Master.Number(Store.Text($"BCD_N_{n}_fan")));
        BCD_age = Each(n => Store.Int($"BCD_N_{n}_age"));
        BCD_Basic_Hair = Each(n => Store.Text("BCD_N_Hair_" + n));
        BCD_Basic_Clo = Each(n => Store.Text("BCD_N_Clo_" + n));
        GetNationalInfo();
    }

    /// <summary>Once in every store: takes over Korean texts that an update of the game has mended.</summary>
    public void SetNewNames_BasicData()
    {
        _xmlcont.SaveNesNames();
        var words = new Dictionary<string, object>();
        foreach (var c in _xmlcont.nodes)
            Master.Words(c, Master.Korean, words);
        // Put is called without the check that Add makes, so the stored Korean texts are replaced.
        foreach (var (key, value) in words)
            xmlcont.Put(key, value);
        GetCharactersBasicData();
    }

    /// <summary>
    /// Asks for every number below the stored count, so the index in the result is the character's
    /// number. A count of 0 gives an empty array.
    /// </summary>
    static T[] Each<T>(Func<int, T> what)
    {
        var all = new T[Store.Int("SavedNumof_Trainee")];
        for (var n = 0; n < all.Length; n++)
            all[n] = what(n);
        return all;
    }

    /// <summary>
    /// Accepts whole numbers only: "120" gives 120, while an empty text, "12.5" or a value too
    /// large for a long gives 0.
    /// </summary>
    static long[] Stat(string stat) =>
        Each(n =>
            long.TryParse(
                Store.Text($"BCD_N_{n}_{stat}"),
                NumberStyles.Integer,
                CultureInfo.InvariantCulture,
                out var v
            )
                ? v
                : 0
        );

    /// <summary>After a change of the language: stores the profiles in the new one.</summary>
    public void SetNationalInfo()
    {
        // The save file may not be loaded when the language changes; it is loaded here if need be
        // and closed again at the end.
        if (xmlcont.xmlDoc == null)
            _xmlcont.LoadFile();
        _xmlcont.Load_trainee_Xml();
        var words = new Dictionary<string, object>();
        foreach (var c in _xmlcont.nodes)
        foreach (var p in Master.Spoken(setting_controll.lang_int))
            Master.Words(c, p, words);
        // Replaces stored texts, but leaves the arrays alone: they show the new language only
        // after GetNationalInfo.
        foreach (var (key, value) in words)
            xmlcont.Put(key, value);
        _xmlcont.Close();
    }

    /// <summary>One text of a character's profile in the current language.</summary>
    public static string Profile(int id, ProfileText text) =>
        Store.Text($"BCD_N_{id}{Master.Spoken(setting_controll.lang_int).Last().Ends[(int)text]}");

    /// <summary>Fills the arrays of the Korean profiles and of those in the current language.</summary>
    public static void GetNationalInfo()
    {
        // Korean comes first, then the profile whose Languages contains the current language. For
        // "2" or "8" that is the English one; for "1" there is only the Korean.
        foreach (var p in Master.Spoken(setting_controll.lang_int))
        {
            // The index follows the order of ProfileText: 0 is the name, 1 the stage name, 2 the
            // home town, 3 the hobby and 4 the speciality.
            string[] Texts(int i) => Each(n => Store.Text($"BCD_N_{n}{p.Ends[i]}"));
            var all = (Texts(0), Texts(1), Texts(2), Texts(3), Texts(4));
            // Compares the whole Languages text, so the English case is "28" and not a single
            // digit. A new entry in Master.Profiles needs its own case here, or its texts are read
            // and dropped.
            switch (p.Languages)
            {
                case "1":
                    (BCD_name_kr_str, BCD_StageName_str, BCD_home_kr, BCD_hobby_kr, BCD_speciality_kr) = all;
                    break;
                case "28":
                    (BCD_name_eng_str, BCD_EngStageName_str, BCD_home_eng, BCD_hobby_eng, BCD_speciality_eng) = all;
                    break;
                case "3":
                    (BCD_name_port_str, BCD_portStageName_str, BCD_home_port, BCD_hobby_port, BCD_speciality_port) =
                        all;
                    break;
                case "4":
                    (BCD_name_jp_str, BCD_jpStageName_str, BCD_home_jp, BCD_hobby_jp, BCD_speciality_jp) = all;
                    break;
                case "5":
                    (BCD_name_ch_str, BCD_chStageName_str, BCD_home_ch, BCD_hobby_ch, BCD_speciality_ch) = all;
                    break;
                case "6":
                    (BCD_name_ch_b_str, BCD_ch_bStageName_str, BCD_home_ch_b, BCD_hobby_ch_b, BCD_speciality_ch_b) =
                        all;
                    break;
                case "7":
                    (BCD_name_tl_str, BCD_tlStageName_str, BCD_home_tl, BCD_hobby_tl, BCD_speciality_tl) = all;
                    break;
            }
        }
    }

    // ---------------------------------------------------------------- things to wear

    public void SetHairBasicData()
    {
        Gauge(5);
        Seed(Catalogue.Hair, _xmlcont.Save_Hair_Xml);
        GetHairsBasicData();
    }

    public void SetCloBasicData()
    {
        // corrections of what older games were given
        Correct("Clo_N_245_CloID", "fc_s_31");
        // Moves the value from pretty to sexy in both base and current values. A current pretty of
        // "20" leaves sexy "20" and pretty "0", so the next start finds 0 and does nothing. It has
        // to happen before GetCloBasicData reads the base values.
        if (Store.Text("Clo_N_376_pretty", "0") is var value && Whole(value) >= 1)
            foreach (var kind in new[] { "BAD_N_", "Clo_N_" })
            {
                Store.Set(kind + "376_sexy", value);
                Store.Set(kind + "376_pretty", "0");
            }
        Gauge(6);
        Seed(Catalogue.Clo, _xmlcont.Save_Clo_Xml);
        GetCloBasicData();
    }

    public void SetSpHairBasicData()
    {
        Gauge(7);
        Seed(Catalogue.SpHair, _xmlcont.Save_SpHair_Xml);
        GetSPHairsBasicData();
    }

    public void SetSpCloBasicData()
    {
        Gauge(8);
        Seed(Catalogue.SpClo, _xmlcont.Save_SpClo_Xml);
        GetSPCloBasicData();
    }

    /// <summary>Gives the store what it lacks about the things of a catalogue; in a running game the save file follows.</summary>
    static void Seed(Catalogue c, Action save)
    {
        // Nothing to do without the resource document, or when the store knows as many things as
        // it lists. With a counter of 236 and 240 things, the numbers 236 to 239 are seeded.
        if (xmlcont.ResourcexmlDoc == null || Store.Int(c.Counter) >= xmlcont.Things(xmlcont.ResourcexmlDoc, c).Count)
            return;
        var seeds = new Dictionary<string, object>(12000);
        c.Seeds(xmlcont.Things(xmlcont.ResourcexmlDoc, c), Store.Int(c.Counter), seeds);
        Add(seeds);
        // The counter is not raised here; Load does that afterwards from the save file's document.
        if (!Tutorial_controll.Runs)
            save();
    }

    public void GetHairsBasicData() => NumOfAllHair = Load(Catalogue.Hair, BHD_cool, BHD_cute, BHD_pretty, BHD_sexy);

    public void GetCloBasicData() => NumOfAllClo = Load(Catalogue.Clo, BAD_cool, BAD_cute, BAD_pretty, BAD_sexy);

    public void GetSPHairsBasicData() =>
        NumOfAllSpHair = Load(Catalogue.SpHair, BSHD_cool, BSHD_cute, BSHD_pretty, BSHD_sexy);

    public void GetSPCloBasicData() =>
        NumOfAllSpClo = Load(Catalogue.SpClo, BSAD_cool, BSAD_cute, BSAD_pretty, BSAD_sexy);

    /// <summary>
    /// Refills one list per concept and returns the number of things. The lists must be passed in
    /// the order of Stats.Concepts, since position i picks the key's ending.
    /// </summary>
    static int Load(Catalogue c, params List<int>[] values)
    {
        // The loaded save file decides the count; without one, the stored counter stands.
        if (xmlcont.xmlDoc != null)
            Store.Set(c.Counter, xmlcont.Things(xmlcont.xmlDoc, c).Count);
        var size = Store.Int(c.Counter);
        for (var i = 0; i < values.Length; i++)
        {
            // The lists are shared and never replaced, so a second call would append to the old
            // values without this.
            values[i].Clear();
            // Adds an entry even where the store has no value, which keeps the index equal to the
            // thing's number.
            for (var n = 0; n < size; n++)
                values[i].Add(Whole(Store.Text($"{c.Base}{n}_{Stats.Concepts[i]}")));
        }
        return size;
    }

    /// <summary>
    /// Gives 0 for text that is empty, not a whole number or out of an int's range.
    /// </summary>
    static int Whole(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var n) ? n : 0;
}
