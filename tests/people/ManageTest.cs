/*
 * Checks the manage panel itself: which pages open during and after the tutorial, which managers
 * are free, how names are changed and which light stick is shown. Open enters the hub and opens
 * the panel, and Do presses a button and lets one frame pass before the scene is read. Name types
 * into the naming panel and confirms, so that panel has to be open already. Tutorial step and
 * NewGroup are static and decide whether buttons and the back key work.
 */
namespace Lumora.Tests;

public class ManageTest : HubTest
{
    static manage_controll Manage => Scene.Find<manage_controll>("MANAGE(Clone)")!;

    static bool Shown(string name) => Scene.Find(name) != null;

    void Open()
    {
        Enter();
        Hub.open_manage();
        Scene.Advance(1 / 60f);
    }

    /// <summary>
    /// One frame passes, so a page or notice that the action opened can be found by the next line.
    /// </summary>
    static void Do(Action what)
    {
        Scene.Run(what);
        Scene.Advance(1 / 60f);
    }

    [Fact]
    public void The_tutorial_opens_one_page_at_a_time()
    {
        Enter();
        Tutorial_controll.Tutorial_N = 0;
        TUTORIAL.Tuto_Step_N = 8;
        // This has to be stored before the panel opens, which shows only the trainee page and
        // locks the company tab while no group is founded.
        Store.Set("MadeFirstGroup", 0);
        Do(Hub.open_manage);
        Templates.Place("Prefab/TUTORIAL", "Money_panel");
        Scene.Advance(1 / 60f);
        Assert.True(Shown("trainee_P") && !Shown("idol_P") && !Scene.Find("btn_company")!.CanTap);
        foreach (
            var (step, button, page) in new[]
            {
                (15, (Action)Manage.btn_group_P, "group_P"),
                (19, Manage.btn_trainee_P, "trainee_P"),
            }
        )
        {
            // A button pressed one step early must not move the tutorial on, else a player could
            // skip a page. At its own step it opens the page and goes to the next step.
            TUTORIAL.Tuto_Step_N = step - 1;
            Do(button);
            Assert.Equal(step - 1, TUTORIAL.Tuto_Step_N);
            TUTORIAL.Tuto_Step_N = step;
            Do(button);
            Assert.True(Shown(page));
            Assert.Equal(Step.From(step + 1).Number, TUTORIAL.Tuto_Step_N);
        }
        Do(Manage.btn_company_P);
        Assert.False(Shown("company_P"));
        // Leaving works at step 28 and not at 27. The exit then turns the 1 in MadeFirstGroup into
        // a stored 2, which ends the restrictions.
        TUTORIAL.Tuto_Step_N = 27;
        Do(Manage.btn_exit);
        Assert.True(Shown("MANAGE(Clone)"));
        Trainee_select.MadeFirstGroup = 1;
        TUTORIAL.Tuto_Step_N = 28;
        Do(Manage.btn_exit);
        Assert.False(Shown("MANAGE(Clone)"));
        Assert.Equal((29, 2), (TUTORIAL.Tuto_Step_N, Store.Int("MadeFirstGroup")));
    }

    [Fact]
    public void Pages_take_turns_and_the_back_key_closes_the_panel()
    {
        Open();
        Assert.True(Panels.HoldEvents);
        // The trainee page is not in the list, because it stays shown under the others; its own
        // tab just hides these four, hence the "" below.
        string[] pages = ["idol_P", "company_P", "group_P", "manager_P"];
        foreach (
            var (tab, page) in new[]
            {
                ("btn_manager", "manager_P"),
                ("btn_company", "company_P"),
                ("btn_group", "group_P"),
                ("btn_idol", "idol_P"),
                ("btn_Trainee", ""),
            }
        )
        {
            Do(Scene.Find(tab)!.Tapped!);
            Assert.Equal(page, string.Concat(pages.Where(Shown)));
            Assert.True(Scene.Find(tab)!.On && Shown("trainee_P"));
        }
        Assert.Equal(
            ("_75_1_s", "_75_s_0", "_75_s_1"),
            (Scene.Find("btn_idol")!.Sprite, Scene.Find("btn_Trainee")!.Sprite, Scene.Find("btn_group")!.Sprite)
        );
        // One press of the back key closes the whole panel, whichever page is open, and events are
        // no longer held.
        Do(App.Back);
        Assert.Equal(("", false), (Panels.TopName, Panels.HoldEvents));
    }

    [Fact]
    public void Managers_come_with_the_companys_level()
    {
        Store.Set("Company_Lv", 19);
        Open();
        Do(Manage.btn_manage_P);
        Assert.Equal("?", TextOf("iron_t"));
        // Buttons are found by the name of the method they call, so renaming a btn_manager_ method
        // breaks this. Single also fails if a manager has no button or two.
        string Free() =>
            string.Concat(
                Enumerable
                    .Range(0, 10)
                    .Where(n =>
                        Scene
                            .Find("manager_P")!
                            .Family()
                            .Where(c => c.Tapped?.Method.Name == "btn_manager_" + n)
                            .Single()
                            .CanTap
                    )
            );
        Assert.Equal("0", Free());
        // Managers 1 to 3 come at level 20, 4 to 6 at 30, and 9 at 80; level 79 still lacks the
        // last. The page is opened again for each level, as its buttons are set then.
        foreach (var (level, free) in new[] { (20, "0123"), (30, "0123456"), (79, "012345678"), (80, "0123456789") })
        {
            Store.Set("Company_Lv", level);
            Do(Manage.btn_manage_P);
            Assert.Equal(free, Free());
        }
        Do(Manage.btn_manager_9);
        Assert.Equal(
            (9, "3", "Aurora", "Character/Manager/manager_clo_9_d"),
            (Store.Int("manager_N"), TextOf("apple_t"), TextOf("real_name_t"), Scene.Root.Find("leg2_m")!.Sprite)
        );
        Do(Manage.btn_company_P);
        Do(Manage.btn_manage_P);
        var tips = new List<string>();
        // Tips change every five seconds and there are three of them, so the fourth reading is the
        // first tip again.
        for (var i = 0; i < 4; i++)
        {
            tips.Add(TextOf("notice_manager_Text"));
            Wait(5);
        }
        Assert.Equal((3, tips[0]), (tips.Distinct().Count(), tips[3]));
    }

