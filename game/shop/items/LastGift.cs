namespace Lumora;

/// <summary>The thing of a kind that was given last, as its giver has left it for the result card.</summary>
public sealed record LastGift(Item Item, bool IsNew)
{
    public static LastGift Of(Catalogue kind)
    {
        if (kind == Catalogue.Hair)
            return new(kind[FancyShop.ResultHair_N], FancyShop.GotoResultHair);
        if (kind == Catalogue.Clo)
            return new(kind[FancyShop.ResultClo_N], FancyShop.GotoResultClo);
        if (kind == Catalogue.SpHair)
            return new(kind[Sangin_Item_Box.ResultHair_N], RandomShop.GotoResultSHair);

        return new(kind[Sangin_Item_Box.ResultClo_N], RandomShop.GotoResultSClo);
    }

    /// <summary>Gives a thing and leaves it for the result card that opens next.</summary>
    public static LastGift Give(Item item)
    {
        var gift = new LastGift(item, ItemGrant.Give(item.Kind, item.Number, item.Gender));
        if (item.Kind.IsSpecial)
            gift.LeaveSpecial();
        else
            gift.LeavePlain();

        return gift;
    }

    void LeavePlain()
    {
        FancyShop.ProductGender = Item.Gender;
        FancyShop.ResultHairOrClo = Item.Kind == Catalogue.Hair;
        if (FancyShop.ResultHairOrClo)
        {
            FancyShop.ResultHair_N = Item.Number;
            FancyShop.GotoResultHair = IsNew;
        }
        else
        {
            FancyShop.ResultClo_N = Item.Number;
            FancyShop.GotoResultClo = IsNew;
        }
    }

    void LeaveSpecial()
    {
        Sangin_Item_Box.TypeHair = Item.Kind == Catalogue.SpHair;
        if (Sangin_Item_Box.TypeHair)
        {
            Sangin_Item_Box.ResultHair_N = Item.Number;
            RandomShop.GotoResultSHair = IsNew;
        }
        else
        {
            Sangin_Item_Box.ResultClo_N = Item.Number;
            RandomShop.GotoResultSClo = IsNew;
        }
    }
}
