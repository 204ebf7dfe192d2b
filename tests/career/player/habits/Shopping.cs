namespace Lumora.Career;

/// <summary>
/// Draws something to wear once a year, hair and clothes by turns. It gets dearer with every level; an idol who dances
/// for it costs nothing.
/// </summary>
sealed class Shopping(Player player) : Habit(player)
{
    /// <summary>So much has to be left for the next album.</summary>
    const long Reserve = 40_000_000;

    public override bool IsDue => Diary[Deed.NewLook] <= Company.Year;

    public override void Do()
    {
        var kind = Diary[Deed.NewLook] % 2 == 0 ? "Hair" : "Clo";
        var isAffordable = shop_controll.GetOneGatchaPrice() + Reserve <= Money;
        Hands.Tap("open_shop_2");
        Diary.Prove(
            Deed.NewLook,
            () => Quest.Fashion.Progress,
            () => Draw(isAffordable ? $"btn_{kind}_1" : $"{kind}_0")
        );
    }

    void Draw(string button)
    {
        Hands.Tap(button);
        CloseEverything();
    }
}
