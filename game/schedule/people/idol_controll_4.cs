namespace Lumora;

/// <summary>The idol who throws the first pitch alone, seen from behind.</summary>
public class idol_controll_4 : SceneIdol
{
    /// <summary>What it is called once it is dressed.</summary>
    public const string PitcherName = "sche_idol_4";

    protected override void Created() => Hurry();

    public void setImg()
    {
        Dress(Performer, Facing.Back);
        Node.Name = PitcherName;
    }
}
