using System.Numerics;

namespace Lumora;

/// <summary>The manager has a word about the schedule: some members are too tired for it.</summary>
public partial class sche_notifi_controll : Component
{
    const int FacesInARow = 5;

    /// <summary>Up to so many faces are seen larger.</summary>
    const int FewFaces = 3;
    const float FewFacesScale = 1.5f;
    static readonly Vector2 s_fewFacesSize = new(1260, 468);

    Node Peek,
        more,
        price_text,
        faces,
        crowd;
    Node[] tired = [];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, exitBtn, true);
        Peek.Person.Who = "manager/" + manage_controll.manager_N;
        price_text.Text = $"{Main_controll.AllHP_Price:n0}";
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

        more.Active = members.Count > FacesInARow;
        if (members.Count <= FewFaces)
        {
            faces.Size = s_fewFacesSize;
            crowd.Scale = new(FewFacesScale);
        }
    }

    /// <summary>
    /// Drinks for everybody, then on to the planner. Without the money for them a word says so, and the question stays.
    /// </summary>
    public void btn_hp_full()
    {
        Main_controll._Main_controll2?.All_HPBtn();
        if (Scene.Find("dont_have_money_text") == null)
            GoSche();
    }

    /// <summary>On to the planner as they are.</summary>
    public void GoSche()
    {
        exitBtn();
        Main_controll.open_schedule();
    }

    public void exitBtn()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
