using System.Numerics;

namespace Lumora;

/// <summary>A member's card in <see cref="MemberPick"/>, named "AbilityIdol/", its place and its id.</summary>
public partial class AbilityIdol_member : Component, ISpeaks
{
    static readonly Vector2 s_arrowAtOk = new(549, -65);

    Node BackImg;
    Node Check;
    Node RedLine;

    public Character? Idol => Character.Parse(Node.Name.Split('/')[^1]);
    public bool Picked { get; private set; }

    string Caption => Idol?.Name ?? "";

    protected override void FirstFrame()
    {
        PersonCard.Show(BackImg, Idol, Caption);
        Pick(false);
    }

    public void change_lang() => Node.Text = Caption;

    void Pick(bool picked)
    {
        Picked = picked;
        RedLine.Active = picked;
        Check.Sprite = TickBox.Picture(picked);
    }

    /// <summary>One member at a time; a second tap takes the tick away.</summary>
    public void SelectIdol()
    {
        audio_controll.btn_1();
        Tutorial_controll.PointAt(s_arrowAtOk);

        var wasPicked = Picked;
        foreach (var card in Node.Above<MemberPick>()!.Cards)
            card.Pick(card == this && !wasPicked);
    }
}
