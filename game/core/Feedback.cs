using System.Numerics;

namespace Lumora;

/// <summary>The social account that an idol has gained. Its object is named "SNS/" and the account's kind.</summary>
public class PlusSNS : Component
{
    const float Seconds = 1;

    Node Img;

    protected override void FirstFrame()
    {
        PlusTrainPoint.LevelUpSound();
        if (Node.Name.Split('/') is [_, var kind])
            Img.Sprite = "ui/sns_" + kind;

        Node.PlayState("Short_anim");
        After(Seconds, Node.Remove);
    }
}

/// <summary>A short good wish.</summary>
public class probability_up_controll : Component
{
    const string WishRow = "370";
    const float Seconds = .5f;

    Node up_text;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        up_text.Row = WishRow;
        After(Seconds, Node.Remove);
    }
}

/// <summary>Takes away an effect when it has been seen; its name says how long that is.</summary>
public class real_destory : Component
{
    const string SoldOut = "con_sold_out(Clone)";

    static readonly Dictionary<string, float> s_seconds = new()
    {
        ["gift_1"] = 3,
        ["gift_2"] = 3,
        ["gift_3"] = 3,
        ["lovegem_ani(Clone)"] = .4f,
        ["gem_ani(Clone)"] = .4f,
        ["money_ani(Clone)"] = .4f,
        ["exp_ani(Clone)"] = .4f,
        ["exp_"] = .4f,
        ["flash_effect(Clone)"] = .4f,
        ["sell_fire(Clone)"] = 4,
        [SoldOut] = 4,
    };

    protected override void FirstFrame()
    {
        if (Node.Name == SoldOut)
            audio_controll.yeah();

        if (s_seconds.TryGetValue(Node.Name, out var seconds))
            After(seconds, Node.Remove);
    }
}

/// <summary>Gives the content of a scrolling area, which is its first child, a fixed size.</summary>
public class scroll_controll : Component
{
    static readonly Vector2 s_contentSize = new(100, 10_000);

    public Scroll? scrollRect { get; private set; }

    protected override void FirstFrame()
    {
        scrollRect = Node.Get<Scroll>();
        SetContentSize();
    }

    public void SetContentSize()
    {
        if (scrollRect?.Node.Children is [var content, ..])
            content.Size = s_contentSize;
        else
            Log.Error(nameof(scroll_controll), $"{Node.Name} is no scrolling area with a content");
    }
}

/// <summary>Marks the picture of an idol in a template. It has no behaviour.</summary>
public class SettingIdolImg_controll : Component;

/// <summary>Asks whether something shall be bought: a window that other panels hold.</summary>
public class gem_confirm_window : Component
{
    const string TitleRow = "99";
    const string QuestionRow = "416";
    const string NoRow = "394";
    const string YesRow = "393";

    Node notifi_text,
        content_text,
        no_text,
        ok_text;

    protected override void Created()
    {
        notifi_text.Row = TitleRow;
        content_text.Row = QuestionRow;
        no_text.Row = NoRow;
        ok_text.Row = YesRow;
    }
}
