using System.Text.RegularExpressions;

namespace Lumora.Tests;

public class LanguageTest : GameTest
{
    [Theory]
    [InlineData("", "ko-KR", "1", "원")]
    [InlineData("", "zh-CN", "2", "G")]
    [InlineData("", "th-TH", "7", "G")]
    [InlineData("", "fr-FR", "2", "G")]
    [InlineData("9", "ko-KR", "2", "G")]
    [InlineData("123", "ko-KR", "2", "G")]
    [InlineData("4", "en-US", "4", "円")]
    [InlineData("5", "en-US", "5", "G")]
    public void The_language_comes_from_the_store_or_else_from_the_device(
        string kept,
        string device,
        string code,
        string sign
    )
    {
        Device.Speaks = device;
        if (kept != "")
            Store.Set("lang_int", kept);
        Scene.Root.Add(new Node("Text_cont")).Add<text_controll>();
        Assert.Equal((code, code, sign), (Store.Text("lang_int"), setting_controll.lang_int, text_controll.G_text));
        Assert.Equal(int.Parse(code), Texts.Language);
    }

    [Fact]
    public void Labels_follow_another_language_and_an_unknown_one_reads_English()
    {
        var label = Scene.Root.Add(Templates.Make(Templates.Parse("<label row='99'/>", "test")));
        Store.Set("lang_int", "8");
        text_controll.CustomProcess_2();
        Assert.Equal("Aviso", label.Text);
        Store.Set("lang_int", "klingon");
        text_controll.CustomProcess();
        Assert.Equal(("Notice", ""), (label.Text, text_controll.data[99_999]));
    }

    // ---------------------------------------------------------------- joined texts

    [Fact]
    public void Every_row_that_a_packaged_text_asks_for_is_there()
    {
        foreach (var path in Resources.Paths(".txt"))
            Texts.Fill(Resources.Text(path, ".txt")!);
        foreach (var table in Texts.Tables)
        foreach (var row in Texts.Table(table).Keys)
            Texts.Get(table, row);

        Assert.Empty(Lines);
    }

    static readonly string[] s_joints = [.. Texts.Table("joins").Keys];

    [Fact]
    public void Every_joint_is_whole_in_every_language()
    {
        for (var language = 1; language <= 8; language++)
            foreach (var joint in s_joints)
            {
                Texts.Language = language;
                var text = Joins.Say(joint, "Nova", "Luna", "3rd", "Busan", "tea", "naps");
                Assert.DoesNotMatch(@"^\s|\s$|  |[\[\]{}]", text);
                Assert.NotEqual("", text);
                foreach (Match row in Regex.Matches(Texts.Get("joins", joint), @"\[(\d+)\]"))
                    Assert.True(Texts.Has("langua1", row.Groups[1].Value), joint);
            }
        Assert.Empty(Lines);
    }

    [Theory]
    [InlineData(2, "disband", "Disband Nova\n(back to the trainee roster)?")]
    [InlineData(1, "disband", "Nova 해체\n(연습생 명단으로 돌아가요)")]
    [InlineData(2, "sup_3", "Nova's Luna named a star after Nova")]
    [InlineData(4, "sup_3", "NovaのLunaが夜空の星にNovaの名前をつけました！")]
    [InlineData(2, "received_thing", "Received Nova.")]
    [InlineData(5, "received_thing", "Nova到手")]
    public void Names_stand_where_the_language_wants_them(int language, string joint, string text)
    {
        Texts.Language = language;
        Assert.Equal(text, Joins.Say(joint, "Nova", "Luna"));
    }

    [Fact]
    public void Places_and_units_agree_with_their_number()
    {
        Assert.Equal(
            ["1st", "2nd", "3rd", "4th", "11th", "12th", "21st", "111th"],
            new[] { 1, 2, 3, 4, 11, 12, 21, 111 }.Select(Joins.Place)
        );
        Assert.Equal(
            ["1 vote", "2 votes", "1 copy", "1,250 copies", "1 gem"],
            [
                Joins.Count(1, 2091),
                Joins.Count(2, 2091),
                Joins.Count(1, 461),
                Joins.Count(1250, 461),
                Joins.Count(1, 542),
            ]
        );
        Texts.Language = 3;
        Assert.Equal(("3º", "1 vez", "2 vezes"), (Joins.Place(3), Joins.Count(1, 463), Joins.Count(2, 463)));
        Assert.Equal("gema de amor", Joins.ForNumber(1, "gemas de amor"));
        Texts.Language = 7;
        Assert.Equal("3", Joins.Place(3));
    }
}
