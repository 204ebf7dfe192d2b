namespace Lumora;

/// <summary>What the idol's social accounts do, under a name for each of them.</summary>
public partial class Select_IdolInOffice
{
    public void SNS() => SideIncome.Clocks?.PostAtOnce();

    public void Insta_Passion() => Post(SocialAccount.Insta);

    public void Face_Fan() => Post(SocialAccount.Face);

    public void Twi_Concept() => Post(SocialAccount.Twi);

    public void You_Gem() => Post(SocialAccount.You);

    void Post(int kind) => SideIncome.Post(Who.Account(kind));

    /// <summary>The sign of the account that caught on last rises over the idol.</summary>
    public void SetSNSUp() => Templates.Place("Prefab/PlusSNS", Node).Name = "SNS/" + SNS_notice.SNS_N;
}
