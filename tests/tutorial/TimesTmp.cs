namespace Lumora.Tests;
public partial class TutorialTest
{
    [Fact]
    public void Times_tmp()
    {
        var last = -1; var at = Scene.Time; var sb = new System.Text.StringBuilder(); var lastTaps=0; var taps=0;
        foreach (var step in Step.All)
        {
            if (!IsBefore(step.Number)) continue;
        }
        var read = "";
        void Note() { if (Now != last) { sb.AppendLine($"{last}: {Scene.Time-at:0.0} s, {taps-lastTaps} taps"); last = Now; at = Scene.Time; lastTaps=taps; } }
        for (var idle = 0; Tutorial_controll.Tutorial_N == 0 && IsBefore(Step.Last); idle++)
        {
            _play.Wait(.1f);
            Note();
            if (Tutorial_controll.TutorialObj?.Meant is not { } meant) continue;
            var line = Tutorial_controll.TutorialObj!.Node.Find("Line")!.Text;
            var s = 1.8f;
            if (line != read) s += 2 + line.Length*.05f;
            read = line;
            _play.Wait(s); Note();
            if (Tutorial_controll.TutorialObj?.Meant is { } m2) { taps++; if (Environment.GetEnvironmentVariable("SHOTS") is {} dir) Play.Follow($"shot {dir}/{taps:000}-{Now}.png"); Do(m2); }
        }
        sb.AppendLine($"all {Scene.Time-_began:0} s {taps} taps");
        System.IO.File.WriteAllText("/work/tmp/guide/times.txt", sb.ToString());
    }
}
