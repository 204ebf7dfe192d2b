using System.Numerics;

namespace Lumora.Tests;

/// <summary>The roster, and what becomes of those in it.</summary>
public class TraineesTest : HubTest
{
    public TraineesTest() => Store.Set("SavedNumof_Trainee", -1); // so that the start fills in everybody

    static manage_Trainee Page => Scene.Find<manage_Trainee>("MANAGE(Clone)")!;
    static Trainee_window Profile => Scene.Find<Trainee_window>("Trainee_window(Clone)")!;

    static void Do(Action what)
    {
        Scene.Run(what);
        Scene.Advance(1 / 60f);
        Scene.Advance(1 / 60f);
    }

    static bool Shown(string name) => Scene.Find(name) != null;

    static string Picture(string name) => Scene.Find(name)!.Sprite!;

    static TraineeBox Box(int id) => Scene.Root.Below<TraineeBox>().Single(b => b.Trainee.Id == id);

    static Character Who(int id) => new(id);

    static IEnumerable<string> Ids(IEnumerable<Character> people) => people.Select(who => who.ToString());

    static void Tap(int id) => Do(Box(id).SelectBtn);

    static void Agree() => Do(Scene.Find<ReallyExpulsion>("ReallyExpulsion(Clone)")!.OK_Btn);

    /// <summary>The roster as the store has it.</summary>
    static string Listed =>
        string.Join(
            ' ',
            Enumerable
                .Range(0, Store.Int("NumofTrainees"))
                .Select(i => Store.Text("Trainee_Numbers_" + i) + Store.Text("Trainee_Sex_" + i))
        );

    static void Trainees(params int[] ids)
    {
        Store.Set("NumofTrainees", ids.Length);
        for (var i = 0; i < ids.Length; i++)
            Store.Set("Trainee_Numbers_" + i, $"{ids[i]}");
    }

    void Open(params int[] ids)
    {
        Trainees(ids);
        Store.Set("MadeFirstGroup", 2);
        Enter();
        Do(Hub.open_manage);
        Do(Scene.Get<manage_controll>()!.btn_trainee_P);
    }

    // ---------------------------------------------------------------- the roster

    [Fact]
    public void Gaps_are_closed_and_everybody_has_the_right_sex()
    {
        Trainees(7, 0, 18, 150, 151);
        Store.Set("Trainee_Numbers_1", "");
        Store.Set("Trainee_Sex_3", "f");
        Store.Set("TraineeMaxint", 10);
        Enter();
        Do(Hub.open_manage);
        Assert.Equal(("7m 18f 150m 151f", "4/30"), (Listed, Scene.Root.Find("NumofTrainee_t")!.Text));
        Assert.Equal(10, Roster.Capacity); // only the page counts it as 30
        Assert.Contains("[manage_Trainee] WRONG TRAINEENUMBER", Lines);
        Assert.Equal(["18", "7"], new[] { 1, 0 }.Select(i => $"{Page.OwnTrainee_Numbers[i]}"));
    }

    [Fact]
    public void Boxes_stand_in_five_columns_in_either_order()
    {
        Open(1, 2, 3, 4, 5, 6);
        foreach (
            var (id, fans) in new[] { (1, "16777216"), (2, "50"), (3, "16777217"), (4, "900"), (5, "-10"), (6, "900") }
        )
            Store.Set($"Char_N_{id}_fan", fans);
        Assert.Equal(new Vector2(-646, -647), Scene.Find("TraineeBox/5/6")!.At);
        Assert.Equal("ui/do_sort_storage", Picture("ArrayBtn"));
        Do(Page.Array_fan);
        Assert.All(
            new[] { 1, 3, 4, 6, 2, 5 }.Index(),
            t =>
                Assert.Equal(
                    new Vector2(-646 + 324 * (t.Index % 5), -220 - 427 * (t.Index / 5)),
                    Scene.Find($"TraineeBox/{t.Index}/{t.Item}")!.At
                )
        );
        Assert.Equal(
            ("_70_f", "ui/do_sort_fans", 1),
            (Box(5).Node.Sprite, Picture("ArrayBtn"), Store.Int("Array_fan_i"))
        );
        Do(Page.Array_fan);
        Assert.True(Shown("TraineeBox/4/5"));
    }

