namespace Lumora;

/// <summary>The colour packs.</summary>
public partial class FancyShop
{
    /// <summary>In the order of <see cref="ColourPack.All"/>: a button for each, and four totals.</summary>
    Node[] pack_buttons = [];
    Node[] pack_totals = [];

    public void SetPackText()
    {
        foreach (var (pack, button, totals) in ColourPack.All.Zip(pack_buttons, pack_totals.Chunk(Stat.Concepts.Count)))
        {
            Costume.ShowTotals(pack.Costumes, totals);
            Storefront.ShowOn(button, pack.Name);
            button.Tapped = () => TakePack(pack);
        }
    }

    void TakePack(ColourPack pack)
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs || !Storefront.MayTake(pack.Name))
            return;

        Storefront.MarkTaken(pack.Name);
        GivePack(pack);
        SetPackText();
        notification_controll.Show(Notice.NewItem);
    }

    static void GivePack(ColourPack pack)
    {
        foreach (var costume in pack.Costumes)
        {
            ResultHair_N = costume.HairNumber;
            ResultClo_N = costume.ClothesNumber;
            CheckHair();
            CheckClo();
        }
    }
}
