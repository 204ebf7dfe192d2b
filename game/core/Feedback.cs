namespace Lumora;

/// <summary>The social account that an idol has gained. Its object is named "SNS/" and the account's kind.</summary>
public class PlusSNS : Component
{
    Node Img;

    protected override void FirstFrame()
    {
        PlusTrainPoint.LevelUpSound();
        if (Node.Name.Split('/') is [_, var kind])
            Img.Sprite = "ui/sns_" + kind;
        Node.PlayState("Short_anim");
        After(1, Node.Remove);
    }
}

/// <summary>A short good wish.</summary>
public class probability_up_controll : Component
{
    Node up_text;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        up_text.Row = "370";
        After(.5f, Node.Remove);
    }
}

/// <summary>Takes away an effect when it has been seen; its name says how long that is.</summary>
public class real_destory : Component
{
    protected override void FirstFrame()
    {
        var seconds = Node.Name switch
        {
            "gift_1" or "gift_2" or "gift_3" => 3,
            "lovegem_ani(Clone)"
            or "gem_ani(Clone)"
            or "money_ani(Clone)"
            or "exp_ani(Clone)"
            or "exp_"
            or "flash_effect(Clone)" => .4f,
            "sell_fire(Clone)" or "con_sold_out(Clone)" => 4,
            _ => 0,
        };
        if (Node.Name == "con_sold_out(Clone)")
            audio_controll.yeah();
        if (seconds > 0)
            After(seconds, Node.Remove);
    }
}

/// <summary>Asks whether something shall be bought: a window that other panels hold.</summary>
public class gem_confirm_window : Component
{
    Node notifi_text,
        content_text,
        no_text,
        ok_text;

    protected override void Created() =>
        (notifi_text.Row, content_text.Row, no_text.Row, ok_text.Row) = ("99", "416", "394", "393");
}
