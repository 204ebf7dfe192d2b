namespace Lumora;

/// <summary>
/// A thing in the list of a package or an event. Its name, like "_1/3", tells its kind and its place in the list.
/// </summary>
public partial class HAIR_CLO_PAC_product : ItemCard
{
    const string PackageList = "HAIR_CLO_PAC_list";
    const string PickerList = "EVENTHAIR_SELECT_list";
    const string PointShopList = "event_get_gem_3_1List";
    const string CostumeList = "allCostumeEvent";

    /// <summary>The package gives everything twice.</summary>
    const int CopiesInPackage = 2;

    /// <summary>The numbers of each list's things, the same for hair and clothes.</summary>
    static readonly Dictionary<string, int[]> s_lists = new()
    {
        [PackageList] = [231, 232, 233, 234, 235, 226, 227, 228, 229, 230],
        [PickerList] = [1235, 1236, 1237, 1238, 1239, 1230, 1231, 1232, 1233, 1234],
        [PointShopList] = [719, 716, 717, 718],
        [CostumeList] = [621, 622],
    };

    /// <summary>The beginnings of the cards that can be picked; the first is type 1.</summary>
    static readonly string[] s_pickable = ["_1", "_2", "_c1", "_c2"];

    /// <summary>What is picked in the event's picker: 0 nothing, 1 and 3 hair, 2 and 4 clothes.</summary>
    public static int Select_ItemType;
    public static int SelectEventHair_N;
    public static int SelectEventClo_N;

    /// <summary>What it shows; a list that is not in the table sets them itself.</summary>
    public int hair_num;
    public int clo_num;

    Node CheckBox;
    Node Redline;

    public int MultipleInt => List is PickerList or PointShopList or CostumeList ? 1 : CopiesInPackage;

    /// <summary>Its place in the list.</summary>
    int ItemNumber => (int)Stored.Parse(Node.Name.Split('/').ElementAtOrDefault(1) ?? "");

    string List => Node.Parent?.Name ?? "";

    string Prefix => Node.Name.Split('/')[0];

    bool IsHair => Prefix is "Hair" or "_1" or "_c1";

    protected override void FirstFrame()
    {
        CheckBox.Active = List == PickerList;

        var isListed = List == CostumeList ? Prefix is "Hair" or "Clo" : Prefix is "_1" or "_2";
        if (isListed && s_lists.TryGetValue(List, out var numbers) && ItemNumber < numbers.Length)
            hair_num = clo_num = numbers[ItemNumber];

        if (IsHair)
            SetData_Basic_hair();
        else
            SetData_Basic_clo();
    }

    public void SetData_Basic_hair() => Show(Catalogue.Hair[hair_num]);

    public void SetData_Basic_clo() => Show(Catalogue.Clo[clo_num]);

    void Show(Item item)
    {
        var values = StyleValues.Of(concept => item.Base(concept) * MultipleInt);
        ShowItem(item);
        ShowValues(values, Leading.Of(values));
    }

    public void SelectHairBtn()
    {
        if (List != PickerList || !s_pickable.Contains(Prefix))
        {
            Movement.Jump(Node); // there is nothing to pick, it is only looked at
            return;
        }

        Select_ItemType = Array.IndexOf(s_pickable, Prefix) + 1;
        if (IsHair)
            SelectEventHair_N = hair_num;
        else
            SelectEventClo_N = clo_num;

        foreach (var card in Node.Parent!.Below<HAIR_CLO_PAC_product>())
        {
            card.Redline.Active = card == this;
            card.CheckBox.Sprite = TickBox.Picture(card == this);
        }
    }
}
