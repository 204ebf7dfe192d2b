namespace Lumora;

/// <summary>Begins the tutorial of a new game, and warns before it is lost: only a finished tutorial is kept.</summary>
public partial class Tutorial_controll : Component
{
    /// <summary>0 while the tutorial runs, 1 when it is over.</summary>
    public static int Tutorial_N
    {
        get => Store.Int("Tutorial_N");
        set => Store.Set("Tutorial_N", value);
    }

    /// <summary>The one way to ask whether the player is still being guided.</summary>
    public static bool Runs => Tutorial_N == 0;

    /// <summary>The tutorial runs and waits at this step.</summary>
    public static bool AtStep(int step) => Runs && TUTORIAL.Tuto_Step_N == step;

    /// <summary>The running tutorial.</summary>
    public static TUTORIAL? TutorialObj;

    protected override void FirstFrame()
    {
        TutorialObj = null;
        if (Tutorial_N == 0)
            logo_controll.WhenEntered(Begin);
    }

    static void Begin()
    {
        TUTORIAL.Tuto_Step_N = 0;
        Templates.Place("Prefab/TUTORIAL", "Money_panel");
        App.Closing = MayClose;
    }

    /// <summary>Who has founded an agency is asked once whether to give it up.</summary>
    static bool MayClose()
    {
        if (Tutorial_N != 0 || TUTORIAL.Tuto_Step_N < 2 || Scene.Find("GameQuit(Clone)") != null)
            return true;
        Main_controll.open_GameQuit();
        return false;
    }
}
