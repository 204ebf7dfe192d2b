using System.Numerics;

namespace Lumora.Tests;

public class BuildingTest : GameTest
{
    void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    void Enter() => Follow($"use {Plays.File("00-ready.play")}\nset living_text \"99000000\"\nstart\nenter");

    static void SetLevels(params int[] levels)
    {
        foreach (var (studio, level) in Studio.All.Zip(levels))
            studio.Level = level;
    }

    [Theory]
    [InlineData(0, 9, 0, new[] { 10, 10, 10 }, 0)]
    [InlineData(0, 10, 0, new[] { 10, 9, 10 }, 0)]
    [InlineData(0, 10, 0, new[] { 10, 10, 10 }, 1)]
    [InlineData(0, 20, 0, new[] { 20, 20, 20, 10 }, 2)]
    [InlineData(4, 40, 3, new[] { 50, 50, 50, 40, 30, 20, 10 }, 4)]
    [InlineData(4, 40, 4, new[] { 50, 50, 50, 40, 30, 20, 10 }, 5)]
    [InlineData(5, 99, 4, new[] { 60, 60, 60, 50, 40, 30, 20 }, 5)]
    public void The_building_grows_as_far_as_it_can(int stage, int company, int city, int[] levels, int reached)
    {
        Studio.Stage = stage;
        Company.Level = company;
        CITY_controll.up_step = city;
        SetLevels(levels);

        var steps = Ladder.Climb();

        Assert.Equal(reached, Studio.Stage);
        Assert.Equal(levels[0] + steps, Studio.Lobby.Level);
        Assert.Equal(reached is 1 or 2, Studio.Variety.IsUnlocked);
        if (steps > 0)
            Assert.Equal(5 - Studio.Dance.Level * .05f, training_controll.PracTrain_time, precision: 3);
    }

    [Fact]
    public void Every_look_of_every_room_has_its_pictures()
    {
        foreach (var studio in Studio.All)
        {
            for (var stage = studio.FromStage; stage <= Studio.LastStage; stage++)
            {
                List<(string?, Vector2)> before = [];
                for (var look = 1; look <= Studio.LevelsPerStage; look++)
                {
                    var canvas = new Node();
                    new RoomLook(studio, stage, look).Paint(canvas);
                    Assert.NotEmpty(canvas.Children);
                    Assert.All(canvas.Children, layer => Assert.True(Pictures.Has(layer.Sprite!), layer.Sprite));

                    // Whoever pays for a studio's next look sees something new in it.
                    var layers = canvas.Children.Select(layer => (layer.Sprite, layer.At)).ToList();
                    Assert.NotEqual(before, layers);
                    before = layers;
                }
            }
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Lessons_cat_and_bird_are_in_sight_without_scrolling(int stage)
    {
        Follow(
            $$"""
            use {{Plays.File("00-ready.play")}}
            use {{Plays.File("sale/00-album.play")}}
            use {{Plays.File("concert/00-concert.play")}}
            set Topic_{0..39} 1
            set Office_N {{stage}}
            start
            enter
            call Main_controll.SetGotoLiving
            call Main_controll.SetLuckyBox
            wait 12                                  # both have landed
            """
        );
        AssertAllIsInSight();
        var building = Scene.Find("backgroundImg")!;
        var before = building.Screen;

        Follow(
            """
            tap "ProducingBtn"
            call album_completion_controll.btn_exit
            call notification_controll.notifi_exit
            """
        );
        AssertAllIsInSight();

        Follow(
            $"""
            tap "concertbtnbtn"
            call Concert.AllBtn
            call concert_controll.btn_1
            use {Plays.File("concert/00-sale.play")}
            call concert_sell.btn_1
            expect shown "Album_sell(Clone)"
            """
        );
        AssertAllIsInSight();
        if (stage == Studio.LastStage)
            Follow("tap CafeteriaBtn_Obj\ntap GotoOffice_btn");

        Scene.Find("Album_sell(Clone)")!.Remove();
        Scene.Find("Concert_sell(Clone)")!.Remove();
        Wait(1);
        Assert.InRange(Vector2.Distance(before, building.Screen), 0, 1);
    }

    /// <summary>Nothing floats over cat and bird, or over the signs of the lessons.</summary>
    void AssertAllIsInSight()
    {
        Scene.Run(Main_controll.SetFalse_Train_Btn);
        Wait(1);
        foreach (var name in new[] { "GotoLiving(Clone)", "LuckyBox(Clone)" })
        {
            var visitor = Scene.Find(name)!;
            AssertInSight(visitor, new(0, 90));
            AssertInSight(visitor, new(0, -90));
        }

        Follow("set Me_Idol_HP_20 10f\ntap Me_Idol_AI_/0/20");
        var buttons = Scene.Root.Below<RoomButton>().Select(button => button.Node).ToList();
        Assert.Equal(Studio.Open.Count() - 1, buttons.Count);
        foreach (var button in buttons)
        {
            var sign = button.Find("sign")!.Screen;
            Assert.InRange(sign.X, -Scene.Width / 2, Scene.Width / 2);
            Assert.Equal(button, Touch.At(sign.X, sign.Y));
        }
    }

    static void AssertInSight(Node visitor, Vector2 beside)
    {
        var at = visitor.Screen + beside * visitor.ScreenScale;
        Assert.True(Touch.At(at.X, at.Y)?.IsIn(visitor), $"{visitor.Name} is covered");
    }

    [Fact]
    public void A_stage_that_was_bought_elsewhere_is_there_on_the_return()
    {
        Enter();
        Company.Level = 10;
        SetLevels(10, 9, 10);
        Follow(
            """
            call Main_controll.move_btn
            expect at CITY_Btn 253 -72
            tap CITY_Btn
            expect hidden OFFICE(Clone)
            call Main_controll.open_shop_2
            call shop_controll.btn_danceR_upgade
            expect store Office_N 1
            back
            back
            call Main_controll.move_btn
            expect at OFFICE_Btn -280 -72
            expect hidden CITY_Btn
            tap OFFICE_Btn
            expect hidden MOVE_NOTIFI(Clone)
            expect hidden CITY(Clone)
            expect picture backgroundImg Office/Images/office_bg_1
            expect count Prac_1_1(Clone) 1
            wait 0.6
            expect shown Vera_1_1(Clone)/Vera_teacher
            """
        );
    }

    [Fact]
    public void After_a_show_only_the_place_that_it_hid_comes_back()
    {
        Enter();
        Scene.Run(Places.EnterCafeteria);
        var cafeteria = Places.OnView!;

        Places.Hide();
        Places.Hide();
        Assert.Null(Places.OnView);
        Places.ShowAgain();
        Assert.True(cafeteria.Shown);
        Assert.False(Main_controll.OFFICE_OBj!.Shown);

        Places.Hide();
        cafeteria.Remove();
        Places.ShowAgain();
        Assert.True(Main_controll.OFFICE_OBj.Shown);
        NoErrors();
    }
}
