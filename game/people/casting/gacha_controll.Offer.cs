namespace Lumora;

/// <summary>
/// The best corner of the casting panel: one SS trainee on show, and a casting among A, S and SS for gems.
/// </summary>
public partial class gacha_controll
{
    public static readonly Price BestCastingPrice = new(Currency.Gems, 10_000);

    /// <summary>What a look at somebody else costs.</summary>
    const int OtherOfferGems = 1_000;

    const float SideSeconds = 1;

    /// <summary>A side from which the trainee on offer is seen, and the state of the animation for it.</summary>
    sealed record Side(string State, Facing Facing);

    static readonly Side[] s_sides =
    [
        new("SS_Front", Facing.Front),
        new("SS_Right", Facing.Right),
        new("SS_Front", Facing.Back),
        new("SS_Left", Facing.Left),
    ];

    /// <summary>The id of the SS trainee on offer.</summary>
    public static int SSNumber
    {
        get => Store.Int("SSNumber");
        set => Store.Set("SSNumber", value);
    }

    public static Character OnOffer => new(SSNumber);

    static bool HasOffer
    {
        get => Store.Int("Change_SS_N") != 0;
        set => Store.Set("Change_SS_N", value ? 1 : 0);
    }

    /// <summary>Missing where this component only draws gifts for another panel.</summary>
    Node? Trainee_obj,
        Trainee_obj1,
        Trainee_obj2,
        Name;

    int _side;

    protected override void FirstFrame()
    {
        if (Trainee_obj == null)
            return;

        SetRandomIdol_Img();
        Casting_SS();
    }

    /// <summary>Somebody of each grade that can be found here.</summary>
    void SetRandomIdol_Img()
    {
        Wardrobe.Undress(Trainee_obj!, AnybodyOf(CastingGrade.A));
        Wardrobe.Undress(Trainee_obj1!, AnybodyOf(CastingGrade.S));
        Wardrobe.Undress(Trainee_obj2!, AnybodyOf(CastingGrade.SS));
    }

    // ---------------------------------------------------------------- who is on offer

    /// <summary>The same one until the player wants to see another.</summary>
    public void Casting_SS()
    {
        if (!HasOffer)
        {
            SSNumber = AnybodyOf(CastingGrade.SS).Id;
            HasOffer = true;
        }

        CheckHairCloID();
    }

    public void ChangeNewSS()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            BuyOrNot_controll.Ask(Purchase.NewFeaturedTrainee, Currency.Gems, OtherOfferGems);
    }

    /// <summary>Paid for: one of the other five.</summary>
    public void Btn_ChangeNewSS()
    {
        audio_controll.btn_1();
        var other = AnybodyOf(CastingGrade.SS);
        while (other == OnOffer)
            other = AnybodyOf(CastingGrade.SS);

        SSNumber = other.Id;
        CheckHairCloID();
    }

    /// <summary>Shows who is on offer, beginning from the front.</summary>
    void CheckHairCloID()
    {
        if (Trainee_obj == null)
            return;

        change_lang();
        Cancel(SetTraineeImg);
        _side = 0;
        SetTraineeImg();
    }

    public void change_lang() => Name?.Text = MainPlayerprefs.Profile(SSNumber, ProfileText.Name);

    /// <summary>Turns the figure to its next side.</summary>
    void SetTraineeImg()
    {
        var side = s_sides[_side];
        Trainee_obj!.PlayState(side.State);
        Wardrobe.Undress(Trainee_obj, OnOffer, side.Facing);

        _side = (_side + 1) % s_sides.Length;
        After(SideSeconds, SetTraineeImg);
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

        if (!Roster.HasRoomFor(1))
        {
            casting_controll.CannotCasting();
            return;
        }

        if (!BestCastingPrice.IsAffordable)
        {
            cashshop_controll.notifi_1();
            return;
        }

        casting_controll.casting_N = CastingMethod.Best.Number;
        Cast(CastingMethod.Best);
        SetResultCard();
        BestCastingPrice.Pay();
    }

    public static void SetResultCard() => Main_controll.Open("Prefab/ResultCard_trainee");

    public static void get_casting_window() => Main_controll.Open("Prefab/CASTING_ING");
}
