namespace Lumora;

/// <summary>Where some people stand for a picture: in one row, or from six on in two.</summary>
/// <param name="InFront">So many stand in front; the others behind them.</param>
/// <param name="FrontX">Where the front row begins.</param>
sealed record PhotoRows(int InFront, float FrontX, float BackX = 0, float BackStep = PhotoRows.Step)
{
    const float Step = 200;
    const float OnlyRowY = -60;
    const float FrontRowY = -120;
    const float BackRowY = 50;

    /// <summary>For one to eleven.</summary>
    static readonly PhotoRows[] s_byCount =
    [
        new(InFront: 1, FrontX: 0),
        new(InFront: 2, FrontX: -112),
        new(InFront: 3, FrontX: -233),
        new(InFront: 4, FrontX: -300),
        new(InFront: 5, FrontX: -400),
        new(InFront: 4, FrontX: -300, BackX: -100),
        new(InFront: 4, FrontX: -300, BackX: -200),
        new(InFront: 5, FrontX: -400, BackX: -200),
        new(InFront: 5, FrontX: -400, BackX: -300),
        new(InFront: 5, FrontX: -400, BackX: -366, BackStep: 187),
        new(InFront: 5, FrontX: -400, BackX: -466, BackStep: 187),
    ];

    public static bool FitInOne(int count) => For(count).InFront == count;

    /// <summary>Puts the figure of one of so many into its row.</summary>
    public static void Stand(Node figure, int place, int count, Node front, Node back)
    {
        var rows = For(count);
        var placeBehind = place - rows.InFront;
        if (placeBehind < 0)
        {
            figure.At = new(rows.FrontX + Step * place, FitInOne(count) ? OnlyRowY : FrontRowY);
            front.Add(figure);
        }
        else
        {
            figure.At = new(rows.BackX + rows.BackStep * placeBehind, BackRowY);
            back.Add(figure);
        }
    }

    static PhotoRows For(int count) => s_byCount[Math.Min(count, s_byCount.Length) - 1];
}
