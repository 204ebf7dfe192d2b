namespace Lumora;

/// <summary>An idol has posted. The card is named "SNS_notice/57/2": the idol and the kind of account.</summary>
public partial class SNS_notice : Component, ISpeaks
{
    const int PostedRow = 30;

    const float SecondsUntilEvent = 1,
        ShownSeconds = 4;

    /// <summary>How great it was.</summary>
    public static int GetAmount;

    /// <summary>The concept that it went to.</summary>
    public static int GetConcept_n;

    Node face,
        words,
        icon;

    SocialAccount Account
    {
        get
        {
            var name = Node.Name.Split('/');
            return new Character(int.Parse(name[1])).Account(int.Parse(name[2]));
        }
    }

    public static void Show(SocialAccount account) =>
        Templates.Place("Prefab/SNS_notice", Main_controll.Main_Panel).Name =
            $"SNS_notice/{account.Owner}/{account.Kind}";

    protected override void FirstFrame()
    {
        var account = Account;
        Event.SNS_i = account.Kind;
        Event.SNSname = text_controll.data[SNS_obj.FirstNetworkRow + account.Kind];

        Wardrobe.Dress(face, account.Owner);
        icon.Sprite = SNS_obj.IconOf(account.Kind);
        change_lang();
        audio_controll.coin();

        After(ShownSeconds, Node.Remove);
        After(SecondsUntilEvent, BeginEvent);
    }

    void BeginEvent()
    {
        if (Event_controller.NowEvent)
            return;

        Event.EventIdol_Number = Account.Owner.Id;
        Scene.Find<Event_controller>("Main_panel")?.EventFromSNS();
    }

    public void change_lang() => words.Text = $"{Account.Owner.Name} : {text_controll.data[PostedRow]}";
}

/// <summary>Every few minutes, while nothing is open, one of the members with an account posts something.</summary>
public class SNS_posts : Component
{
    const int ShortestPause = 180,
        LongestPause = 300;

    protected override void FirstFrame() => AwaitPost();

    void AwaitPost() => After(Dice.Loose.Next(ShortestPause, LongestPause + 1), Post);

    void Post()
    {
        AwaitPost();
        if (Tutorial_controll.Runs || Panels.Top != null)
            return;

        var accounts = Group.Current.Members.SelectMany(member => member.Accounts);
        var open = accounts.Where(account => account.IsOpen).ToList();
        if (open.Count > 0)
            SNS_notice.Show(open[Dice.Loose.Next(open.Count)]);
    }
}