    [Fact]
    public void A_full_roster_is_there_in_a_moment()
    {
        Store.Set("TraineeMaxint", 145);
        Store.Set("PlusTimes", 23);
        Open([.. Enumerable.Range(0, 145)]);
        Scene.Advance(1 / 60f);
        Assert.Equal(
            (145, "145/145", false),
            (Scene.Root.Below<TraineeBox>().Count(), TextOf("NumofTrainee_t"), Shown("trainee_plus_Btn"))
        );
        Assert.Equal(new(1642, 12775), Scene.Find("scroll_list")!.Size);
        Assert.Equal(145, Scene.Root.Below<TraineeBox>().Select(b => b.Node.At).Distinct().Count());
    }

    // ---------------------------------------------------------------- picking several

    [Fact]
    public void The_picked_ones_leave_in_one_go()
    {
        Open(7, 18, 36, 60, 75);
        Tap(7);
        Assert.True(Shown("Trainee_window(Clone)"));
        Do(App.Back);
        Do(Page.SelectExpulsion);
        Assert.Equal(
            ("btn_16_Red", "btn_16", "icon_44"),
            (Picture("SelectExpulsionBtn"), Picture("SelectAbilityTransBtn"), Picture("TraineeBox/0/7/RedCheck"))
        );
        Do(Page.Select_Ok_Btn);
        Assert.False(Shown("ReallyExpulsion(Clone)"));
        foreach (var id in new[] { 75, 7, 36, 7, 18 })
            Tap(id);
        Assert.Equal(["75", "36", "18"], Ids(manage_Trainee.SelectExpultsion_list));
        Assert.Equal(
            ("icon_45", true, false),
            (
                Picture("TraineeBox/2/36/RedCheck"),
                Shown("TraineeBox/2/36/DeleteLine"),
                Shown("TraineeBox/0/7/DeleteLine")
            )
        );
        Do(Page.ReInstantBoxes);
        Assert.Equal("icon_45", Picture("TraineeBox/2/36/RedCheck")); // a new box knows that it is picked
        Do(Page.Select_Ok_Btn);
        Agree();
        Assert.Equal(("7m 60m", 3, false), (Listed, Store.Int("GPGS_Achieve_7"), Shown("ReallyExpulsion(Clone)")));
        Assert.Equal(
            (true, "icon_44", "2/30"),
            (Shown("TraineeBox/1/60"), Picture("TraineeBox/1/60/RedCheck"), TextOf("NumofTrainee_t"))
        );
        Assert.Empty(manage_Trainee.SelectExpultsion_list);
        TraineeBox.ThisTraineeNumbers = "18";
        Do(Page.Expulsion);
        Assert.Equal(("7m 60m", 3), (Listed, Store.Int("GPGS_Achieve_7"))); // who is gone cannot leave again
    }

    [Fact]
    public void Whoever_is_needed_stays()
    {
        Store.Set("SpecialIdol_Int", 1);
        Store.Set("SpecialIdol_Numbers", "18");
        Store.Set("Produ_selectTR_N", "36");
        Store.Set("Pdu_NowDebut", 2);
        Store.Set("Pdu_NowDebut_N", "75");
        Open(7, 18, 36, 75);
        Assert.Equal(
            ("Animation/Manage_member_backImg_Pdu_m", "Animation/Manage_member_backImg_Pdu_f", true),
            (Box(36).Node.Animation, Box(75).Node.Animation, Shown("TraineeBox/1/18/Special_Img"))
        );
        foreach (var mode in new Action[] { Page.SelectExpulsion, Page.SelectAbilityTransfer })
        {
            Do(mode);
            foreach (var id in new[] { 18, 36, 75, 7 })
                Tap(id);
            Assert.Equal(["7"], Ids(manage_Trainee.Picked!));
            Assert.Equal(
                (true, false, false, false),
                (
                    Shown("TraineeBox/0/7/RedCheck"),
                    Shown("TraineeBox/1/18/RedCheck"),
                    Shown("TraineeBox/2/36/RedCheck"),
                    Shown("TraineeBox/3/75/RedCheck")
                )
            );
        }
        Do(Page.Array_fan);
        Assert.Empty(manage_Trainee.Picked!);
        Do(Page.SelectAbilityTransfer);
        Assert.Equal(
            (0, false, "btn_16"),
            (manage_Trainee.SelectExpultsion_b, Shown("RedCheck"), Picture("SelectAbilityTransBtn"))
        );
        Tutorial_controll.Tutorial_N = 0;
        Sound.Extra.Clip = null;
        Do(Page.SelectExpulsion);
        Assert.Equal((0, null), (manage_Trainee.SelectExpultsion_b, Sound.Extra.Clip));
    }

