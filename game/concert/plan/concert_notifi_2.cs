namespace Lumora;

/// <summary>The manager warns of a split that leaves the idols less than half.</summary>
public class concert_notifi_2 : Component, IEndsWithGroup
{
    const string IdolsPayRow = "1421";
    const string SmallShareRow = "1422";

    Node content_texxt,
        split_text,
        manager;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, _exit);
        Wardrobe.DressManager(manager);

        var ratio = concert_controll.idol_ratio;
        content_texxt.Row = ratio == Split.Greediest ? IdolsPayRow : SmallShareRow;
        split_text.Text = $"{Split.Whole - ratio} : {ratio}";
    }

    public void _go()
    {
        Node.Remove();
        concert_controll.Open?.GoConcert();
    }

    public void _exit() => Node.Remove();
}
