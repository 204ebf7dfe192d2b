namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Inventory_member
{
    /// <summary>The player's last tap ticked it.</summary>
    public bool testWear;

    const string EmptyPicture = "Transperant";
    public string? NowWearHairN => NumberShown(Catalogue.Hair);
    public string? NowWearCloN => NumberShown(Catalogue.Clo);
    public string? NowWearSPHairN => NumberShown(Catalogue.SpHair);
    public string? NowWearSPCloN => NumberShown(Catalogue.SpClo);

    // The id of the thing that is shown; without one, the name of the picture in its place.
    public string NowWearHairID => Shows(Catalogue.Hair)?.Picture ?? BasicHairID + "_b";
    public string NowWearCloID => Shows(Catalogue.Clo)?.Picture ?? BasicCloID + "_a";
    public string NowWearSPHairID => Shows(Catalogue.SpHair)?.Picture ?? EmptyPicture;
    public string NowWearSPCloID => Shows(Catalogue.SpClo)?.Picture ?? EmptyPicture;

    // What is stored for the member.
    public string HairID => Member.Worn(Catalogue.Hair).Picture;
    public string CloID => Member.Worn(Catalogue.Clo).Picture;
    public string SpHairID => Member.Worn(Catalogue.SpHair).Picture;
    public string SpCloID => Member.Worn(Catalogue.SpClo).Picture;
    public string NewHairID => Member.Worn(Catalogue.Hair).BoughtPicture;
    public string NewCloID => Member.Worn(Catalogue.Clo).BoughtPicture;
    public string BasicCloID => Member.BaseClothes;

    string? NumberShown(Catalogue kind) => Shows(kind) is { } item ? Stored.Write(item.Number) : null;

    public void SetTestHairImg() => Preview(Catalogue.Hair);

    public void SetTestCloImg() => Preview(Catalogue.Clo);

    public void SetTestSpHairImg() => Preview(Catalogue.SpHair);

    public void SetTestSpCloImg() => Preview(Catalogue.SpClo);

    public void SetBasicHair() => ShowOwn(Catalogue.Hair);

    public void SetBasicClo() => ShowOwn(Catalogue.Clo);

    public void SetBasicSpHair() => ShowOwn(Catalogue.SpHair);

    public void SetBasicSpClo() => ShowOwn(Catalogue.SpClo);

    public string BasicHairID => Member.BaseHair;
}
