using System.Globalization;

namespace Lumora;

/// <summary>The backup window: when the last one was made, and the ways to make one and to go back to it.</summary>
public partial class GPGS_controll : Component, ISpeaks
{
    const string NoBackupRow = "1512";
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

    static IReadOnlyList<BackupCopy> Copies => FirebaseDatabaseSaveManager.Backup.Copies;
    static bool IsBusy => Noti is { Removed: false };

    protected override void FirstFrame()
    {
        Panels.Enter(Node, btn_exit, holds: true);
        change_lang();
    }

    public void change_lang()
    {
        var latest = Copies.FirstOrDefault();
        saved_at_t.Text = latest == null ? Texts.Get(NoBackupRow) : Written(latest.SavedAt);
        load_btn.CanTap = latest != null;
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
        Ask(Copies[0], ReplacesGameRow);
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
        var asked = _asked ?? Copies[0];
        try
        {
            if (FirebaseDatabaseSaveManager.RestoreSaveData(asked))
                return;
        }
        catch (IOException error)
        {
            Log.Write(nameof(GPGS_controll), error.Message);
            End(Notice.SaveFailed);
            return;
        }

        if (Copies.SkipWhile(copy => copy.Place != asked.Place).ElementAtOrDefault(1) is not { } earlier)
        {
            End(Notice.BackupUnreadable);
            return;
        }

        Noti?.Remove();
        audio_controll.notifi();
        Ask(earlier, EarlierRow);
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
