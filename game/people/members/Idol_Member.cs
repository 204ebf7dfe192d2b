namespace Lumora;

/// <summary>
/// A member's card, named "Idol_Member/2" by its place in the group. A tap selects the member for the whole page.
/// </summary>
public class Idol_Member : Component
{
    /// <summary>The selected member's place among the members.</summary>
    public static int Idol_N_i;

    /// <summary>The selected member's id, or "".</summary>
    public static string Idol_Numbers = "";

    Node BackImg,
        RedLine,
        centerImg;

    int Place => Node.Index;
    Character? Who => Group.Current.Members.ElementAtOrDefault(Place);

    protected override void FirstFrame()
    {
        SetRankImg();
        RedLine.Active = Place == Idol_N_i;
        SetCenterImage();
    }

    /// <summary>The member, on the colour of the fans' rank.</summary>
    public void SetRankImg() => PersonCard.Show(BackImg, Who, Who?.Name ?? "");

    public void SetSatgeName() => BackImg.Text = Who?.Name ?? "";

    /// <summary>A single idol is nobody's center.</summary>
    public void SetCenterImage() => centerImg.Active = Group.Current.MemberCount > 1 && Group.Current.Center == Who;

    public void Btn_Click()
    {
        audio_controll.btn_1();
        Idol_N_i = Place;
        Idol_Numbers = Who?.ToString() ?? "";
        foreach (var card in Node.Parent!.Below<Idol_Member>())
            card.RedLine.Active = card == this;

        if (Node.Above<manage_Group>() is { } page)
        {
            page.SetData();
            page.SetTitles();
        }
    }
}