    // ---------------------------------------------------------------- names

    static void Name(string name)
    {
        // The text is set directly, without the keyboard, so this tests only the check and the
        // storing.
        Scene.Find("NewText")!.Text = name;
        Do(Manage.OK_ChangeName);
    }

    [Theory]
    [InlineData(1, "Me_Idol_stagename31")]
    [InlineData(2, "GroupName_0")]
    [InlineData(3, "CompanyName")]
    [InlineData(4, "FanClubName_0")]
    public void A_name_is_stored_unless_it_has_a_separator(int mode, string key)
    {
        Store.Set("MadeFirstGroup", 2);
        Open();
        // The cards of the group page have to exist, as one of them must show a new group name as
        // well.
        Do(Manage.btn_group_P);
        // A stage name belongs to the selected idol, which is why its key ends in 31.
        Idol_Member.Idol_Numbers = "31";
        void Ask() =>
            Do(
                mode switch
                {
                    1 => Manage.ChangeStageName_Panel_1,
                    2 => Manage.ChangeGroupName_Panel_3,
                    3 => Manage.ChangeCompanyName_Panel_3,
                    _ => Manage.ChangeFanClubName_Panel_3,
                }
            );
        Store.Set(key, "");
        Ask();
        // An empty name is refused, and the panel stays open for another try.
        Name("");
        Assert.True(Shown("Manage_Change_N"));
        // Nothing may be stored for any separator. The back key closes just the notice, so the
        // next name goes into the same panel.
        foreach (var c in "/_=:,")
        {
            Name("Lu" + c + "na");
            Assert.Equal(("Names can't contain / _ = : or ,", ""), (TextOf("notifi_T"), Store.Text(key)));
            Do(App.Back);
        }
        // The braces would be replaced or fail if a label were built with the name as a format
        // string; the blank at the end must survive too.
        Name("L{0} na-1. ");
        Assert.Equal("L{0} na-1. ", Store.Text(key));
        Assert.False(Shown("Manage_Change_N"));
        if (mode == 2)
            Assert.All(
                new[] { "GroupName_t", "group_name_t", "IdolGroup/0/IdolGroupName_t" },
                label => Assert.Equal("L{0} na-1. ", TextOf(label))
            );
        if (mode == 4)
            Assert.Equal("L{0} na-1. ", TextOf("fan_club_t"));
        // The back key closes the naming panel first and leaves the manage panel on top.
        Ask();
        Do(App.Back);
        Assert.Equal("MANAGE(Clone)", Panels.TopName);
    }

    [Fact]
    public void A_new_groups_fan_club_has_to_get_a_name()
    {
        Open();
        // With this set the name is compulsory: the back key does nothing and the exit button is
        // hidden.
        manage_controll.NewGroup = true;
        Do(Manage.ChangeFanClubName_Panel_3);
        Do(App.Back);
        Assert.True(Shown("Manage_Change_N") && !Shown("ChangeNameExit_Btn"));
        Assert.Empty(Play.Follow("tap \"OK_ChangeName\""));
        Entry.Type("Or"); // without a tap on the field
        Assert.Equal("Or", Scene.Find("NewText")!.Text);
        Name("Orbit");
        Assert.False(Shown("Manage_Change_N"));
        // Confirming the light stick ends the founding, after which the back key closes the panel
        // again.
        Do(Manage.OKBtn_LightStick);
        Assert.False(manage_controll.NewGroup);
        Do(App.Back);
        Assert.False(Shown("MANAGE(Clone)"));
    }

    [Fact]
    public void The_light_stick_is_a_finished_one_or_the_players_own()
    {
        // The finished stick's id becomes the end of its sprite name.
        Store.Set("ResultStick_ID_0", "3_2");
        Open();
        Do(Manage.btn_group_P);
        Assert.Equal(
            ("Light_Stick/lightstick_3_2", 1f),
            (Scene.Find("LightStick_Img")!.Sprite, Scene.Find("LightStick_Img")!.Alpha)
        );
        // Only the text before the slash names the sprite, so "deco_1_2/7" shows deco_1_2.
        foreach (var part in new[] { "light", "stick", "deco" })
            Store.Set($"art_{part}/0", part + "_1_2/7");
        // The player's own stick goes before the finished one, whose id is still stored; that
        // image only turns invisible.
        Store.Set("art_light_stick_on0", 1);
        Do(Manage.SetLightStickImg);
        Assert.Equal(
            ("Light_Stick/deco_1_2", 0f),
            (Scene.Find("art_deco_img")!.Sprite, Scene.Find("LightStick_Img")!.Alpha)
        );
        // With neither stick the parts are gone and the finished image stays invisible.
        Store.Set("art_light_stick_on0", 0);
        Store.Set("ResultStick_ID_0", "");
        Do(Manage.SetLightStickImg);
        Assert.True(!Shown("art_deco_img") && Scene.Find("LightStick_Img")!.Alpha == 0);
    }
}
