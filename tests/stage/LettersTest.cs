using SkiaSharp;

namespace Lumora.Tests;

public class LettersTest : GameTest
{
    static string Broken(Block b) => string.Join('|', b.Lines.Select(l => l.Text));

    [Theory] // one line: smaller, then narrower, then cut
    [InlineData(1000, 60, 1f, "Take the stage")]
    [InlineData(330, 50, 1f, "Take the stage")]
    [InlineData(250, 44.4f, .9f, "Take the stage")]
    [InlineData(150, 44.4f, .75f, "Take the...")]
    public void A_long_line_gives_way(float room, float least, float squeeze, string text)
    {
        var b = Letters.Set("Take the stage", 60, 1.2f, room);
        Assert.Equal(text, Broken(b));
        Assert.InRange(b.Size, least, 60);
        Assert.InRange(b.Squeeze, squeeze - .08f, squeeze);
        Assert.True(b.Width <= room + 1);
        Assert.Equal(room > 200, b.Fits);
    }

    [Fact]
    public void Numbers_are_never_cut_and_lines_without_room_for_another_get_narrower()
    {
        var number = Letters.Set("2,147,483,647", 58, 1.1f, 138);
        Assert.Equal("2,147,483,647", Broken(number));
        Assert.True(number.Fits && number.Width <= 139);
        var swedish = "−2\u00A0147\u00A0483\u00A0647";
        Assert.Equal(swedish, Broken(Letters.Set(swedish, 58, 1.1f, 138)));
        var money = Letters.Set("7,999Q 999T 999B 999M 999K 999G", 58, 1.1f, 334, 96, 2);
        Assert.Equal("7,999Q 999T 999B|999M 999K 999G", Broken(money));
        Assert.True(money.Fits && money.Width <= 335);
    }

    [Fact]
    public void A_word_that_no_line_can_hold_ends_in_dots()
    {
        var b = Letters.Set("All cheer for Floccinaucinihilipilification now", 60, 1.2f, 300, lines: 3);
        Assert.Equal("All cheer for|Floccinaucinihilipilifi...|now", Broken(b));
        Assert.All(b.Lines, line => Assert.True(line.Width <= 301));
    }

    [Theory]
    [InlineData("7M 401KG", true)]
    [InlineData("Pay 5,000G?", true)]
    [InlineData("10만원", true)]
    [InlineData("1億円", true)]
    [InlineData("Team G", false)]
    [InlineData("4GB", false)]
    [InlineData("5회원", false)] // five members
    public void The_sign_of_a_currency_is_a_small_unit_behind_its_amount(string text, bool isAmount)
    {
        var sign = text.IndexOfAny(['G', '원', '円']);
        var apart = new[] { text[..sign], text[sign..(sign + 1)], text[(sign + 1)..] }.Sum(t => Letters.Width(t, 100));
        Assert.Equal(isAmount, Letters.Width(text, 100) < apart - 5);
    }

