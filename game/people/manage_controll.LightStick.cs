namespace Lumora;

/// <summary>The light stick of the current group, and the window in which it is chosen.</summary>
public partial class manage_controll
{
    Node LightStick_Img,
        LightStick_none,
        art_light_img,
        art_stick_img,
        art_deco_img;
    Node SelectLightStickObj,
        Lightstick_Exit_Btn;

    /// <summary>The finished one that the group has, "2_5" by design and colour, or "".</summary>
    string LightStick_ID = "";

    /// <summary>The design that the player has put together from parts, or else a finished one.</summary>
    public void SetLightStickImg()
    {
        var group = IdolGroup.NowGroup_N;
        var own = manage_light_stick.art_light_stick_on = Store.Int("art_light_stick_on" + group);
        LightStick_ID = Store.Text("ResultStick_ID_" + group);
        foreach (
            var (part, image) in new[]
            {
                ("art_light/", art_light_img),
                ("art_stick/", art_stick_img),
                ("art_deco/", art_deco_img),
            }
        )
        {
            image.Active = own != 0;
            if (own != 0)
                image.Sprite = "Light_Stick/" + Store.Text(part + group).Split('/')[0];
        }
        LightStick_none.Active = own == 0 && LightStick_ID == "";
        LightStick_Img.Alpha = own == 0 && LightStick_ID != "" ? 1 : 0;
        if (LightStick_Img.Alpha > 0)
            LightStick_Img.Sprite = "Light_Stick/lightstick_" + LightStick_ID;
    }

    public void LightStickBtn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs && !Tutorial_controll.AtStep(17))
            return;
        foreach (var own in SelectLightStickObj.Below<manage_light_stick>())
            own.Start();
        Lightstick_Exit_Btn.Active = !NewGroup;
        SelectLightStickObj.Active = true;
        Panels.Enter(SelectLightStickObj, NewGroup ? null : ExitLightSelect, true, NewGroup ? nameof(NewGroup) : null);
        if (!Tutorial_controll.Runs)
            return;
        if (TUTORIAL.TUTO_OBJ is { } guide)
            guide.At = new(0, -1362);
        Point(510, 377);
        Scene.Find("TUTO_editBtn(Clone)")?.Remove();
        Dim(SelectLightStickObj);
    }

    /// <summary>The choice has been stored: a new group is complete now.</summary>
    public void OKBtn_LightStick()
    {
        audio_controll.btn_1();
        NewGroup = false;
        CloseLightStick();
    }

    public void ExitLightSelect()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            CloseLightStick();
    }

    void CloseLightStick()
    {
        SelectLightStickObj.Active = false;
        Panels.Leave(SelectLightStickObj);
    }
}
