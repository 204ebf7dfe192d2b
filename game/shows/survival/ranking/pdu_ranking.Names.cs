namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class pdu_ranking
{
    Node[] Clo = [],
        Leg1 = [],
        Leg2 = [];
    public Node stage_img,
        chair_img_2;

    /// <summary>The final place of the player's trainee, from 0.</summary>
    public int II;

    /// <summary>The head in the caption, while somebody of the audience speaks.</summary>
    Node TalkBox_head;

    public string myName => Season.EntrantName;

    public void SetTraineePosition_0() => Stand(0);

    public void SetTraineePosition_1() => Stand(1);

    public void SetTraineePosition_2() => Stand(2);

    public void SetTraineePosition_3() => Stand(3);

    public List<int> Point_list => ChangingPduInfo.ConvertAll(finalist => finalist.Points ?? 0);
}
