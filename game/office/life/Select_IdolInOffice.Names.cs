namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Select_IdolInOffice
{
    public float Me_Idol_HP => Who.HP;
    public float Me_Idol_HPmax => Who.MaxHP;

    public void HPSetting_SPIdol() => HPSetting();

    // ---------------------------------------------------------------- social accounts

    public void SNS() => SideIncome.Clocks?.PostAtOnce();

    public void Insta_Passion() => SideIncome.Post(Who.Account(SocialAccount.Insta));

    public void Face_Fan() => SideIncome.Post(Who.Account(SocialAccount.Face));

    public void Twi_Concept() => SideIncome.Post(Who.Account(SocialAccount.Twi));

    public void You_Gem() => SideIncome.Post(Who.Account(SocialAccount.You));

    /// <summary>The sign of the account that caught on last rises over the idol.</summary>
    public void SetSNSUp() => Templates.Place("Prefab/PlusSNS", Node).Name = "SNS/" + SNS_notice.SNS_N;

    // ---------------------------------------------------------------- furniture and picking

    public void SetPosition_Toilet() => SitAt(Fixture.Toilet[0]);

    public static string Seleced_Idol_name_subs => Stored.Write(Seleced_Idol_name_N);
}
