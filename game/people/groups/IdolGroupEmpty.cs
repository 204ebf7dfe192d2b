namespace Lumora;

/// <summary>The card of a free place for a group.</summary>
public class IdolGroupEmpty : Component
{
    public void MakeGroup_Btn()
    {
        if (Agency.Works)
        {
            notification_controll.Show(Notice.AgencyBusy);
            return;
        }

        audio_controll.btn_1();
        MakeGroup.NewGroup_N = Group.Count;
        Main_controll.open_MakeGroup();
    }
}
