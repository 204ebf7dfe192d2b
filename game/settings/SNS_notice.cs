namespace Lumora;

/// <summary>An idol has posted something. The card is named "SNS_notice/57/2": the idol, and the account's kind.</summary>
public partial class SNS_notice : Component, ISpeaks
{
    /// <summary>The last gain from an account: its kind, the idol, how much, and of which concept.</summary>
    public static int SNS_N,
        Idol_Number,
        GetAmount,
        GetConcept_n;

    Node face,
        words,
        icon;

    protected override void FirstFrame()
    {
        var name = Node.Name.Split('/');
        var idol = int.Parse(name[1]);
        var kind = int.Parse(name[2]);
        Event.SNS_i = kind;
        Event.SNSname = text_controll.data[140 + kind];
        Wardrobe.Dress(face, idol);
        icon.Sprite = "ui/sns_" + kind;
        change_lang();
        audio_controll.coin();
        After(4, Node.Remove);
        After(
            1,
            () =>
            {
                Event.EventIdol_Number = idol;
                Scene.Find<Event_controller>("Main_panel")?.EventFromSNS();
            }
        );
    }

    public void change_lang() => words.Text = $"{StageName.Of(Node.Name.Split('/')[1])} : {text_controll.data[30]}";
}

/// <summary>Every few minutes, while nothing is open, one of the members with an account posts something.</summary>
public class SNS_posts : Component
{
    protected override void FirstFrame() => After(Draw.Loose.Next(180, 301), Post);

    void Post()
    {
        After(Draw.Loose.Next(180, 301), Post);
        if (Tutorial_controll.Runs || Panels.Top != null)
            return;
        var group = IdolGroup.NowGroup_N;
        var accounts = new List<string>();
        for (var m = 0; m < Store.Int("NumofIdols_" + group); m++)
        for (var kind = 0; kind < SNS_obj.Kinds.Length; kind++)
            if (
                Store.Text($"Idol_Member_Numbers_{group}_{m}") is { Length: > 0 } idol
                && Store.Int($"SNS_have_{SNS_obj.Kinds[kind]}{idol}") == 1
            )
                accounts.Add($"SNS_notice/{idol}/{kind}");
        if (accounts.Count > 0)
            Templates.Place("Prefab/SNS_notice", Main_controll.Main_Panel).Name = accounts[
                Draw.Loose.Next(accounts.Count)
            ];
    }
}