    [Fact]
    public void A_member_gets_half_of_what_the_picked_ones_can_do()
    {
        Open(7, 18, 36);
        foreach (var stat in Stat.Abilities)
        {
            foreach (var id in new[] { 31, 7, 18 })
                Who(id)[stat] = 0;
        }

        Who(7)[Stat.Sing] = 100;
        Who(18)[Stat.Sing] = 51;
        Who(18)[Stat.Act] = -3;
        Who(31)[Stat.Dance] = Stored.Most - 5;
        Who(7)[Stat.Dance] = 900;
        Store.Set("Char_N_31_fan", "500");
        Store.Set("Char_N_7_fan", "41");
        Store.Set("Char_N_18_fan", "0");
        Store.Set("PlusAbility_i", 98);
        setIdolsinOffice.Idol_Numbers = ["1"]; // whoever the rooms show
        Do(Page.SelectAbilityTransfer);
        Tap(7);
        Tap(18);
        Do(Page.Select_Ok_Btn);
        Assert.Equal(new(305 - 1467, 0), Scene.Find("AbilityIdol/1/31")!.At);
        Do(Page.SelectBtn);
        Assert.False(Shown("ReallyExpulsion(Clone)"));
        void Pick(string row) => Do(Scene.Find<AbilityIdol_member>(row)!.SelectIdol);
        Pick("AbilityIdol/0/20");
        Pick("AbilityIdol/1/31");
        Assert.Equal("icon_44", Picture("AbilityIdol/0/20/Check"));
        Do(Page.SelectBtn);
        Agree();
        Assert.Equal(
            (75, Stored.Most, -1, 520, "36m", 100),
            (
                Who(31)[Stat.Sing],
                Who(31)[Stat.Dance],
                Who(31)[Stat.Act],
                Who(31).Fans,
                Listed,
                Store.Int("PlusAbility_i")
            )
        );
        Assert.False(Shown("NewTopic(Clone)"));
        Wait(5);
        Assert.Single(Scene.FindAll("NewTopic(Clone)"));
        Assert.Equal((1, true), (Store.Int("Topic_26"), Trainee_window.PlusIdolAbility));
    }

    // ---------------------------------------------------------------- room for more

    [Theory]
    [InlineData(0, "2", "icon_12", "1,000", null)]
    [InlineData(9, "2", "icon_12", "10,000", null)]
    [InlineData(10, "2", "icon_14", "10,000BG", null)]
    [InlineData(14, "1", "icon_14", "14조원", "BGM/effect/yeah")]
    [InlineData(22, "4", "icon_14", "22兆円", "BGM/effect/yeah")]
    public void Five_more_places_have_their_price(int bought, string language, string coin, string price, string? cheer)
    {
        Store.Set("lang_int", language);
        Store.Set("PlusTimes", bought);
        Store.Set("TraineeMaxint", 30 + 5 * bought);
        Open(7);
        Assert.Equal((coin, price, cheer), (Picture("Plus_price_Icon"), TextOf("Plus_price_t"), Sound.Extra2.Clip));
        Assert.Equal(-2754 - 427 * bought, Scene.Find("trainee_plus_Btn")!.Y);
        (Money_controll.alone, Money_controll.living) = (10_000, 22_000_000_000_000);
        Do(Page.BuyOrnot);
        Do(Scene.Get<BuyOrNot_controll>()!.OK_Btn);
        Assert.Equal(
            ($"1/{35 + 5 * bought}", bought + 1, bought < 22),
            (TextOf("NumofTrainee_t"), Store.Int("PlusTimes"), Shown("trainee_plus_Btn"))
        );
        Assert.Equal(
            bought < 10
                ? (10_000 - 1_000 * (bought + 1), 22_000_000_000_000)
                : (10_000, (22 - bought) * 1_000_000_000_000),
            (Money_controll.alone, Money_controll.living)
        );
        Tutorial_controll.Tutorial_N = 0;
        if (bought < 22)
            Do(Page.BuyOrnot);
        Assert.False(Shown("BUYORNOT(Clone)"));
    }

