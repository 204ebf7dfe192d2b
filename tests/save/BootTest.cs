/*
 * Checks what a start of the game does to the Store, the save file and the static tables of people
 * and things. A test boots once for a new game, changes the Store or the file, and boots again
 * through Continue, which plays the part of closing and reopening the game. Later starts must fill
 * in what is missing and correct what is outdated without losing the player's values. Failures of
 * the disk are made by putting a directory where the game wants to write a file.
 */
using System.Xml.Linq;

namespace Lumora.Tests;

public class BootTest : GameTest
{
    string File => Device.Files.Read("trainee.xml");

    /// <summary>
    /// Restarts the game with a changed Store. A null value deletes its key, which lets a test
    /// imitate a store that never had it. The changes must come before the boot, because the boot
    /// is what reads them.
    /// </summary>
    static void Continue(params (string Key, object? Value)[] store)
    {
        Store.Set("Tutorial_N", 1);
        foreach (var (key, value) in store)
            if (value == null)
                Store.Delete(key);
            else
                xmlcont.Put(key, value);
        Game.Boot();
    }

    [Fact]
    public void A_new_game_knows_its_people_and_things_and_the_next_start_finds_them_without_reading_files()
    {
        Game.Boot();
        NoErrors();
        Assert.Equal(
            ("2", 4, 30, 5f, 10f, 1),
            (
                Store.Text("lang_int"),
                Store.Int("concept_count"),
                Store.Int("TopicList_3"),
                Store.Float("PracTrain_time"),
                Store.Float("ActTime"),
                Store.Int("SetNewNames")
            )
        );
        Assert.Equal(
            ("8/26", "Juliet", "20", "mc_s_38"),
            (
                Store.Text("BCD_N_0_birthday"),
                Store.Text("BCD_N_19_name_eng"),
                Store.Text("SClo_N_17_cute"),
                Store.Text("Clo_N_295_CloID")
            )
        );
        // The current value Char_N_0_sing starts out equal to the basic value BCD_N_0_sing.
        Assert.Equal(
            ("40", "40", "f0", 100f, 24),
            (
                Store.Text("BCD_N_0_sing"),
                Store.Text("Char_N_0_sing"),
                Store.Text("IdolHair0"),
                Store.Float("Me_Idol_HP_0"),
                Store.Int("Me_Idol_age_0")
            )
        );
        Assert.Equal(
            (152, 1244, 1244, 103, 28),
            (
                Store.Int("SavedNumof_Trainee"),
                Store.Int("SavedNumof_Hair"),
                Store.Int("SavedNumof_Clo"),
                Store.Int("SavedNumof_SpHair"),
                Store.Int("SavedNumof_SpClo")
            )
        );

        // The stale name must be gone after the restart, where "Romeo" is expected again: names
        // are set anew at a start, while the player's own 77 stays.
        Store.Set("BCD_N_3_name_eng", "stale");
        MainPlayerprefs.GetNationalInfo();
        // Drops the log of the first boot, so that a line of xmlcont found below could come only
        // from the restart.
        Lines.Clear();
        // Texts become whole numbers in the tables: "1234.9" is cut to 1234 and "much" counts as
        // 0.
        Continue(("Char_N_3_sing", "77"), ("BCD_N_5_fan", "1234.9"), ("BCD_N_5_cool", "much"));
        NoErrors();
        Assert.DoesNotContain(Lines, l => l.StartsWith("[xmlcont]"));
        Assert.Equal(
            ("77", "Romeo", 152, 1244, 1234L, 0L),
            (
                Store.Text("Char_N_3_sing"),
                MainPlayerprefs.BCD_name_eng_str[3],
                MainPlayerprefs.BCD_sing.Length,
                MainPlayerprefs.NumOfAllHair,
                MainPlayerprefs.BCD_fan[5],
                MainPlayerprefs.BCD_cool[5]
            )
        );
    }

    [Fact]
    public void A_new_game_keeps_only_the_buffs_that_were_paid_for()
    {
        foreach (var key in new[] { "BUFF_EXP", "BUFF_SPEED", "BUFF_HP", "alone" })
            Store.Set(key, 1);
        Store.Set("lang_int", "4");
        Game.Boot();
        // BUFF_HP leaves the Store but is still 1 in the static field compared below, so the two
        // have to be checked separately. The key "alone" goes, as ordinary progress does in a new
        // game.
        Assert.Equal(
            (1, 1, 0, false, false),
            (
                Store.Int("BUFF_EXP"),
                Store.Int("BUFF_SPEED"),
                Store.Int("BUFF_AD"),
                Store.Has("BUFF_HP"),
                Store.Has("alone")
            )
        );
        // BUFF_SPEED halves the times in use but not the stored ones: PracTrain_time runs at 2.5
        // while the Store keeps 5. The language set before the boot is replaced by "2".
        Assert.Equal(
            (1, "2", 2.5f, 5f, 5f),
            (
                shop_controll.BUFF_HP,
                Store.Text("lang_int"),
                training_controll.PracTrain_time,
                IDOLHOME.ActTime,
                Store.Float("PracTrain_time")
            )
        );
        // With BUFF_SPEED at 0 only the 10 of ven_speed shortens the time.
        Continue(("BUFF_SPEED", 0), ("ven_speed", 10f));
        Assert.Equal(4.5f, training_controll.VeraTrain_time);
    }

