namespace Lumora;

/// <summary>The window in which the player chooses who gets a trainee's abilities. The roster has one, and so has a trainee's profile.</summary>
public partial class MemberPick : Component
{
    const float First = 1467,
        Step = 305;

    Node IdolParent;
    Action? _close;

    /// <summary>Name of the ticked member's object in its three parts, the last being the id.</summary>
    public string[]? Picked =>
        IdolParent
            .Children.Select(n => n.Get<AbilityIdol_member>())
            .FirstOrDefault(m => m?.Picked == true)
            ?.Node.Name.Split('/');

    /// <summary>Shows the members of the current group, nobody ticked.</summary>
    public void Open(Action close, string? name = null)
    {
        _close = close;
        IdolParent.Clear();
        var members = IdolGroup.Members(IdolGroup.NowGroup_N);
        foreach (var (i, id) in members.Index())
        {
            var member = Templates.Make("Prefab/MANAGE/AbilityIdol_member");
            member.Name = $"AbilityIdol/{i}/{id}";
            member.At = new(Step * i - First, 0);
            IdolParent.Add(member);
        }
        IdolParent.X = First - Step / 2 * Math.Min(members.Count - 1, 3.35f); // a few stand in the middle, many begin at the left
        Node.Active = true;
        Panels.Enter(Node, close, true, name);
    }

    public void Close() => _close?.Invoke();
}

/// <summary>A member in that window. Its object is named "AbilityIdol/", its place and its id.</summary>
public partial class AbilityIdol_member : Component, ISpeaks
{
    static readonly string[] Check_sp = ["icon_44", "icon_45"];

    Node BackImg,
        Check,
        RedLine;

    public string Id => Node.Name.Split('/')[^1];
    public bool Picked { get; private set; }

    protected override void FirstFrame()
    {
        PersonCard.Show(BackImg, Id, StageName.Of(Id));
        Pick(false);
    }

    public void change_lang() => Node.Text = StageName.Of(Id);

    void Pick(bool picked)
    {
        Picked = RedLine.Active = picked;
        Check.Sprite = Check_sp[picked ? 1 : 0];
    }

    /// <summary>One member at a time; a second tap takes the tick away.</summary>
    public void SelectIdol()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs && TUTORIAL.TutorialArrow is { } arrow)
            arrow.At = new(549, -65);
        var pick = !Picked;
        foreach (var n in Node.Parent!.Children)
            n.Get<AbilityIdol_member>()?.Pick(false);
        Pick(pick);
    }
}
