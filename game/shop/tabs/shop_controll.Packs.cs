namespace Lumora;

/// <summary>Gems, love gems and somebody of a grade, all at once.</summary>
/// <param name="Name">By which the storefront knows it.</param>
/// <param name="FromLevel">The company's level from which on it is a gift.</param>
public sealed record StarterPack(string Name, int FromLevel, int Gems, int LoveGems, CastingGrade Grade)
{
    public static readonly IReadOnlyList<StarterPack> All =
    [
        new("starter_1", FromLevel: 5, Gems: 1_000, LoveGems: 2_000, CastingGrade.A),
        new("starter_2", FromLevel: 15, Gems: 2_000, LoveGems: 4_000, CastingGrade.S),
        new("starter_3", FromLevel: 30, Gems: 5_000, LoveGems: 10_000, CastingGrade.SS),
    ];

    public bool IsOpen => Company.Level >= FromLevel;
}

/// <summary>The starter packs, below the boosts.</summary>
public partial class shop_controll
{
    Node[] _packButtons = [];

    void ShowStarterPacks()
    {
        foreach (var (button, pack) in _packButtons.Zip(StarterPack.All))
        {
            Storefront.ShowOn(button, pack.Name);
            if (!pack.IsOpen)
                button.Row = "{row 76} LV." + pack.FromLevel;
        }
    }

    public void StarterPACK_1() => Take(StarterPack.All[0]);

    public void StarterPACK_2() => Take(StarterPack.All[1]);

    public void StarterPACK_3() => Take(StarterPack.All[2]);

    /// <summary>With a full roster the pack waits, so that nobody in it is lost.</summary>
    void Take(StarterPack pack)
    {
        if (!Storefront.MayTake(pack.Name))
            return;

        if (!Roster.HasRoomFor(1))
        {
            notification_controll.Show(Notice.RosterFull);
            return;
        }

        Storefront.MarkTaken(pack.Name);
        Money_controll.GiveGems(pack.Gems);
        Money_controll.GiveLoveGems(pack.LoveGems);

        gacha_controll.Find(pack.Grade);
        CheckResult();
        ShowStarterPacks();
        gacha_controll.SetResultCard();
    }

    /// <summary>It counts for the quest like a casting, but leaves no trace in the casting's own records.</summary>
    public static void CheckResult() =>
        gacha_controll.Present(gacha_controll.Found, ResultIdolAdd, PlusSameData, showsCard: false);

    /// <summary>Somebody who was here before keeps name, friends and style.</summary>
    public static void ResultIdolAdd()
    {
        gacha_controll.Enlist(gacha_controll.Found);
        gacha_controll.Found.ReturnToBase();
        gacha_controll.QuestCheck();
    }

    public static void PlusSameData() => gacha_controll.Strengthen(gacha_controll.Found);
}
