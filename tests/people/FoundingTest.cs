/*
 * Checks how trainees are picked for a group, which is then either founded or enlarged. Open
 * writes trainees and group limits to the Store and opens the manage panel; Found adds the choices
 * that make the next selection a founding, and a test that skips it enlarges the current group.
 * Tap picks by place, and AtCompanyOK_Btn commits the picks to the Store. The choices of MakeGroup
 * and the tutorial step are static, so they have to be set before the selection is opened.
 */
using System.Numerics;

namespace Lumora.Tests;

/// <summary>Trainees are picked for a group, and it is founded or grows.</summary>
public class FoundingTest : HubTest
{
    static Trainee_select Select => Scene.Find<Trainee_select>("TRAINEE_SELECT(Clone)")!;

    /// <summary>
    /// Two frames follow the action, so a test reads the scene after what it placed or removed has
    /// had time to settle.
    /// </summary>
    static void Do(Action what)
    {
        Scene.Run(what);
        Scene.Advance(1 / 60f);
        Scene.Advance(1 / 60f);
    }

    static bool Shown(string name) => Scene.Find(name) != null;

    /// <summary>
    /// The place is the position in the stored trainee list, counted from 0, and not the trainee's
    /// own number: with Open(7, 18, 36), Tap(2) picks 36.
    /// </summary>
    static void Tap(int place) => Do(Scene.Find<Member>("Trainees" + place)!.Btn_Selected);

    /// <summary>
    /// Cutting the eight letters of "Trainees" leaves the place, so "Trainees3" gives "3".
    /// </summary>
    static string Cells => string.Join(' ', Scene.Root.Below<Member>().Select(m => m.Node.Name[8..]));

    /// <summary>The manage panel with these trainees and one place for another group.</summary>
    void Open(params int[] trainees)
    {
        Store.Set("NumofTrainees", trainees.Length);
        for (var i = 0; i < trainees.Length; i++)
            Store.Set("Trainee_Numbers_" + i, $"{trainees[i]}");
        // Two places with one group in use leave slot 1 free, which is the slot Found fills.
        Store.Set("Group_N_limit", 2);
        Store.Set("MadeFirstGroup", 2);
        Store.Set("GroupName_0", "Nova");
        Enter();
        Do(Hub.open_manage);
    }

    static void Found(string kind, string name = "Comet")
    {
        // The static fields are filled here in place of the dialog, and they must be complete
        // before open_trainee_select, which takes kind and slot from them.
        Do(Scene.Get<manage_controll>()!.btn_group_P);
        (MakeGroup.SelectedGender, MakeGroup.NewGroupName, MakeGroup.NewGroup_N) = (kind, name, 1);
        Do(Main_controll.open_trainee_select);
    }

    /// <summary>
    /// The trainees 7, 18, 36, 60, 75 and 76 have the places 0 to 5. Trainee 7 is left out while
    /// the month is not 0. Trainee 60 is left out with a debut of 2, but only in month 0: with
    /// month 1 and debut 2, place 3 is back and place 0 is missing.
    /// </summary>
    [Theory]
    [InlineData("m", "", 0, 0, "0 2 3")]
    [InlineData("f", "", 0, 0, "1 4 5")]
    [InlineData("x", "", 0, 0, "0 1 2 3 4 5")]
    [InlineData("m", "7", 1, 0, "2 3")]
    [InlineData("m", "7", 0, 2, "0 2")]
    [InlineData("m", "7", 1, 2, "2 3")]
    [InlineData("m", "7", 0, 0, "0 2 3")]
    public void Only_those_who_fit_and_have_time_are_shown(
        string kind,
        string onShow,
        int month,
        int debut,
        string cells
    )
    {
        Open(7, 18, 36, 60, 75, 76);
        Store.Set("Produ_selectTR_N", onShow);
        Store.Set("pdu_month_int", month);
        Store.Set("Pdu_NowDebut", debut);
        Store.Set("Pdu_NowDebut_N", "60");
        Found(kind);
        Assert.Equal(cells, Cells);
        // Cells fill rows of four by their index among those shown, not by their place, so hidden
        // trainees leave no gap. With "2 3", place 2 stands at x = -550; a fifth cell starts the
        // second row at y = 7382 - 459 = 6923.
        Assert.All(
            cells.Split(' ').Index(),
            c =>
                Assert.Equal(
                    new Vector2(-550 + c.Index % 4 * 364, 7382 - c.Index / 4 * 459),
                    Scene.Find("Trainees" + c.Item)!.At
                )
        );
        Assert.Equal(new(0, -7600), Scene.Find("scroll_list")!.At);
    }

