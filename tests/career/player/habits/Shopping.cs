namespace Lumora.Career;

/// <summary>Draws something to wear once a year, hair and clothes by turns.</summary>
sealed class Shopping(Player player) : Habit(player)
{
    const int Share = 2;

    public override bool IsDue => Diary[Deed.NewLook] <= Company.Year && CanSpare(shop_controll.GetOneGatchaPrice(), Share);

    public override void Do()
    {
        var draw = Diary[Deed.NewLook] % 2 == 0 ? "btn_Hair_1" : "btn_Clo_1";
        Hands.Tap("open_shop_2");
        Diary.Prove(Deed.NewLook, () => Quest.Fashion.Progress, () => Hands.Tap(draw));
    }
}