    [Fact]
    public void An_update_of_the_game_brings_new_people_and_things_and_takes_nothing_back()
    {
        // the game before the update: 150 people, nobody's English hobby, 1,241 hairs, 20 special clothes, the last hair upgraded already
        Game.Boot();
        // Cuts the current file down to the older state. Skip(150).Remove() leaves the people 0 to
        // 149, so 150 and 151 are the new ones.
        var old = XDocument.Parse(File);
        old.Descendants("trainee").Skip(150).Remove();
        old.Descendants("hobby_eng").Remove();
        old.Descendants("gotcha_hair").Skip(1241).Remove();
        old.Descendants("SpecialClo").Skip(20).Remove();
        Device.Files.Write("trainee.xml", old.ToString());
        // Takes person 151 and hair 1242 out of the Store as well. The keys are copied to an array
        // first, because deleting while going through the Store's own keys would disturb the
        // enumeration.
        foreach (
            var key in Store
                .All.Keys.Where(k =>
                    k.Contains("151") && k.StartsWith("BCD")
                    || k.StartsWith("Hair_N_1242")
                    || k.StartsWith("BHD_N_1242")
                )
                .ToArray()
        )
            Store.Delete(key);
        // The counts tell the start where the new entries begin, and a missing count has to work
        // too. Hair 1243 and person 150 lie beyond the old counts but already have values, which
        // must not be overwritten by the master data.
        Continue(
            ("SavedNumof_Trainee", 150),
            ("SavedNumof_Hair", 1241),
            ("SavedNumof_SpClo", null),
            ("Hair_N_1243_cool", "99"),
            ("Hair_N_7_cool", "55"),
            ("Char_N_150_sing", "9")
        );
        NoErrors();

        Assert.Equal(
            (152, 1244, 28, 152, 1244),
            (
                Store.Int("SavedNumof_Trainee"),
                Store.Int("SavedNumof_Hair"),
                Store.Int("SavedNumof_SpClo"),
                MainPlayerprefs.BCD_Basic_Hair.Length,
                MainPlayerprefs.BHD_sexy.Count
            )
        );
        Assert.Equal(
            ("99", "55", "9"),
            (Store.Text("Hair_N_1243_cool"), Store.Text("Hair_N_7_cool"), Store.Text("Char_N_150_sing"))
        );
        // Hair 1242 and person 151 had been deleted, so a text here shows that the update filled
        // them in.
        Assert.NotEqual("", Store.Text("Hair_N_1242_HairID"));
        Assert.NotEqual("", MainPlayerprefs.BCD_name_eng_str[151]);
        Assert.Equal("knitting scarves", MainPlayerprefs.BCD_hobby_eng[0]);
        // The file must have grown too, not just the Store and the tables; hair 7 carries the
        // player's 55 into it.
        var now = XDocument.Parse(File);
        Assert.Equal(
            (152, 1244, 28),
            (
                now.Descendants("trainee").Count(),
                now.Descendants("gotcha_hair").Count(),
                now.Descendants("SpecialClo").Count()
            )
        );
        Assert.Equal("55", (string)now.Descendants("gotcha_hair").ElementAt(7).Element("cool")!);
    }

    /// <summary>
    /// Nothing at all, a declaration without a root, elements left open, and a document with an
    /// external entity: the last is refused like the others, not resolved.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("<?xml version=\"1.0\"?>")]
    [InlineData("<dataroot><CharacterInfo>")]
    [InlineData("<!DOCTYPE d [<!ENTITY a SYSTEM \"file:///etc/passwd\">]><dataroot>&a;</dataroot>")]
    public void A_broken_save_file_is_put_aside(string broken)
    {
        Game.Boot();
        Device.Files.Write("trainee.xml", broken);
        Continue(("alone", 70));
        // The broken text is kept unchanged under a name made from the clock, to the second. A new
        // file takes its place, and progress survives because it comes from the Store, as the 70
        // shows.
        Assert.Equal(broken, Device.Files.Read($"trainee_broken_{Device.Clock:yyyyMMdd_HHmmss}.xml"));
        Assert.StartsWith("<?xml version=\"1.0\" encoding=\"utf-8\"?>\n<dataroot>\n<CharacterInfo>", File);
        Assert.Equal((70, 1244), (Store.Int("alone"), MainPlayerprefs.NumOfAllHair));
    }

