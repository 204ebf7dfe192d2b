using System.Numerics;

namespace Lumora;

/// <summary>A viewer's comment. For each performer it may bring a heart, a note or a bad mood.</summary>
public class love_wapp_controll : Component
{
    /// <summary>The rows that viewers choose from, and the one for a performer without any strength.</summary>
    sealed record Comments(Lines Kind, Lines Rude, int Worried);

    const float Seconds = 2;

    /// <summary>The canvas height at which a week's scene ends.</summary>
    const float SceneFloor = -1425;

    /// <summary>One in so many comments brings each kind of pickup.</summary>
    const int Lots = 6;

    static readonly Vector2 s_pickupPlace = new(16, 0);
    static readonly Comments s_live = new(Kind: new(317, Count: 13), Rude: new(344, Count: 4), Worried: 326);
    static readonly Comments s_onSet = new(Kind: new(448, Count: 7), Rude: new(0, Count: 0), Worried: 455);

    Node words,
        talk_text,
        icon,
        viewer;

    protected override void FirstFrame()
    {
        var isOnSet = PerformanceScene.Running is { IsOnSet: true };
        icon.Sprite = isOnSet ? "icon_62_" : "icon_122";
        viewer.Active = !isOnSet;
        viewer.Sprite = FanLook.Any().Head;
        if (isOnSet)
            change_lang_2();
        else
            change_lang();

        LiftLowWords();
        After(Seconds, _destroy);
    }

    public void change_lang() => Comment(s_live);

    public void change_lang_2() => Comment(s_onSet);

    public void love_up()
    {
        Pickup[] prizes = [Pickup.Heart, Pickup.Note];
        if (prizes.ElementAtOrDefault(Dice.Int(0, Lots)) is { } prize)
            Pickup.Drop(prize, Node, s_pickupPlace);
    }

    public void hate_up()
    {
        if (Dice.Int(0, Lots) == 0)
            Pickup.Drop(Pickup.Bad, Node, s_pickupPlace);
    }

    public void _destroy() => Node.Remove();

    /// <summary>A comment may pop up so low that the members' strength would hide the words beneath it.</summary>
    void LiftLowWords()
    {
        var foot = words.Screen.Y - words.Size.Y / 2 * words.ScreenScale.Y;
        if (foot < SceneFloor)
            words.Y = -words.Y;
    }

    /// <summary>One comment for each performer; the last one is what is seen.</summary>
    void Comment(Comments comments)
    {
        foreach (var place in Week.Running?.Performers ?? [])
        {
            if (schedule_controll.Idol_HP[place] <= 0)
            {
                Complain(comments.Worried);
                continue;
            }

            var lot = Dice.Int(0, comments.Kind.Count + comments.Rude.Count);
            if (lot < comments.Kind.Count)
                Praise(comments.Kind.First + lot);
            else
                Complain(comments.Rude.First + lot - comments.Kind.Count);
        }
    }

    void Praise(int row)
    {
        talk_text.Row = $"{row}";
        love_up();
    }

    void Complain(int row)
    {
        talk_text.Row = $"{row}";
        hate_up();
    }
}
