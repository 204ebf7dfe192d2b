namespace Lumora;

/// <summary>The notice board: a greeting, what is on, and a small gift. Opens by itself once a start, unless the player minds.</summary>
public partial class notice_controll : Component
{
    const int Mask = 83;

    Node board,
        greeter,
        greeting,
        by_itself,
        learn_more,
        gift;
    Node[] season = [];

    /// <summary>0 spring, 1 summer, 2 autumn, 3 winter.</summary>
    static int Season => (Device.Now.Clock.Month + 9) / 3 % 4;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit, true);
        for (var i = 0; i < season.Length; i++)
            season[i].Active = i == Season;
        greeting.Row = "settings." + new[] { "spring", "summer", "autumn", "winter" }[Season];
        if (Greeter() is { } idol)
            Wardrobe.Dress(greeter, idol);
        by_itself.On = Store.Int("notice_int_72") == 1;
        gift.Active = Store.Int("mask_i") == 0;
        foreach (
            var (button, panel) in new[]
            {
                ("quests", "Prefab/QUEST"),
                ("costume_shop", "Prefab/HAIR_CLO_PAC_2"),
                ("costume_event", "Prefab/event_getclo2"),
            }
        )
            Node.Find(button)!.Active = Resources.Find(panel, ".xml") != null;
    }

    /// <summary>Somebody of the current group, if there is one.</summary>
    static int? Greeter()
    {
        var group = IdolGroup.NowGroup_N;
        var members = Store.Int("NumofIdols_" + group);
        return
            members > 0
            && int.TryParse(Store.Text($"Idol_Member_Numbers_{group}_{Draw.Loose.Next(members)}"), out var id)
            ? id
            : null;
    }

    static Node Open(string panel)
    {
        audio_controll.btn_1();
        return Main_controll.Open(panel, "Money_panel");
    }

    public void btn_3() => Open("Prefab/QUEST");

    public void btn_5() => Open("Prefab/HAIR_CLO_PAC_2");

    public void btn_event() => Open("Prefab/event_getclo2").At = new(2.4f, 409);

    /// <summary>The gift: a mask, once a game.</summary>
    public void btn_mask()
    {
        audio_controll.btn_1();
        if (Store.Int("mask_i") != 0)
            return;
        Store.Set("mask_i", 1);
        gift.Active = false;
        audio_controll.yeah();
        (Sangin_Item_Box.TypeHair, Sangin_Item_Box.ResultHair_N) = (true, Mask);
        RandomShop.GotoResultSHair = ItemGrant.Give(Catalogue.SpHair, Mask);
        if (Resources.Find("Prefab/Sangin/SanginResultCard", ".xml") != null)
            Main_controll.Open("Prefab/Sangin/SanginResultCard", "Money_panel");
        else
            Toast.Show("1498");
    }

    public void btn_learn_more()
    {
        audio_controll.btn_1();
        board.Active = false;
        learn_more.Active = true;
        Panels.Enter(learn_more, exit_learn_more, true);
    }

    public void exit_learn_more()
    {
        audio_controll.btn_1();
        learn_more.Active = false;
        board.Active = true;
    }

    public void set_by_itself()
    {
        audio_controll.btn_1();
        by_itself.On = !by_itself.On;
        Store.Set("notice_int_72", by_itself.On ? 1 : 0);
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
