using System.Text;
using System.Xml.Linq;

namespace Lumora.Tests;

public class BackupTest : GameTest
{
    const string Unreadable = "This backup can't be read.";

    /// <summary>What the clocks of the main screen write in the moments around a save.</summary>
    static readonly string[] s_clocks = ["event_time", "fill_int", "PetPoint_9", "DQ_4_playtime_pt", "MasterData"];

    readonly Play _play;

    public BackupTest() => _play = Play.Start(0).Quit();

    static string? Message => Scene.Find("notifi_T")?.Text;

    static Dictionary<string, object> Keys() =>
        Store.All.Where(pair => !s_clocks.Any(pair.Key.StartsWith)).ToDictionary();

    static void Do(string lines) => Assert.Empty(Play.Follow(lines));

    static void OpenWindow(string more = "") =>
        Do(
            $"""
            use {Plays.File("foundation/00-full.play")}
            {more}
            start
            enter
            tap "setting_btn"
            tap "backup"
            """
        );

    void Save() => _play.Tap("save_btn").Wait(1);

    void Load() => _play.Tap("load_btn").Tap("BACKUP(Clone)/yes").Wait(.6f);

    [Fact]
    public void A_full_game_that_is_played_on_comes_back_key_by_key()
    {
        OpenWindow(
            $$"""
            use {{Plays.File("sale/00-album.play")}}
            set ProducingNow 3
            set album_set 2
            set album_set_1_check 1
            set test_time_2 300
            set pdu_month_int 3
            set Produ_selectTR_N "7"
            set PduData_Number_{0..34} {0..34}
            set idol 2147483647
            set NumofTrophy 3000
            set TrophyInfo{0..2999} "1/0/1/{0..2999}/12/Nova"
            """
        );
        Assert.False(Scene.Find("load_btn")!.CanTap);
        _play.Tap("save_btn").Wait(.45f);
        var saved = Keys();
        _play.Wait(.5f);
        Assert.Equal("Your game has been saved!", Message);

        _play.Back();
        new Group(2).Remove();
        new Character(20).Fans = 5;
        Money_controll.alone = 1;
        Money_controll.G_controll();
        Store.Set("something new", 1);
        Load();
        _play.Wait(3.1f);

        Assert.False(App.IsRunning);
        var restored = Keys();
        Assert.Empty(saved.Except(restored));
        Assert.Empty(restored.Except(saved));
        NoErrors();
    }

    [Fact]
    public void What_still_runs_after_a_load_changes_nothing_and_the_next_start_is_the_backups()
    {
        OpenWindow();
        Save();
        _play.Back();
        Money_controll.alone = 1;
        Load();

        Money_controll.G_controll();
        _play.Wait(3.1f);
        Do("start\nenter\nexpect field Money_controll.alone 99999\nset alone 7\nexpect store alone 7");
    }

    /// <summary>Each way an album can be when it is saved, and what the main screen says after the load.</summary>
    public static TheoryData<string, string> Albums =>
        new()
        {
            {
                "set ProducingNow 1\nset Producing_Sec 40",
                "expect store ProducingNow 1\nexpect hidden Album_sell(Clone)"
            },
            { "set ProducingNow 2", "expect text ProducingTime_t Ready!\nexpect hidden Album_sell(Clone)" },
            {
                "set ProducingNow 3\nset album_set 1\nset album_set_1_check 1\nset test_time 60",
                "expect shown Album_sell(Clone)\nexpect field album_sell_controll.album_set 1"
            },
            {
                """
                    set ProducingNow 3
                    set album_set 2
                    set album_set_1_check 1
                    set test_time_2 450
                    set album_ranking_text_long 7
                    set record_sales_string_long "40000"
                    """,
                """
                    expect shown "Album_sell(Clone)"
                    expect text "Rank_attack[0]" "7th"
                    expect field album_sell_controll.record_sales_text_long 40000
                    """
            },
        };

