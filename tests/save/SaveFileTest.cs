/*
 * Checks that the Store and the save file carry the same game in both directions. The constructor
 * boots the game and sets up a small one, with three idols in group 0 and one trainee, and Saved
 * writes it and insists on a log without errors. The tests then look at the written XML, or empty
 * the Store and call Restore to compare it key by key. A refused file or a failed save must leave
 * both the Store and the last good file as they were.
 */
using System.Xml.Linq;

namespace Lumora.Tests;

public class SaveFileTest : GameTest
{
    xmlcont Save => Scene.Find<xmlcont>("Main_panel")!;
    string File => Device.Files.Read("trainee.xml");

    public SaveFileTest()
    {
        Game.Boot();
        Store.Set("Tutorial_N", 1);
        Store.Set("NumOfGroups", 2);
        Store.Set("NumofIdols_0", 3);
        Store.Set("NumofTrainees", 1);
        Store.Set("Trainee_Numbers_0", "150");
        foreach (var (i, id) in new[] { "20", "31", "46" }.Index())
            Store.Set("Idol_Member_Numbers_0_" + i, id);
    }

    void Saved()
    {
        // The last logged error serves as the message of the assertion, so a failed save tells its
        // cause.
        Assert.True(Save.SaveFileForFirebase(), Log.LastError);
        NoErrors();
    }

    [Fact]
    public void What_is_saved_comes_back_key_by_key_on_a_device_that_writes_numbers_in_another_way()
    {
        // all keys that the file knows, by their defaults; then every one of them with a value of its own
        Saved();
        var all = XDocument.Parse(File);
        // Without this section the file brings back only the keys that it knows by name, with
        // their defaults.
        all.Root!.Element("Others")!.Remove();
        Assert.True(Save.Restore(all.ToString()));
        var n = 0;
        // Guards the loop below: with few keys restored it would pass while testing next to
        // nothing.
        Assert.InRange(Store.All.Count, 32_000, 40_000);
        // A copy, because the loop writes to the Store it goes through.
        foreach (var (key, value) in Store.All.ToArray())
        {
            n++;
            // Counts, ids and the language steer what else is saved, so arbitrary values here
            // would change the set of keys itself.
            if (
                key.StartsWith("Num")
                || key.Contains("Number")
                || key.StartsWith("SavedNumof")
                || key is "lang_int" or "MasterData" or "Tutorial_N"
            )
                continue;
            // Each value keeps the type of its key and carries its position n, so two keys can't
            // be mixed up unnoticed. The quarter is exact in a float at this size. The text has
            // outer blanks, markup, a line break, a tab and a character beyond 16 bits.
            if (value is int)
                Store.Set(key, n);
            else if (value is float)
                Store.Set(key, -n + .25f);
            else
                Store.Set(key, $" <{n}>&\r\n\t\"é이\U0001F3A4\" ");
        }
        Store.Set("concept_count", 7);
        // Keys unknown to the file, with blanks and a slash that no element name may hold, one for
        // each type of value.
        Store.Set("a feature/of later", 1.5e9f);
        Store.Set("another one", "x");
        Store.Set("a number", -3);
        // Deleted keys must stay missing after the restore and not return with their defaults.
        Store.Delete("OSTEL_4");
        Store.Delete("ErrorSpClo");
        Store.Delete("Char_N_7_sing");
        Device.Speaks = "de-DE";
        Saved();
        var before = Store.All.Where(p => p.Key != "MasterData").ToDictionary();
        var saved = File;
        // The restore must replace the Store, not add to it, so "left over" has to vanish too.
        Store.DeleteAll();
        Store.Set("left over", 1);
        Device.Speaks = "en-US";
        Assert.True(Save.Restore(saved));
        NoErrors();
        // Lists at most ten keys that are new or changed; the check after it finds those that were
        // lost.
        Assert.Equal(
            [],
            Store
                .All.Where(p => p.Key != "MasterData" && !(before.TryGetValue(p.Key, out var v) && v.Equals(p.Value)))
                .Take(10)
        );
        Assert.Equal([], before.Keys.Except(Store.All.Keys));
    }

