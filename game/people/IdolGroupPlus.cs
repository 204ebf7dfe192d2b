namespace Lumora;

/// <summary>The card that sells room for one more group.</summary>
public partial class IdolGroupPlus : Component
{
    public void PlusGroup_Btn()
    {
        audio_controll.btn_1();
        Store.Set("Group_N_limit", ++manage_company.Group_N_limit);
    }
}
