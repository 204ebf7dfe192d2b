namespace Lumora;

/// <summary>A heart of the audience. Collected, it is votes for the player's trainee or her team.</summary>
public class pdu_love_talk : Collectable
{
    const float SecondsToTap = 3;
    const float SecondsToCollectItself = 2;
    const int ShowPoints = 10;

    const float FlyingSize = 120;

    static readonly DiceRange s_teamVotes = new(1, 4);
    static readonly DiceRange s_finalVotes = new(1, 400);

    Node heart;

    protected override float Seconds => CollectsItself ? SecondsToCollectItself : SecondsToTap;

    protected override string Shards => "ui/love_small";

    protected override Node ShardsOver => Node.Parent!;

    public void _exit() => _destroy();

    protected override void Collect()
    {
        audio_controll.cha_ching();
        if (BattleStage.OnAir is { } stage)
        {
            Season.AddPoints(ShowPoints);
            stage.check_point();
            var votes = s_teamVotes.Roll();
            ShowWorth(votes, stage.TakeVotes(votes));
        }
        else
        {
            var votes = s_finalVotes.Roll();
            pdu_ranking.final_vote += votes;
            ShowWorth(votes, Scene.Get<pdu_ranking>()?.VoteCounter);
        }
    }

    /// <summary>The number rises where the heart was, and the heart flies to where it counts.</summary>
    void ShowWorth(int votes, Node? counter)
    {
        if (Node.Parent is not { } panel || counter is not { Shown: true })
            return;

        var worth = Templates.Place("Prefab/pdu_love_worth", panel);
        worth.At = Node.At + heart.At;
        worth.Text = $"+{votes:n0}";
        Movement.Fly("ui/love", heart, counter, FlyingSize, wait: 0);
    }
}

/// <summary>The number that a collected heart leaves behind for a moment.</summary>
public class HeartWorth : Component
{
    const float Seconds = .8f;

    protected override void FirstFrame() => After(Seconds, Node.Remove);
}
