using System.Numerics;

namespace Lumora;

/// <summary>Social accounts of the selected member: four kinds, each with a level up to 10.</summary>
public partial class manage_Group
{
    /// <summary>Gems for a new account, and for a level.</summary>
    const int AccountPrice = 300;

    static readonly Vector2 s_arrowAtQuestion = new(529, -261);
    static readonly Vector2[] s_cells = [new(-412.6f, 73), new(399, 73), new(-412.6f, -210), new(399, -210)];

    /// <summary>A newcomer brings one account along for each of these that its fans have reached.</summary>
    static readonly long[] s_fansForAnAccount = [200_000, 3_000_000, 20_000_000, 200_000_000];

    Node account_price;
    Node account_free;
    Node SNS_parent,
        window_3;

    /// <summary>The cell that sells another account.</summary>
    Node Non;

    /// <summary>Pale pictures of the kinds that the member lacks, in the free cells.</summary>
    Node[] Lacking;

    /// <summary>How many accounts the selected member has.</summary>
    public int NumofSNS => Selected?.Accounts.Count(account => account.IsOpen) ?? 0;

    /// <summary>None of them could rise any more when a level was last asked for.</summary>
    public bool NoRemainSNS_b;

    static bool CanRise(SocialAccount account) => account.IsOpen && account.Level < SocialAccount.MostLevel;

    static int DrawKind() => Dice.Int(0, SocialAccount.Kinds.Count);

    /// <summary>Draws among the selected member's accounts until one fits; null when none does.</summary>
    SocialAccount? DrawAccount(Func<SocialAccount, bool> fits)
    {
        if (Selected is not { } member || !member.Accounts.Any(fits))
            return null;

        var account = member.Account(DrawKind());
        while (!fits(account))
            account = member.Account(DrawKind());

        return account;
    }

    // ---------------------------------------------------------------- the cells

    /// <summary>The accounts in the order of their kinds; the next free cell sells another one.</summary>
    public void SetSNS()
    {
        // The tutorial had it in front of everything.
        if (Tutorial_controll.Runs && Non.Parent != window_3)
            Non.MoveTo(window_3);

        var isGift = Tutorial_controll.AtStep(GuideStep.FirstAccount);
        account_price.Active = !isGift;
        account_free.Active = isGift;
        SNS_parent.Clear();
        if (Selected is not { } member)
        {
            Non.Active = false;
            return;
        }

        NoteAccounts(member);
        var open = member.Accounts.Where(account => account.IsOpen).ToList();
        foreach (var (cell, account) in open.Index())
            SetSNSobj(account, cell);

        ShowFreeCells(open.Count, [.. member.Accounts.Except(open)]);
    }

    static void NoteAccounts(Character member)
    {
        var has = member.Accounts.Select(account => account.IsOpen ? 1 : 0).ToList();
        SNS_have_Insta = has[0];
        SNS_have_Face = has[1];
        SNS_have_Twi = has[2];
        SNS_have_You = has[3];
    }

    void SetSNSobj(SocialAccount account, int cell)
    {
        var card = Templates.Make("Prefab/MANAGE/SNS_obj");
        card.Name = $"SNS/{account.Kind}/{account.Owner}";
        card.At = s_cells[cell];
        SNS_parent.Add(card);
    }

    void ShowFreeCells(int firstFree, IReadOnlyList<SocialAccount> lacking)
    {
        Non.Active = lacking.Count > 0;
        if (Non.Active)
            Non.At = s_cells[firstFree];

        foreach (var (cell, pale) in Lacking.Index())
        {
            pale.Active = cell > firstFree;
            if (pale.Active)
                pale.Children[0].Sprite = "ui/sns_" + lacking[cell - firstFree].Kind;
        }
    }

    // ---------------------------------------------------------------- buying

    /// <summary>A new account is asked for.</summary>
    public void Btn_nonSNS()
    {
        audio_controll.btn_1();
        if (Selected == null)
            return;

        if (!Tutorial_controll.Runs)
            BuyOrNot_controll.Ask(Purchase.SocialAccount, Currency.Gems, AccountPrice);
        else if (Tutorial_controll.AtStep(GuideStep.FirstAccount))
            OfferFirstAccount();
    }

    static void OfferFirstAccount()
    {
        if (TUTORIAL.TutorialArrow is { } arrow && Scene.Find("Money_panel") is { } purse)
        {
            arrow.MoveTo(purse);
            arrow.At = s_arrowAtQuestion;
        }

        BuyOrNot_controll.Ask(Purchase.SocialAccount, Currency.Gems, 0);
    }

    /// <summary>Opens one of the accounts that the member lacks.</summary>
    public void PlusSNS()
    {
        if (DrawAccount(account => !account.IsOpen) is not { } lacking)
            return;

        lacking.IsOpen = true;
        SetSNS();
    }

    public void Btn_SNSLv_UP()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs || Selected == null)
            return;

        CheckRemianSNS();
        if (NumofSNS == 0)
            notification_controll.Show(Notice.NoAccount);
        else if (NoRemainSNS_b)
            notification_controll.Show(Notice.AccountsMaxed);
        else
            BuyOrNot_controll.Ask(Purchase.AccountLevel, Currency.Gems, AccountPrice);
    }

    void CheckRemianSNS() => NoRemainSNS_b = NumofSNS > 0 && !Selected!.Accounts.Any(CanRise);

    /// <summary>Raises one of the accounts that can still rise.</summary>
    public void SNS_Random_LvUP()
    {
        if (DrawAccount(CanRise) is not { } account)
            return;

        account.Level++;
        SetSNS();
    }

    // ---------------------------------------------------------------- newcomers

    /// <summary>Who comes to this page for the first time, and is well known already, brings accounts along.</summary>
    void WelcomeNewcomers()
    {
        foreach (var member in _members.Where(member => !member.WasWelcomed))
        {
            var accounts = s_fansForAnAccount.Count(fans => member.RoundedFans >= fans);
            foreach (var kind in DrawDifferentKinds(accounts))
                member.Account(kind).IsOpen = true;

            member.WasWelcomed = true;
        }
    }

    /// <summary>All are drawn again until no two are the same. Whoever gets every kind needs no draw.</summary>
    static IEnumerable<int> DrawDifferentKinds(int count)
    {
        if (count == SocialAccount.Kinds.Count)
            return Enumerable.Range(0, count);

        HashSet<int> kinds = [];
        while (kinds.Count < count)
            kinds = [.. Enumerable.Range(0, count).Select(_ => DrawKind())];

        return kinds;
    }
}
