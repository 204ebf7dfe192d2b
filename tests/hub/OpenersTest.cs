namespace Lumora.Tests;

public class OpenersTest : HubTest
{
    static void Strength(string id, float hp)
    {
        Store.Set("Me_Idol_HP_" + id, hp);
        Store.Set("Me_Idol_HPmax_" + id, 100f);
    }

    [Theory]
    [InlineData(31f, true)]
    [InlineData(30f, false)]
    public void A_tired_idol_holds_up_the_schedule(float weakest, bool goes)
    {
        Enter();
        Strength("20", 100);
        Strength("31", 100);
        Strength("46", weakest);
        Assert.Equal(goes ? "Prefab/SCHEDULE" : "Prefab/SCHE_NOTIFI", Press(Hub.open_schedule2));
    }

    [Theory]
    [InlineData("open_manage", 8, "MANAGE")]
    [InlineData("open_casting", 4, "CASTING")]
    [InlineData("open_shop_2", 30, "SHOP")]
    [InlineData("open_schedule2", 58, "SCHEDULE")]
    [InlineData("concert_open", 87, "CONCERT")]
    [InlineData("open_quest", -1, "QUEST")]
    [InlineData("open_inventory", -1, "INVENTORY")]
    public void While_the_tutorial_runs_a_button_waits_for_its_step(string opener, int step, string panel)
    {
        Enter();
        foreach (var id in new[] { "20", "31", "46" })
            Strength(id, 100);
        var button = typeof(Main_controll).GetMethod(opener)!.CreateDelegate<Action>(Hub);
        Tutorial_controll.Tutorial_N = 0;
        TUTORIAL.Tuto_Step_N = 3;
        Assert.Equal("", Press(button));
        if (step >= 0)
        {
            TUTORIAL.Tuto_Step_N = step;
            Assert.Equal("Prefab/" + panel, Press(button));
        }
        Tutorial_controll.Tutorial_N = 1;
        Assert.Equal("Prefab/" + panel, Press(button));
    }

    [Fact]
    public void A_group_without_members_plans_nothing_until_somebody_was_fit()
    {
        Enter();
        Members();
        Assert.Equal("", Press(Hub.open_schedule2));
        Assert.Equal("", Press(Hub.concert_open));
        Members("20");
        Strength("20", 100);
        Press(Hub.open_schedule2);
        Members();
        Assert.Equal("Prefab/CONCERT", Press(Hub.concert_open));
    }

    [Fact]
    public void Badges_follow_the_flags()
    {
        Store.Set("Mail_68", 1);
        Store.Set("S_InvenNotice", 1);
        Store.Set("Quest_Rq", 1);
        Store.Set("Char_N_31_cute", "-5");
        Store.Set("Char_N_31_cool", "abc");
        Enter();
        Assert.True(
            Scene.Find("QuestNotice") != null
                && Scene.Find("InventoryNotice") != null
                && Scene.Find("MailNotice") != null
        );
        Assert.Equal(1, mail_text.SelectedMail_N);
        Assert.Equal(("100", "abc"), (Store.Text("Char_N_31_cute"), Store.Text("Char_N_31_cool")));
        Store.Set("Quest_Rq", 2);
        Hub.SetQuestNotice();
        Assert.NotNull(Scene.Find("QuestNotice"));
        Store.Set("Quest_Rq", 0);
        Hub.SetQuestNotice();
        Assert.Null(Scene.Find("QuestNotice"));
        Store.Set("Mail_69", 1);
        Store.Set("Mail_74", 1);
        Hub.SetMailNotice();
        Assert.True(mail_text.NoAwards && Scene.Find("MailNotice") == null);
    }

    [Fact]
    public void Old_quests_bring_a_bonus_once()
    {
        Store.Set("FirstOnce", 0);
        Store.Set("Tq_main_reward_Times", 3);
        Enter();
        Assert.Equal(("300", 300, 1), (TextOf("Text_Gem"), Store.Int("alone"), Store.Int("FirstOnce")));
        Scene.Run(App.Back);
        Assert.Null(Scene.Find("LuckyResultCard(Clone)"));
        Enter();
        Assert.Equal((300, null), (Money_controll.alone, Scene.Find("LuckyResultCard(Clone)")));
    }

    [Fact]
    public void Visitors_come_one_at_a_time()
    {
        Enter();
        Hub.InvokeSetLuckyBox();
        Hub.InvokeSetLuckyBox();
        Assert.Single(Scene.FindAll("LuckyBox(Clone)"));
    }
}
