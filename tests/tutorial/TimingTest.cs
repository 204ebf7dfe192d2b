namespace Lumora.Tests;
public class TimingTest : GameTest
{
    [Theory]
    [InlineData("2")]
    public void Times(string language)
    {
        var play = Play.Start().Enter();
        setting_controll.Speak(language);
        var began = Scene.Time; var taps = 0; var last = -1; var w = new System.Text.StringBuilder(); var idle=0; var shots=0;
        void Note() { w.AppendLine($"{TUTORIAL.Tuto_Step_N,4} {Scene.Time - began:0} s  {taps} taps money {Money_controll.living} album {album_completion_controll.journal_long} orders {album_sell_controll.pre_record_sales_text_long} budget {Producing_controll.budget_total} {Tutorial_controll.TutorialObj?.Node.Find("Line")?.Text}"); File.WriteAllText("/work/tmp/guide/times.txt", w.ToString()); }
        while (TUTORIAL.Tuto_Step_N < Step.Last && Scene.Time - began < 900)
        {
            var n = TUTORIAL.Tuto_Step_N;
            if (n != last) { last = n; Note(); idle = 0; }
            play.Wait(2.9f);
            if (Environment.GetEnvironmentVariable("SHOTS") != null) play.Shot($"/work/tmp/guide/shots/{shots++:000}-{TUTORIAL.Tuto_Step_N}.png");
            if (Tutorial_controll.TutorialObj?.Meant is not { } meant) { if (idle++ > 60) break; continue; }
            taps++; idle = 0;
            Play.Press(meant);
            play.Wait(.5f);
        }
        Note(); w.AppendLine(string.Join(" > ", Panels.All.Select(p=>p.Name)));
        File.WriteAllText("/work/tmp/guide/times.txt", w.ToString());
        NoErrors();
    }
}
