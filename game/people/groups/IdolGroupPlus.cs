namespace Lumora;

/// <summary>The card that sells room for one more group.</summary>
public class IdolGroupPlus : Component
{
    /// <summary>The next slot costs so many gems for each one that the agency has.</summary>
    const int PricePerSlot = 300;

    Node? Price_t;

    static int Cost => Group.Limit * PricePerSlot;

    protected override void FirstFrame() => Price_t?.Text = $"{Cost:n0}";

    public void BuyOrNowGroupPlus()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs || Agency.Refuses(sale: true))
            return;

        BuyOrNot_controll.Ask(Purchase.GroupSlot, Currency.Gems, Cost);
    }

    /// <summary>It has been paid for.</summary>
    public void PlusGroup_Btn()
    {
        audio_controll.btn_1();
        Group.Limit++;
        Scene.Find<manage_company>("MANAGE(Clone)")?.RenewCards();
    }
}
