namespace Lumora;

/// <summary>Picks the trainees who form a new group, or join the current one.</summary>
public partial class Trainee_select : Component, IEndsWithGroup
{
    /// <summary>So many members has the tutorial's group at most.</summary>
    const int MostInTutorial = 3;

    const int Columns = 4;

    /// <summary>Where the first cell stands.</summary>
    const float Trainees_r_Px = -550;
    const float Trainees_r_Py = 7382;

    /// <summary>From one cell to the next.</summary>
    const float Across = 364;
    const float Down = 459;

    /// <summary>Where the list stands when its first row is seen.</summary>
    const float ListTopY = -7600;

    const float AlertSeconds = 2;

    /// <summary>How many trainees are shown.</summary>
    public static int instant_time;

    /// <summary>The ticked trainees in the order of ticking.</summary>
    public readonly List<Character> Selected_Number = [];

    Node scroll_list;
    Node List_parent;
    Node Alert_t;
    Node count_t;
    Node duplicate_text;
    Node stage;

    /// <summary>The ticked ones on the stage under a short list.</summary>
    Node[] Picks;

    static Node? Manage => Scene.Find("MANAGE(Clone)");
    static manage_Trainee? Page => Manage?.Get<manage_Trainee>();

    /// <summary>The group page lies open beneath: a new group is being formed.</summary>
    static bool Founds => Manage?.Find("group_P") is { Shown: true };

    /// <summary>How many may be ticked.</summary>
    public static int Most => Founds ? Places : Places - Group.Current.MemberCount;

    static int Places
    {
        get
        {
            if (Tutorial_controll.Runs)
                return MostInTutorial;

            return Founds ? Group.FirstLimit : Group.Current.MemberLimit;
        }
    }

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, Exit_Btn, holds: true);
        scroll_list.At = new(0, ListTopY);
        Member.Select_limit = 0;

        ShowTicked();
        SetTrainees();
        SetStage();
        if (instant_time == 0)
        {
            notification_controll.Show(Notice.NoTraineeFree);
            Exit_Btn();
        }
    }

    public void Exit_Btn()
    {
        if (Tutorial_controll.Runs)
            return;

        audio_controll.btn_1();
        Close();
    }

    void Close()
    {
        instant_time = 0;
        Node.Remove();
    }

    // ---------------------------------------------------------------- who may join

    void SetTrainees()
    {
        instant_time = 0;
        if (Page == null)
            return;

        var isNewGroup = Tutorial_controll.Runs || manage_controll.GroupOn_b;
        var kind = isNewGroup ? MakeGroup.SelectedGender : Group.Current.Gender;
        foreach (var (place, trainee) in Roster.Trainees.Index())
        {
            if (MakeGroup.Takes(kind, trainee) && HasTime(trainee))
                AddCell(place, trainee);
        }
    }

    /// <summary>The survival show needs its trainee while a season runs, and else the one whose debut lasts.</summary>
    static bool HasTime(Character trainee)
    {
        if (Tutorial_controll.Runs)
            return true;

        var seasonRuns = broa_opening.pdu_month_int > 0;
        return seasonRuns ? !Broadcast_selectTrainee.IsOnShow(trainee) : !Broadcast_selectTrainee.IsDebuting(trainee);
    }

    void AddCell(int place, Character trainee)
    {
        var column = instant_time % Columns;
        var row = instant_time / Columns;
        var cell = Templates.Make("Prefab/MANAGE/Member");
        cell.At = new(Trainees_r_Px + column * Across, Trainees_r_Py - row * Down);
        List_parent.Add(cell).Get<Member>()!.Show(place, trainee);
        instant_time++;
    }

    // ---------------------------------------------------------------- ticking

    public void Selected_remember(Character trainee)
    {
        Selected_Number.Add(trainee);
        ShowTicked();
    }

    public void Selected_Cancel(Character trainee)
    {
        Selected_Number.Remove(trainee);
        ShowTicked();
    }

    void ShowTicked()
    {
        count_t.Text = $"{Selected_Number.Count}/{Math.Max(0, Most)}";
        duplicate_text.Active = Math.Min(Most, instant_time) > 1;
        LineUp.Show(Picks, Selected_Number);
        SpreadPicks();
    }

    /// <summary>Shows a line of words for a moment.</summary>
    public void Alert(string row)
    {
        Alert_t.Row = row;
        Alert_t.Active = true;
        InvokeFalseAlert_T();
    }

    public void InvokeFalseAlert_T()
    {
        Cancel(SetfalseAlert);
        After(AlertSeconds, SetfalseAlert);
    }

    void SetfalseAlert() => Alert_t.Active = false;

    // ---------------------------------------------------------------- the stage

    /// <summary>As high as the list, or the guide of the tutorial, leaves room for it.</summary>
    void SetStage()
    {
        const int mostRows = 3;
        const float width = 1643;
        const float fullHeight = 2757;
        const float lostToRow = 519;
        const float heightInTutorial = 930;

        var rows = (instant_time + Columns - 1) / Columns;
        stage.Active = rows <= mostRows;
        if (stage.Active)
            stage.Size = new(width, Tutorial_controll.Runs ? heightInTutorial : fullHeight - rows * lostToRow);
    }

    /// <summary>The figures stand around the middle, as large as the stage and their neighbours allow.</summary>
    void SpreadPicks()
    {
        const float figureHeight = 1140;
        const float figureWidth = 390; // with tails on both sides, which may touch a neighbour's hair
        const float mostScale = 1.5f;
        const float easyStep = 420;
        const float lineWidth = 1500;

        var count = Selected_Number.Count;
        var scale = Math.Min(mostScale, stage.Size.Y / figureHeight);
        var step = Math.Min(easyStep * scale, lineWidth / Math.Max(1, count));
        foreach (var (i, figure) in Picks.Take(count).Index())
        {
            figure.X = step * (i - (count - 1) / 2f);
            figure.Scale = new(Math.Min(scale, step / figureWidth));
        }
    }
}
