namespace Lumora;

/// <summary>Who comes by: the golden bird with its box, and the cat that invites to the dorm.</summary>
public partial class Main_controll
{
    /// <summary>Seconds between two visits, drawn once at the start.</summary>
    const float BirdSoonest = 60;
    const float CatSoonest = 100;
    const float VisitLatest = 300;

    public void Random_LuckyBox() => Every(Dice.Float(BirdSoonest, VisitLatest), InvokeSetLuckyBox);

    public void Random_SetGotoLiving() => Every(Dice.Float(CatSoonest, VisitLatest), InvokeSetGotoLiving);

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
        if (Scene.Find("LuckyBox_parent") is { } place)
            Templates.Place(path, place);
    }

    /// <summary>Disbands the current group from the manage panel.</summary>
    public static void Expulsion() => Disbanding.Run(Scene.Find<manage_Trainee>("MANAGE(Clone)"));

    /// <summary>Another group is the current one: the room that is shown gets its idols.</summary>
    public void SelectGroup_Btn()
    {
        IdolGroup.ChangedNowGroup = true;
        setIdolsinOffice.OnView?.Manage_GetArray();
    }
}
