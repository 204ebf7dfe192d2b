namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class QUEST_Trainee
{
    public void SetQuest_Rq()
    {
        Main_controll.Quest_Rq = Rq_Notice.Shown ? 1 : 0;
        QUEST.ShowBadge();
    }

    public void all_panel_false()
    {
        foreach (var page in book_set.Append(Panel))
            page.Active = false;
    }

    public void SetQuest_0() => Refresh(Collection.All[0]);

    public void SetQuest_1() => Refresh(Collection.All[1]);

    public void SetQuest_2() => Refresh(Collection.All[2]);

    public void SetQuest_3() => Refresh(Collection.All[3]);

    public void SetQuest_4() => Refresh(Collection.All[4]);

    public void SetQuest_5() => Refresh(Collection.All[5]);

    public void SetQuest_6() => Refresh(Collection.All[6]);

    public void SetQuest_7() => Refresh(Collection.All[7]);

    public void SetQuest_8() => Refresh(Collection.All[8]);

    public void SetQuest_9() => Refresh(Collection.All[9]);

    public void SetQuest_10() => Refresh(Collection.All[10]);

    public void SetQuest_11() => Refresh(Collection.All[11]);

    public void SetQuest_12() => Refresh(Collection.All[12]);

    public void SetQuest_13() => Refresh(Collection.All[13]);

    public void SetQuest_14() => Refresh(Collection.All[14]);

    public void SetQuest_15() => Refresh(Collection.All[15]);
}