    // ---------------------------------------------------------------- the profile

    [Fact]
    public void The_profile_shows_what_is_stored_and_puts_it_right()
    {
        Open(7, 57);
        Store.Set("Trainee_Sex_1", "m");
        Store.Set("Char_N_57_fan", "123456789");
        Store.Set("Me_Idol_stagename57", "Ace");
        Who(57)[Stat.Sing] = 950_000_000_000_000_000;
        Who(57)[Stat.Dance] = -5_000;
        Who(57)[Stat.Act] = 200_000;
        Tap(57);
        Assert.Equal(
            ("f", "Female", "icon_183_0", "123,456,792"),
            (
                Store.Text("Trainee_Sex_1"),
                TextOf("Gender_t"),
                Picture("broa_icon"),
                TextOf("Trainee_window(Clone)/Fan_text")
            )
        );
        Assert.Equal(
            (MainPlayerprefs.BCD_name_eng_str[57], MainPlayerprefs.BCD_home_eng[57], "No record yet"),
            (TextOf("Trainee_window(Clone)/Name_t"), TextOf("National_t"), TextOf("broa_content"))
        );
        Assert.Equal(
            ("950,000,000,000,000,000", "PP+", "-5,000", "F", "B-"),
            (
                TextOf("Trainee_window(Clone)/Vocal_text"),
                TextOf("Trainee_window(Clone)/Vocal_rank"),
                TextOf("Trainee_window(Clone)/Dance_text"),
                TextOf("Trainee_window(Clone)/Dance_rank"),
                TextOf("Trainee_window(Clone)/Act_rank")
            )
        );
        Assert.Equal((Stored.Most, 0), (Who(57)[Stat.Sing], Who(57)[Stat.Dance]));
        NoErrors();
    }

    [Theory]
    [InlineData("", "", 0, "No record yet", true)]
    [InlineData("1/3", "", 0, "SEASON 1/3rd", true)]
    [InlineData("1/3", "7", 0, "SEASON 1/3rd", false)] // again in the running show
    [InlineData("", "7", 0, "SEASON 2 Now on air", false)]
    [InlineData("1/3", "", 4, "SEASON 1/3rd", false)] // the debut lasts
    public void The_survival_show_keeps_whom_it_needs(string record, string onShow, int debut, string text, bool free)
    {
        Store.Set("BEST_Rank_7", record);
        Store.Set("Produ_selectTR_N", onShow);
        Store.Set("Pdu_NowDebut", debut);
        Store.Set("Pdu_NowDebut_N", "7");
        Store.Set("produ_static_int", 2);
        Open(7);
        Tap(7);
        Assert.Equal(text, TextOf("broa_content"));
        foreach (var button in new[] { "ExpulsionBtn", "TransferBtn", "SpecialBtn" })
            Assert.Equal(free, Scene.Find(button)!.CanTap);
    }

