namespace Lumora;

/// <summary>The page of the idols' house and its rooms.</summary>
public partial class shop_controll
{
    Node[] btn_furni_lock = [];
    Node[] furni_icon = [];
    ShopRow[] _estateRows = [];

    /// <summary>Shows the page; a home that lies behind the shop follows at once.</summary>
    public void furniture_controll()
    {
        ShowEstate();
        Places.Home?.SetIDOLHOME();
        Places.Home?.SetInterior();
    }

    void ShowEstate()
    {
        foreach (var (slot, estate) in Estate.All.Index())
        {
            furni_icon[slot].Sprite = estate.Icon;
            btn_furni_lock[slot].Active = IsLocked(estate);
            _estateRows[slot].Show(OfferOf(estate));
        }
    }

    static bool IsLocked(Estate estate) =>
        estate.FromHouseLevel > 0 ? Estate.House.Level < estate.FromHouseLevel : !Company.MayDecorate;

    static ShopRow.Offer OfferOf(Estate estate)
    {
        var level = estate.Level;
        var offer = new ShopRow.Offer(level, $"+{level}", $"+{level + 1}", estate.Price, level >= Estate.TopLevel);
        if (estate != Estate.House)
            return offer;

        return offer with
        {
            Effect = "",
            NextEffect = "",
            BringsNewLook = Estate.HouseGrowsNext,
        };
    }

    public void btn_up_living() => Furnish(0);

    public void btn_up_kitchen() => Furnish(1);

    public void btn_up_bathroom() => Furnish(2);

    public void btn_up_room1() => Furnish(3);

    public void btn_up_room2() => Furnish(4);

    public void btn_up_room3() => Furnish(5);

    public void btn_up_room4() => Furnish(6);

    public void btn_up_room5() => Furnish(7);

    public void btn_up_home() => Furnish(8);

    void Furnish(int slot)
    {
        audio_controll.btn_1();
        var estate = Estate.All[slot];
        if (!TakeMoney(estate.Price))
            return;

        estate.Level++;
        if (estate == Estate.House)
            Estate.HousePurchases++;

        furniture_controll();
        _estateRows[slot].Cheer();
    }
}
