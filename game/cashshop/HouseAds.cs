namespace Lumora;

/// <summary>The breaks are the agency's own: an idol dances and has a tip.</summary>
public sealed class HouseAds : IAds
{
    public void Show(Action done) => Templates.Place("Prefab/HOUSE_AD", Scene.Root).Get<HouseCard>()!.Done = done;
}

/// <summary>One such card. Its end, a tap or the back key close it, and the end of the game: it pays in every case.</summary>
public class HouseCard : Component
{
    const float Length = 5;

    /// <summary>Tips 1502 to 1507, each with a picture and a hall where somebody dances.</summary>
    static readonly (string Picture, int Hall)[] s_tips =
    [
        ("ui/mood_sleep", 1),
        ("ui/icon_topic", 10),
        ("ui/icon_support", 7),
        ("ui/icon_coach", 4),
        ("ui/apple", 5),
        ("ui/icon_hair", 8),
    ];
    static readonly int[] s_dances = [7, 11, 12, 13],
        s_standIns = [142, 145];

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
        Panels.Enter(Node, Close, true);
        _end = Scene.Time + Length;
        audio_controll.cheering();
        var last = Store.Text("HouseAd_last").Split(' '); // never the same twice in a row
        var idol = Other(Idols(), last[0]);
        var tip = Other(Enumerable.Range(0, s_tips.Length).ToArray(), last[^1]);
        Store.Set("HouseAd_last", $"{idol} {tip}");
        Wardrobe.Dress(dancer, idol);
        dancer.Animation = "schedule/Animation/sche_idol_" + s_dances[Draw.Loose.Next(s_dances.Length)];
        name_text.Text = StageName.Of(idol.ToString());
        ribbon.Active = name_text.Text != "";
        (tip_text.Row, tip_picture.Sprite, hall.Sprite) = (
            (1502 + tip).ToString(),
            s_tips[tip].Picture,
            "concert/_" + s_tips[tip].Hall
        );
    }

    /// <summary>The current group, or those who dance on a new player's title.</summary>
    static int[] Idols()
    {
        var group = IdolGroup.NowGroup_N;
        int[] members =
        [
            .. Enumerable
                .Range(0, Store.Int("NumofIdols_" + group))
                .Select(i => int.TryParse(Store.Text($"Idol_Member_Numbers_{group}_{i}"), out var id) ? id : -1)
                .Where(id => id >= 0),
        ];
        return members.Length > 0 ? members : s_standIns;
    }

    static int Other(int[] all, string last)
    {
        var others = Array.FindAll(all, i => i.ToString() != last);
        return others.Length == 0 ? all[0] : others[Draw.Loose.Next(others.Length)];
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
