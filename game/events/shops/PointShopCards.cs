namespace Lumora;

/// <summary>A card of a point shop, on which a thing turns above the values that it has when it is new.</summary>
public abstract class PointShopCard : ItemCard
{
    /// <summary>The name of its object, or of its place in a long list, is the thing's number.</summary>
    protected int NamedNumber => int.TryParse(Node.Name, out var own) ? own : (int)Stored.Parse(Node.Parent!.Name);

    protected void SetData_Basic(Item item)
    {
        ShowItem(item);
        ShowValues(item.BaseValues, Leading.Of(item.BaseValues));
    }
}

/// <summary>Special hair that stands in front; the shop sells it.</summary>
public class EventProduct_Sphair : PointShopCard
{
    public int hair_num => NamedNumber;

    protected override void FirstFrame()
    {
        SetData_Basic(Catalogue.SpHair[hair_num]);
        audio_controll.btn_1();
    }
}

public class EventProduct_Spclo : PointShopCard
{
    public int clo_num => NamedNumber;

    protected override void FirstFrame() => SetData_Basic(Catalogue.SpClo[clo_num]);
}

/// <summary>
/// A card in a list of the seasonal shop, which sells its thing itself and as often as it is asked to.
/// </summary>
public abstract class PointShopRow : PointShopCard
{
    public const int Price = 600;

    Node IconImg,
        PriceT;

    protected void Offer(Item item)
    {
        SetData_Basic(item);
        IconImg.Sprite = YearSeason.Now.Icon;
        PriceT.Text = $"{Price}";
    }

    protected abstract void Give(Item item);

    public void Btn_BuyItem()
    {
        audio_controll.btn_1();
        if (event_get_gem_3.spring_point < Price)
        {
            notification_controll.Show(Notice.NotEnoughForThat, "Money_panel");
            return;
        }

        Give(Item!);
        event_get_gem_3.AddPoints(-Price);
        event_get_gem_3_1.Notification();
    }
}

public class BuySPhairObj : PointShopRow
{
    public int hair_num => NamedNumber;

    protected override void FirstFrame() => Offer(Catalogue.SpHair[hair_num]);

    protected override void Give(Item item) => RandomShop.GotoResultSHair = ItemGrant.GiveFromList(item);
}

public class BuySPcloObj : PointShopRow
{
    public int clo_num => NamedNumber;

    protected override void FirstFrame() => Offer(Catalogue.SpClo[clo_num]);

    protected override void Give(Item item) => RandomShop.GotoResultSClo = ItemGrant.GiveFromList(item);
}

/// <summary>New hair or new clothes.</summary>
public class BasicItemControll : PointShopRow
{
    /// <summary>To be set before <see cref="PrfSetting"/>.</summary>
    public bool Female;

    Node HairObj,
        CloObj,
        GenderT;

    public void PrfSetting(int ItemN, bool HairB)
    {
        HairObj.Active = HairB;
        CloObj.Active = !HairB;
        GenderT.Text = Female ? "W" : "M";
        ShowIn(HairB ? HairObj : CloObj);
        Offer(HairB ? Catalogue.Hair[ItemN] : Catalogue.Clo[ItemN]);
    }

    protected override void Give(Item item) => LastGift.Give(item);
}
