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
        var money = Letters.Set("7,999Q 999T 999B 999M 999K 999G", 58, 1.1f, 334, 96, 2);
        Assert.Equal("7,999Q 999T 999B|999M 999K 999G", Broken(money));
        Assert.True(money.Fits && money.Width <= 335);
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
    [InlineData(1, "팬 : 3억", "팬 : 3억")]
    [InlineData(2, "Fan : 3B", "Fan: 3B")]
    [InlineData(2, "Cloud Shoes's bus, Nova's bus", "Cloud Shoes' bus, Nova's bus")]
    [InlineData(7, "12,500BG", "12T 500BG")]
    [InlineData(3, "+1,002,000B", "+1,002T")]
    [InlineData(8, "+1,002,000B", "+1,002B")]
    [InlineData(8, "5BG 1B 30MG 1T 500B 2Q", "5,000MG 1,030MG 1B 500,000M 2,000B")]
    [InlineData(1, "서울에서 12월9일 날 태어났다. 707 명", "서울에서 12월 9일에 태어났다. 707명")]
    [InlineData(1, "Nova(이)가 달빛(이)가 Neon(을)를 별2(을)를", "Nova가 달빛이 Neon을 별2를")]
    [InlineData(4, "-11萬 5,000円 1000億円", "-11万5,000円 1,000億円")]
    [InlineData(4, "1,345,000円 9,000円 300,020,000円 577 人", "134万5,000円 9,000円 3億2万円 577人")]
    [InlineData(2, "8M 0K 592G 1B 0M 0K 5G 10M 20K", "8M 592G 1B 5G 10M 20K")]
    [InlineData(4, "3億 0万 592G", "3億592G")]
    [InlineData(5, "HP", "体力")]
    [InlineData(5, "HP MAX +1", "体力上限 +1")]
    [InlineData(6, "+0.5 HP", "+0.5體力")]
    [InlineData(6, "Team HP", "Team HP")]
    [InlineData(1, "-1,345,000원 12,000 / 20,000", "-134만 5,000원 12,000 / 20,000")]
    [InlineData(2, "F\u00A0:\u00A070%", "F:\u00A070%")]
    [InlineData(2, "1,500,000 Bubbles", "1,500,000 Bubbles")]
    [InlineData(2, "COOL", "COOL")]
    [InlineData(2, "No / = : or ,", "No / = : or ,")]
    [InlineData(2, "Nova.. is that you.. or..", "Nova... is that you... or..")]
    [InlineData(8, "MC : Nova!! ¡Felicidades!!", "MC: ¡¡Nova!! ¡¡Felicidades!!")]
    [InlineData(8, "Nova?! Voy. 10.º! Ada!", "¡¿Nova?! Voy. ¡10.º! Ada!")]
    [InlineData(8, "Ada : ¿Y todo para... esto? Mikan... ya!", "Ada: ¿Y todo para... esto? ¡Mikan... ya!")]
    [InlineData(8, "Hi there!", "Hi there!")] // somebody's name
    [InlineData(3, "Menu PRETTY", "Menu BELEZA")]
    [InlineData(8, "Pretty", "Belleza")]
    [InlineData(8, "Pretty Sparks", "Pretty Sparks")] // somebody's name
    [InlineData(4, "ファン : 3億2萬円", "ファン：3億2万円")]
    [InlineData(4, "はい！ 山田 花子です。 よろしく", "はい！山田 花子です。よろしく")]
    [InlineData(4, "なずな, エコー！", "なずな、エコー！")]
    [InlineData(4, "司会 : 「ムーン」は21位! ケルト!!", "司会：「ムーン」は21位！ケルト！！")]
    [InlineData(4, "レッドテーマ (ガールズ)", "レッドテーマ（ガールズ）")]
    [InlineData(4, "Nova..泣いちゃう", "Nova…泣いちゃう")]
    [InlineData(5, "粉丝 : 3億2萬", "粉丝：3亿2万")]
    [InlineData(5, "Orca : Memo!", "Orca：Memo！")]
    [InlineData(6, "剩餘時間 : 13小時 54分鐘 27秒", "剩餘時間：13小時54分鐘27秒")]
    [InlineData(7, "แฟน ๆ มาแล้ว", "แฟนๆ มาแล้ว")]
    [InlineData(6, "855萬 7,500G 1234萬G", "855萬7,500G 1,234萬G")]
    [InlineData(6, "粉絲 : 3億2萬", "粉絲：3億2萬")]
    public void A_text_is_drawn_as_its_language_writes_today(int language, string text, string drawn)
    {
        Texts.Language = language;
        var label = Scene.Root.Add(Templates.Make(Templates.Parse("<label size=\"900 90\"/>", "test")));
        label.Text = text;
        Layout.Update();
        Assert.Equal((text, drawn), (label.Text, Broken(label.Words!)));
    }

    [Fact]
    public void A_short_form_is_written_in_full_until_other_words_come()
    {
        var label = Scene.Root.Add(Templates.Make(Templates.Parse("<label size=\"900 90\"/>", "test")));
        label.Spell("4 mo,2 yr", inFull: "Month 4, year 2");
        Layout.Update();
        Assert.Equal(("4 mo,2 yr", "Month 4, year 2"), (label.Text, Broken(label.Words!)));

        label.Text = "4 mo,2 yr";
        Layout.Update();
        Assert.Equal("4 mo,2 yr", Broken(label.Words!));
    }

    [Theory]
    [InlineData(2, "Tickets and merch are on sale from now on", 600, "Tickets and merch are|on sale from now on")]
    [InlineData(4, "コンサートのチケットを販売しています。", 600, "コンサートのチケットを|販売しています。")]
    [InlineData(4, "シーズンポイントのおかわりです。", 600, "シーズンポイントの|おかわりです。")]
    [InlineData(4, "一発OK！お昼が早まるぞ！", 500, "一発OK！|お昼が早まるぞ！")]
    [InlineData(4, "今日もお疲れさまでした！", 460, "今日も|お疲れさまでした！")]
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
        n.BestFit = false;
        n.Text = "long " + n.Text;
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
