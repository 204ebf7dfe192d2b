using System.Numerics;

namespace Lumora;

/// <summary>Begins the tutorial of a new game, and warns before it is lost: only a finished tutorial is kept.</summary>
public class Tutorial_controll : Component
{
    /// <summary>What <see cref="Tutorial_N"/> is once the tutorial is over.</summary>
    public const int Finished = 1;

    /// <summary>The running tutorial.</summary>
    public static TUTORIAL? TutorialObj;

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

    /// <summary>What belongs to this step may be done: the tutorial waits for it, or is over.</summary>
    public static bool Allows(int step) => !Runs || AtStep(step);

    // ---------------------------------------------------------------- for panels; nothing happens after the tutorial

    /// <summary>The player has done what the step asked for.</summary>
    public static void Advance()
    {
        if (Runs)
            TutorialObj?.NextBtn();
    }

    /// <summary>The page of the step has been built, and may show that there is nothing to do.</summary>
    public static void Reconsider()
    {
        if (Runs)
            TutorialObj?.SetPrafab();
    }

    /// <summary>What the tutorial has waited for is there, maybe above the guide.</summary>
    public static void GoTo(int step)
    {
        if (!Runs || TutorialObj == null)
            return;

        TUTORIAL.Tuto_Step_N = step;
        TutorialObj.ComeToFront();
        TutorialObj.SetPrafab();
    }

    public static void PointAt(Vector2 place)
    {
        if (Runs && TUTORIAL.TutorialArrow is { } arrow)
            arrow.At = place;
    }

    /// <summary>The pointer with its light, while the player may first look around.</summary>
    public static void ShowArrow(bool isShown) => TutorialObj?.ShowWay(isShown);

    /// <summary>Takes back what <see cref="DimBehind"/> has lent to a window that is about to close.</summary>
    public static void PutVeilAway() => TutorialObj?.PutVeilAway();

    /// <summary>The window stays bright, and all behind it is dimmed.</summary>
    public static void DimBehind(Node? window)
    {
        if (Runs && window != null)
            TutorialObj?.DimBehind(window);
    }

    // ---------------------------------------------------------------- beginning and giving up

    protected override void FirstFrame()
    {
        TutorialObj = null;
        if (Runs)
            logo_controll.WhenEntered(Begin);
    }

    static void Begin()
    {
        TUTORIAL.Tuto_Step_N = GuideStep.Welcome;
        Templates.Place("Prefab/TUTORIAL", "Money_panel");
        App.Leads = () => TutorialObj is { Node.Shown: true } guide ? guide.Meant : null;
    }

    /// <summary>An agency has been founded, and who leaves now begins anew.</summary>
    public static bool HasAgencyToLose => Runs && TUTORIAL.Tuto_Step_N > GuideStep.AgencyName;

    /// <summary>The guide explains this panel, which has opened in front of it.</summary>
    public static void StayOver(Node panel)
    {
        if (TutorialObj?.Node is { } guide && guide.Parent == panel.Parent && panel.IsOver(guide))
            panel.Index = guide.Index;
    }
}
