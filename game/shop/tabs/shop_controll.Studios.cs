using System.Numerics;

namespace Lumora;

/// <summary>The page of the lobby and the six studios, whose levels make the building grow.</summary>
public partial class shop_controll
{
    const long StudioPrice = 500_000;

    static readonly Vector2 s_arrowAtVocalStudio = new(602, 28);
    static readonly Vector2 s_arrowAtDanceStudio = new(602, -506);

    ShopRow[] _studioRows = [];
    Node[] _studioLocks = [];

    /// <summary>Each holds the pictures of its room.</summary>
    Node[] _studioViews = [];

    /// <summary>The tutorial has seen the first and the second of its three rooms.</summary>
    bool Tutorial_lobby;
    bool Tutorial_vocal;

    public static IEnumerable<Studio> StudiosOnPage => s_teachers.Prepend(Studio.Lobby);

    static long PriceOfStudio(Studio studio) => RisingPrice(StudioPrice, studio, studio.EffectiveLevel);

    static int SlotOf(Studio studio) => Array.IndexOf(s_teachers, studio) + 1;

    // ---------------------------------------------------------------- showing

    /// <summary>Shows the page, and lets lessons and recovery follow the levels.</summary>
    public void real_property_controll()
    {
        Ladder.ApplyLevels();
        ShowStudios();
    }

    void ShowStudios()
    {
        Start_SetLock();
        foreach (var studio in StudiosOnPage)
            ShowStudio(studio);

        Node.Get<shop_text>()!.RealProperty_Up_Btn();
    }

    public void Start_SetLock()
    {
        foreach (var studio in StudiosOnPage)
            _studioLocks[SlotOf(studio)]?.Active = !studio.IsUnlocked;
    }

    void ShowStudio(Studio studio)
    {
        var percentPerLevel = studio == Studio.Lobby ? Ladder.RecoveryPerLobbyLevel : 1;
        var effect = percentPerLevel * studio.EffectiveLevel;
        var offer = new ShopRow.Offer(
            studio.Level,
            $"+{effect:0.#}%",
            $"+{effect + percentPerLevel:0.#}%",
            PriceOfStudio(studio),
            studio.IsAtTop
        );

        _studioRows[SlotOf(studio)].Show(offer with { IsFull = studio.IsFull });
        RoomLook.Of(studio).PaintCentred(_studioViews[SlotOf(studio)]);
    }

    // ---------------------------------------------------------------- buying

    public void btn_officeR_upgade()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.Studios))
            return;

        Tutorial_lobby = true;
        Tutorial_controll.PointAt(s_arrowAtVocalStudio);

        // The idols learn how fast they recover when they come in.
        if (Upgrade(Studio.Lobby) && !Tutorial_controll.Runs)
            setIdolsinOffice.OnView?.Refill();
    }

    public void btn_voclR_upgade()
    {
        audio_controll.btn_1();
        if (!AllowsAfter(GuideStep.Studios, Tutorial_lobby))
            return;

        Tutorial_vocal = true;
        Tutorial_controll.PointAt(s_arrowAtDanceStudio);
        Upgrade(Studio.Vocal);
    }

    public void btn_danceR_upgade()
    {
        audio_controll.btn_1();
        if (!AllowsAfter(GuideStep.Studios, Tutorial_vocal))
            return;

        Tutorial_controll.Advance();
        Upgrade(Studio.Dance);
    }

    public void btn_enterR_upgade() => ClickAndUpgrade(Studio.Variety);

    public void btn_actingR_upgade() => ClickAndUpgrade(Studio.Acting);

    public void btn_lyrR_upgade() => ClickAndUpgrade(Studio.Lyrics);

    public void btn_comR_upgade() => ClickAndUpgrade(Studio.Composing);

    void ClickAndUpgrade(Studio studio)
    {
        audio_controll.btn_1();
        Upgrade(studio);
    }

    /// <summary>False when the building is too small for another level, or the money too little.</summary>
    bool Upgrade(Studio studio)
    {
        if (studio.IsFull)
        {
            Main_controll.notifi_12();
            return false;
        }

        if (!TakeMoney(PriceOfStudio(studio)))
            return false;

        studio.Raise();
        CheckOfficeLevel();
        Ladder.ApplyLevels();
        OfficeUpgrade_b = true;
        MarkUpgraded(studio, waits: true);
        Bought(_studioRows[SlotOf(studio)]);
        return true;
    }

    /// <summary>Lets the building grow as far as it can, and tells of each stage.</summary>
    public static void CheckOfficeLevel()
    {
        var steps = Ladder.Climb();
        if (steps > 0)
            HouseUpgade();

        for (var i = 0; i < steps; i++)
            LvUpNotification();
    }

    /// <summary>A hidden office catches up when it is shown again.</summary>
    public static void HouseUpgade() => office_controll.OnView?.Rebuild();

    public static void LvUpNotification() => notification_controll.Show(Notice.UpgradeComplete);
}
