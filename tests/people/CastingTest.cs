namespace Lumora.Tests;

public class CastingTest : HubTest
{
    static readonly string[] s_letters = ["F", "D", "C", "B", "A", "S", "SS"];

    static void Do(Action what)
    {
        Scene.Run(what);
        Scene.Advance(1 / 60f);
    }

    static casting_controll Casting => Scene.Find<casting_controll>("CASTING(Clone)")!;
    static gacha_controll Corner => Scene.Find<gacha_controll>("CASTING(Clone)")!;

    static void Drawn(params double[] numbers)
    {
        Dice.Forget();
        Dice.Script("gacha_controll", numbers);
    }

    static string Message()
    {
        var text = Scene.Find("notifi_T")?.Text ?? "";
        if (text != "")
            Do(App.Back);
        return text;
    }

    void Open(long money = 0, int gems = 0)
    {
        Enter();
        (Money_controll.living, Money_controll.alone) = (money, gems);
        Do(Hub.open_casting);
        NoErrors();
    }

    static void Trainees(params int[] ids)
    {
        Store.Set("NumofTrainees", ids.Length);
        for (var i = 0; i < ids.Length; i++)
            Store.Set("Trainee_Numbers_" + i, ids[i].ToString());
    }

    // ---------------------------------------------------------------- chances

    [Theory]
    [InlineData(nameof(gacha_controll.Gacha_InternetCasting), "0 D, 29.99 D, 30 F, 100 F")]
    [InlineData(nameof(gacha_controll.Gacha_StreetCasitng), "0 S, 0.5 A, 2 B, 15 C, 30 D, 55 F, 100 F")]
    [InlineData(nameof(gacha_controll.Gacha_DomesticAuditon), "0.59 S, 0.6 A, 2.6 B, 22 C, 52 D, 100 D")]
    [InlineData(nameof(gacha_controll.Gacha_OverseasAuditon), "0 SS, 0.08 S, 0.88 A, 3.3 B, 26 C, 54 D, 100 D")]
    [InlineData(nameof(gacha_controll.Gacha_TraineeScout), "0 SS, 0.1 S, 1 A, 12 B, 52 C, 100 C")]
    [InlineData(nameof(gacha_controll.Gacha_CastingByAds), "0 SS, 0.3 S, 1.4 A, 5 B, 15 C, 43 D, 73 F, 100 F")]
    public void A_roll_finds_a_grade(string method, string rolls)
    {
        Enter();
        foreach (
            var (roll, grade) in rolls
                .Split(", ")
                .Select(r => r.Split(' '))
                .Select(r => (double.Parse(r[0], System.Globalization.CultureInfo.InvariantCulture), r[1]))
        )
        {
            Drawn(roll);
            typeof(gacha_controll).GetMethod(method)!.Invoke(null, null);
            Assert.Equal((roll, grade.ToLower()), (roll, gacha_controll.Result_Rank));
            Assert.Equal(s_letters[Grade.Letter(gacha_controll.Found.Base(Stat.Fan))], grade);
        }
    }

    [Fact]
    public void The_panel_tells_the_chances_that_are_drawn()
    {
        Open();
        Do(Casting.Btn_INFO);
        string[] said =
        [
            .. Enumerable.Range(0, 7).Select(i => Play.Object($"Prob_t[{i}]")!.Text.Replace('\u00A0', ' ')),
        ];
        Assert.Equal(
            [
                "F : 70%, D : 30%",
                "D : 46%, C : 28%, B : 22.7%, A : 2.42%, S : 0.8%, SS : 0.08%",
                "A : 50%, S : 40%, SS : 10%",
            ],
            [said[0], said[3], said[6]]
        );
        Assert.All(
            said,
            s =>
                Assert.Equal(
                    100m,
                    s.Split(", ")
                        .Sum(c =>
                            decimal.Parse(
                                c.Split(" : ")[1].TrimEnd('%'),
                                System.Globalization.CultureInfo.InvariantCulture
                            )
                        )
                )
        );
        Do(Casting.btn_exit);
        Assert.NotNull(Casting);
        Do(App.Back);
        Assert.Null(Scene.Find("Probability_Obj"));
        Do(App.Back);
        Assert.Null(Casting);
        NoErrors();
    }

    // ---------------------------------------------------------------- records

