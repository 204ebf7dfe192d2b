namespace Lumora;

/// <summary>The card that sells room for one more group.</summary>
public partial class IdolGroupPlus : Component
{
    const int Price = 300;

    Node? Price_t;

    protected override void FirstFrame()
    {
        if (Price_t != null)
            Price_t.Text = $"{manage_company.Group_N_limit * Price:n0}";
    }

    public void BuyOrNowGroupPlus()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs || Agency.Refuses(sale: true))
            return;
        BuyOrNot_controll.Ask(2, 1, manage_company.Group_N_limit * Price);
    }

    /// <summary>It has been paid for.</summary>
    public void PlusGroup_Btn()
    {
        audio_controll.btn_1();
        Store.Set("Group_N_limit", ++manage_company.Group_N_limit);
        if (Scene.Find<manage_company>("MANAGE(Clone)") is { } company)
        {
            company.DeleteGroupPrefabs();
            company.SetGroupsThumnails();
        }
    }
}
