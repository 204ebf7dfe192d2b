using System.Text.RegularExpressions;

namespace Lumora.Tests;

/// <summary>What lies under the settings stays there while the language changes.</summary>
public class MainScreenLanguageTest : HubTest
{
    const string AlbumOnSale = """
        set ProducingNow 3
        set album_set 2
        set album_set_1_check 1
        set test_time_2 400
        set journal_string "5000"
        set pre_record_sales_text_string "1000"
        set album_ranking_text_long 20
        call Main_controll.ResumeAlbumSale
        call Main_controll.SetProducingNow
        call album_sell_controll.btn_2
        """;

    const string TicketsOnSale = """
        put concert_notifi.concert_chcek_int 1
        call Main_controll.concert_respwan
        """;

    /// <summary>It names the device's language, and lies beneath everything.</summary>
    const string LoadingGauge = "loading_t";

    /// <summary>A word that is no abbreviation.</summary>
    static readonly Regex s_englishWord = new("[a-z]{3}");

    [Theory]
    [InlineData("wait 0.1")]
    [InlineData(AlbumOnSale)]
    [InlineData(TicketsOnSale)]
    [InlineData("call Places.GoHome")]
    [InlineData("call Places.GoToCity")]
    [InlineData("call Places.EnterCafeteria")]
    public void No_English_is_left_on_the_main_screen(string way)
    {
        Store.Set("Topic_14", 1);
        Store.Set("Company_Lv", Company.DecoratingLevel);
        Enter();
        Assert.Empty(Play.Follow(way));
        Wait(2);

        Scene.Run(() => setting_controll.Speak(Language.Korean));
        Wait(.1);
        var english = Scene
            .Root.Family()
            .Where(node => node.IsLabel && node.Shown && s_englishWord.IsMatch(node.Text))
            .Where(label => label.Name != LoadingGauge)
            .Select(label => $"{label.Parent!.Name}/{label.Name}: {label.Text}");
        Assert.Empty(english);
        NoErrors();
    }
}
