namespace Lumora;

/// <summary>Who comes by: the golden bird with its box, and the cat that invites to the dorm.</summary>
public partial class Main_controll
{
    setIdolsinOffice? _setIdolsinOffice;

    public void Random_LuckyBox()
    {
        var t = Draw.Float(60, 300);
        Every(t, InvokeSetLuckyBox);
    }

    public void Random_SetGotoLiving()
    {
        var t = Draw.Float(100, 300);
        Every(t, InvokeSetGotoLiving);
    }

    public void CanelInvokeSetGotoLiving() => Cancel(InvokeSetGotoLiving);

    public void InvokeSetLuckyBox()
    {
        if (Scene.Find("LuckyBox(Clone)") == null)
            SetLuckyBox();
    }

    public void InvokeSetGotoLiving()
    {
        if (Scene.Find("GotoLiving(Clone)") == null)
            SetGotoLiving();
    }

    public void SetLuckyBox() => Visit("Prefab/LuckyBox");

    public void SetGotoLiving() => Visit("Prefab/GotoLiving");

    static void Visit(string path)
    {
        if (Exists(path) && Scene.Find("LuckyBox_parent") is { } place)
            Templates.Place(path, place);
    }

    /// <summary>Another group is the current one: the room that is shown gets its idols.</summary>
    public void SelectGroup_Btn()
    {
        if (OFFICE_OBj is { Shown: true } office)
            _setIdolsinOffice = office.Get<setIdolsinOffice>();
        else
            _setIdolsinOffice =
                Scene.Find<setIdolsinOffice>("CAFETERIA(Clone)")
                ?? Scene.Find<setIdolsinOffice>("IDOLHOME(Clone)")
                ?? _setIdolsinOffice;
        IdolGroup.ChangedNowGroup = true;
        _setIdolsinOffice?.Manage_GetArray();
    }
}