    /// <summary>
    /// A new group takes five, whatever the current one holds. An existing group takes its limit
    /// less its members: 7 - 4 = 3, and 5 - 5 = 0.
    /// </summary>
    [Theory]
    [InlineData(true, 4, 5, 5)]
    [InlineData(false, 4, 5, 1)]
    [InlineData(false, 4, 7, 3)]
    [InlineData(false, 5, 5, 0)]
    public void A_group_takes_as_many_as_it_has_room_for(bool founds, int members, int places, int most)
    {
        Open(7, 18, 36, 60, 75, 76, 77);
        Members([.. Enumerable.Range(20, members).Select(i => $"{i}")]);
        Store.Set("Memeber_N_limit_0", places);
        Store.Set("Group_Gender_0", "x");
        if (founds)
            Found("x");
        else
            Do(Main_controll.open_trainee_select);
        // Seven taps are more than any row allows, so the surplus must be refused with the alert.
        // Where there is no room at all, nothing is picked and no alert comes.
        for (var i = 0; i < 7; i++)
            Tap(i);
        Assert.Equal((most, most), (Member.Select_limit, Select.Selected_Number.Count));
        Assert.Equal(most > 0, Shown("Alert_t"));
        if (most > 0)
            Assert.Equal("That's the limit!", TextOf("Alert_t"));
        Wait(2.1);
        Assert.False(Shown("Alert_t"));
        if (most > 0)
        {
            // A second tap on place 0 takes the pick back and frees room for place 6. The new pick
            // goes to the end of the list, hence 77 is last.
            Tap(0);
            Tap(6);
            Assert.Equal("77", Select.Selected_Number[^1].ToString());
            Assert.Equal(
                ("icon_44", "icon_45"),
                (Scene.Find("Trainees0/Check")!.Sprite, Scene.Find("Trainees6/Check")!.Sprite)
            );
        }
    }

    [Fact]
    public void A_new_group_begins_with_everything_of_its_own()
    {
        // These keys of slot 1 must be 0 after the founding. They are filled with 9 first, because
        // an untouched key could otherwise pass for a reset one.
        string[] zero =
        [
            "ContractYear1",
            "year_1",
            "Eventfestival1",
            "Eventfestival_b1",
            "EventVera1",
            "EventVera_b1",
            "EventHomeMaster1",
            "EventHomMaster_b1",
            "NumofTitle1",
            "SanginApear_1",
            "AkYukDaeApear_1",
            "Sche_Made_1",
            "ConcertTimes_1",
            "album_N1",
        ];
        Open(7, 18, 36);
        foreach (var key in zero.Append("month_1").Append("ContractCheck1").Append("Memeber_N_limit_1"))
            Store.Set(key, 9);
        foreach (var key in new[] { "GroupTitleNumber1", "all_RS_1", "Group_TotalProfit_1", "Leader_N1" })
            Store.Set(key, "9");
        foreach (var key in new[] { "new_all_RS_1", "new_all_MS_1", "new_all_YV_1" })
            Store.Set(key, 9f);
        Store.Set("Operate_year", 2);
        Store.Set("Operate_month", 7);
        // A history line reads year,month:name=code, and founding appends one with code 1 from
        // Operate_year and Operate_month.
        Store.Set("CompanyHistory_st", "2,1:Nova=1");
        Store.Set("SecondGroup", 1);
        Found("m");
        // Confirming without a pick only raises the alert; the group count and the old year_1 show
        // that nothing was written yet.
        Do(Select.AtCompanyOK_Btn);
        Assert.Equal(
            ("Pick at least one trainee.", 1, 9),
            (TextOf("Alert_t"), Store.Int("NumOfGroups"), Store.Int("year_1"))
        );
        // The order of the taps becomes the order of the members: place 2 (trainee 36) is member 0
        // and place 0 (trainee 7) is member 1.
        Tap(2);
        Tap(0);
        Do(Select.AtCompanyOK_Btn);
        Assert.All(zero, key => Assert.Equal(0, Store.All[key]));
        // Not everything goes back to zero: month and contract check start at 1, the member limit
        // at 5, and Leader_N1 keeps its old "9".
        Assert.Equal(
            (1, 1, 5, "", "0", "0", "9"),
            (
                Store.Int("month_1"),
                Store.Int("ContractCheck1"),
                Store.Int("Memeber_N_limit_1"),
                Store.Text("GroupTitleNumber1"),
                Store.Text("all_RS_1"),
                Store.Text("Group_TotalProfit_1"),
                Store.Text("Leader_N1")
            )
        );
        // The second argument keeps a missing key from passing for a stored 0.
        Assert.Equal(
            (0f, 0f, 0f),
            (Store.Float("new_all_RS_1", 1), Store.Float("new_all_MS_1", 1), Store.Float("new_all_YV_1", 1))
        );
        Assert.Equal(
            ("Comet", "m", 2, "36", "7", 2, 1, "2,1:Nova=1\n2,7:Comet=1"),
            (
                Store.Text("GroupName_1"),
                Store.Text("Group_Gender_1"),
                Store.Int("NumofIdols_1"),
                Store.Text("Idol_Member_Numbers_1_0"),
                Store.Text("Idol_Member_Numbers_1_1"),
                Store.Int("NumOfGroups"),
                Store.Int("NowGroup_N"),
                Store.Text("CompanyHistory_st")
            )
        );
        // The trainee left over, 18, moves up to place 0, so the stored list has no gaps.
        Assert.Equal(
            (1, "18", 2, true, false),
            (
                Store.Int("NumofTrainees"),
                Store.Text("Trainee_Numbers_0"),
                Store.Int("GPGS_Achieve_7"),
                Shown("Manage_Change_N"),
                Shown("NewTopic(Clone)")
            )
        );
        Assert.True(
            Shown("Me_Idol_AI_/0/36")
                && Shown("Me_Idol_AI_/1/7")
                && Shown("IdolGroup/1")
                && !Shown("TRAINEE_SELECT(Clone)")
        );
        NoErrors();
    }