    [Fact]
    public void Whoever_comes_again_begins_anew()
    {
        Enter();
        Store.Set("GPGS_Casting_N7", 1);
        Store.Set("GPGS_Achieve_1", 5);
        Store.Set("Char_N_7_sing", "999999");
        Store.Set("Me_Idol_stagename7", "Ace");
        Store.Set("MyPostionN_7", 3);
        Store.Set("SNS_have_You7", 1);
        Store.Set("IdolSpClo7", "Sc_co_1");
        Store.Set("FriendPoint7", 50f);
        Store.Set("NewHair7", "mh_co_1");
        Drawn(30, 7);
        gacha_controll.Gacha_InternetCasting();
        Assert.Equal(
            (1, "7", "m", true),
            (
                Store.Int("NumofTrainees"),
                Store.Text("Trainee_Numbers_0"),
                Store.Text("Trainee_Sex_0"),
                gacha_controll.GotoResult
            )
        );
        Assert.Equal(
            (Store.Text("BCD_N_7_sing"), "", 0, 0, "", 0f, "mh_co_1"),
            (
                Store.Text("Char_N_7_sing"),
                Store.Text("Me_Idol_stagename7"),
                Store.Int("MyPostionN_7"),
                Store.Int("SNS_have_You7"),
                Store.Text("IdolSpClo7"),
                Store.Float("FriendPoint7"),
                Store.Text("NewHair7")
            )
        );
        Assert.Equal(
            (5, 1, "7", 1f, 1),
            (
                Store.Int("GPGS_Achieve_1"),
                Store.Int("numofCasting"),
                Store.Text("CastedNumer0"),
                Store.Float("TQ_0_traineePick_pt"),
                Store.Int("Quest_Idol_N_7")
            )
        );
        Drawn(30, 8);
        gacha_controll.Gacha_InternetCasting();
        Assert.Equal(6, Store.Int("GPGS_Achieve_1"));
        NoErrors();
    }

    [Fact]
    public void Somebody_who_is_here_already_gets_better()
    {
        Trainees(60, 7);
        Store.Set("GroupName_0", "Nova");
        Enter();
        Store.Set("Char_N_31_fan", "1234.5");
        Store.Set("Char_N_31_sing", Stored.Most.ToString());
        Store.Set("Char_N_31_dance", "10");
        Store.Set("Char_N_31_cool", "77");
        Drawn(0, 31);
        gacha_controll.Gacha_InternetCasting();
        var who = new Character(31);
        Assert.Equal(
            (1234 + who.Base(Stat.Fan), Stored.Most, 10 + who.Base(Stat.Dance), 77),
            (who.Fans, who[Stat.Sing], who[Stat.Dance], who[Stat.Cool])
        );
        Assert.Equal(
            (false, true, "Nova", "D-", 2, 1),
            (
                gacha_controll.GotoResult,
                gacha_controll.TraineeOrMember,
                gacha_controll.GachaGroupName,
                resultcard_trainee.OwnRank,
                Store.Int("NumofTrainees"),
                Store.Int("numofCasting")
            )
        );

        Drawn(100, 5, 100, 5, 100, 7, 100, 5, 100, 5);
        for (var i = 0; i < 5; i++)
            gacha_controll.Gacha_InternetCasting(); // others in between do not matter
        Assert.Equal(
            (3, 5, false),
            (gacha_controll.HowManySame, gacha_controll.Topic_SameIdol, gacha_controll.TraineeOrMember)
        );
        Drawn(100, 6);
        gacha_controll.Gacha_InternetCasting();
        Assert.Equal(0, gacha_controll.HowManySame);

        who.Fans = 123_456_789;
        Drawn(0, 31);
        gacha_controll.Gacha_InternetCasting();
        Assert.Equal(123_456_792 + who.Base(Stat.Fan), who.Fans); // from the number that the profile shows
    }

    [Fact]
    public void A_complete_collection_is_told()
    {
        Enter();
        foreach (var id in new[] { 3, 6, 9 })
            Store.Set("Quest_Idol_N_" + id, 1);
        gacha_controll.QuestCheck_Notice();
        Assert.Equal(0, Main_controll.Quest_Rq);
        Store.Set("Quest_Idol_N_11", 1);
        gacha_controll.QuestCheck_Notice();
        Assert.Equal(1, Main_controll.Quest_Rq);
    }

    // ---------------------------------------------------------------- the first casting

