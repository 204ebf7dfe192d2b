namespace Lumora;

/// <summary>Picks the trainees who form a new group, or join the current one.</summary>
public partial class Trainee_select : Component
{
    const float Trainees_r_Px = -550,
        Trainees_r_Py = 7382,
        Across = 364,
        Down = 459;

    /// <summary>0: no group yet, 1: the first has just been formed, 2: the player has seen it.</summary>
    public static int MadeFirstGroup;

    /// <summary>How many trainees are shown.</summary>
    public static int instant_time;

    /// <summary>Ids of the ticked trainees in the order of ticking.</summary>
    public readonly List<string> Selected_Number = [];

    Node scroll_list,
        List_parent,
        Alert_t,
        count_t,
        stage;

    /// <summary>The ticked ones on the stage under a short list.</summary>
    Node[] Picks;

    static int Group => IdolGroup.NowGroup_N;
    static Node? Manage => Scene.Find("MANAGE(Clone)");
    static manage_Trainee? Roster => Manage?.Get<manage_Trainee>();

    /// <summary>The group page lies open beneath: a new group is being formed.</summary>
    static bool Founds => Manage?.Find("group_P") is { Shown: true };

    /// <summary>How many may be ticked.</summary>
    public static int Most =>
        Founds
            ? Tutorial_controll.Runs
                ? 3
                : 5
            : (Tutorial_controll.Runs ? 3 : Store.Int("Memeber_N_limit_" + Group, 5))
                - Store.Int("NumofIdols_" + Group);

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, Exit_Btn, true);
        scroll_list.At = new(0, -7600);
        Member.Select_limit = 0;
        ShowCount();
        SetTrainees();
        SetStage();
        if (instant_time > 0)
            return;
        notification_controll.Show(Notice.NoTraineeFree);
        Exit_Btn();
    }

    void SetTrainees()
    {
        instant_time = 0;
        if (Roster is not { } roster)
            return;
        var kind =
            Tutorial_controll.Runs || manage_controll.GroupOn_b
                ? MakeGroup.SelectedGender
                : Store.Text("Group_Gender_" + Group);
        var onShow = Tutorial_controll.Runs ? "" : OnShow();
        for (var i = 0; i < roster.OwnTrainee_Numbers.Count; i++)
        {
            var id = roster.OwnTrainee_Numbers[i];
            if (kind != "x" && kind != roster.OwnTrainee_Sex[i] || id == onShow)
                continue;
            var cell = Templates.Make("Prefab/MANAGE/Member");
            cell.Name = "Trainees" + i;
            cell.At = new(Trainees_r_Px + instant_time % 4 * Across, Trainees_r_Py - instant_time / 4 * Down);
            List_parent.Add(cell);
            cell.Get<Member>()!.Show(id);
            instant_time++;
        }
    }

    /// <summary>Who has no time for a group: the trainee in the running survival show, else the one whose debut from it lasts.</summary>
    static string OnShow()
    {
        Broadcast_selectTrainee.Produ_selectTR_N = Store.Text("Produ_selectTR_N");
        return Store.Int("pdu_month_int") >= 1 ? Broadcast_selectTrainee.Produ_selectTR_N
            : Store.Int("Pdu_NowDebut") >= 1 ? Store.Text("Pdu_NowDebut_N")
            : "";
    }

    // ---------------------------------------------------------------- ticking

    public void Selected_remember()
    {
        Selected_Number.Add(Member.MemberNumber);
        ShowCount();
    }

    public void Selected_Cancel()
    {
        Selected_Number.Remove(Member.MemberNumber);
        ShowCount();
    }

    /// <summary>As high as the list, or the guide of the tutorial, leaves room for it.</summary>
    void SetStage()
    {
        stage.Active = instant_time <= 12;
        if (stage.Active)
            stage.Size = new(1643, Tutorial_controll.Runs ? 930 : 2757 - (instant_time + 3) / 4 * 519);
    }

    void ShowCount()
    {
        count_t.Text = $"{Selected_Number.Count}/{Math.Max(0, Most)}";
        var tall = Math.Min(1.5f, stage.Size.Y / 1140);
        var step = Math.Min(345 * tall, 1500f / Math.Max(1, Selected_Number.Count));
        for (var i = 0; i < Picks.Length; i++)
        {
            var on = i < Selected_Number.Count;
            Picks[i].Active = on;
            if (!on)
                continue;
            Wardrobe.Dress(Picks[i], int.Parse(Selected_Number[i]));
            Picks[i].X = step * (i - (Selected_Number.Count - 1) / 2f);
            Picks[i].Scale = new(Math.Min(tall, step / 270));
        }
    }

    /// <summary>A line of words for two seconds.</summary>
    public void Alert(int row)
    {
        Alert_t.Row = $"{row}";
        Alert_t.Active = true;
        InvokeFalseAlert_T();
    }

    public void InvokeFalseAlert_T()
    {
        Cancel(SetfalseAlert);
        After(2, SetfalseAlert);
    }

    void SetfalseAlert() => Alert_t.Active = false;

    public void Exit_Btn()
    {
        if (Tutorial_controll.Runs)
            return;
        audio_controll.btn_1();
        instant_time = 0;
        Node.Remove();
    }
}