    [Theory]
    [MemberData(nameof(Albums))]
    public void A_load_brings_the_album_back_and_ends_the_concert(string album, string afterwards)
    {
        OpenWindow($"use {Plays.File("sale/00-album.play")}\n{album}");
        Save();
        _play.Back();
        Album.Clear();
        concert_notifi.concert_chcek_int = concert_notifi.Selling;
        Main_controll._Main_controll2!.concert_respwan();
        Load();
        _play.Wait(3.1f);

        Do($"start\nenter\nexpect hidden Concert_sell(Clone)\n{afterwards}");
        NoErrors();
    }

    public static TheoryData<string> BadFiles =>
        [
            "empty",
            "truncated",
            "not packed",
            "oversized",
            "foreign",
            "with a document type",
            "with half a million levels",
            "with lists of two thousand million",
            "with such a list among the rest",
        ];

    static byte[] Spoil(byte[] good, string how) =>
        how switch
        {
            "empty" => [],
            "truncated" => good[..(good.Length / 2)],
            "not packed" => Encoding.UTF8.GetBytes("<dataroot/>"),
            "oversized" => FirebaseDatabaseSaveManager.Pack(new byte[FolderBackup.MostBytes + 1]),
            "foreign" => Packed("<recipes><soup/></recipes>"),
            "with half a million levels" => Packed(Saved.Replace("</dataroot>", Levels(500_000) + "</dataroot>")),
            "with lists of two thousand million" => Packed(WithEndlessLists()),
            "with such a list among the rest" => Packed(Saved.Replace("<Others>", "<Others>" + EndlessList)),
            _ => Packed(Saved.Replace("<dataroot", "<!DOCTYPE d [<!ENTITY e 'x'>]><dataroot")),
        };

    static string Saved => Stage.Device.Now.Files.Read("trainee.xml");

    const string EndlessList = "<Int><Key>NumofTrainees</Key><Value>2147483647</Value></Int>";

    static string Levels(int count) =>
        string.Concat(Enumerable.Repeat("<a>", count)) + string.Concat(Enumerable.Repeat("</a>", count));

    /// <summary>Every other number is the greatest there is, and some of them say how long a list is.</summary>
    static string WithEndlessLists()
    {
        var save = XDocument.Parse(Saved);
        var numbers = save.Descendants().Where(element => int.TryParse(element.Value, out _)).ToList();
        foreach (var (_, number) in numbers.Index().Where(entry => entry.Index % 2 == 0))
            number.Value = $"{int.MaxValue}";

        return save.ToString();
    }

    static byte[] Packed(string text) => FirebaseDatabaseSaveManager.Pack(Encoding.UTF8.GetBytes(text));

    [Theory]
    [MemberData(nameof(BadFiles))]
    public void A_backup_that_cannot_be_read_changes_nothing(string how)
    {
        OpenWindow();
        Save();
        _play.Back();
        File.WriteAllBytes(FolderBackup.Latest, Spoil(File.ReadAllBytes(FolderBackup.Latest), how));
        Store.Set("today", 1);
        var before = Keys();

        Load();

        Assert.Equal(Unreadable, Message);
        Assert.Empty(before.Except(Keys()));
        Assert.Equal(before.Count, Keys().Count);
        Assert.True(App.IsRunning);
    }

    [Fact]
    public void A_backup_that_cannot_be_written_leaves_the_last_one_whole()
    {
        OpenWindow();
        Save();
        var first = File.ReadAllBytes(FolderBackup.Latest);
        _play.Back();
        Directory.CreateDirectory(FolderBackup.Draft);

        Save();
        Assert.Equal("Your game could not be saved.", Message);
        Assert.Equal(first, File.ReadAllBytes(FolderBackup.Latest));

        _play.Back();
        Directory.Delete(FolderBackup.Draft);
        Save();
        Assert.Equal(first, File.ReadAllBytes(FolderBackup.Earlier));
    }

    /// <summary>Half a backup would take the last room of a full disk.</summary>
    [Fact]
    public void Nothing_is_left_of_a_backup_that_fails()
    {
        OpenWindow();
        Save();
        _play.Back();
        var first = File.ReadAllBytes(FolderBackup.Latest);

        if (OperatingSystem.IsLinux())
        {
            File.CreateSymbolicLink(FolderBackup.Draft, "/dev/full");
            Save();
            Assert.Equal("Your game could not be saved.", Message);
            Assert.Equal([FolderBackup.Latest], Directory.GetFiles(Path.GetDirectoryName(FolderBackup.Latest)!));
            _play.Back();
        }

        Directory.CreateDirectory(FolderBackup.Earlier); // the latest cannot move there
        Save();
        Assert.Equal("Your game could not be saved.", Message);
        Assert.Equal([FolderBackup.Latest], Directory.GetFiles(Path.GetDirectoryName(FolderBackup.Latest)!));
        Assert.Equal(first, File.ReadAllBytes(FolderBackup.Latest));
    }

