namespace Lumora.Career;

/// <summary>Draws twelve pieces of hair and of clothes at once.</summary>
sealed class Collecting(Player player) : Habit(player)
{
    const int Share = 10;
    const int Most = 12;

    public override bool IsDue => CanSpare(Most * shop_controll.GetOneGatchaPrice(), Share);

    public override void Do()
    {
        Draw("btn_Hair_Count_Plus", "btn_Hair_1");
        if (IsDue)
            Draw("btn_Clo_Count_Plus", "btn_Clo_1");
    }

    void Draw(string more, string draw)
    {
        Hands.Tap("open_shop_2");
        for (var count = 1; count < Most; count++)
            Hands.Tap(more);

        Hands.Tap(draw);
        CloseEverything();
    }
}
