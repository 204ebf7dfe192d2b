namespace Lumora;

/// <summary>Something for the dorm that fans have sent. Every further copy makes it stronger.</summary>
/// <param name="Id">Like "sup_co_3": its key in the store, and its picture.</param>
/// <param name="Row">What the fans write with it.</param>
/// <param name="Users">So many idols use it together.</param>
public sealed record SupportItem(string Id, Stat Concept, int Row, int Users = 1)
{
    /// <summary>Level after level, each in all four concepts.</summary>
    // csharpier-ignore
    public static readonly IReadOnlyList<SupportItem> All =
    [
        Cool(0, 1459, users: 2), Cute(0, 1465), Pretty(0, 1470),           Sexy(0, 1476, users: 2),
        Cool(1, 1460),           Cute(1, 1466), Pretty(1, 1471, users: 2), Sexy(1, 1477),
        Cool(2, 1461, users: 2), Cute(2, 1467), Pretty(2, 1472, users: 2), Sexy(2, 1478),
        Cool(3, 1462),           Cute(3, 1468), Pretty(3, 1473),           Sexy(3, 1479),
        Cool(4, 1463, users: 2), Cute(4, 1468), Pretty(4, 1474),           Sexy(4, 1480, users: 2),
        Cool(5, 1464),           Cute(5, 1469), Pretty(5, 1475),           Sexy(5, 1481),
    ];

    /// <summary>So many different ones the agency has.</summary>
    public static int OwnedCount
    {
        get => Store.Int("NumofSupport");
        set => Store.Set("NumofSupport", value);
    }

    public static IEnumerable<SupportItem> Owned => All.Where(item => item.Copies > 0);

    /// <summary>Null for a text that names none.</summary>
    public static SupportItem? Find(string id) => All.FirstOrDefault(item => item.Id == id);

    /// <summary>What one use adds to its concept.</summary>
    public int Strength => Store.Int(Id, 1);

    public int Copies => Store.Int(Id);

    public string Picture => "support/" + Id;

    public static void ForgetAll()
    {
        for (var place = 0; place < Math.Min(OwnedCount, All.Count); place++)
            Store.Set("SupportID" + place, "");

        foreach (var item in Owned)
            Store.Set(item.Id, 0);

        OwnedCount = 0;
    }

    public void Receive()
    {
        if (Copies == 0)
        {
            Store.Set("SupportID" + OwnedCount, Id);
            OwnedCount++;
        }

        Stored.Count(Id);
    }

    static SupportItem Cool(int level, int row, int users = 1) => new($"sup_co_{level}", Stat.Cool, row, users);

    static SupportItem Cute(int level, int row) => new($"sup_cu_{level}", Stat.Cute, row);

    static SupportItem Pretty(int level, int row, int users = 1) => new($"sup_pt_{level}", Stat.Pretty, row, users);

    static SupportItem Sexy(int level, int row, int users = 1) => new($"sup_s_{level}", Stat.Sexy, row, users);
}
