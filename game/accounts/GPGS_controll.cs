using System.Globalization;

namespace Lumora;

/// <summary>The backup window: when the last one was made, and the ways to make one and to go back to it.</summary>
public partial class GPGS_controll : Component, ISpeaks
{
    const string NoBackupRow = "1512";
    const string UnreadableRow = "1517";
    const string ReplacesGameRow = "1516";
    const string EarlierRow = "save.earlier";

    /// <summary>The box with the bar is seen for a moment before the work begins, and when it is done.</summary>
    const float Beat = .4f;
    const float ShareBefore = .1f;
    const float ShareAfter = .9f;

    /// <summary>The notification box of a running backup.</summary>
    public static Node? Noti;

    Node window;
    Node saved_at_t;
    Node load_btn;
    Node question,
        question_t,
        asked_t;

    /// <summary>The one that the question is about.</summary>
    BackupCopy? _asked;

    /// <summary>As the window tells them, the latest first.</summary>
    IReadOnlyList<BackupCopy> _copies = [];

    static bool IsBusy => Noti is { Removed: false };

    protected override void FirstFrame()
    {
        Panels.Enter(Node, btn_exit, holds: true);
        change_lang();
    }

    public void change_lang()
    {
        try
        {
            _copies = FirebaseDatabaseSaveManager.Backup.Copies;
            saved_at_t.Text = _copies.Count == 0 ? Texts.Get(NoBackupRow) : Written(_copies[0].SavedAt);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Write(nameof(GPGS_controll), "nobody knows what backups there are: " + error.Message);
            _copies = [];
            saved_at_t.Text = Texts.Get(UnreadableRow);
        }

        load_btn.CanTap = _copies.Count > 0;
    }

    static string Written(DateTime time) => time.ToString("g", CultureInfo.CurrentCulture);

    /// <summary>Opens the box with the bar, for the message in notification_controll.notifi_N.</summary>
    public void Notification() => Noti = Templates.Place("Prefab/NOTIFICATION", Node);

    void Begin(Notice message, Action work)
    {
        notification_controll.notifi_N = (int)message;
        Notification();
        After(0, () => ShowShare(ShareBefore));
        After(Beat, work);
    }

    /// <summary>Fills the bar of the open box.</summary>
    public static void ShowShare(float share)
    {
        if (Noti is not { Removed: false } box)
            return;

        box.Find("LoadingBar")?.Fill = share;
        box.Find("LoadingText")?.Text = $"{MathF.Round(share * 100)}%";
    }

    void End(Notice message)
    {
        Noti?.Remove();
        notification_controll.Show(message, Node.Name);
        change_lang();
    }

    // ---------------------------------------------------------------- saving

    public void btn_save()
    {
        if (IsBusy)
            return;

        audio_controll.btn_1();
        CallTime.GetNetworkTime();
        Begin(Notice.Saving, Save_GD_Xml);
    }

    public void Save_GD_Xml()
    {
        Main_controll._Main_controll2?.SaveHotTimers();
        if (!FirebaseDatabaseSaveManager.SaveFile.SaveFileInternal(useSaveUi: true))
        {
            End(Notice.SaveFailed);
            return;
        }

        ShowShare(ShareAfter);
        var outcome = FirebaseDatabaseSaveManager.KeepSaveFile() ? Notice.Saved : Notice.SaveFailed;
        After(Beat, () => End(outcome));
    }

    // ---------------------------------------------------------------- loading

    public void btn_load()
    {
        audio_controll.btn_1();
        Ask(_copies[0], ReplacesGameRow);
    }

    void Ask(BackupCopy copy, string row)
    {
        _asked = copy;
        question_t.Row = row;
        asked_t.Text = Written(copy.SavedAt);
        window.Active = false;
        question.Active = true;
        Panels.Enter(question, btn_load_no, holds: true);
    }

    public void btn_load_no()
    {
        audio_controll.btn_1();
        question.Active = false;
        window.Active = true;
    }

    public void btn_load_yes()
    {
        if (IsBusy)
            return;

        btn_load_no();
        Begin(Notice.Loading, SetXmlGameData);
    }

    /// <summary>
    /// When the backup can be read, this window goes with the rest of today's game. In the place of a damaged one the
    /// one before it is offered.
    /// </summary>
    public void SetXmlGameData()
    {
        var asked = _asked ?? _copies[0];
        switch (FirebaseDatabaseSaveManager.RestoreSaveData(asked))
        {
            case LoadOutcome.Damaged when Before(asked) is { } earlier:
                Noti?.Remove();
                audio_controll.notifi();
                Ask(earlier, EarlierRow);
                break;
            case LoadOutcome.Damaged or LoadOutcome.Unreadable:
                End(Notice.BackupUnreadable);
                break;
            case LoadOutcome.Refused:
                End(Notice.SaveFailed);
                break;
        }
    }

    BackupCopy? Before(BackupCopy copy) => _copies.SkipWhile(other => other != copy).ElementAtOrDefault(1);

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
