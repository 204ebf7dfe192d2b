using System.Numerics;

namespace Lumora;

/// <summary>The shop of the seasonal points: a few cheap things in front, and dear ones in long lists.</summary>
public partial class event_get_gem_3_1 : Component, ISpeaks
{
    const int FeaturedPrice = 200;
    const int VideoPoints = 10;
    const int Columns = 4;

    const int RareRow = 2280;
    const int SpecialItemsRow = 2458;

    /// <summary>Special hair that is not sold here; neither is the last one, the prize of the bingo.</summary>
    static readonly int[] s_notForSale = [83, 95];

    /// <summary>The new costumes: two for men, then two for women.</summary>
    static readonly int[] s_newForMen = [1240, 1241];
    static readonly int[] s_newForWomen = [1242, 1243];

    static readonly Vector2 s_cell = new(381, 603);

    Node point_text,
        title_text,
        rare_text1,
        sphair_t,
        spclo_t,
        season_ground,
        ghost,
        NewItemList;
    Node[] SeasonIcon = [],
        weather = [];
    Node HairObj,
        CloObj,
        NewItemObj,
        HairBtn,
        CloBnt,
        NewItemBtn;
    CellList SphairList,
        SpcloList;

    protected override void FirstFrame()
    {
        event_get_gem_3_1_ = this;
        text_controll.CustomProcess_2();
        Panels.Enter(Node, _exit);

        ShowSeason(YearSeason.Now);
        change_lang();
        Setting();
        Turn(NewItemBtn, NewItemObj);
        AddNewItems(s_newForMen, female: false);
        AddNewItems(s_newForWomen, female: true);
    }

    void ShowSeason(YearSeason season)
    {
        title_text.Row = "events." + season.Name;
        season_ground.Sprite = "ui/feature_" + season.Ground;
        ghost.Sprite = season.Ghost;
        foreach (var icon in SeasonIcon)
            icon.Sprite = season.Icon;

        foreach (var (each, effect) in YearSeason.All.Zip(weather))
            effect.Active = each == season;
    }

    public void change_lang()
    {
        var texts = text_controll.data;
        rare_text1.Text = $"{texts[RareRow]} {texts[SpecialItemsRow]}";
        sphair_t.Text = Catalogue.SpHair.Word;
        spclo_t.Text = Catalogue.SpClo.Word;
    }

    public void Setting() => point_text.Text = $"{event_get_gem_3.spring_point}";

    public void spring_point_renew() => Setting();

    // ---------------------------------------------------------------- the lists

    /// <summary>A list is filled when its page is first seen.</summary>
    static void Fill(CellList list, string template, IReadOnlyList<Item> items)
    {
        if (list.Node.Children.Count > 0)
            return;

        var rows = (items.Count + Columns - 1) / Columns;
        var size = new Vector2(Columns, rows) * s_cell;
        var first = new Vector2(s_cell.X - size.X, size.Y - s_cell.Y) / 2;

        list.Node.Size = size;
        list.Show(template, s_cell, items.Select(PlaceOf));

        CellList.Place PlaceOf(Item item, int index) =>
            new($"{item.Number}", first + new Vector2(index % Columns, -(index / Columns)) * s_cell);
    }

    void AddNewItems(int[] numbers, bool female)
    {
        foreach (var isHair in (bool[])[true, false])
        {
            foreach (var number in numbers)
            {
                var row = Templates.Place("Prefab/BasicItem", NewItemList).Get<BasicItemControll>()!;
                row.Female = female;
                row.PrfSetting(number, isHair);
            }
        }
    }

    public void Hairbutton()
    {
        var hair = Catalogue.SpHair.Items.SkipLast(1).Where(item => !s_notForSale.Contains(item.Number));
        Choose(HairBtn, HairObj);
        Fill(SphairList, "Prefab/BuySPhairObj", [.. hair]);
    }

    public void Clobutton()
    {
        Choose(CloBnt, CloObj);
        Fill(SpcloList, "Prefab/BuySPcloObj", [.. Catalogue.SpClo.Items]);
    }

    public void Btn_NewItem() => Choose(NewItemBtn, NewItemObj);

    void Choose(Node tab, Node page)
    {
        audio_controll.btn_1();
        Turn(tab, page);
    }

    void Turn(Node tab, Node page)
    {
        foreach (var each in (Node[])[HairBtn, CloBnt, NewItemBtn])
            each.On = each == tab;

        foreach (var each in (Node[])[HairObj, CloObj, NewItemObj])
            each.Active = each == page;
    }

    // ---------------------------------------------------------------- what stands in front

    public void hair_0() => BuyFeatured(Catalogue.SpHair[37]);

    public void hair_1() => BuyFeatured(Catalogue.SpHair[38]);

    public void hair_2() => BuyFeatured(Catalogue.SpHair[39]);

    public void clo_0() => BuyFeatured(Catalogue.SpClo[15]);

    public void clo_1() => BuyFeatured(Catalogue.SpClo[16]);

    public void clo_2() => BuyFeatured(Catalogue.SpClo[14]);

    public void Btn_Buy_hair() => BuyFromCard("ResultHair_N");

    public void Btn_Buy_clo() => BuyFromCard("ResultClo_N");

    static void BuyFromCard(string logName)
    {
        audio_controll.btn_1();
        if (Touch.Last?.Above<ItemCard>()?.Item is { } item && BuyFeatured(item))
            Log.Write(nameof(event_get_gem_3_1), $"{logName}={item.Number}");
    }

    /// <summary>With too few points the button only shakes its head.</summary>
    static bool BuyFeatured(Item item)
    {
        if (event_get_gem_3.spring_point < FeaturedPrice)
        {
            if (Touch.Last is { Shown: true } button)
                Movement.Refuse(button);

            return false;
        }

        event_get_gem_3.AddPoints(-FeaturedPrice);
        LastGift.Give(item);
        Notification();
        return true;
    }

    public static void Notification() => notification_controll.Show(Notice.NewItem, "Money_panel");

    // ---------------------------------------------------------------- points for a fan cam

    public void AdsButton() => UnityAds_controller.ShowAdsFor(AdReward.SeasonPoints);

    /// <summary>Also when the shop has been closed meanwhile.</summary>
    public static void PlusFlower() => event_get_gem_3.AddPoints(VideoPoints);

    public void _exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
