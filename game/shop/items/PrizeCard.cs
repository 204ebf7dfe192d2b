using System.Numerics;

namespace Lumora;

/// <summary>
/// Shows a thing that has just been given. A second copy is seen beside the first, and the two melt into a better one.
/// </summary>
public abstract class PrizeCard : Component
{
    public const string RowsParent = "top_bar_result";
    public const string OldRow = "Product";

    const string BetterRow = "NewResult";

    const string SameHairRow = "476";
    const string SameClothesRow = "477";
    const string BetterNowRow = "442";

    /// <summary>Where it lies when the shop or the golden bird opens it.</summary>
    public static readonly Vector2 Place = new(12, -35);

    static readonly Vector2 s_rowAt = new(0, -518);

    static readonly Dictionary<Catalogue, string> s_rows = new()
    {
        [Catalogue.Hair] = "Prefab/SHOP/Result_Product_Hair",
        [Catalogue.Clo] = "Prefab/SHOP/Result_Product_Clo",
        [Catalogue.SpHair] = "Prefab/Sangin/Product_SpHair",
        [Catalogue.SpClo] = "Prefab/Sangin/Product_SpClo",
    };

    protected Node content_text;
    protected Node btn_exit;

    Node top_bar_result;

    /// <summary>So long do two copies take to become one.</summary>
    protected abstract float MeltSeconds { get; }

    protected static Node MakeRow(Catalogue kind, string name)
    {
        var row = Templates.Make(s_rows[kind]);
        row.Name = name;
        return row;
    }

    /// <summary>"Received Special Hair."</summary>
    protected static string Received(Catalogue kind) => Joins.Say("received_thing", kind.Word);

    /// <summary>The card takes the back key at once, but the key waits for the button.</summary>
    protected void EnterPanels(Action exit)
    {
        Panels.Enter(Node, Back, holds: true);

        void Back()
        {
            if (btn_exit.Active)
                exit();
        }
    }

    protected void ShowLastGift(Catalogue kind)
    {
        var gift = LastGift.Of(kind);
        if (gift.IsNew)
        {
            AddRow(kind, OldRow);
            content_text.Text = Received(kind);
            Node.Animation = "Animation/ResultCard";
            return;
        }

        AddRow(kind, BetterRow);
        AddRow(kind, OldRow);
        content_text.Text = Texts.Get(kind.IsForHead ? SameHairRow : SameClothesRow);
        btn_exit.Active = false;
        Node.Animation = "Animation/ResultCard_SAME";
        After(MeltSeconds, change_text);
    }

    void AddRow(Catalogue kind, string name) => top_bar_result.Add(MakeRow(kind, name)).At = s_rowAt;

    public void change_text()
    {
        btn_exit.Active = true;
        content_text.Row = BetterNowRow;
    }
}