    [Theory]
    [InlineData(2, "Tickets and merch are on sale from now on", 600, "Tickets and merch are|on sale from now on")]
    [InlineData(2, "Memo,Cobble,Mikan,Topaz", 400, "Memo,Cobble,|Mikan,Topaz")]
    [InlineData(8, "No hay correo. ¡Ni siquiera facturas!", 700, "No hay correo.|¡Ni siquiera facturas!")]
    [InlineData(3, "Melhore Prof. de Canto e depois de Dança.", 900, "Melhore Prof. de Canto|e depois de Dança.")]
    [InlineData(4, "ニロ・ベレンゲール", 370, "ニロ・|ベレンゲール")]
    [InlineData(4, "ありがとうございました。", 370, "ありがとうご|ざいました。")] // no line can hold the phrase
    [InlineData(4, "コンサートのチケットを販売しています。", 600, "コンサートのチケットを|販売しています。")]
    [InlineData(4, "シーズンポイントのおかわりです。", 600, "シーズンポイントの|おかわりです。")]
    [InlineData(4, "一発OK！お昼が早まるぞ！", 500, "一発OK！|お昼が早まるぞ！")]
    [InlineData(4, "今日もお疲れさまでした！", 460, "今日も|お疲れさまでした！")]
    [InlineData(4, "記者が記事を取り下げてくれました。", 700, "記者が記事を|取り下げてくれました。")]
    [InlineData(4, "夜の「いないいないボイス」です。", 700, "夜の|「いないいないボイス」です。")]
    [InlineData(4, "持ってきて！…うそです。", 400, "持ってきて！|…うそです。")]
    [InlineData(6, "新專輯的名字是《Dream 2》嗎", 500, "新專輯的名字是|《Dream 2》嗎")]
    [InlineData(5, "现在开始出售演唱会门票。", 400, "现在开始出售|演唱会门票。")]
    [InlineData(6, "都準備好了！我去問問粉絲覺得怎麼樣。", 700, "都準備好了！|我去問問粉絲覺得怎麼樣。")]
    [InlineData(6, "我去問問粉絲票價怎麼樣。", 420, "我去問問粉絲|票價怎麼樣。")]
    [InlineData(5, "雅西·阿马兰特", 260, "雅西·|阿马兰特")]
    [InlineData(6, "作曲\u00A0+212 · 作詞\u00A0+186", 400, "作曲\u00A0+212 ·|作詞\u00A0+186")]
    [InlineData(7, "ขาย\u200Bบัตร\u200Bคอนเสิร์ต\u200Bแล้ว", 300, "ขายบัตร|คอนเสิร์ตแล้ว")]
    [InlineData(7, "เด็กฝึก 35 คน\u200Bจะ\u200Bได้\u200Bไป\u200Bต่อ", 300, "เด็กฝึก 35 คน|จะได้ไปต่อ")]
    [InlineData(4, "スケジュールを終える : 10回", 520, "スケジュールを終える :|10回")]
    [InlineData(5, "完成日程 : 10次", 230, "完成日程 :|10次")]
    [InlineData(7, "กำไร\u200Bรวม\u200Bของ\u200Bบริษัท : 1,000,000", 460, "กำไรรวมของ|บริษัท : 1,000,000")]
    [InlineData(1, "a\n b ", 600, "a| b ")] // nothing is trimmed that the text itself says
    public void Lines_break_where_the_language_does(int language, string text, float room, string lines)
    {
        Texts.Language = language;
        var b = Letters.Set(text, 54, 1.2f, room, lines: 2);
        Assert.Equal(lines, Broken(b));
        Assert.True(b.Fits);
        Assert.All(b.Lines, l => Assert.True(l.Width <= room + 1));
    }

    [Fact]
    public void A_missing_font_is_told_and_the_game_goes_on()
    {
        Assert.NotNull(Letters.Open("none"));
        Assert.Contains(Lines, l => l.Contains("no font none"));
    }

    [Fact]
    public void Every_character_of_every_table_has_a_sign()
    {
        foreach (var table in Texts.Tables)
            for (var language = 1; language <= 8; language++)
            {
                Texts.Language = language;
                foreach (var (row, cells) in Texts.Table(table))
                    if (language < cells.Length)
                        Assert.True(
                            Letters.Missing(cells[language]) == "",
                            $"{table} {row} in language {language}: {Letters.Missing(cells[language])}"
                        );
            }
    }

    [Fact]
    public void Texts_are_shown_as_they_stand()
    {
        var n = Scene.Root.Add(Templates.Make(Templates.Parse("<label size=\"900 100\"/>", "test")));
        n.Text = "<b> {row 99} &amp; ";
        Scene.Advance(.02f);
        Assert.Equal("<b> {row 99} &amp; ", n.Text);
        Assert.False(n.Overflows);
        n.Text = new string('W', 60);
        Assert.True(n.Overflows);
    }

    [Fact]
    public void A_label_drawn_again_leaves_no_garbage()
    {
        var box = Scene.Root.Add(new Node());
        for (var i = 0; i < 100; i++)
        {
            var n = Templates.Make(Templates.Parse("<label style=\"title\" text=\"Name\" size=\"400 100\"/>", "test"));
            n.At = new(i % 4 * 400 - 600, i * 30 - 1500);
            box.Add(n);
            n.Text = "Name " + i;
        }
        using var surface = SKSurface.Create(new SKImageInfo(540, 1168));
        var c = surface.Canvas;
        c.Translate(270, 584);
        c.Scale(540 / 1733f);
        for (var i = 0; i < 40; i++)
            Painter.Draw(c, Scene.Root);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            Painter.Draw(c, Scene.Root);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 4000);
    }
}
