using System.Numerics;

namespace Lumora;

/// <summary>
/// The result card of the fashion shop: all that a draw has brought, or the one thing that was bought.
/// </summary>
public class ResultCard : PrizeCard
{
    /// <summary>Each row of a draw pops up so much more slowly than the first.</summary>
    const float DealLag = .22f;

    /// <summary>How up to so many rows share the card.</summary>
    sealed record Grid(int Most, int Columns, float Scale);

    static readonly Grid[] s_grids =
    [
        new(Most: 1, Columns: 1, Scale: 1.35f),
        new(Most: 4, Columns: 2, Scale: .82f),
        new(Most: 9, Columns: 3, Scale: .56f),
        new(Most: int.MaxValue, Columns: 3, Scale: .5f),
    ];

    static readonly Vector2 s_rowStep = new(972, -1252);
    static readonly Vector2 s_arrowAtClothes = new(442, -1112);

    Node result_list_parent;

    protected override float MeltSeconds => 3.5f;

    protected override void FirstFrame()
    {
        audio_controll.yeah();
        text_controll.CustomProcess_2();
        Panels.Enter(Node, ExitBtn, holds: true);

        var results = FancyShop.TakeCurrentGachaResults();
        if (results.Count > 0)
            SetBatchResults(results);
        else
            SetLegacySingleResult();
    }

    /// <summary>The one thing that was bought. A second copy is cheered again once it has melted in.</summary>
    void SetLegacySingleResult()
    {
        var kind = FancyShop.ResultHairOrClo ? Catalogue.Hair : Catalogue.Clo;
        ShowLastGift(kind);
        if (!LastGift.Of(kind).IsNew)
            After(MeltSeconds, onemore_yeah);
    }

    void onemore_yeah() => audio_controll.yeah();

    void SetBatchResults(List<FancyGachaResultData> results)
    {
        SetBatchContentText(results[0].Kind, results.Count);
        Node.Animation = "Animation/ResultCard";

        var grid = s_grids.First(grid => results.Count <= grid.Most);
        result_list_parent.Scale = new(grid.Scale);
        foreach (var (index, result) in results.Index())
            CreateBatchResultItem(result, index, PlaceInGrid(index, results.Count, grid.Columns));
    }

    void SetBatchContentText(Catalogue kind, int count)
    {
        content_text.Text = $"{Received(kind)} ×{count}";
    }

    void CreateBatchResultItem(FancyGachaResultData result, int index, Vector2 place)
    {
        var row = MakeRow(result.Kind, "Product_" + index);
        row.Get<Product>()!.SetBatchResultData(result);
        row.At = place;
        result_list_parent.Add(row);
        row.Animation = "Animation/prize_dealt";
        row.AnimationSpeed = 1 / (1 + DealLag * index);
    }

    /// <summary>Around the middle, a last line that is not full too.</summary>
    static Vector2 PlaceInGrid(int index, int count, int columns)
    {
        var (line, column) = Math.DivRem(index, columns);
        var lastLine = (count - 1) / columns;
        var inLine = Math.Min(columns, count - line * columns);
        return s_rowStep * new Vector2(column - (inLine - 1) / 2f, line - lastLine / 2f);
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.AtStep(GuideStep.FreeClothes))
            Tutorial_controll.PointAt(s_arrowAtClothes);
        else if (Tutorial_controll.AtStep(GuideStep.ClothesDrawn))
            Tutorial_controll.ShowArrow(false);

        Node.Above<FancyGacha_controll>()?.DestroyGacha();
        Node.Remove();
    }
}
