namespace Lumora;

/// <summary>How the singers take an uneven split of a concert's takings; the leader speaks for them.</summary>
public partial class CONCERT_RATIO : Component
{
    const string RoseRow = "889";
    const string DroppedRow = "863";
    const string PassionRow = "138";
    const string FansLeftRow = "860";
    const string FanRow = "131";

    Node Content,
        LeaderTalk,
        tears,
        leader,
        gloom;

    public static string GroupName => Group.Current.Name;

    static Character? Speaker => Group.Current.Leader ?? Concert.Singers.FirstOrDefault(Group.Current.Members.Contains);

    /// <summary>At once, so that closing the game cannot keep the money and spare the idols' mood.</summary>
    protected override void Created() => Affect(Split.Current);

    protected override void FirstFrame()
    {
        Panels.Enter(Node, Exit_Btn, holds: true);
        SetData();
        SetImage();
    }

    static void Affect(Split split)
    {
        foreach (var singer in Concert.Singers)
        {
            singer.Passion = Math.Clamp(singer.Passion + split.Passion, 0, Character.FullPassion);
            if (split.Ratio == Split.Greediest)
                singer.Fans /= 2;
        }
    }

    public void SetData()
    {
        var split = Split.Current;
        Content.Text = Report(split, GroupName);

        var line = Dice.Int(0, 2);
        if (split.FirstRow > 0)
            LeaderTalk.Row = $"{split.FirstRow + line}";

        tears.Active = split.Tears;
        gloom.Active = split.Passion < 0;
        leader.Person.Face = MoodOf(split);
    }

    static string Report(Split split, string group)
    {
        var passion = Texts.Get(PassionRow);
        if (split.Passion > 0)
            return $"{group}{Texts.Get(RoseRow)}\n{passion} +{split.Passion}";

        var dropped = $"{group}{Texts.Get(DroppedRow)}\n{passion} {split.Passion}";
        if (split.Ratio != Split.Greediest)
            return dropped;

        return $"{dropped}\n{group}{Texts.Get(FansLeftRow)}\n{Texts.Get(FanRow)} -50%";
    }

    static string MoodOf(Split split) =>
        split switch
        {
            { Tears: true } => "cry",
            { Passion: < 0 } => "sad",
            _ => "laugh",
        };

    public void SetImage() => PersonCard.Figure(leader, Speaker);

    public void Exit_Btn()
    {
        if (Node.Removed)
            return;

        Node.Remove();
        LookAfterSingers();
        concert_result_cont.SendSingersHome();
    }

    /// <summary>
    /// The first one who has no passion or no strength left may want to talk. If the group has come to its end
    /// meanwhile, they are its idols no more.
    /// </summary>
    static void LookAfterSingers()
    {
        var events = Scene.Get<Event_controller>();
        foreach (var singer in Concert.Singers.Intersect(Group.Current.Members))
        {
            if (events?.TryWornOut(singer, singer.HP) == true)
                return;
        }
    }
}
