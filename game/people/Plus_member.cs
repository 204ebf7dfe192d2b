namespace Lumora;

/// <summary>The card that sells one more place in the group, up to the tenth.</summary>
public partial class Plus_member : Component
{
    Node? Price;

    static string Key => "Memeber_N_limit_" + IdolGroup.NowGroup_N;
    static int Places => Store.Int(Key, 5);
    static int Cost => Places * 100 - 400;

    protected override void FirstFrame()
    {
        if (Price != null)
            Price.Text = $"{Cost}";
    }

    public void BuyOrNot_Plus_Member()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs && Places < 10)
            BuyOrNot_controll.Ask(1, 1, Cost);
    }

    /// <summary>It is paid for.</summary>
    public void BtnClick_Plusmember()
    {
        Store.Set(Key, Places + 1);
        Scene.Find<manage_Group>("MANAGE(Clone)")?.Renew();
    }
}
