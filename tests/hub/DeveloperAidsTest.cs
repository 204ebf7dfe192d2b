using System.Xml.Linq;

namespace Lumora.Tests;

/// <summary>What no button leads to, so that no play would notice when it breaks.</summary>
public class DeveloperAidsTest : HubTest
{
    [Fact]
    public void A_trial_trophy_goes_to_a_member_of_the_current_group()
    {
        Store.Set("GroupName_0", "Nova");
        Enter();
        AhYukDae_Select.Sports_N = 1;
        Dice.Script("Main_controll", [2, 1]);

        Scene.Run(Main_controll.TestTrophy);

        Assert.Equal(1, TrophyRecord.Count);
        Assert.Equal("0/1/2/0/1/Nova/31", new TrophyRecord(0).Text);
    }

    [Fact]
    public void A_trial_casting_costs_nothing_and_leaves_no_panel_behind()
    {
        Enter();
        Dice.Script("gacha_controll", [99, 7]);

        Scene.Run(casting_controll.StreetCasitng_2);
        Assert.True(casting_controll.Running);
        Scene.Advance(casting_controll.Seconds + 1);

        Assert.Equal([new Character(7)], Roster.Trainees);
        Assert.Equal(0, Money_controll.living);
        Assert.False(casting_controll.Running);
        Assert.Null(Scene.Find("ResultCard_trainee(Clone)"));
        NoErrors();
    }

    [Fact]
    public void The_sample_sheet_has_one_character()
    {
        Directory.CreateDirectory(Device.Files.Folder);

        xmlcont.CreateXml(Device.Files.Folder);

        var sheet = XDocument.Parse(Device.Files.Read("Character.xml"));
        var character = Assert.Single(sheet.Element("CharacterInfo")!.Elements("Character"));
        Assert.Equal("yes", sheet.Declaration!.Standalone);
        Assert.Equal(["num", "num1", "num2"], character.Elements().Select(part => part.Name.LocalName));
    }

    [Fact]
    public void A_section_of_the_save_file_can_be_selected_long_after_the_start()
    {
        Enter();
        var save = Scene.Find<xmlcont>("Main_panel")!;

        save.Load_hair_Xml();

        Assert.NotEmpty(save.nodes_hair);
        Assert.Equal(xmlcont.NumOfHair, save.nodes_hair.Count);
    }
}
