namespace Lumora.Tests;

public class BootTest : GameTest
{
    [Fact]
    public void A_new_game_knows_its_people_and_things_and_the_next_start_finds_them()
    {
        Game.Boot(); NoErrors();
        Assert.Equal(("2", 4, 30, 5f, 10f), (Store.Text("lang_int"), Store.Int("concept_count"), Store.Int("TopicList_3"), Store.Float("PracTrain_time"), Store.Float("ActTime")));
        Assert.Equal(("8/26", "Juliet", "20", "mc_s_38"), (Store.Text("BCD_N_0_birthday"), Store.Text("BCD_N_19_name_eng"), Store.Text("SClo_N_17_cute"), Store.Text("Clo_N_295_CloID")));
        Store.Set("Tutorial_N", 1); Store.Set("Char_N_3_sing", "77"); MainPlayerprefs.BCD_name_eng_str = [];
        Game.Boot(); NoErrors();
        Assert.Equal(("77", "Romeo", 1244), (Store.Text("Char_N_3_sing"), MainPlayerprefs.BCD_name_eng_str[3], MainPlayerprefs.NumOfAllHair));
    }
}
