namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class Select_IdolInOffice
{
    public float Me_Idol_HP => Who.HP;
    public float Me_Idol_HPmax => Who.MaxHP;

    public void HPSetting_SPIdol() => HPSetting();

    /// <summary>The sign of the account that caught on last rises over the idol.</summary>
    public void SetSNSUp() => Templates.Place("Prefab/PlusSNS", Node).Name = "SNS/" + SNS_notice.SNS_N;

    public void SetPosition_Toilet() => SitAt(Fixture.Toilet[0]);

    public static string Seleced_Idol_name_subs => Stored.Write(Seleced_Idol_name_N);
}
