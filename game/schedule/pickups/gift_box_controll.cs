namespace Lumora;

/// <summary>Three piles of presents that grow by turns, one step for each heart or note of the week.</summary>
public class gift_box_controll : Component
{
    const int LastStage = 5;

    Node[] box = [];

    protected override void FirstFrame() => Every(1, gift_check);

    public void gift_check()
    {
        foreach (var (index, pile) in box.Index())
        {
            var steps = (pre_Autograph_session.gift_sco + box.Length - 1 - index) / box.Length;
            pile.Sprite = "schedule/gift_box_" + Math.Min(1 + steps, LastStage);
        }
    }
}