    [Fact]
    public void One_trainee_at_a_time_stays_with_the_group()
    {
        Open(7, 18);
        Store.Set("HowManyTimesSpIdol", 99);
        Tap(7);
        Assert.Equal("Special Idol: OFF", TextOf("SpecialIdol_Btn_t"));
        Do(Profile.Btn_SpecialIdol);
        Assert.Equal(
            ("Special Idol: ON", "7", 1, 100, true),
            (
                TextOf("SpecialIdol_Btn_t"),
                Store.Text("SpecialIdol_Numbers"),
                Store.Int("SpecialIdol_Int"),
                Store.Int("HowManyTimesSpIdol"),
                Shown("Heart_Img")
            )
        );
        Assert.True(Shown("Me_Idol_AI_/3/7") && Shown("TraineeBox/0/7/RedLine") && Shown("NewTopic(Clone)"));
        Do(Scene.Get<NewTopic>()!.ExitBtn);
        Do(Profile.PlusAbilityBtn);
        Assert.Equal("The special idol can't be merged.", TextOf("notifi_T"));
        Do(App.Back);
        Do(App.Back);
        Assert.False(Shown("Trainee_window(Clone)"));
        Tap(18);
        Do(Profile.Btn_SpecialIdol);
        Assert.True(
            Shown("Me_Idol_AI_/3/18")
                && !Shown("TraineeBox/0/7/RedLine")
                && Shown("TraineeBox/1/18/RedLine")
                && !Shown("NewTopic(Clone)")
        );
        foreach (var key in new[] { "TR_heart_18", "GetTR_Info_Type_5_18" })
            Store.Set(key, 1);
        Do(Profile.Expulsion_Notice);
        Agree();
        Assert.Equal(
            ("7m", 0, "", 0, 0),
            (
                Listed,
                Store.Int("SpecialIdol_Int"),
                Store.Text("SpecialIdol_Numbers"),
                Store.Int("TR_heart_18"),
                Store.Int("GetTR_Info_Type_5_18")
            )
        );
        Assert.False(Shown("Me_Idol_AI_/3/18") || Shown("Trainee_window(Clone)"));
    }

    [Fact]
    public void A_trainee_can_be_merged_from_the_profile()
    {
        Open(7, 18);
        Who(7)[Stat.Sing] = -7;
        Who(46)[Stat.Sing] = 10;
        Store.Set("PlusAbility_i", 150);
        Tap(7);
        Do(Profile.PlusAbilityBtn);
        Assert.Equal("PlusData_btn", Panels.TopName);
        Do(App.Back);
        Assert.Equal("Trainee_window(Clone)", Panels.TopName);
        Do(Profile.PlusAbilityBtn);
        Do(Scene.Find<AbilityIdol_member>("AbilityIdol/2/46")!.SelectIdol);
        Do(Profile.SelectBtn);
        Agree();
        Assert.Equal((7, "18f", 151), (Who(46)[Stat.Sing], Listed, Store.Int("PlusAbility_i")));
        NoErrors();
    }

    // ---------------------------------------------------------------- the question

    [Theory]
    [InlineData(ReallyExpulsion.About.Member)]
    [InlineData(ReallyExpulsion.About.Trainee)]
    [InlineData(ReallyExpulsion.About.Disband)]
    [InlineData(ReallyExpulsion.About.Transfer)]
    public void Who_goes_wears_no_special_items_and_who_stays_does(ReallyExpulsion.About what)
    {
        Open(7);
        foreach (var who in new[] { Who(19), Who(20) })
        {
            who.Worn(Catalogue.Hair).Picture = "fh_co_15";
            who.Worn(Catalogue.Hair).BoughtPicture = "fh_co_15";
            who.Worn(Catalogue.SpHair).Picture = "Sh_co_1";
            who.Worn(Catalogue.SpClo).Picture = "Sc_co_1";
        }

        Do(() => ReallyExpulsion.Ask(what, Who(19), receiver: Who(20)));

        Assert.Equal(["fh_co_15_b"], BoughtThingsOn("_motion"));
        if (what == ReallyExpulsion.About.Transfer)
            Assert.Equal(["fh_co_15_b", "Sc_co_1_a", "Sh_co_1_b"], BoughtThingsOn("Ability_idol"));
    }

    static IEnumerable<string> BoughtThingsOn(string figure) =>
        Scene
            .Find("ReallyExpulsion(Clone)/" + figure)!
            .Children.Select(layer => layer.Sprite ?? "")
            .Where(picture => picture.StartsWith("Character/Idols/"))
            .Select(picture => picture.Split('/')[^1])
            .Order(StringComparer.OrdinalIgnoreCase);
}
