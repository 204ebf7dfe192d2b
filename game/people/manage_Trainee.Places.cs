namespace Lumora;

/// <summary>Room for more trainees, five places at a time: the first ten times for gems, then for money.</summary>
public partial class manage_Trainee
{
    const int Most = 23,
        ForGems = 10;

    /// <summary>What the next five places cost; the one of both that is 0 is not the currency.</summary>
    public static int Plus_alone;
    public static long Plus_living;

    Node Trainee_Plus_Btn,
        Plus_price_t,
        Plus_price_Icon;

    void SetPrice()
    {
        Trainee_Plus_Btn.Active = PlusTimes < Most;
        if (PlusTimes >= Most)
            return;
        var gems = PlusTimes < ForGems;
        (Plus_alone, Plus_living) = gems ? (1_000 * PlusTimes + 1_000, 0L) : (0, PlusTimes * 1_000_000_000_000);
        Plus_price_Icon.Sprite = gems ? "icon_12" : "icon_14";
        if (gems)
            Plus_price_t.Text = $"{Plus_alone:n0}";
        else
            money_text();
    }

    /// <summary>In units of a trillion or a billion. Who counts in ten thousands hears a cheer.</summary>
    void money_text()
    {
        Plus_price_t.Text = Money_controll.money_text(Plus_living, 3);
        if (Money_controll.TenThousands)
            audio_controll.yeah();
    }

    public void BuyOrnot()
    {
        if (Tutorial_controll.Runs)
        {
            audio_controll.btn_1();
            return;
        }
        audio_controll.btn_1();
        BuyOrNot_controll.Ask(6, Plus_living > 0 ? 0 : 1, Plus_living > 0 ? Plus_living : Plus_alone);
    }

    /// <summary>Room for five more trainees, 23 times at most.</summary>
    public void Btn_Trainee_Plus()
    {
        if (PlusTimes >= Most)
            return;
        Store.Set("TraineeMaxint", TraineeMaxint = Store.Int("TraineeMaxint", 30) + 5);
        Store.Set("PlusTimes", ++PlusTimes);
        SetNumofTrainee_T();
    }
}
