/*
 * Shows the picture and advice for the planner whose number is in Help_N, which must be set before
 * the first frame.
 */
namespace Lumora;

/// <summary>Help for the three planners.</summary>
public partial class HELP : Component
{
    /// <summary>0: album, 1: schedule, 2: concert.</summary>
    public static int Help_N;

    Node Icon,
        Advice;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, Exit_btn);
        // A Help_N of 3 or more gives picture 3, a negative one picture 0, both without advice.
        Icon.Sprite = "ui/help_" + Math.Clamp(Help_N, 0, 3);
        Advice.Active = Help_N is >= 0 and <= 2;
        if (Advice.Active)
            Advice.Row = "core.help_" + Help_N;
    }

    public void Exit_btn()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
