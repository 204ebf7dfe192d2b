namespace Lumora;

/// <summary>Red dots, and small repairs at the start.</summary>
public partial class Main_controll
{
    public static int Quest_Tq,
        Quest_Dq,
        Quest_Rq;

    Node? QuestNotice,
        InventoryNotice,
        MailNotice;

    static void Show(Node? node, bool on)
    {
        if (node != null)
            node.Active = on;
    }

    /// <summary>Whoever completes a quest sets its flag and calls this.</summary>
    public void SetQuestNotice()
    {
        Quest_Tq = Store.Int("Quest_Tq");
        Quest_Dq = Store.Int("Quest_Dq");
        Quest_Rq = Store.Int("Quest_Rq");
        if (Quest_Tq == 1 || Quest_Dq == 1 || Quest_Rq == 1)
            Show(QuestNotice, true);
        else if (Quest_Tq == 0 && Quest_Dq == 0 && Quest_Rq == 0)
            Show(QuestNotice, false);
    }

    public void SetInvenNotice()
    {
        RandomShop.S_InvenNotice = Store.Int("S_InvenNotice");
        FancyShop.InvenNotice_m = Store.Int("InvenNotice_m");
        FancyShop.InvenNotice_f = Store.Int("InvenNotice_f");
        Show(
            InventoryNotice,
            FancyShop.InvenNotice_f == 1 || FancyShop.InvenNotice_m == 1 || RandomShop.S_InvenNotice == 1
        );
    }

    public void MailNotice_Controll()
    {
        mail_text.NumofMails = 3;
        mail_text.MailOwnNumber = [68, 69, 74];
        mail_text.Info_content = new string[3];
        mail_text.mail_TitleT = new string[3];
        mail_text.GemAmount = new int[3];
        SetMailNotice();
    }

    /// <summary>The first unread mail counts.</summary>
    public void SetMailNotice()
    {
        for (var i = 0; i < mail_text.NumofMails; i++)
        {
            var state = Store.Int("Mail_" + mail_text.MailOwnNumber[i]);
            if (state is not (0 or 1))
                continue;
            mail_text.NoAwards = state == 1;
            Show(MailNotice, state == 0);
            if (state == 0)
            {
                mail_text.SelectedMail_N = i;
                break;
            }
        }
    }

    /// <summary>The card with gems: the last present of the tutorial, or once a bonus for the quests of an older version.</summary>
    public static void LastPresent() => Open("Prefab/LuckyResultCard", "Money_panel");

    /// <summary>A talent below zero becomes 100.</summary>
    static void MakeZeroCONCEPTpoint()
    {
        for (var g = 0; g < manage_company.NumOfGroups; g++)
        for (var m = 0; m < Store.Int("NumofIdols_" + g); m++)
            foreach (var concept in new[] { "_cool", "_cute", "_pretty", "_sexy" })
            {
                var key = "Char_N_" + Store.Text($"Idol_Member_Numbers_{g}_{m}") + concept;
                if (Stats.Whole(Store.Text(key)) < 0)
                    Store.Set(key, "100");
            }
        Store.Flush();
    }

    /// <summary>No idol is picked any more, and the buttons for it go.</summary>
    public static void SetFalse_Train_Btn()
    {
        Deselect();
        _Main_controll2?.SetFalseHPBtn();
    }

    internal static void Deselect()
    {
        Select_IdolInOffice.Me_Selected = false;
        Scene.Find("Train_Btns")?.Clear();
        foreach (var room in new[] { "Idols_grp", "HOMEIdols_grp" })
        foreach (var idol in Scene.Find(room)?.Children ?? [])
            if (idol.Name != "PET")
                Show(idol.Get<Select_IdolInOffice>()?.Arrow, false);
    }
}
