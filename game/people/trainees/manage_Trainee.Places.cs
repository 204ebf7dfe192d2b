namespace Lumora;

/// <summary>Room for more trainees, a row of places at a time: at first for gems, then for money.</summary>
public partial class manage_Trainee
{
    const int MostEnlargements = 23;
    const int EnlargementsForGems = 10;

    /// <summary>So much dearer is each row than the one before it.</summary>
    const int GemsStep = 1_000;
    const long MoneyStep = 1_000_000_000_000;

    /// <summary>What the next row costs in gems; 0 when it costs money.</summary>
    public static int Plus_alone;

    /// <summary>What it costs in money; 0 when it costs gems.</summary>
    public static long Plus_living;

    Node Trainee_Plus_Btn;
    Node Plus_price_t;
    Node Plus_price_Icon;

    static bool CanGrow => Roster.Enlargements < MostEnlargements;

    void SetPrice()
    {
        Trainee_Plus_Btn.Active = CanGrow;
        if (!CanGrow)
            return;

        var costsGems = Roster.Enlargements < EnlargementsForGems;
        Plus_alone = costsGems ? GemsStep * (Roster.Enlargements + 1) : 0;
        Plus_living = costsGems ? 0 : MoneyStep * Roster.Enlargements;

        Plus_price_Icon.Sprite = costsGems ? "icon_12" : "icon_14";
        if (costsGems)
            Plus_price_t.Text = $"{Plus_alone:n0}";
        else
            money_text();
    }

    /// <summary>Shows the price in money. Who counts in ten thousands hears a cheer.</summary>
    void money_text()
    {
        Plus_price_t.Text = MoneyWords.Price(Plus_living);
        if (MoneyWords.ByTenThousands)
            audio_controll.yeah();
    }

    public void BuyOrnot()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        if (Plus_living > 0)
            BuyOrNot_controll.Ask(Purchase.RosterPlaces, Currency.Money, Plus_living);
        else
            BuyOrNot_controll.Ask(Purchase.RosterPlaces, Currency.Gems, Plus_alone);
    }

    /// <summary>The player has paid for another row.</summary>
    public void Btn_Trainee_Plus()
    {
        if (!CanGrow)
            return;

        Roster.Capacity += Columns;
        Roster.Enlargements++;
        SetNumofTrainee_T();
        ShowPlaces();
    }
}
