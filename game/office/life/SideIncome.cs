namespace Lumora;

/// <summary>
/// What comes in by itself: the idols' accounts on the social networks post, and the pet brings its gifts. There is one
/// clock for each, above all rooms, so that no door stops it or hurries it.
/// </summary>
[OwnDraws]
public class SideIncome : Component
{
    const float PostSeconds = 10;
    const float PetGiftSeconds = 180;

    const int FewestNewFans = 100;
    const int MostNewFans = 1000;

    public static SideIncome? Clocks => Main_controll.Main_Panel.Get<SideIncome>();

    /// <summary>The members of the current group, and its guest.</summary>
    static IEnumerable<Character> Idols =>
        Group.Current.Members.Append(Roster.SpecialIdol).OfType<Character>().Distinct();

    protected override void FirstFrame() => PostAtOnce();

    // ---------------------------------------------------------------- social accounts

    /// <summary>Everybody's accounts post now, and from now on.</summary>
    public void PostAtOnce()
    {
        Cancel(PostAll);
        Every(PostSeconds, PostAll, first: 0);
    }

    static void PostAll()
    {
        foreach (var account in Idols.SelectMany(idol => idol.Accounts).Where(HasSomethingToWin))
            Post(account);
    }

    static bool HasSomethingToWin(SocialAccount account) =>
        account.IsOpen && (account.Kind != SocialAccount.Insta || account.Owner.Passion < Character.FullPassion);

    /// <summary>The level of an account is its chance in a hundred.</summary>
    public static void Post(SocialAccount account)
    {
        SNS_notice.Idol_Number = account.Owner.Id;
        var luck = Dice.Float(0, 100);
        if (luck <= 0 || luck > account.Level)
            return;

        SNS_notice.SNS_N = account.Kind;
        Reward(account);
    }

    static void Reward(SocialAccount account)
    {
        var idol = account.Owner;
        switch (account.Kind)
        {
            case SocialAccount.Insta:
                idol.Passion = MathF.Max(idol.Passion, MathF.Min(Character.FullPassion, idol.Passion + 1));
                break;
            case SocialAccount.Face:
                SNS_notice.GetAmount = Dice.Int(FewestNewFans, MostNewFans);
                idol.Add(Stat.Fan, SNS_notice.GetAmount);
                break;
            case SocialAccount.Twi:
                SNS_notice.GetConcept_n = Dice.Int(0, Stat.Concepts.Count);
                idol.Add(Stat.Concepts[SNS_notice.GetConcept_n], 1);
                break;
            case SocialAccount.You:
                SNS_notice.GetAmount = 1;
                Money_controll.GiveGems(SNS_notice.GetAmount);
                break;
        }
    }

    // ---------------------------------------------------------------- the pet

    /// <summary>The wait for its next gift, which goes on when it has begun already.</summary>
    public void AwaitPetGift()
    {
        if (!IsArmed(BringPetGift))
            Every(PetGiftSeconds, BringPetGift);
    }

    public void ForgetPetGift() => Cancel(BringPetGift);

    /// <summary>The pet is where the player is, or at least nobody sees that it isn't.</summary>
    static void BringPetGift()
    {
        if (setIdolsinOffice.OnView?.Pet is { } pet)
            pet.PetBuff();
        else if (PET.IsOwned)
            PET.BringGift();
    }
}