    [Fact]
    public void New_members_stand_behind_the_others()
    {
        Open(7, 18, 36);
        Store.Set("Group_Gender_0", "x");
        Store.Set("Sche_Made_0", 1);
        Do(Main_controll.open_trainee_select);
        // Picks are appended in the order of the taps, 18 before 7, behind the three members
        // already there. Sche_Made_0 goes back to 0, while the idol selected before, 20, stays
        // selected.
        Tap(1);
        Tap(0);
        Do(Select.AtCompanyOK_Btn);
        Assert.Equal(
            ("20 31 46 18 7", 0, "36", "20"),
            (
                string.Join(' ', Group.First.Members),
                Store.Int("Sche_Made_0"),
                Store.Text("Trainee_Numbers_0"),
                Idol_Member.Idol_Numbers
            )
        );
        Assert.True(Shown("Me_Idol_AI_/4/7"));
        // Only trainee 36 is left, who fits "m" but not "f", so the message comes instead of an
        // empty selection.
        Store.Set("Group_Gender_0", "f");
        Do(Main_controll.open_trainee_select);
        Assert.Equal("No trainee can take part right now.", TextOf("notifi_T"));
        Assert.False(Shown("TRAINEE_SELECT(Clone)"));
    }

    [Fact]
    public void The_tutorial_founds_the_first_group()
    {
        Store.Set("NumOfGroups", 0);
        Members();
        Open(7, 18, 36, 60);
        // Open stored MadeFirstGroup as 2 and opened the panel with it. The panel has to go and
        // the value has to be set back before it is opened again for the tutorial.
        Scene.Get<manage_controll>()!.Node.Remove();
        Store.Set("MadeFirstGroup", 0);
        Tutorial_controll.Tutorial_N = 0;
        TUTORIAL.Tuto_Step_N = 8;
        Templates.Place("Prefab/TUTORIAL", "Money_panel");
        Scene.Settle();
        Do(Hub.open_manage);
        Assert.True(Shown("FirstMake_btn(Clone)"));
        (MakeGroup.SelectedGender, MakeGroup.NewGroupName) = ("x", "Nova");
        Do(Main_controll.open_trainee_select);
        // The step is read after the selection has opened, so the check below covers only what the
        // founding itself adds.
        var step = TUTORIAL.Tuto_Step_N;
        // The tutorial lets three in, so the fourth tap has no effect and trainee 60 stays a
        // trainee.
        for (var i = 0; i < 4; i++)
            Tap(i);
        // Leaving is refused here, as the tutorial cannot go on without a group.
        Do(Select.Exit_Btn);
        Assert.True(Shown("TRAINEE_SELECT(Clone)"));
        Do(Select.AtCompanyOK_Btn);
        Assert.Equal(
            ("7 18 36", 1, 1, 1, "Nova", step + 1),
            (
                string.Join(' ', Group.First.Members),
                Store.Int("MadeFirstGroup"),
                Store.Int("NumOfGroups"),
                Store.Int("NumofTrainees"),
                TextOf("GroupName_t"),
                TUTORIAL.Tuto_Step_N
            )
        );
        Assert.True(
            Shown("idol_P")
                && Scene.Find("btn_company")!.CanTap
                && !Shown("FirstMake_btn(Clone)")
                && !Shown("Manage_Change_N")
        );
        NoErrors();
    }
}
