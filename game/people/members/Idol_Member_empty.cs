namespace Lumora;

/// <summary>A free place in the group: a tap picks trainees for it.</summary>
public class Idol_Member_empty : Component
{
    public void BtnClick()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs && !Agency.Refuses())
            Main_controll.open_trainee_select();
    }
}
