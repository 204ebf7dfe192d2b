namespace Lumora;

/// <summary>The manager likes how topic and concept go together, or warns of a gamble or a repetition.</summary>
public class produ_notifi_controll : Component, IEndsWithGroup
{
    /// <summary>The values of <see cref="reopen"/>.</summary>
    public const int AtCoaches = 1,
        AtDressing = 2;

    const string PraiseRow = "1092";
    const string GambleRow = "277";
    const string RepetitionRow = "1209";

    /// <summary>So long the manager's last word stands when the warning is ignored.</summary>
    const float GivingInSeconds = 2;

    /// <summary>Who has taken the advice so often finds a topic in it.</summary>
    const int AdviceForTopic = 50;

    static readonly string[] s_givingInRows = ["280", "281", "282"];

    /// <summary>Where the production panel goes on when it starts again; 0: at its first step.</summary>
    public static int reopen;

    Node talk2_text,
        btn_selet_agian,
        btn_lgnore,
        btn_ok,
        tears,
        manager;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, back: null, holds: true);
        Wardrobe.DressManager(manager);

        var warns = Album.FitBonus is TopicFit.Hit or TopicFit.Flop;
        var warning = Album.RepeatsLast ? RepetitionRow : GambleRow;
        talk2_text.Row = warns ? warning : PraiseRow;
        tears.Active = warns;
        btn_selet_agian.Active = warns;
        btn_lgnore.Active = warns;
        btn_ok.Active = !warns;
        manager.Person.Face = warns ? "cry" : "happy";
        manager.Animation = warns ? "still/shy" : "clap";
    }

    public void ignore()
    {
        audio_controll.btn_1();
        talk2_text.Row = s_givingInRows[Dice.Int(0, s_givingInRows.Length)];
        btn_selet_agian.Active = false;
        btn_lgnore.Active = false;
        manager.Animation = "nod";
        After(GivingInSeconds, ignore_2);
    }

    /// <summary>On to the staff, with the bonus as it is.</summary>
    public void ignore_2()
    {
        audio_controll.btn_1();
        Tutorial_controll.Advance();
        Node.Remove();
        if (Scene.Get<Producing_controll>() is not { } panel)
            return;

        reopen = AtCoaches;
        panel.StartAgain();
    }

    public void select_again()
    {
        audio_controll.btn_1();
        Node.Remove();
        Album.FitBonus = 0;

        if (Album.AdviceTaken < AdviceForTopic)
            Album.AdviceTaken++;

        if (Album.AdviceTaken >= AdviceForTopic)
            NewTopic.Find(Topic.StubbornHeart);
    }
}
