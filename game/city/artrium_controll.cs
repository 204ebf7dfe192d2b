namespace Lumora;

/// <summary>The workshop in the atrium: three benches, the steady source of materials.</summary>
public partial class artrium_controll : Component
{
    const float LookSeconds = .25f;

    /// <summary>Each with its worker and its card, in the order of <see cref="Workbench.All"/>.</summary>
    Node[] bench = [];

    protected override void FirstFrame()
    {
        date_controll.ShowWeatherIn(Node);
        Panels.Enter(Node, btn_exit);
        ShowBenches();
        Every(LookSeconds, ShowBenches);
    }

    void ShowBenches()
    {
        foreach (var (place, work) in bench.Zip(Workbench.All))
            Show(place, work);
    }

    static void Show(Node place, Workbench work)
    {
        var isAtWork = work.IsInUse && !work.IsFinished;
        place.Find("btn_start")!.Active = !work.IsInUse;
        place.Find("btn_get")!.Active = work.IsFinished;
        place.Find("yield")!.Text = $"+{work.Yield}";
        place.Find("made")!.Active = work.IsFinished;
        place.Find("sparks")!.Active = isAtWork;

        var progress = place.Find("progress")!;
        progress.Text = ClockText.Minutes(Math.Max(0, work.SecondsLeft));
        progress.Fill = 1 - (float)work.SecondsLeft / Workbench.Seconds;
        progress.Active = isAtWork;

        var worker = place.Find("worker")!;
        var motion = MotionAt(work);
        if (worker.Animation != motion)
            worker.Animation = motion;
    }

    static string MotionAt(Workbench work) =>
        work switch
        {
            { IsFinished: true } => "wave",
            { IsInUse: true } => "crew/craft",
            _ => "idle",
        };

    /// <summary>The bench whose button has been tapped.</summary>
    Workbench Tapped => Workbench.All[Array.FindIndex(bench, Touch.Last!.IsIn)];

    public void btn_start()
    {
        var work = Tapped;
        if (work.IsInUse)
            return;

        audio_controll.btn_1();
        work.SecondsLeft = Workbench.Seconds;
        work.SecondsGone = 0;
        work.IsInUse = true;
        canvas_controll.canvas_Controll_!.Count(work);
        ShowBenches();
    }

    public void btn_get()
    {
        var work = Tapped;
        if (!work.IsFinished)
            return;

        audio_controll.coin();
        work.IsInUse = false;
        Node.Above<CITY_controll>()?.Take(work.Makes, work.Yield, Touch.Last!);
        ShowBenches();
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Above<CITY_controll>()?.start_check();
        Node.Remove();
    }
}
