using System.Numerics;

namespace Lumora;

/// <summary>The light stick of the current group, and the window in which it is chosen.</summary>
public partial class manage_controll
{
    static readonly Vector2 s_guideUnderSticks = new(0, -1362);

    Node LightStick_Img,
        LightStick_none,
        art_light_img,
        art_stick_img,
        art_deco_img;
    Node SelectLightStickObj,
        Lightstick_Exit_Btn;

    /// <summary>The finished one that the group has, "2_5" by design and colour, or "".</summary>
    static string LightStick_ID => Group.Current[GroupKeys.LightStick];

    /// <summary>The design that the player has put together from parts, or else a finished one.</summary>
    public void SetLightStickImg()
    {
        var isOwn = manage_light_stick.art_light_stick_on != 0;
        ShowOwnPart(art_light_img, GroupKeys.OwnStickLight, isOwn);
        ShowOwnPart(art_stick_img, GroupKeys.OwnStickHandle, isOwn);
        ShowOwnPart(art_deco_img, GroupKeys.OwnStickDeco, isOwn);

        var isFinished = !isOwn && LightStick_ID != "";
        LightStick_none.Active = !isOwn && !isFinished;
        LightStick_Img.Alpha = isFinished ? 1 : 0;
        if (isFinished)
            LightStick_Img.Sprite = "Light_Stick/lightstick_" + LightStick_ID;
    }

    static void ShowOwnPart(Node image, GroupKey<string> part, bool isShown)
    {
        image.Active = isShown;
        if (isShown)
            image.Sprite = "Light_Stick/" + manage_light_stick.StoredPicture(part);
    }

    public void LightStickBtn()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.LightStick))
            return;

        foreach (var own in SelectLightStickObj.Below<manage_light_stick>())
            own.Start();

        OpenWindow(SelectLightStickObj, Lightstick_Exit_Btn, ExitLightSelect);
        if (!Tutorial_controll.Runs)
            return;

        if (TUTORIAL.TUTO_OBJ is { } guide)
            guide.At = s_guideUnderSticks;

        GuideInto(SelectLightStickObj, arrowX: 510, arrowY: 377);
    }

    /// <summary>The choice has been stored: a new group is complete now.</summary>
    public void OKBtn_LightStick()
    {
        audio_controll.btn_1();
        NewGroup = false;
        CloseWindow(SelectLightStickObj);
    }

    public void ExitLightSelect()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            CloseWindow(SelectLightStickObj);
    }
}