    [Theory]
    [InlineData(38.9, "0 7 12 18 22 26", "FFFFFF")]
    [InlineData(39, "0 36 12 18 22 26", "FDFFFF")]
    [InlineData(69, "0 36 12 53 22 26", "FDFDFF")]
    [InlineData(89, "71 7 12 18 22 26", "CFFFFF")]
    [InlineData(99, "0 7 12 18 22 109", "FFFFFB")]
    [InlineData(99.5, "0 7 113 18 22 26", "FFAFFF")]
    [InlineData(99.8, "0 7 12 18 137 26", "FFFFSF")]
    [InlineData(100, "0 7 12 18 145 26", "FFFFSSF")]
    public void A_game_begins_with_six(double roll, string who, string grades)
    {
        Open();
        Tutorial_controll.Tutorial_N = 0;
        Drawn(roll, 0, 0, 0, 0, 0, 0);
        gacha_controll.Gacha_InternetCasting();
        Assert.Equal(
            (who, grades, 6, 0, 6f),
            (
                string.Join(' ', Enumerable.Range(0, 6).Select(i => Store.Text("Trainee_Numbers_" + i))),
                string.Concat(gacha_controll.TutoIdolRank),
                Store.Int("NumofTrainees"),
                Store.Int("numofCasting"),
                Store.Float("TQ_0_traineePick_pt")
            )
        );
        Assert.Equal("mmmfff", string.Concat(Enumerable.Range(0, 6).Select(i => Store.Text("Trainee_Sex_" + i))));
    }

    [Fact]
    public void The_first_casting_is_free_and_the_tutorial_follows_it()
    {
        Open(5_000_000);
        Tutorial_controll.Tutorial_N = 0;
        TUTORIAL.Tuto_Step_N = 5;
        var tutorial = Templates.Place("Prefab/TUTORIAL", "Money_panel").Get<TUTORIAL>()!;
        Scene.Settle();
        Do(Casting.StreetCasitng);
        Do(Casting.btn_exit);
        Do(Casting._10_times_on);
        Assert.Equal((null, 0), (Scene.Find("CASTING_ING(Clone)"), casting_controll._10continu));
        Do(Casting.InternetCasting);
        Assert.Equal(
            (6, "CASTING_ING(Clone)", 0, 6),
            (
                TUTORIAL.Tuto_Step_N,
                tutorial.Gray_panel!.Parent!.Name,
                tutorial.Gray_panel.Index,
                Store.Int("NumofTrainees")
            )
        );
        Wait(9.1);
        Assert.Equal((7, 5_000_000), (TUTORIAL.Tuto_Step_N, Money_controll.living));
        var card = Scene.Find<Tuto_ResultCard_trainee>("Tuto_ResultCard_trainee(Clone)")!;
        Assert.StartsWith(gacha_controll.TutoIdolRank[0] + " Rank", Play.Object("Rank_t[0]")!.Text);
        Do(card.Exit_Btn);
        Assert.Equal((8, null, "TUTORIAL(Clone)"), (TUTORIAL.Tuto_Step_N, Casting, tutorial.Gray_panel.Parent!.Name));
        NoErrors();
    }

    // ---------------------------------------------------------------- the panel

    [Fact]
    public void It_takes_money_and_room()
    {
        Trainees([.. Enumerable.Range(60, 29)]);
        Open(499_999_999);
        Assert.Equal(
            [
                Styles.Colour("black"),
                Styles.Colour("black"),
                Styles.Colour("red"),
                Styles.Colour("red"),
                Styles.Colour("red"),
            ],
            Enumerable.Range(0, 5).Select(i => Play.Object($"CastingPrice_t[{i}]")!.TextColour)
        );
        Do(Casting.DomesticAuditon);
        Assert.Equal("Not enough money!", Message());
        Do(Casting._10_times);
        Assert.Equal(("30,000,000G", "Watch a fan cam"), (Words("CastingPrice_t[0]"), Words("CastingPrice_t[5]")));
        Do(Casting.InternetCasting);
        Assert.Equal("Your trainee roster is full!", Message());
        Do(Casting._10_times);
        Money_controll.living++;
        Drawn(100, 45);
        Do(Casting.DomesticAuditon);
        Assert.Equal(1, Store.Int("audition_1"));
        Wait(9.1);
        Assert.Equal((0, 30, 45), (Money_controll.living, Store.Int("NumofTrainees"), gacha_controll.Result_Numbers_i));
        Do(App.Back);
        Assert.Equal("CASTING(Clone)", Panels.TopName);
        Store.Set("NumofTrainees", 31);
        Money_controll.living = 5_000_000;
        foreach (var way in new Action[] { Casting.InternetCasting, Casting.CastingByAds, Corner.Btn_SS })
        {
            Do(way);
            Assert.Equal("Your trainee roster is full!", Message());
        }
        NoErrors();
    }

