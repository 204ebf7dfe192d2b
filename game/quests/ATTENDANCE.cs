using System.Globalization;

namespace Lumora;

/// <summary>The attendance board: 35 days of growing gems, with a trainee on every seventh.</summary>
public partial class ATTENDANCE : Component
{
    const string LastClaimKey = "LastTime";

    const int Days = 35;
    const int Week = 7;
    const int GemsAStep = 10;
    const int LastClaimRow = 1378;
    const float DrawSeconds = 5.5f;

    /// <summary>Gems of the last check-in.</summary>
    public static int AttendanceAlone;

    /// <summary>The days of the board, and the stamps on those that are claimed.</summary>
    Node[] days;
    Node[] Alpha_panel;
    Node OkBtn;
    Node last_t;
    Node? _draw;

    /// <summary>Days claimed since the board began anew.</summary>
    public static int AttendanceCheck_N
    {
        get => Math.Clamp(Store.Int("AttendanceCheck_N"), 0, Days - 1);
        set => Store.Set("AttendanceCheck_N", value);
    }

    /// <summary>How many of them paid gems.</summary>
    static int AloneLv
    {
        get => Store.Int("AloneLv");
        set => Store.Set("AloneLv", value);
    }

    /// <summary>How many of them lie in the running week.</summary>
    static float effectPosicionX
    {
        get => Store.Float("effectPosicionX");
        set => Store.Set("effectPosicionX", value);
    }

    /// <summary>The date of the last claim, written alike on every device.</summary>
    static string ClaimedDay
    {
        get => Store.Text("AttendanceDay");
        set => Store.Set("AttendanceDay", value);
    }

    public static bool IsClaimedToday => ClaimedDay == Day(CallTime.Now);

    static string Day(DateTime time) => time.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, ExitBtn, holds: true);
        foreach (var (day, stamp) in Alpha_panel.Index())
            stamp.Active = day < AttendanceCheck_N;

        days[AttendanceCheck_N].On = true;
        last_t.Text = $"{text_controll.data[LastClaimRow]} : {Store.Text(LastClaimKey)}";
        last_t.Alpha = Store.Text(LastClaimKey) == "" ? 0 : 1;
    }

    /// <summary>After the claim the board waits for its reward to be seen, which closes it.</summary>
    public void ExitBtn()
    {
        if (!OkBtn.CanTap)
            return;

        audio_controll.btn_1();
        Node.Remove();
    }

    protected override void Removed() => setting_controll.Attend_Setting = false;

    public void GetBtn()
    {
        audio_controll.yeah();

        // Without a network this is the first look at the clock since the player is back.
        var claimed = Device.Now.Clock;
        CallTime.CheckDay(then: () =>
        {
            NoteClaim(claimed);
            WelcomeBack();
        });
        NoteClaim(claimed);

        var day = AttendanceCheck_N + 1;
        var bringsTrainee = day % Week == 0;
        effectPosicionX = bringsTrainee ? 0 : effectPosicionX + 1;
        if (bringsTrainee)
            GetGachaIdol();
        else
            Notification();

        AttendanceCheck_N = day % Days;
        if (day == Days)
            AloneLv = 0;

        WelcomeBack();
        CallTime.TimeSpandMore3Days = false;
        OkBtn.CanTap = false;
    }

    /// <summary>
    /// Also once the time server has answered: the clock may have been put right since it was asked last.
    /// </summary>
    static void NoteClaim(DateTime clock)
    {
        var time = CallTime.When(clock);
        Store.Set(LastClaimKey, CallTime.Written(time));
        ClaimedDay = Day(time);
    }

    public void Notification()
    {
        AloneLv++;
        AttendanceAlone = AloneLv * GemsAStep;
        notification_controll.Show(Notice.AttendanceReward, "Money_panel");
        Money_controll.GiveGems(AttendanceAlone, days[AttendanceCheck_N]);
        gem_effect();
        QUEST.Count(Quest.Attendance);
    }

    public void gem_effect() => audio_controll.cha_ching();

    /// <summary>The trainee belongs to the player at once; the draw's show only keeps the secret for a while.</summary>
    public void GetGachaIdol()
    {
        _draw = Main_controll.Open("Prefab/GACHA", Node.Name);
        foreach (var ownResult in _draw.Components)
            ownResult.Enabled = false;

        var day = AttendanceCheck_N + 1;
        if (day <= Week)
            gacha_controll.GetIdol_A();
        else if (day < Days)
            gacha_controll.GetIdol_S();
        else
            gacha_controll.GetIdol_SS();

        QUEST.Count(Quest.Attendance);
        After(DrawSeconds, IdolCard);
    }

    public void IdolCard()
    {
        _draw?.Remove();
        Main_controll.Open("Prefab/ResultCard_trainee", "Money_panel");
    }

    /// <summary>Coming back after some days away inspires a topic.</summary>
    static void WelcomeBack()
    {
        if (CallTime.TimeSpandMore3Days)
            NewTopic.Find(Topic.MissingYou);
    }
}
