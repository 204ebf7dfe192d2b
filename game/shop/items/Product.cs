namespace Lumora;

/// <summary>
/// A thing on sale, or one that has just been given. The name of its parent tells which it is; on a result card the row
/// "Product" is the thing as it was, and "NewResult" what a second copy makes of it.
/// </summary>
public abstract partial class Product(Catalogue kind) : ItemCard
{
    /// <summary>When the row of the better thing shows its new values, and the other row the old ones.</summary>
    const float RiseSeconds = 2;
    const float OldValuesSeconds = 4;

    Node? gender_t;
    Node? new_mark;
    Node? better_mark;

    FancyGachaResultData? batchResultData;

    protected Catalogue Kind => kind;

    bool useBatchResult => batchResultData != null;

    /// <summary>What it shows where it is not a result; null leaves the card empty.</summary>
    protected abstract Item? OnOffer(string parent);

    /// <summary>Makes it the row of one draw; to be called before its first frame.</summary>
    public void SetBatchResultData(FancyGachaResultData resultData) => batchResultData = resultData;

    protected override void FirstFrame()
    {
        if (useBatchResult)
            SetBatchResult();
        else
            FindData();
    }

    public void FindData()
    {
        if (Node.Parent?.Name == PrizeCard.RowsParent)
            ShowGift(LastGift.Of(kind));
        else if (OnOffer(Node.Parent?.Name ?? "") is { Exists: true } item)
            Present(item);
    }

    void ShowGift(LastGift gift)
    {
        if (!gift.Item.Exists)
            return;

        var item = gift.Item;
        ShowItem(item, Models.ForPrize(item));
        SetResultGender(FancyShop.ProductGender);
        new_mark?.Active = gift.IsNew;

        if (gift.IsNew || Node.Name == PrizeCard.OldRow)
        {
            SetData_Basic();
            InvokeSetDATA();
        }
        else
        {
            SetData();
            ChangeData();
        }
    }

    void InvokeSetDATA() => After(OldValuesSeconds, SetData);

    void ChangeData() => After(RiseSeconds, SetPlusData);

    void Present(Item item)
    {
        ShowItem(item);
        SetResultGender(item.Gender);
        SetData_Basic();
    }

    /// <summary>The values of the thing when it is new.</summary>
    public void SetData_Basic()
    {
        if (Item is { } item)
            ShowValues(item.BaseValues);
    }

    /// <summary>The values from before the last copy.</summary>
    public void SetData()
    {
        if (Item is { } item)
            ShowValues(StyleValues.Of(concept => BeforeLastCopy(item, concept)));
    }

    static long BeforeLastCopy(Item item, Stat concept) =>
        item[concept] == item.Base(concept) ? item[concept] : item[concept] - item.Base(concept);

    public void SetPlusData()
    {
        if (Item == null)
            return;

        ShowValues(Item.Values);
        better_mark?.Active = true;
    }

    void ShowValues(StyleValues values) => ShowValues(values, Leading.Of(values));

    public void SetResultGender(string resultGender)
    {
        if (resultGender is "m" or "f")
            gender_t?.Text = resultGender == "m" ? "M" : "W";
    }

    // ---------------------------------------------------------------- one of several draws

    void SetBatchResult()
    {
        var result = batchResultData!;
        var item = kind[result.ItemNumber];
        ShowItem(item, Models.ForPrize(item));
        SetResultGender(result.Gender);
        new_mark?.Active = result.IsNew;
        better_mark?.Active = !result.IsNew;

        SetBatchStatText(result.IsNew ? result.After : result.Before);
        if (!result.IsNew)
            After(RiseSeconds, SetBatchAfterStats);
    }

    void SetBatchAfterStats()
    {
        SetBatchStatText(batchResultData!.After);
        Effects.Burst("stars", Node);
    }

    void SetBatchStatText(StyleValues values) => ShowValues(values, Leading.Highest(values));
}

/// <summary>Hair or clothes: in the fashion shop's window, or in the shop of an event.</summary>
public abstract class PlainProduct(Catalogue kind) : Product(kind)
{
    protected override Item? OnOffer(string parent) =>
        parent == "event_getclo_P" ? Kind[event_getclo2.selectedNumber] : FeaturedOffer.In(parent)?[Kind];
}

/// <summary>A special thing in one of the merchant's boxes.</summary>
public abstract class SpecialProduct(Catalogue kind) : Product(kind)
{
    protected override Item? OnOffer(string parent) => Node.Above<Sangin_Item_Box>()?.Offer;
}

public class Product_Hair() : PlainProduct(Catalogue.Hair);

public class Product_Clo() : PlainProduct(Catalogue.Clo);

public class Product_SpHair() : SpecialProduct(Catalogue.SpHair);

public class Product_SpClo() : SpecialProduct(Catalogue.SpClo);
