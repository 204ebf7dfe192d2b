namespace Lumora;

/// <summary>The breaks are the agency's own: an idol dances and has a tip.</summary>
public sealed class HouseAds : IAds
{
    public void Show(Action done) => Templates.Place("Prefab/HOUSE_AD", Scene.Root).Get<HouseCard>()!.Done = done;
}

/// <summary>One such card. It pays however it closes: by its end, a tap, the back key or the end of the game.</summary>
public class HouseCard : Component
{
    const float Length = 5;

    /// <summary>The idol and the tip of the last card, with a blank between them.</summary>
    const string LastCardKey = "HouseAd_last";

    static readonly int[] s_dances = [7, 11, 12, 13];

    /// <summary>Those who dance on a new player's title.</summary>
    static readonly Character[] s_standIns = [new(142), new(145)];

    public Action? Done;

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

        var last = Store.Text(LastCardKey).Split(' ');
        var members = Group.Current.Members;
        var idol = DrawAnother(members.Count > 0 ? members : s_standIns, last[0]);
        var tip = DrawAnother([.. Enumerable.Range(0, Tip.All.Count)], last[^1]);
        Store.Set(LastCardKey, $"{idol} {tip}");

        ShowDancer(idol);
        ShowTip(Tip.All[tip]);
    }

    /// <summary>Never the same twice in a row, while there is a choice.</summary>
    static T DrawAnother<T>(IReadOnlyList<T> all, string last)
    {
        var others = all.Where(one => $"{one}" != last).ToList();
        return others.Count == 0 ? all[0] : others[Dice.Loose.Next(others.Count)];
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
