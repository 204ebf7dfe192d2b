namespace Lumora;

/// <summary>The card that sells one more place in the group.</summary>
public partial class Plus_member : Component
{
    public void BtnClick_Plusmember()
    {
        var key = "Memeber_N_limit_" + IdolGroup.NowGroup_N;
        Store.Set(key, Store.Int(key, 5) + 1);
    }
}
