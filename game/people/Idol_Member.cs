namespace Lumora;

/// <summary>A member's card, named "Idol_Member/2" by its place in the group. A tap selects the member for the whole page.</summary>
public partial class Idol_Member : Component
{
    /// <summary>Which member is selected: its place among the members, and its id.</summary>
    public static int Idol_N_i;
    public static string Idol_Numbers = "";

    Node BackImg,
        RedLine,
        centerImg;

    int Place => Node.Index;
    string Id => Store.Text($"Idol_Member_Numbers_{IdolGroup.NowGroup_N}_{Place}");

    protected override void FirstFrame()
    {
        PersonCard.Show(BackImg, Id, StageName.Of(Id));
        RedLine.Active = Place == Idol_N_i;
        SetCenterImage();
    }

    public void SetCenterImage() =>
        centerImg.Active =
            Store.Int("NumofIdols_" + IdolGroup.NowGroup_N) > 1 && Store.Text("CenterN_" + IdolGroup.NowGroup_N) == Id;

    public void Btn_Click()
    {
        audio_controll.btn_1();
        (Idol_N_i, Idol_Numbers) = (Place, Id);
        foreach (var card in Node.Parent!.Below<Idol_Member>())
            card.RedLine.Active = card == this;
        if (Node.Above<manage_Group>() is { } page)
        {
            page.SetData();
            page.SetTitles();
        }
    }
}
