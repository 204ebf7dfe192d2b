using System.Numerics;

namespace Lumora;

/// <summary>A member's card in <see cref="MemberPick"/>, named "AbilityIdol/", its place and its id.</summary>
public class AbilityIdol_member : MemberCard
{
    static readonly Vector2 s_arrowAtOk = new(549, -65);

    /// <summary>One member at a time; a second tap takes the tick away.</summary>
    public void SelectIdol()
    {
        audio_controll.btn_1();
        Tutorial_controll.PointAt(s_arrowAtOk);
        Node.Above<MemberPick>()!.Row.ToggleAlone(this);
    }
}