    static string Words(string name) => Play.Object(name)!.Text;

    [Theory]
    [InlineData("1", "500만원", "6000억원")]
    [InlineData("4", "500万円", "6000億円")]
    [InlineData("6", "500萬G", "6000億G")]
    [InlineData("3", "5,000,000G", "600,000,000,000G")]
    public void Prices_are_written_as_the_language_counts(string language, string least, string most)
    {
        Store.Set("lang_int", language);
        Open();
        Assert.Equal(least, Words("CastingPrice_t[0]"));
        Do(Casting._10_times_on);
        Assert.Equal(most, Words("CastingPrice_t[4]"));
        Do(Casting.btn_exit);
        Do(Hub.open_casting);
        Assert.Equal(least, Words("CastingPrice_t[0]"));
    }

    [Fact]
    public void A_short_break_finds_one_trainee_also_when_six_are_cast_at_once()
    {
        Open();
        Do(Casting._10_times_on);
        Drawn(100, 12);
        Do(Casting.CastingByAds);
        Assert.Null(Scene.Find("ResultCard_trainee(Clone)"));
        Wait(5.2);
        Assert.Equal(
            (1, 0, "Welcome to the agency!"),
            (
                Store.Int("NumofTrainees"),
                gacha_controll.TutoTrainee[0],
                TextOf("ResultCard_trainee(Clone)/content_text")
            )
        );
        Do(App.Back);
        Assert.Equal(0, casting_controll.casting_N);
        Device.IsOnline = false;
        Do(Casting.CastingByAds);
        Assert.NotEqual("", Message());
        Do(App.Back);
        Assert.Null(Casting);
        NoErrors();
    }

    [Fact]
    public void Topics_come_with_the_young_and_with_the_faithful()
    {
        Store.Set("BUFF_SPEED", 1);
        Open(50_000_000);
        Store.Set("BCD_N_9_age", 18);
        gacha_controll.Topic_SameIdol = 9;
        gacha_controll.HowManySame = 2;
        Trainees(9);
        Store.Set("Topic_7", 1);
        Drawn(100, 9);
        Do(Casting.InternetCasting);
        Wait(3.1);
        Assert.Equal(1, Store.Int("Topic_25"));
        Assert.Single(Scene.FindAll("NewTopic(Clone)"));
        NoErrors();
    }

    [Theory]
    [InlineData(18, 1)]
    [InlineData(19, 0)]
    public void Only_the_youngest_of_the_cast_bring_their_topic(int age, int found)
    {
        Store.Set("BUFF_SPEED", 1);
        Open(CastingMethod.Street.Price);
        var cast = Enumerable.Range(0, Character.Count).Select(id => new Character(id)).ToList();
        Assert.Equal(Character.YoungestAge, cast.Min(who => who.BaseAge));

        var somebody = cast.First(who => who.BaseAge == age);
        var chance = CastingMethod.Street.Odds.Single(chance => chance.Grade == CastingGrade.Of(somebody));
        Drawn(chance.Below - .1, somebody.Id);
        Do(Casting.StreetCasitng);
        Wait(3.1);

        Assert.Equal(somebody, gacha_controll.Found);
        Assert.Equal(found, Store.Int("Topic_7"));
        Assert.Equal(found, Scene.FindAll("NewTopic(Clone)").Count());
        NoErrors();
    }

    // ---------------------------------------------------------------- the best

    [Fact]
    public void The_best_cost_gems()
    {
        Open(0, 9_999);
        var offer = Store.Int("SSNumber");
        Assert.InRange(offer, 140, 145);
        Do(Casting.btn_exit);
        Do(Hub.open_casting);
        Assert.Equal(offer, gacha_controll.SSNumber);
        Do(Corner.Btn_SS);
        Assert.Equal("Not enough gems!", Message());
        Money_controll.alone++;
        Drawn(10, 131);
        Do(Corner.Btn_SS);
        Assert.Equal(
            (0, 7, 131, 1),
            (
                Money_controll.alone,
                casting_controll.casting_N,
                gacha_controll.Result_Numbers_i,
                Store.Int("NumofTrainees")
            )
        );
        Do(App.Back);
        gacha_controll.SSNumber = 143;
        Do(Corner.Btn_SS_ShowInfo);
        Assert.Equal(("Female", "SS"), (TextOf("Gender_t"), TextOf("Vocal_rank").TrimEnd('-', '+')));
        Do(App.Back);
        Assert.Equal("CASTING(Clone)", Panels.TopName);
        NoErrors();
    }

