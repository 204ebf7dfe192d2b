using System.Numerics;

namespace Lumora;

/// <summary>The hearts that a fan drops, and what it does in the encore.</summary>
public abstract partial class AudienceFan
{
    /// <summary>Before its first pause a fan only watches for so many seconds.</summary>
    const float WarmUpSeconds = 8;

    const float EncoreHeartSeconds = 5;
    const float FirstEncoreHeartSeconds = 10;
    const float ThrowAfter = 3;
    const float ThrowingSeconds = 20;

    /// <summary>So often it may say something, with one lot of so many.</summary>
    const float TalkSeconds = 3;
    const int TalkLots = 10;

    static readonly DiceRange s_groupPause = new(5, 7);
    static readonly Vector2 s_heartOffset = new(50, -100);
    static readonly string[] s_throws = ["delete/paper_airplane", "delete/paper_airplane2"];
    static readonly int[] s_talkRows = [641, 640, 617, 616, 835, 320, 325, 326, 327, 328, 318];

    // ---------------------------------------------------------------- hearts, by the fan rank of the act

    Action[] UnitReactions => [ran_f, ran_d, ran_c, ran_b, ran_a, ran_s, ran_ss, ran_p];
    Action[] GroupReactions => [gran_f, gran_d, gran_c, gran_b, gran_a, gran_s, gran_ss, gran_p];

    public void ran_f() => MaybeDropHeart(percent: 5);

    public void ran_d() => MaybeDropHeart(percent: 10);

    public void ran_c() => MaybeDropHeart(percent: 15);

    public void ran_b() => MaybeDropHeart(percent: 20);

    public void ran_a() => MaybeDropHeart(percent: 25);

    public void ran_s() => MaybeDropHeart(percent: 30);

    public void ran_ss() => MaybeDropHeart(percent: 35);

    public void ran_p() => MaybeDropHeart(percent: 40);

    public void gran_f() => MaybeDropHeart(percent: 15);

    public void gran_d() => MaybeDropHeart(percent: 20);

    public void gran_c() => MaybeDropHeart(percent: 25);

    public void gran_b() => MaybeDropHeart(percent: 30);

    public void gran_a() => MaybeDropHeart(percent: 35);

    public void gran_s() => MaybeDropHeart(percent: 40);

    public void gran_ss() => MaybeDropHeart(percent: 45);

    public void gran_p() => MaybeDropHeart(percent: 50);

    void React(Action[] reactions, long fans, DiceRange pauses)
    {
        var pause = pauses.Roll();
        if (reactions.ElementAtOrDefault(Grade.Letter(fans, Grade.P)) is { } reaction)
            Every(pause, reaction, first: pause + WarmUpSeconds);
    }

    public void cancle_invoke()
    {
        foreach (var reaction in UnitReactions.Concat(GroupReactions))
            Cancel(reaction);
    }

    void MaybeDropHeart(int percent)
    {
        if (Dice.Int(0, 100) < percent)
            Main_controll.Open("Prefab/allcon_love", "love_box").At = Node.At + s_heartOffset;
    }

    // ---------------------------------------------------------------- the encore

    public void setting_heart()
    {
        PutStickAway();
        heart_obj.Active = true;
        ShowLove();
    }

    void ShowLove() => Every(EncoreHeartSeconds, gran_p, FirstEncoreHeartSeconds);

    public void setting_paper()
    {
        PutStickAway();
        heart_obj.Active = false;
        paper_obj.Active = true;
        After(ThrowAfter, motion_reset);
    }

    public void motion_reset()
    {
        Node.Animation = s_throws.PickOne();
        After(ThrowingSeconds, motion_reset2);
    }

    public void motion_reset2()
    {
        Applaud();
        setting_fan();
        PutStickAway();
        ShowLove();
    }

    public void talk_invoke() => Every(TalkSeconds, talk_box_cont_on, first: 0);

    public void talk_box_cont_on()
    {
        if (Dice.Int(0, TalkLots) != 0)
            return;

        talk_box.Active = true;
        talk_Text.Row = $"{s_talkRows.PickOne()}";
        Cancel(talk_box_cont_off);
        After(TalkSeconds, talk_box_cont_off);
    }

    public void talk_box_cont_off() => talk_box.Active = false;
}
