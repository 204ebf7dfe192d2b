namespace Lumora;

/// <summary>The best corner of the casting panel: one SS trainee on show, and a casting among A, S and SS for gems.</summary>
public partial class gacha_controll
{
    /// <summary>The SS trainee on offer, 140 to 145.</summary>
    public static int SSNumber;

    /// <summary>What a look at somebody else costs, and a casting among the best.</summary>
    const int Refresh = 1_000,
        Best = 10_000;

    Node? Trainee_obj,
        Trainee_obj1,
        Trainee_obj2,
        Name;
    int _side;

    protected override void FirstFrame()
    {
        if (Trainee_obj == null)
            return; // it draws gifts for another panel
        SetRandomIdol_Img();
        Casting_SS();
    }

    /// <summary>Somebody of each grade that can be found here.</summary>
    void SetRandomIdol_Img()
    {
        foreach (var (figure, grade) in new[] { (Trainee_obj, "A"), (Trainee_obj1, "S"), (Trainee_obj2, "SS") })
            if (s_grades[grade] is var (first, end))
                Wardrobe.Undress(figure!, Draw.Int(first, end));
    }

    // ---------------------------------------------------------------- who is on offer

    /// <summary>The same one until the player wants to see another.</summary>
    public void Casting_SS()
    {
        if (Store.Int("Change_SS_N") == 0)
        {
            Store.Set("SSNumber", Draw.Int(140, 146));
            Store.Set("Change_SS_N", 1);
        }
        SSNumber = Store.Int("SSNumber");
        CheckHairCloID();
    }

    public void ChangeNewSS()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            BuyOrNot_controll.Ask(5, 1, Refresh);
    }

    /// <summary>Paid for: one of the other five.</summary>
    public void Btn_ChangeNewSS()
    {
        audio_controll.btn_1();
        var before = Store.Int("SSNumber");
        do SSNumber = Draw.Int(140, 146);
        while (SSNumber == before);
        Store.Set("SSNumber", SSNumber);
        CheckHairCloID();
    }

    void CheckHairCloID()
    {
        if (Trainee_obj == null)
            return;
        change_lang();
        Cancel(Turn);
        _side = 0;
        Turn();
    }

    public void change_lang()
    {
        if (Name != null)
            Name.Text = MainPlayerprefs.Profile(SSNumber, ProfileText.Name);
    }

    static readonly (string State, Facing Facing)[] s_sides =
    [
        ("SS_Front", Facing.Front),
        ("SS_Right", Facing.Right),
        ("SS_Front", Facing.Back),
        ("SS_Left", Facing.Left),
    ];

    /// <summary>Shows itself from all sides, each for a second.</summary>
    void Turn()
    {
        var (state, facing) = s_sides[_side++ % 4];
        Trainee_obj!.PlayState(state);
        Wardrobe.Undress(Trainee_obj, SSNumber, facing);
        After(1, Turn);
    }

    public void Btn_SS_ShowInfo()
    {
        audio_controll.btn_1();
        Main_controll.Open("Prefab/Casting_window");
    }

    // ---------------------------------------------------------------- the casting among the best

    public void Btn_SS()
    {
        audio_controll.btn_1();
        Node.Get<casting_controll>()?.window_close();
        if (Tutorial_controll.Runs || casting_controll.Running)
            return;
        if (manage_Trainee.NumofTrainees >= manage_Trainee.TraineeMaxint)
        {
            casting_controll.CannotCasting();
            return;
        }
        if (Money_controll.alone < Best)
        {
            cashshop_controll.notifi_1();
            return;
        }
        casting_controll.casting_N = 7;
        Cast(7);
        SetResultCard();
        Money_controll.alone -= Best;
        Money_controll.G_controll();
    }

    public static void SetResultCard() => Main_controll.Open("Prefab/ResultCard_trainee");

    public static void get_casting_window() => Main_controll.Open("Prefab/CASTING_ING");
}
