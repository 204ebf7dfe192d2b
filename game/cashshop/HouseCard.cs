namespace Lumora;

/// <summary>
/// A fan cam: one's own idol dances and has a tip. It pays however it closes: by its end, a tap, the back key or the end
/// of the game.
/// </summary>
public class HouseCard : Component
{
    const float Length = 5;

    static readonly int[] s_dances = [7, 11, 12, 13];

    public Action? Done;

    /// <summary>What it pays for.</summary>
    public AdReward Purpose;

    Node hall,
        dancer,
        ribbon,
        name_text,
        tip_text,
        tip_picture,
        countdown;

    double _end;

    protected override void Created() => App.Ending += Close;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, Close, holds: true);
        _end = Scene.Time + Length;
        audio_controll.cheering();

        ShowDancer(FanCam.CallDancer(Purpose));
        ShowTip(FanCam.NextTip());
    }

    void ShowDancer(Character idol)
    {
        Wardrobe.Dress(dancer, idol);
        dancer.Animation = "schedule/Animation/sche_idol_" + s_dances[Dice.Loose.Next(s_dances.Length)];
        name_text.Text = idol.Name;
        ribbon.Active = idol.Name != "";
    }

    void ShowTip(Tip tip)
    {
        tip_text.Row = tip.Row;
        tip_picture.Sprite = tip.Picture;
        hall.Sprite = tip.Hall;
    }

    protected override void EveryFrame()
    {
        var left = (float)(_end - Scene.Time);
        countdown.Fill = left / Length;
        countdown.Text = $"{MathF.Ceiling(MathF.Max(1, left))}";
        if (left <= 0)
            Close();
    }

    public void Close() => Node.Remove();

    protected override void Removed()
    {
        App.Ending -= Close;
        var done = Done;
        Done = null;
        done?.Invoke();
    }
}
