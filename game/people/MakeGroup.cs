namespace Lumora;

/// <summary>The dialog that begins a new group: what kind it is and how it is called.</summary>
public partial class MakeGroup : Component
{
    /// <summary>Kind ("m", "f" or "x" for both) and name of the group that is being formed, and the slot it will have.</summary>
    public static string SelectedGender = "",
        NewGroupName = "";
    public static int NewGroup_N;

    /// <summary>How many trainees there are for the chosen kind; it counts as chosen when there are any.</summary>
    int NumOfSameGender;
    bool Gender_b => NumOfSameGender > 0;

    Node GroupName_t,
        BoyBtn,
        GirlBtn,
        MixBtn;
    Node[] Faces;

    static List<string> Trainees(string kind) =>
        Scene.Find<manage_Trainee>("MANAGE(Clone)") is { } roster
            ? [.. roster.OwnTrainee_Numbers.Where((_, i) => kind == "x" || roster.OwnTrainee_Sex[i] == kind)]
            : [];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, ExitBtn, true);
        ShowFaces(Trainees("x"));
        Choose(null);
    }

    void Choose(Node? button)
    {
        foreach (var b in new[] { BoyBtn, GirlBtn, MixBtn })
        {
            b.On = b == button;
            b.Sprite = b.On ? "blue_btn_s" : "blue_btn_s_gray";
        }
    }

    /// <summary>Some of those who could join.</summary>
    void ShowFaces(List<string> who)
    {
        for (var i = 0; i < Faces.Length; i++)
        {
            Faces[i].Active = i < who.Count;
            if (i < who.Count)
                Wardrobe.Dress(Faces[i], int.Parse(who[i]));
        }
    }

    public void SelectBoyGroup() => Select("m", BoyBtn);

    public void SelectGirlGroup() => Select("f", GirlBtn);

    public void SelectMIXGroup() => Select("x", MixBtn);

    void Select(string kind, Node button)
    {
        audio_controll.btn_1();
        SelectedGender = kind;
        var who = Trainees(kind);
        NumOfSameGender = who.Count;
        Choose(Gender_b ? button : null);
        if (Gender_b)
            ShowFaces(who);
        else
            notification_controll.Show(Notice.NoTraineesOfKind);
    }

    public void OK_Btn()
    {
        audio_controll.btn_1();
        if (Node.Removed)
            return;
        if (string.IsNullOrWhiteSpace(GroupName_t.Text))
            GroupName_t.Text = "Group";
        if (Names.Refuses(GroupName_t.Text))
            return;
        if (!Gender_b)
        {
            Main_controll.notifi_7();
            return;
        }
        NewGroupName = GroupName_t.Text;
        Store.Set("Memeber_N_limit_" + NewGroup_N, 5);
        Main_controll.open_trainee_select();
        if (Tutorial_controll.Runs && Tutorial_controll.TutorialObj is { } tutorial)
        {
            tutorial.NextBtn();
            if (Main_controll._child is { } select)
                tutorial.Gray_panel?.MoveTo(select, index: 0);
        }
        Node.Remove();
    }

    public void ExitBtn()
    {
        if (Tutorial_controll.Runs)
            return;
        audio_controll.btn_1();
        notification_controll.notifi_N = 0;
        Node.Remove();
    }
}
