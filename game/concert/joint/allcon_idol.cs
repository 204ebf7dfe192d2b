namespace Lumora;

/// <summary>The card of an idol who may be picked for a unit.</summary>
public class allcon_idol : Component
{
    public int my_N;
    public long Fan_rate;

    Node Name,
        BackImg,
        Check,
        RedLine;

    bool IsPicked => allcon_2.Picked.Contains(my_N);

    /// <summary>Each new card takes the next idol.</summary>
    protected override void Created()
    {
        if (allcon_2.idol_check >= allcon_2.origin_idol_n_list.Count)
            return;

        var idol = new Character(allcon_2.origin_idol_n_list[allcon_2.idol_check]);
        my_N = idol.Id;
        Fan_rate = idol.RoundedFans;
        Name.Text = idol.Name;
        Wardrobe.DressPlainly(Node, idol);
        PersonCard.Rank(Node, idol);
        SetRankImg();
        ShowTick();

        if (allcon_2.idol_check < allcon_2.all_idol_n - 1)
            allcon_2.idol_check++;
    }

    public void SetRankImg() => Grade.Back(BackImg, Math.Max(0, Fan_rate));

    public void Btn_Selected()
    {
        if (allcon_2.unit_stage_check == 0)
            return;

        if (IsPicked)
        {
            allcon_2.Picked.Remove(my_N);
        }
        else if (allcon_2.Picked.Count < Unit.MostMembers)
        {
            allcon_2.Picked.Add(my_N);
            audio_controll.btn_1();
        }
        else
        {
            Movement.Refuse(Node);
        }

        ShowTick();
        Node.Above<allcon_2>()?.ShowPickedCount();
    }

    void ShowTick()
    {
        Check.Sprite = IsPicked ? "icon_45" : "icon_44";
        RedLine.Active = IsPicked;
    }
}
