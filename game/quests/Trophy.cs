namespace Lumora;

/// <summary>A trophy on the shelf.</summary>
public partial class Trophy : Component
{
    /// <summary>Those after it move up.</summary>
    public void DeleteThisTrophy()
    {
        var all = Trophy_controll.NumofTrophy;
        if (all < 1 || !int.TryParse(Node.Name.Split('/')[^1], out var place))
            return;
        for (var i = place; i < all - 1; i++)
            Store.Set("TrophyInfo" + i, Store.Text("TrophyInfo" + (i + 1)));
        Store.Delete("TrophyInfo" + (all - 1));
        Trophy_controll.NumofTrophy = all - 1;
        Node.Remove();
    }
}
