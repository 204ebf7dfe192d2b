namespace Lumora;

/// <summary>The mailbox: the unclaimed mails on the left, the chosen one on the right.</summary>
public partial class mail_text : Component, ISpeaks
{
    const string NoMailRow = "1224";
    const string CostumePointIcon = "icon_186_4";
    const float RowX = -373;
    const float FirstRowY = 466;
    const float RowStep = 220;

    public static int NumofMails;
    public static int[] MailOwnNumber = [];
    public static string[] mail_TitleT = [];
    public static string[] Info_content = [];

    /// <summary>The mail that is shown, and that the button claims.</summary>
    public static int SelectedMail_N;

    /// <summary>Every mail is claimed.</summary>
    public static bool NoAwards;

    Node Peek;
    Node MailsParent;
    Node info_t;
    Node Gem_t;
    Node GemImg;
    Node get_btn;
    Node empty;

    static Mail Selected => Mail.All[SelectedMail_N];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit, holds: true);
        Peek.Person.Who = "manager/" + manage_controll.manager_N;
        change_lang();
    }

    public void change_lang()
    {
        mail_TitleT = [.. Mail.All.Select(mail => text_controll.data[mail.TitleRow])];
        Info_content = [.. Mail.All.Select(mail => text_controll.data[mail.TextRow])];
        GemAmount = [.. Mail.All.Select(mail => mail.Points)];
        SetMails();
        SetInfoContent();
    }

    public void SetMails()
    {
        MailsParent.Clear();
        foreach (var (number, mail) in Mail.All.Index().Where(entry => !entry.Item.IsClaimed))
        {
            var row = Templates.Make("Prefab/MAIL/mails");
            row.Name = "Mail_" + number;
            row.At = new(RowX, FirstRowY - RowStep * MailsParent.Children.Count);
            MailsParent.Add(row);
        }
    }

    public void SetInfoContent()
    {
        empty.Active = NoAwards;
        get_btn.CanTap = !NoAwards;
        GemImg.Active = !NoAwards;
        info_t.Text = NoAwards ? Texts.Get(NoMailRow) : Info_content[SelectedMail_N];
        Gem_t.Text = NoAwards ? "-" : $"{Selected.Points:n0}";
        GemImg.Sprite = Selected.IsForCostumes ? CostumePointIcon : Main_controll.SeasonIcon;
        foreach (var row in MailsParent.Below<mails>())
            row.Node.On = row.mail_N == SelectedMail_N;
    }

    /// <summary>The mailbox stays open, and shows the next mail.</summary>
    public void GetAwards()
    {
        if (NoAwards || Selected.IsClaimed)
            return;

        Selected.Claim();
        if (Selected.IsForCostumes)
            evnet_getclo.AddPoints(Selected.Points);
        else
            event_get_gem_3.AddPoints(Selected.Points);

        audio_controll.cha_ching();
        Effects.Burst("stars", get_btn);
        Main_controll._Main_controll2?.SetMailNotice();
        SetMails();
        SetInfoContent();
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}

/// <summary>A mail in the list. Its object is named "Mail_" and its place in the table.</summary>
public class mails : Component
{
    Node Title_t;

    public int mail_N => int.Parse(Node.Name.Split('_')[^1]);

    protected override void FirstFrame() => Title_t.Text = mail_text.mail_TitleT[mail_N];

    public void mails_Btn()
    {
        audio_controll.btn_1();
        mail_text.SelectedMail_N = mail_N;
        Node.Above<mail_text>()!.SetInfoContent();
    }
}
