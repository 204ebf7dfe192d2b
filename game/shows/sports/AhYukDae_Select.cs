namespace Lumora;

/// <summary>The invitation to the sports day: an event and one member are picked.</summary>
public partial class AhYukDae_Select : Component, IEndsWithGroup
{
    /// <summary>The number of the chosen <see cref="Sport"/>.</summary>
    public static int Sports_N;

    readonly MemberRow<AthleteCard> _members = new();

    Node Idol_parent;
    Node[] sport = [];

    protected override void FirstFrame()
    {
        audio_controll.notifi();
        Panels.Enter(Node, ExitBtn, holds: true);
        Tutorial_controll.StayOver(Node);

        var group = Group.Current;
        group[GroupKeys.ShownAverageFans] = Stored.Write(group.AverageFans);
        _members.Deal(Idol_parent, "Prefab/AhYukDae/member", "Athlete", group.Members);
    }

    public void btn_sport()
    {
        audio_controll.btn_3();
        Sports_N = Array.IndexOf(sport, Touch.Last);
        foreach (var card in sport)
            card.On = card == Touch.Last;
    }

    public void Pick(AthleteCard card)
    {
        audio_controll.btn_3();
        _members.Pick([card]);
    }

    public void btn_go()
    {
        audio_controll.btn_1();
        if (Node.Removed)
            return;

        if (!sport.Any(card => card.On) || _members.Picked is not [var athlete])
        {
            notification_controll.Show(Notice.ChooseEvent, "Money_panel");
            return;
        }

        Answer();
        AhYukDae.Begin(Sport.All[Sports_N], athlete);
        Tutorial_controll.Advance();
    }

    /// <summary>Taken or declined, the sports day has come for this time.</summary>
    public void Answer()
    {
        date_controll.AkYukDaeApear = 1;
        Node.Remove();
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        AkYukDae_confirm.Notice_N = AkYukDae_confirm.Decline;
        Main_controll.Open("Prefab/AhYukDae/AhYukDae_confirm", "Money_panel");
    }
}

/// <summary>A member who could take part.</summary>
public class AthleteCard : MemberCard
{
    public void btn_athlete() => Node.Above<AhYukDae_Select>()?.Pick(this);
}

/// <summary>Asks before the sports day is left out.</summary>
public partial class AkYukDae_confirm : Component, IEndsWithGroup
{
    public const int Decline = 0;

    protected override void FirstFrame() => Panels.Enter(Node, ExitBtn);

    public void OkBtn()
    {
        Scene.Get<AhYukDae_Select>()?.Answer();
        ExitBtn();
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
