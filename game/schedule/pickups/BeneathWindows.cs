namespace Lumora;

/// <summary>It lies beside the purse, in front of all panels, but belongs to the month: what opens over that hides it.</summary>
public class BeneathWindows : Component
{
    protected override void EveryFrame() =>
        Node.Covered =
            schedule_controll.Planner?.Node is { } month
            && Panels.All.Any(open => open.Node.IsOver(month) && !open.Node.IsIn(month));
}
