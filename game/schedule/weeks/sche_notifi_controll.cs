namespace Lumora;

/// <summary>
/// The manager has a word: after each week, and when members are too tired for a month. The cat's invitation, the
/// golden bird's box and the question whether to leave the tutorial use the same window.
/// </summary>
public partial class sche_notifi_controll : Component, IEndsWithGroup
{
    /// <summary>What the notice is about, as GotoLiving.gift_int tells it.</summary>
    public enum Matter
    {
        Schedule = 0,
        Cat = 1,
        Bird = 2,
        LeaveTutorial = 3,
    }

    /// <summary>The name under which it warns of tired members.</summary>
    const string TiredName = "No_HP";

    const string NoticeRow = "99";
    const string YesRow = "393";
    const string TiredRow = "446";
    const int FacesInARow = 5;

    /// <summary>Up to so many faces are seen larger.</summary>
    const int FewFaces = 3;
    const float FewFacesScale = 1.5f;
    static readonly System.Numerics.Vector2 s_fewFacesSize = new(1260, 468);

    Node manager_Text,
        talk2_text,
        ExitBtn,
        GoScheBtn,
        btn_HP_recovery,
        btn_stay,
        price_text,
        faces,
        crowd,
        more;
    Node m_hair,
        m_clo,
        m_leg1,
        m_leg2;
    Node[] tired = [];

    /// <summary>Who speaks: the manager, the cat, the bird.</summary>
    Node[] img_npc = [];

    /// <summary>The buttons that end each week, and last the one that takes an offer.</summary>
    Node[] btn_week = [];

    Matter _matter;

    Node Manager => img_npc[0];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        _matter = (Matter)GotoLiving.gift_int;
        Wardrobe.DressManager(m_hair, m_clo, m_leg1, m_leg2);
        if (Tutorial_controll.Runs && _matter != Matter.LeaveTutorial)
            Tutorial_controll.ShowArrow(false);

        if (_matter == Matter.Schedule && Node.Name != TiredName)
        {
            ReportWeek();
            return;
        }

        Panels.Enter(Node, exitBtn, holds: true);
        PresentMatter();
    }

    void PresentMatter()
    {
        switch (_matter)
        {
            case Matter.Cat:
                OfferVisit();
                break;
            case Matter.Bird:
                OfferLuckyBox();
                break;
            case Matter.LeaveTutorial:
                AskToLeaveTutorial();
                break;
            default:
                WarnOfTiredness();
                break;
        }
    }

    /// <summary>However it goes, the next notice must not take over its matter.</summary>
    protected override void Removed()
    {
        if (_matter != Matter.Schedule)
            GotoLiving.gift_int = (int)Matter.Schedule;
    }

    /// <summary>
    /// Drinks for everybody, then on to the planner. Without the money for them a word says so, and the question stays.
    /// </summary>
    public void btn_hp_full()
    {
        var isAffordable = Money_controll.living >= Main_controll.AllHP_Price;
        Main_controll._Main_controll2?.All_HPBtn();
        if (isAffordable)
            GoSche();
    }

    /// <summary>On to the planner as they are, or out of the tutorial.</summary>
    public void GoSche()
    {
        if (_matter is Matter.Cat or Matter.Bird)
            return;

        exitBtn();
        if (_matter == Matter.LeaveTutorial)
            Tutorial_controll.TutorialObj?.TutorialQuitBtn();
        else
            Main_controll.open_schedule();
    }

    /// <summary>Cat and bird are the player's guests.</summary>
    void IEndsWithGroup.GroupEnds()
    {
        if (_matter == Matter.Schedule)
            exitBtn();
    }

    public void exitBtn()
    {
        audio_controll.btn_1();
        Node.Remove();
    }

    void AskToLeaveTutorial()
    {
        talk2_text.Row = TUTORIAL.LeaveQuestion;
        GoScheBtn.Row = YesRow;
        GoScheBtn.Active = true;
        btn_stay.Active = true;
    }

    void WarnOfTiredness()
    {
        Manager.Person.Face = "sad";
        talk2_text.Row = TiredRow;
        price_text.Text = $"{Main_controll.AllHP_Price:n0}";
        GoScheBtn.Active = true;
        btn_HP_recovery.Active = true;
        ShowTired();
    }

    void ShowTired()
    {
        var members = Group.Current.Members.Where(member => member.IsTired).ToList();
        foreach (var (member, card) in members.Zip(tired))
        {
            card.Active = true;
            PersonCard.Figure(card, member);
            card.Fill = member.HPShare;
        }

        faces.Active = true;
        more.Active = members.Count > FacesInARow;
        if (members.Count <= FewFaces)
        {
            faces.Size = s_fewFacesSize;
            crowd.Scale = new(FewFacesScale);
        }
    }
}
