namespace Lumora.Career;

/// <summary>Draws something to wear once a year, hair and clothes by turns. It gets dearer with every level.</summary>
sealed class Shopping(Player player) : Habit(player)
{
    /// <summary>So much has to be left for the next album.</summary>
    const long Reserve = 40_000_000;

    public override bool IsDue =>
        Diary[Deed.NewLook] <= Company.Year && shop_controll.GetOneGatchaPrice() + Reserve <= Money;

    public override void Do()
    {
        var draw = Diary[Deed.NewLook] % 2 == 0 ? "btn_Hair_1" : "btn_Clo_1";
        Hands.Tap("open_shop_2");
        Diary.Prove(Deed.NewLook, () => Quest.Fashion.Progress, () => Hands.Tap(draw));
    }
}