    [Fact]
    public void The_game_opens_when_the_save_file_can_neither_be_read_nor_put_aside_and_saves_when_it_can()
    {
        Game.Boot();
        Device.Files.Write("trainee.xml", "x");
        // A directory under the name that the broken file would get makes the putting aside fail.
        var aside = Device.Files.Place($"trainee_broken_{Device.Clock:yyyyMMdd_HHmmss}.xml");
        Directory.CreateDirectory(aside);
        Continue();
        Assert.Equal(("x", 152), (File, MainPlayerprefs.BCD_sing.Length));
        var save = Scene.Find<xmlcont>("Main_panel")!;
        // While the unreadable file can't be put aside, saving is refused instead of writing over
        // it. Once the directory is gone, the same object can save without a restart.
        Assert.False(save.SaveFileForFirebase());
        Assert.Equal("x", File);
        Directory.Delete(aside);
        Assert.True(save.SaveFileForFirebase());
        Assert.Contains("<alone>0</alone>", File);
    }

    [Fact]
    public void The_game_opens_on_a_full_disk()
    {
        // The game writes to this name before the real file appears, so a directory here makes the
        // writing fail as a full disk would. The tables must be filled all the same, and the next
        // start makes up for the missing file.
        var full = Device.Files.Place("trainee.xml.new");
        Directory.CreateDirectory(full);
        Game.Boot();
        Assert.Equal(
            (false, "Juliet", 152),
            (Device.Files.Exists("trainee.xml"), Store.Text("BCD_N_19_name_eng"), MainPlayerprefs.BCD_sing.Length)
        );
        Directory.Delete(full);
        Continue();
        Assert.True(Device.Files.Exists("trainee.xml"));
    }

    [Fact]
    public void Without_master_data_the_game_stops_and_the_store_stays()
    {
        Store.Set("alone", 70);
        // Points to a master copy that doesn't exist. The start must end with the message on the
        // loading screen, before there is a Main_panel and before the Store is changed.
        xmlcont.MasterCopy = "Xml/none";
        Game.Boot();
        Wait(.1);
        Assert.Equal(70, Store.Int("alone"));
        Assert.Equal(Texts.Get("save.no_master"), Scene.Find("loading_t")!.Text);
        Assert.Null(Scene.Find("Main_panel"));
    }

    [Fact]
    public void Profiles_follow_the_language()
    {
        Game.Boot();
        var boot = Scene.Find<MainPlayerprefs>("Main_panel")!;
        // The language is held both in the Store and in a static field, so a change while the game
        // runs sets the two. SetNationalInfo must come before GetNationalInfo, which refreshes the
        // tables compared below.
        Store.Set("lang_int", "4");
        setting_controll.lang_int = "4";
        boot.SetNationalInfo();
        MainPlayerprefs.GetNationalInfo();
        Assert.Equal(
            ("マ・ワン", "釜山", "마왕"),
            (MainPlayerprefs.BCD_name_jp_str[0], MainPlayerprefs.BCD_home_jp[0], MainPlayerprefs.BCD_name_kr_str[0])
        );
        Assert.Equal("ランパス", MainPlayerprefs.Profile(0, ProfileText.StageName));
        Continue(("lang_int", "7"));
        Assert.Equal("มา วัง", MainPlayerprefs.BCD_name_tl_str[0]); // changed while the game was closed
        Continue(("lang_int", "8"));
        Assert.Equal("Ma Wang", MainPlayerprefs.BCD_name_eng_str[0]);
    }

    [Fact]
    public void Old_stores_are_corrected()
    {
        Game.Boot();
        // Clothes 376 show a move between keys: the 20 stored as pretty must end up as sexy,
        // leaving 0 behind. Special clothes 18 go from 1 to 20 and the topic from 5 to 18.
        Continue(
            ("Clo_N_245_CloID", "x"),
            ("Clo_N_310_CloID", "x"),
            ("Clo_N_376_pretty", "20"),
            ("ErrorSpClo", 0),
            ("SClo_N_18_pretty", "1"),
            ("BCD_N_3_name_kr", "x"),
            ("TopicList_1", 5)
        );
        Assert.Equal(
            ("fc_s_31", "mc_s_39", "20", "20", "0", "20", "이견우", 18),
            (
                Store.Text("Clo_N_245_CloID"),
                Store.Text("Clo_N_310_CloID"),
                Store.Text("Clo_N_376_sexy"),
                Store.Text("BAD_N_376_sexy"),
                Store.Text("Clo_N_376_pretty"),
                Store.Text("SClo_N_18_pretty"),
                Store.Text("BCD_N_3_name_kr"),
                Store.Int("TopicList_1")
            )
        );
        // Values that look outdated may also be rightful. With ALLTOPICCPN_ at 1 the topic stays
        // 5, and without ErrorSpClo being put back to 0 the 33 isn't corrected again.
        Continue(("ALLTOPICCPN_", 1), ("TopicList_1", 5), ("SClo_N_18_pretty", "33"));
        Assert.Equal((5, "33"), (Store.Int("TopicList_1"), Store.Text("SClo_N_18_pretty")));
    }
}
