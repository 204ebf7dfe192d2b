namespace Lumora.Tests;

public class LightStickTest : HubTest
{
    static LightStick_controll Window => Scene.Find<LightStick_controll>("SelectLightStickWin")!;

    manage_controll Open()
    {
        Enter();
        Scene.Run(Hub.open_manage);
        Scene.Advance(1 / 60f);
        var manage = Scene.Find<manage_controll>("MANAGE(Clone)")!;
        Scene.Run(manage.LightStickBtn);
        Scene.Advance(1 / 60f);
        return manage;
    }

    static void Tap(string name, int n) => Scene.Run(Scene.FindAll(name).ElementAt(n).Tapped!);

    static string Seen(string picture) => Scene.Find(picture)?.Sprite ?? "";

    [Fact]
    public void A_finished_one_is_tried_for_nothing_and_costs_200_gems()
    {
        Store.Set("alone", 250);
        var manage = Open();
        Assert.Equal("200", TextOf("LightStick_alone_t"));
        Tap("design", 4);
        Tap("colour", 6);
        Assert.Equal("Light_Stick/lightstick_4_7", Seen("preset"));
        Assert.Equal(250, Money_controll.alone);
        Scene.Run(Window.btn_ok);
        Assert.Equal(("4_7", 50), (Store.Text("ResultStick_ID_0"), Money_controll.alone));
        Assert.Null(Scene.Find("SelectLightStickWin"));
        Assert.Equal("Light_Stick/lightstick_4_7", manage.Node.Find("LightStick_Img")!.Sprite);
        NoErrors();
    }

    [Fact]
    public void Ones_own_needs_three_parts_and_is_not_lost_for_want_of_gems()
    {
        Store.Set("alone", 250);
        var manage = Open();
        Scene.Run(Window.btn_own_P);
        Tap("light", 8);
        Tap("colour", 5);
        Tap("stick", 1);
        Scene.Run(Window.btn_ok);
        Assert.Equal("Pick all three parts first!", TextOf("TOAST(Clone)"));
        Tap("deco", 3);
        Tap("colour", 11);
        Assert.Equal(
            ("Light_Stick/light_8_5", "Light_Stick/stick_1_3", "Light_Stick/deco_3_11"),
            (Seen("own_light"), Seen("own_stick"), Seen("own_deco"))
        );
        Scene.Run(Window.btn_ok);
        Assert.Equal(
            (1, "light_8_5", "stick_1_3", "deco_3_11", 50),
            (
                Store.Int("art_light_stick_on0"),
                Store.Text("art_light/0"),
                Store.Text("art_stick/0"),
                Store.Text("art_deco/0"),
                Money_controll.alone
            )
        );

        Scene.Run(manage.LightStickBtn);
        Assert.Equal("Light_Stick/light_8_5", Seen("own_light"));
        Scene.Run(Window.btn_ready_P);
        Scene.Run(Window.btn_ok); // 50 gems are not enough
        Assert.Equal(
            (1, "", 50, "Not enough gems!"),
            (Store.Int("art_light_stick_on0"), Store.Text("ResultStick_ID_0"), Money_controll.alone, TextOf("notifi_T"))
        );
        NoErrors();
    }

    [Fact]
    public void A_new_group_gets_its_first_one_free_and_cannot_leave_without()
    {
        manage_controll.NewGroup = true;
        Open();
        Assert.Equal((null, null), (Scene.Find("price"), Scene.Find("Lightstick_Exit_Btn")));
        App.Back();
        Assert.NotNull(Window);
        Scene.Run(Window.btn_ok);
        Assert.Equal(
            ("0_1", 0, false),
            (Store.Text("ResultStick_ID_0"), Money_controll.alone, manage_controll.NewGroup)
        );
        Assert.Equal("MANAGE(Clone)", Panels.TopName);
        NoErrors();
    }

    [Fact]
    public void The_card_of_an_account_tells_its_level()
    {
        Enter();
        Store.Set("SNS_Face_Lv57", 10);
        var card = Templates.Place("Prefab/MANAGE/SNS_obj", "Main_panel");
        card.Name = "SNS/1/57";
        Scene.Settle();
        Assert.Equal(
            ("Palpancake", "Lv.MAX", "10%", 10),
            (TextOf("name_text"), TextOf("level_text"), TextOf("effect_text"), SNS_obj.SNS_Face_Lv)
        );
    }
}
