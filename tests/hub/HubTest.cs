namespace Lumora.Tests;

/// <summary>The game on its main screen: the tutorial is over, and group 0 has the members 20, 31 and 46.</summary>
public abstract class HubTest : GameTest
{
    protected Main_controll Hub => Scene.Find<Main_controll>("Main_panel")!;

    protected HubTest()
    {
        Store.Set("Tutorial_N", 1);
        Store.Set("notice_int_72", 1);
        Store.Set("FirstOnce", 1);
        Store.Set("NumOfGroups", 1);
        Members("20", "31", "46");
    }

    protected static void Members(params string[] ids)
    {
        Store.Set("NumofIdols_0", ids.Length);
        for (var i = 0; i < ids.Length; i++)
            Store.Set("Idol_Member_Numbers_0_" + i, ids[i]);
    }

    /// <summary>Starts the game and goes straight to the main screen.</summary>
    protected void Enter()
    {
        Game.Boot();
        Scene.Root.Find("COMPANY_LOGO")!.Remove();
        Scene.Root.Find("MAIN")!.Active = true;
        Scene.Advance(1 / 60f);
        Scene.Run(Scene.Find<logo_controll>("MAIN")!.btn_tap_to_the_start);
        Scene.Advance(1 / 60f);
        NoErrors();
    }

    /// <summary>What a button opens: the path of a panel, or nothing.</summary>
    protected string Press(Action button)
    {
        Main_controll._child2 = "";
        Scene.Run(button);
        return Main_controll._child2;
    }

    protected static string TextOf(string name) => Play.Object(name)!.Text;
}