    [Fact]
    public void Every_value_has_its_element_and_its_form()
    {
        // The name of group 0 has a control character and half a surrogate pair, neither of which
        // XML allows. Both are dropped, and "Nova<3" is left.
        foreach (
            var (key, value) in new (string, object)[]
            {
                ("alone", 70),
                ("living_text", "6234567"),
                ("GroupName_0", "No\u0001va\uD83D<3"),
                ("Company_Exp", 12.5f),
                ("ActTime", 7.5f),
                ("DQ_0_main_pt", 2.5f),
                ("Char_N_20_fan", "12345.678"),
                ("Char_N_31_fan", ".5"),
                ("Me_Idol_HP_20", 12.5f),
                ("BEST_Rank_150", "3"),
                ("used_item_set", 1),
                ("dev_time2", 55),
                ("art_light/0", "9"),
                ("SupportID0", "4"),
                ("NumofSupport", 1),
                ("NumofTrophy", 1),
                ("ALLTOPICCPN_", 1),
                ("Hair_N_5_cool", "88"),
                ("IdolHair20", "fh_co_1"),
            }
        )
            xmlcont.Put(key, value);
        // With a German device some elements take a comma, such as Company_Exp with 12,5, while
        // others keep the point, such as ActTime with 7.5. The form belongs to the element.
        Device.Speaks = "de-DE";
        Saved();
        var file = File;
        var person = XDocument.Parse(file).Descendants("trainee").ElementAt(20);
        foreach (
            var element in """
                <alone>70</alone> <living>6234567</living> <GroupName0>Nova&lt;3</GroupName0> <GroupName_0>Nova&lt;3</GroupName_0> <Company_Exp>12,5</Company_Exp> <ActTime>7.5</ActTime> <DQ_0_main_pt>2.5</DQ_0_main_pt>
                <BEST_Rank_150>3</BEST_Rank_150> <used_item_set>1</used_item_set> <dev_time2>55</dev_time2> <art_light0>9</art_light0> <Support_ID0>4</Support_ID0> <TrophyInfo0>null</TrophyInfo0> <ALLTOPICCPN>1</ALLTOPICCPN>
                <beverage_lv>1</beverage_lv> <event_time>600</event_time> <TraineeMaxint>30</TraineeMaxint> <SNS_Insta_Lv46>1</SNS_Insta_Lv46> <MemberN_0_2>46</MemberN_0_2> <MemberN_4_9>null</MemberN_4_9> <RoomMate02_1>1000</RoomMate02_1>
                <SV_fan>12345</SV_fan> <HP>12,5</HP> <NewHair>fh_co_1</NewHair> <CompanyHistory_st>.</CompanyHistory_st> <Idol_Member_Numbers_0_1>31</Idol_Member_Numbers_0_1> <Trainee_Numbers_0>150</Trainee_Numbers_0> <lang_int>2</lang_int>
                """.Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries)
        )
            Assert.Contains(element, file);
        // Fans lose their fraction: 12345.678 gives 12345, and .5 leaves an empty element. The
        // elements after person 20 begin with 21, so ElementAt(10) is person 31.
        Assert.Equal(
            ("12345", "12,5", ""),
            (
                (string)person.Element("SV_fan")!,
                (string)person.Element("HP")!,
                (string)person.ElementsAfterSelf("trainee").ElementAt(10).Element("SV_fan")!
            )
        );
        Assert.Equal("88", (string)XDocument.Parse(file).Descendants("gotcha_hair").ElementAt(5).Element("cool")!);

        // what is gone from the game is gone from the next save
        Store.Set("NumofIdols_0", 1);
        // The ids stay in the Store; it is the counts that decide who is written. One idol leaves
        // 20 and drops 31.
        Store.Set("NumofTrainees", 0);
        Saved();
        Assert.DoesNotContain("<IdolHair_Number31>", File);
        Assert.DoesNotContain("<Trainee_Numbers_0>", File);
        Assert.Contains("<IdolHair_Number20>", File);
    }

    [Fact]
    public void A_file_of_an_older_game_that_lacks_sections_and_elements_can_be_saved()
    {
        // Takes out whole sections as well as single elements inside the people, since a save has
        // to create both kinds again.
        var old = XDocument.Parse(File);
        old.Root!.Element("CreatAndDelete")!.Remove();
        old.Root.Element("GameDataControll")!.Remove();
        old.Descendants("SV_sing").Remove();
        old.Descendants("Passion").Remove();
        Device.Files.Write("trainee.xml", old.ToString());
        Store.Set("alone", 70);
        Store.Set("Char_N_20_sing", "5");
        Saved();
        Assert.Contains("<alone>70</alone>", File);
        Assert.Contains("<SV_sing>5</SV_sing>", File);
        Assert.Contains("<CenterN_1", File);
    }

    [Fact]
    public void A_failed_save_is_told_and_leaves_the_good_file()
    {
        Store.Set("alone", 70);
        Saved();
        Assert.True(xmlcont.Saved);
        var good = File;
        Directory.CreateDirectory(Device.Files.Place("trainee.xml.new"));
        Store.Set("alone", 90); // nothing can be written beside it
        // SaveFile returns nothing, so the outcome is read from xmlcont.Saved and the log.
        Save.SaveFile();
        Assert.False(xmlcont.Saved);
        Assert.Equal(good, File);
        Assert.Contains(Lines, l => l.StartsWith("ERROR [xmlcont] trainee.xml 저장 실패 / mode: Normal"));
        Directory.Delete(Device.Files.Place("trainee.xml.new"));
        Save.SaveFile();
        Assert.True(xmlcont.Saved);
        Assert.Contains("<alone>90</alone>", File);
    }

    /// <summary>
    /// The third text is well-formed but lacks the sections, and the last has both sections but
    /// declares an entity. All are refused.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("<?xml version=\"1.0\"?>")]
    [InlineData("<dataroot/>")]
    [InlineData(
        "<!DOCTYPE dataroot [<!ENTITY a \"aaaa\">]><dataroot><CharacterInfo><trainee><name>&a;</name></trainee></CharacterInfo><GameDataControll/></dataroot>"
    )]
    public void What_is_no_save_file_changes_nothing(string text)
    {
        // Copied before the call, to show that the text is judged before the Store is emptied.
        var before = Store.All.ToDictionary();
        var file = File;
        Assert.False(Save.Restore(text));
        Assert.Equal(before, Store.All.ToDictionary());
        Assert.Equal(file, File);
    }
}
