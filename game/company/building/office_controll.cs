using System.Numerics;

namespace Lumora;

/// <summary>The office building on the main screen. It is made once, and then only hidden and shown.</summary>
public partial class office_controll : Component
{
    Node backgroundImg;
    Node Scroll;
    Node scroll_list;

    /// <summary>The stage for which rooms and idols have been placed.</summary>
    int _drawnStage = Office_N;

    /// <summary>It has grown behind the shop, and is celebrated when that closes.</summary>
    bool _isUnseen;

    /// <summary>The building, wherever the player is.</summary>
    public static office_controll? Building => Main_controll.OFFICE_OBj?.Get<office_controll>();

    /// <summary>The building while the player looks at it.</summary>
    public static office_controll? OnView => Main_controll.OFFICE_OBj is { Shown: true } ? Building : null;

    protected override void FirstFrame()
    {
        if (Tutorial_controll.Runs)
            BeginWithFirstLooks();

        CheckOfficeLevel();
        office_scroll_check();
        Log.Write(nameof(office_controll), "Office_N" + Office_N);
    }

    static void BeginWithFirstLooks()
    {
        foreach (var studio in Studio.All)
            studio.Look = 1;

        Ven_N = 1;
    }

    /// <summary>What was bought while the player was elsewhere is there on the return, whichever way it goes.</summary>
    protected override void Shown()
    {
        if (_rooms.Count == 0)
            return;

        Ladder.Climb();
        if (_drawnStage != Office_N)
            Rebuild();

        SetNewOfficeRooms();
        SetVen();
        set_tree();
        date_controll.ShowWeather();
    }

    // ---------------------------------------------------------------- growing

    /// <summary>At the start, and whenever the company's level or the trees have changed.</summary>
    public void CheckOfficeLevel()
    {
        Ladder.Climb();
        Rebuild();
    }

    /// <summary>On the way back from elsewhere; a building that has not grown stays as it is.</summary>
    public void CheckOfficeLevel_From_Movenotifi()
    {
        SetTraineeStop();
        if (Ladder.Climb() > 0)
            Rebuild();
    }

    /// <summary>Everything is drawn anew. Those who were in a smaller building move over.</summary>
    public void Rebuild()
    {
        var hasGrown = _drawnStage != Office_N;

        SetTraineeStop();
        DestroyOffice();
        SetBackground();
        set_tree();
        if (hasGrown)
            MoveIn();
    }

    void MoveIn()
    {
        Node.Get<setIdolsinOffice>()!.Refill();
        Settle("GotoLiving(Clone)", BuildingPlan.Now.Cat);
        Settle("LuckyBox(Clone)", BuildingPlan.Now.Bird);
        office_scroll_check();

        _isUnseen = true;
        if (Scene.Get<shop_controll>() == null)
            SetNewOfficeRooms();
    }

    void Settle(string visitor, Vector2 place)
    {
        if (Node.Find(visitor) is not { } guest)
            return;

        guest.Animation = null;
        guest.At = place;
    }

    /// <summary>Breaks off all lessons and their sound.</summary>
    public static void SetTraineeStop()
    {
        training_controll.QuitLessons();
        audio_controll.Effect_Sound.Clip = null;
    }
}
