using System.Numerics;

namespace Lumora;

/// <summary>
/// Nine gifts of gems for long play, each an hour longer in coming. After the last one the tab is gone.
/// </summary>
public class event_time_quest() : TimedTab(Keys)
{
    public static readonly CountdownKeys Keys = new("time_first_check", "event_time_chain", "fill_int_chain");

    const int TotalRow = 487;
    const int HoursRow = 785;
    const string RewardRow = "1348";
    const string ExplanationRow = "1452";

    /// <summary>Where a coupon puts the chain.</summary>
    const int CouponStep = 5;

    static readonly int[] s_gems = [50, 100, 200, 400, 800, 1600, 3200, 6400, 20000];

    /// <summary>The step that is counted. A coupon changes only the stored one, for the next start.</summary>
    public int _how_num;

    Node gem,
        time_text_real,
        get_icon,
        content_text,
        reward_text,
        more_info_window;
    Node[] time_Text = [],
        _lock_panel = [],
        steps = [];

    static int StoredStep
    {
        get => Math.Max(0, Store.Int("_how_num"));
        set => Store.Set("_how_num", value);
    }

    protected override int Wait => ClockText.Hour * (_how_num + 1);
    protected override Vector2 ClosedAt => new(-1395, -1105);
    protected override Vector2 OpenAt => new(-270, -1105);

    protected override void FirstFrame()
    {
        if (TakeUpStoredStep())
            base.FirstFrame();
    }

    /// <summary>False when the chain is finished.</summary>
    bool TakeUpStoredStep()
    {
        _how_num = StoredStep;
        if (_how_num >= s_gems.Length)
        {
            Node.Remove();
            return false;
        }

        gem.Text = $"{s_gems[_how_num]}";
        for (var step = 0; step < s_gems.Length; step++)
        {
            _lock_panel[step].Active = step < _how_num;
            steps[step].On = step == _how_num;
            steps[step].Find("step_gems")!.Text = $"{s_gems[step]:n0}";
        }

        return true;
    }

    public override void text_cont()
    {
        content_text.Row = ExplanationRow;
        reward_text.Row = RewardRow;
        foreach (var (step, label) in time_Text.Index())
            label.Text = $"{text_controll.data[TotalRow]} {step + 1}{text_controll.data[HoursRow]}";
    }

    public override void start_2()
    {
        if (TakeUpStoredStep())
            base.start_2();
    }

    /// <summary>A step that counts without its seconds, as after an old backup, is a whole wait.</summary>
    protected override void MendTime()
    {
        if (event_time > 0)
            return;

        TakeUpStoredStep();
        event_time = Wait;
        fill_int = 0;
    }

    protected override void ShowTime(int secondsLeft) => time_text_real.Text = ClockText.Hours(secondsLeft);

    protected override void ShowWaiting()
    {
        get_icon.Active = false;
        LightButton(false);
    }

    public override void btn_on()
    {
        get_icon.Active = true;
        LightButton(true);
    }

    public void btn_click()
    {
        audio_controll.cha_ching();
        Spend();
        StoredStep = _how_num + 1;
        Money_controll.GiveGems(s_gems.ElementAtOrDefault(_how_num), btn_get!);
        start_2();
    }

    public override void close()
    {
        more_info_window.Active = false;
        base.close();
    }

    public void btn_more_info()
    {
        audio_controll.btn_1();
        more_info_window.Active = true;
        Panels.Enter(more_info_window, btn_more_info_esc);
    }

    public void btn_more_info_esc()
    {
        audio_controll.btn_1();
        more_info_window.Active = false;
    }

    public void _chan() => StoredStep = s_gems.Length;

    public void _chan_2() => StoredStep = CouponStep;
}
