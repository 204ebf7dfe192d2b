using System.Numerics;

namespace Lumora;

/// <summary>The window that leads to the two places where the player is not.</summary>
public partial class Move_notifi : Component
{
    static readonly Vector2[] s_buttonPlaces = [new(-280, -72), new(253, -72)];

    Node OFFICE_Btn;
    Node IDOLHOME_Btn;
    Node CITY_Btn;

    /// <summary>Tells which level opens the home.</summary>
    Node pre_1_img;

    /// <summary>Where the player is: 0 office, 1 dorm, 2 city.</summary>
    public static int NowPLACE
    {
        get => (int)Places.Now;
        set => Places.Now = (Place)value;
    }

    protected override void FirstFrame()
    {
        Panels.Enter(Node, _Exit);
        ShowLocks();
        ShowOtherPlaces();
    }

    void ShowLocks()
    {
        pre_1_img.Active = !Company.MayDecorate;
        IDOLHOME_Btn.CanTap = !pre_1_img.Active;
    }

    void ShowOtherPlaces()
    {
        Node[] buttons = [OFFICE_Btn, IDOLHOME_Btn, CITY_Btn];
        foreach (var (place, button) in buttons.Index())
            button.Active = place != NowPLACE;

        foreach (var (button, at) in buttons.Where(button => button.Active).Zip(s_buttonPlaces))
            button.At = at;
    }

    public void GotoOffice()
    {
        audio_controll.btn_1();
        Places.GoToOffice();
        Node.Remove();
    }

    public void GotoIdolHome()
    {
        audio_controll.btn_1();
        Places.GoHome();
        Node.Remove();
    }

    public void btn_city()
    {
        audio_controll.btn_1();
        Places.GoToCity();
        Node.Remove();
    }

    public void _Exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }

    public static void SetTeacherImage() => Job_offer_controller.SetTeacherImage();
}
