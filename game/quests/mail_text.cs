namespace Lumora;

/// <summary>The mailbox.</summary>
public partial class mail_text : Component
{
    public static int NumofMails;
    public static string[] Info_content = [],
        mail_TitleT = [];
    public static int[] GemAmount = [],
        MailOwnNumber = [];

    /// <summary>The mail to show first.</summary>
    public static int SelectedMail_N;
    public static bool NoAwards;
}