    static FileStream Hold(string file) => new(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None);

    [Fact]
    public async Task A_backup_that_another_program_holds_is_neither_damaged_nor_overwritten()
    {
        OpenWindow("set alone 1");
        Save();
        _play.Back();
        Money_controll.alone = 2;
        Money_controll.G_controll();
        Save();
        _play.Back();
        var backups = new[] { FolderBackup.Latest, FolderBackup.Earlier };
        var before = backups.Select(File.ReadAllBytes).ToArray();

        using (Hold(FolderBackup.Latest))
        {
            Load();
            Assert.Equal(Unreadable, Message);
            Assert.Null(Scene.Find("question_t")); // the one before it is not offered
            _play.Back();
            Save();
            Assert.Equal("Your game could not be saved.", Message);
            _play.Back();
        }
        Assert.Equal(before, backups.Select(File.ReadAllBytes));

        // for a moment only
        var other = Hold(FolderBackup.Latest);
        var end = Task.Delay(300, TestContext.Current.CancellationToken).ContinueWith(_ => other.Dispose());
        Load();
        await end;
        _play.Wait(3.1f);
        Assert.False(App.IsRunning);
        Assert.Equal(2, Store.Int("alone"));
        NoErrors();
    }

    [Fact]
    public void A_folder_that_cannot_be_looked_into_is_not_called_empty()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "not everybody may make links there");

        var folder = Path.GetDirectoryName(FolderBackup.Latest)!;
        File.CreateSymbolicLink(folder, folder); // leads nowhere
        OpenWindow();
        Assert.Equal(Unreadable, Scene.Find("saved_at_t")!.Text);
        Assert.False(Scene.Find("load_btn")!.CanTap);
    }

    [Fact]
    public void A_backup_that_the_disk_does_not_take_leaves_todays_game_as_it_is()
    {
        OpenWindow("set alone 7");
        Save();
        _play.Quit();
        KeepGameIn(Device.Files.Folder);
        Store.Close();
        File.Delete(Device.Files.Place("store.lock"));
        Directory.CreateDirectory(Device.Files.Place("store.lock")); // nobody can write there

        Play.Start().Enter().Wait(1);
        Assert.Equal("Your game could not be saved.", Message);
        _play.Back().Tap("setting_btn").Tap("backup");
        Store.Set("today", 1);
        Store.Set("bonus_point", 5);
        var file = Device.Files.Read("trainee.xml");
        var before = Keys();
        Load();

        Assert.Equal("Your game could not be saved.", Message);
        Assert.Empty(before.Except(Keys()));
        Assert.Equal(file, Device.Files.Read("trainee.xml"));
        _play.Wait(3.1f);
        Assert.True(App.IsRunning);
    }

    [Fact]
    public void A_damaged_backup_spoils_neither_the_one_before_it_nor_the_next()
    {
        OpenWindow("set alone 1");
        Save();
        _play.Back();
        var good = File.ReadAllBytes(FolderBackup.Latest);

        // The second one is damaged, and the third takes its place: the first is still there.
        foreach (var gems in new[] { 2, 3 })
        {
            Money_controll.alone = gems;
            Money_controll.G_controll();
            Save();
            _play.Back();
            Assert.Equal(good, File.ReadAllBytes(FolderBackup.Earlier));
            File.WriteAllBytes(FolderBackup.Latest, Packed("<dataroot/>"));
        }

        // It is offered in the place of the damaged one, and can be refused.
        Load();
        Assert.Equal("The last backup is damaged. Load the one before it?", Scene.Find("question_t")!.Text);
        _play.Tap("BACKUP(Clone)/no");
        Assert.Equal(3, Money_controll.alone);

        Load();
        _play.Tap("BACKUP(Clone)/yes").Wait(3.7f);
        Assert.False(App.IsRunning);
        Assert.Equal(1, Store.Int("alone"));
        NoErrors();
    }

    [Fact]
    public void Without_its_latest_backup_the_game_goes_back_to_the_one_before()
    {
        OpenWindow("set alone 1");
        Save();
        _play.Back();
        Save();
        _play.Back().Back();
        File.Delete(FolderBackup.Latest);
        _play.Tap("backup");
        Save();
        Assert.Equal("Your game has been saved!", Message);
        _play.Back().Back();
        File.Delete(FolderBackup.Latest);
        _play.Tap("backup");
        Load();
        _play.Wait(3.1f);
        Assert.Equal(1, Store.Int("alone"));
    }

    [Fact]
    public void A_new_game_after_a_backup_is_like_the_very_first_but_for_the_boosts()
    {
        var first = Play.Start(1);
        var before = Keys();
        first.Quit();

        OpenWindow();
        Save();
        Do("back\nback\ntap new_game\ntap SETTING(Clone)/yes\nwait 1\nstart 1");
        var differing = Keys().Except(before).Concat(before.Except(Keys())).Select(pair => pair.Key).ToHashSet();
        Assert.All(differing, key => Assert.True(key.StartsWith("BUFF_") || key.EndsWith("Time"), key));
    }

    /// <summary>A backup from before an update of the game, which has brought people and things.</summary>
    [Fact]
    public void An_older_backup_keeps_nobody_out_of_the_game()
    {
        OpenWindow();
        Save();
        _play.Back();

        const int people = 2;
        const int hairs = 4;
        var now = (xmlcont.NumOfChar, xmlcont.NumOfHair);
        var older = XDocument.Parse(Stage.Device.Now.Files.Read("trainee.xml"));
        older.Descendants("trainee").TakeLast(people).ToList().ForEach(person => person.Remove());
        older.Descendants("gotcha_hair").TakeLast(hairs).ToList().ForEach(hair => hair.Remove());
        older
            .Descendants("SavedNumof_Trainee")
            .ToList()
            .ForEach(counter => counter.Value = $"{now.NumOfChar - people}");
        older.Descendants("SavedNumof_Hair").ToList().ForEach(counter => counter.Value = $"{now.NumOfHair - hairs}");
        File.WriteAllBytes(FolderBackup.Latest, Packed(older.ToString()));

        Load();
        _play.Wait(3.1f);
        Do("start\nenter");
        Assert.Equal(now, (xmlcont.NumOfChar, xmlcont.NumOfHair));
        Assert.Equal(now, (MainPlayerprefs.BCD_sing.Length, MainPlayerprefs.BHD_cool.Count));
        var newest = new Character(now.NumOfChar - 1);
        Assert.NotEqual("", newest.Name);
        Assert.True(newest.Base(Stat.Sing) > 0 && newest.MaxHP > 0);
        Assert.NotEqual("", Catalogue.Hair[now.NumOfHair - 1].Picture);
        Assert.Equal(
            now.NumOfChar,
            XDocument.Parse(Stage.Device.Now.Files.Read("trainee.xml")).Descendants("trainee").Count()
        );
        NoErrors();
    }

    sealed class Service : IAchievements
    {
        public readonly List<string> Heard = [];
        public bool Answers;

        public void Report(string id, Action done)
        {
            Heard.Add(id);
            if (Answers)
                done();
        }
    }

    [Fact]
    public void Each_step_of_an_achievement_is_reported_until_it_has_been_taken()
    {
        var service = new Service();
        GPGS_controll.Achievements = service;
        GPGS_controll.GPGS_Achieve_2 = 29;
        GPGS_controll.Achieve_schedule();

        service.Answers = true;
        GPGS_controll.GPGS_Achieve_2 = 30;
        GPGS_controll.Achieve_schedule();
        GPGS_controll.Achieve_schedule();

        Assert.Equal(["months_1", "months_1", "months_2"], service.Heard);
        Assert.Equal((1, 0), (Store.Int("GPGS_2_2_b"), Store.Int("GPGS_2_3_b")));
    }
}
