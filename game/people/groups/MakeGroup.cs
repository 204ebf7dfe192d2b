namespace Lumora;

/// <summary>The dialog that begins a new group: what kind it is and how it is called.</summary>
public class MakeGroup : Component, IEndsWithGroup
{
    public const string Boys = "m";
    public const string Girls = "f";
    public const string Mixed = "x";

    const string DefaultName = "Group";

    /// <summary>The kind of the group that is being formed: boys, girls or mixed.</summary>
    public static string SelectedGender = "";

    public static string NewGroupName = "";

    /// <summary>The slot that it will have.</summary>
    public static int NewGroup_N;

    /// <summary>How many trainees there are for the chosen kind.</summary>
    int NumOfSameGender;

    Node GroupName_t;
    Node BoyBtn;
    Node GirlBtn;
    Node MixBtn;
    Node[] Faces;

    /// <summary>A kind counts as chosen only when there are trainees for it.</summary>
    bool Gender_b => NumOfSameGender > 0;

    bool GroupName_b => !string.IsNullOrWhiteSpace(GroupName_t.Text);

    /// <summary>Whether a group of this kind may have this member.</summary>
    public static bool Takes(string kind, Character who) => kind == Mixed || kind == who.Sex;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, ExitBtn, holds: true);
        LineUp.Show(Faces, Roster.Trainees);
        ShowChoice(null);
    }

    // ---------------------------------------------------------------- the kind

    public void SelectBoyGroup() => Select(Boys, BoyBtn);

    public void SelectGirlGroup() => Select(Girls, GirlBtn);

    public void SelectMIXGroup() => Select(Mixed, MixBtn);

    void Select(string kind, Node button)
    {
        audio_controll.btn_1();
        var candidates = Roster.Trainees.Where(trainee => Takes(kind, trainee)).ToList();
        SelectedGender = kind;
        NumOfSameGender = candidates.Count;
        if (!Gender_b)
        {
            ShowChoice(null);
            notification_controll.Show(Notice.NoTraineesOfKind);
            return;
        }

        ShowChoice(button);
        LineUp.Show(Faces, [.. Alternating(candidates)]);

        // The tap has taken the keyboard from the name, which comes next.
        GroupName_t.Get<Entry>()?.Focus();
    }

    /// <summary>Boys and girls in turn, so that a mixed group looks like one.</summary>
    static IEnumerable<Character> Alternating(IEnumerable<Character> people) =>
        people
            .GroupBy(person => person.Sex)
            .SelectMany(ofOneSex => ofOneSex.Index())
            .OrderBy(person => person.Index)
            .Select(person => person.Item);

    void ShowChoice(Node? chosen)
    {
        foreach (var button in new[] { BoyBtn, GirlBtn, MixBtn })
        {
            button.On = button == chosen;
            button.Sprite = button.On ? "blue_btn_s" : "blue_btn_s_gray";
        }
    }

    // ---------------------------------------------------------------- on to the members, or back

    public void OK_Btn()
    {
        audio_controll.btn_1();
        if (Node.Removed)
            return;

        if (!GroupNameCheck())
            return;

        if (!Gender_b)
        {
            Main_controll.notifi_7();
            return;
        }

        NewGroupName = GroupName_t.Text;
        new Group(NewGroup_N).MemberLimit = Group.FirstLimit;
        Main_controll.open_trainee_select();
        Tutorial_controll.Advance();
        Tutorial_controll.DimBehind(Main_controll._child);
        Node.Remove();
    }

    /// <summary>Whether the name will do. A group that was given none gets the usual one.</summary>
    bool GroupNameCheck()
    {
        if (!GroupName_b)
            GroupName_t.Text = DefaultName;

        return !Names.Refuses(GroupName_t.Text);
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