    // ---------------------------------------------------------------- the result

    [Fact]
    public void Somebody_known_is_seen_before_and_after()
    {
        Trainees(7);
        Enter();
        Store.Set("BCD_N_7_fan", "1500");
        Store.Set("Char_N_7_fan", "29500");
        Store.Set("Me_Idol_stagename7", "Ace");
        Drawn(100, 7);
        gacha_controll.Gacha_InternetCasting();
        Scene.Find("Money_panel")!.Add(new Node("ATTENDANCE(Clone)"));
        Do(gacha_controll.SetResultCard);
        Assert.Equal(
            ("D- Rank", "_70_d", null, null, "You already have this trainee!"),
            (
                TextOf("Rank_t"),
                Scene.Find("BackImg")!.Sprite,
                Scene.Find("Rank_t_"),
                Scene.Find("btn_esc"),
                TextOf("content_text")
            )
        );
        Wait(3.6);
        Assert.Equal(
            ("D+ Rank", "C- Rank", "_70_d", "_70_c", "You already have this trainee!\nThe stats went up!"),
            (
                TextOf("Rank_t"),
                TextOf("Rank_t_"),
                Scene.Find("BackImg")!.Sprite,
                Scene.Find("BackImg_")!.Sprite,
                TextOf("content_text")
            )
        );
        Assert.Equal(Store.Text("BCD_N_7_name_eng"), TextOf("Name_t_"));
        Do(Scene.Find<resultcard_trainee>("ResultCard_trainee(Clone)")!.btn_exit);
        Assert.Null(Scene.Find("ATTENDANCE(Clone)"));
        Do(gacha_controll.SetResultCard);
        Do(App.Back);
        Wait(4);
        Assert.Equal("", Panels.TopName);
        NoErrors();
    }

    [Fact]
    public void Fans_beyond_the_last_grade()
    {
        Enter();
        Trainees(7);
        Store.Set("Char_N_7_fan", "25000000000");
        gacha_controll.TutoTrainee = [7, 7, 7, 7, 7, 7];
        Do(() => Main_controll.Open("Prefab/TUTORIAL/Tuto_ResultCard_trainee"));
        Assert.Equal(
            ("P+ Rank", "Animation/Manage_member_backImg_P"),
            (Words("Rank_t[5]"), Play.Object("Rank_img[5]")!.Animation)
        );
        Do(App.Back);
        Assert.NotNull(Scene.Find("Tuto_ResultCard_trainee(Clone)"));
        Wait(8);
        NoErrors();
    }

    // ---------------------------------------------------------------- people who pass

    [Fact]
    public void Clothes_go_with_the_head()
    {
        Enter();
        var street = Scene.Find("Main_panel")!;
        foreach (var (number, clothes) in new[] { (14, "mc_co_3_b"), (15, "fc_co_3_b") })
        {
            Dice.Script("casting_trainee_controll2", [2, number, 3]);
            var passer = Templates.Place("Prefab/casting_trainee_2", street);
            Scene.Advance(1 / 60f);
            Assert.Equal(
                (
                    $"Character/Trains/Train_hair/c{number}_c",
                    "Character/Idols/Idol_clo/" + clothes,
                    "Character/Trains/Train_clo/basic_c_d"
                ),
                (passer.Find("head")!.Sprite, passer.Find("clo")!.Sprite, passer.Find("leg_1")!.Sprite)
            );
            Wait(6.1);
            Assert.True(passer.Removed);
        }
        var heart = Templates.Place("Prefab/casting_love", street);
        Scene.Advance(1 / 60f);
        Do(heart.Get<casting_love_controll_2>()!.btn_this);
        Assert.Equal((true, "Good luck!"), (heart.Removed, TextOf("prodadility_up(Clone)")));
        Wait(.6);
        Assert.Null(Scene.Find("prodadility_up(Clone)"));
        NoErrors();
    }
}
