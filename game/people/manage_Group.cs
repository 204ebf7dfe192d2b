namespace Lumora;

/// <summary>The page of the current group's members.</summary>
public partial class manage_Group : Component
{
    static readonly string[] s_accounts = ["Insta", "Face", "Twi", "You"];

    /// <summary>Id of the member that is looked at.</summary>
    public static string SelectedIdol = "";

    /// <summary>Ids of the members in their order.</summary>
    public readonly List<string> Idol_Numbers = [];

    static bool Has(string account) => Store.Int($"SNS_have_{account}{SelectedIdol}") == 1;
    static int Level(string account) => Store.Int($"SNS_{account}_Lv{SelectedIdol}", 1);

    /// <summary>Draws an account until it is one of these.</summary>
    static string? Pick(Func<string, bool> fits)
    {
        if (!s_accounts.Any(fits)) return null;
        for (; ; ) if (s_accounts[Draw.Int(0, 4)] is var account && fits(account)) return account;
    }

    /// <summary>Opens one of the social accounts that the member lacks.</summary>
    public void PlusSNS() { if (Pick(a => !Has(a)) is { } account) Store.Set($"SNS_have_{account}{SelectedIdol}", 1); }

    /// <summary>Raises one of the member's accounts, which end at level 10.</summary>
    public void SNS_Random_LvUP() { if (Pick(a => Has(a) && Level(a) < 10) is { } account) Store.Set($"SNS_{account}_Lv{SelectedIdol}", Level(account) + 1); }

    // ---------------------------------------------------------------- what others ask the page for

    /// <summary>Loads the members anew.</summary>
    public void SetArrayLength() { Idol_Numbers.Clear(); Idol_Numbers.AddRange(IdolGroup.Members(IdolGroup.NowGroup_N)); }
    public void SetCharacterBoxes() { }
    public void DeleteCharacterBoxes() { }
    public void SetDataAtFirst() { }
    public void SetData() { }
    public void GetIdolsTitle() { }
    public void SetGroupNameT() { }
    public void SetStageName() { }
    /// <summary>Releases the selected member.</summary>
    public void Expulsion() { }
}
