namespace Lumora;

/// <summary>Red dots, the short messages of the main screen, and small repairs at the start.</summary>
public partial class Main_controll
{
    const string NotEnoughMoneyRow = "100";
    const string HPIsFullRow = "415";
    const string NotEnoughHPRow = "490";
    const float MessageSeconds = 1.2f;

    /// <summary>What a style concept below zero becomes.</summary>
    const int RepairedConcept = 100;

    /// <summary>The red dots.</summary>
    Node? QuestNotice,
        InventoryNotice,
        MailNotice;

    /// <summary>The short message and its words.</summary>
    Node? Notice_obj,
        Notice_t;

    /// <summary>1 while the reward of a lasting quest can be claimed.</summary>
    public static int Quest_Tq
    {
        get => Store.Int("Quest_Tq");
        set => Store.Set("Quest_Tq", value);
    }

    /// <summary>The same for a daily quest.</summary>
    public static int Quest_Dq
    {
        get => Store.Int("Quest_Dq");
        set => Store.Set("Quest_Dq", value);
    }

    /// <summary>The same for a collection.</summary>
    public static int Quest_Rq
    {
        get => Store.Int("Quest_Rq");
        set => Store.Set("Quest_Rq", value);
    }

    // ---------------------------------------------------------------- red dots

    /// <summary>Whoever completes a quest sets its flag and calls this.</summary>
    public void SetQuestNotice()
    {
        int[] flags = [Quest_Tq, Quest_Dq, Quest_Rq];
        if (flags.Contains(1))
            QuestNotice?.Active = true;
        else if (flags.All(flag => flag == 0))
            QuestNotice?.Active = false;
    }

    public void SetInvenNotice() =>
        InventoryNotice?.Active =
            FancyShop.InvenNotice_f == 1 || FancyShop.InvenNotice_m == 1 || RandomShop.S_InvenNotice == 1;

    public void MailNotice_Controll()
    {
        mail_text.NumofMails = Mail.All.Count;
        mail_text.MailOwnNumber = [.. Mail.All.Select(mail => mail.Number)];
        mail_text.Info_content = new string[Mail.All.Count];
        mail_text.mail_TitleT = new string[Mail.All.Count];
        mail_text.GemAmount = new int[Mail.All.Count];
        SetMailNotice();
    }

    /// <summary>The first unread mail counts.</summary>
    public void SetMailNotice()
    {
        for (var i = 0; i < mail_text.NumofMails; i++)
        {
            var state = Mail.StateOf(mail_text.MailOwnNumber[i]);
            if (!Enum.IsDefined(state))
                continue;

            mail_text.NoAwards = state == Mail.States.Read;
            MailNotice?.Active = state == Mail.States.Unread;
            if (state == Mail.States.Unread)
            {
                mail_text.SelectedMail_N = i;
                return;
            }
        }
    }

    // ---------------------------------------------------------------- short messages

    public void NotEnoughHP() => Tell(NotEnoughHPRow);

    /// <summary>A line of words over the office, for a moment.</summary>
    void Tell(string row)
    {
        if (Notice_obj == null || Notice_t == null)
            return;

        Notice_obj.Active = true;
        Notice_obj.ToFront();
        Notice_t.Text = Texts.Get(row);

        Cancel(SetFalseNotice_t);
        After(MessageSeconds, SetFalseNotice_t);
    }

    public void SetFalseNotice_t() => Notice_obj?.Active = false;

    // ---------------------------------------------------------------- at the start

    /// <summary>The card with gems: the tutorial's last present, or a bonus for an older version's quests.</summary>
    public static void LastPresent() => Open("Prefab/LuckyResultCard", "Money_panel");

    static void MakeZeroCONCEPTpoint()
    {
        foreach (var member in Group.AllMembers)
        {
            foreach (var concept in Stat.Concepts.Where(concept => member[concept] < 0))
                member[concept] = RepairedConcept;
        }

        Store.SaveSoon();
    }
}
