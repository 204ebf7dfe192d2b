namespace Lumora;

/// <summary>What a fan gives to the player, in a week's scene or at a concert.</summary>
public partial class fan_controll
{
    /// <summary>At a concert the first lots of a hundred bring experience, the last ones a love gem.</summary>
    const int ConcertLots = 100;
    const int LastExperienceLot = 2;
    const int FirstLoveGemLot = 91;

    /// <summary>Where fans are only there to be looked at.</summary>
    static readonly string[] s_quietPlaces =
    [
        "EVENT",
        "EVENT(Clone)",
        "fan_box",
        "DRESSROOM(Clone)",
        .. Enumerable.Range(0, 21).Except([3, 15]).Select(number => $"ending_{number}(Clone)"),
    ];

    void BeginGiving()
    {
        var period = schedule_controll.IsBoosted ? FanFeelings.RollSeconds / 2 : FanFeelings.RollSeconds;
        Every(period, love_get, FanFeelings.FirstRoll);
    }

    public void love_get()
    {
        if (Scene.ShowsAny(s_quietPlaces))
            return;

        if (IsAtConcert)
            GiveAtConcert();
        else if (schedule_controll.paper_destory_int == 1)
            Cancel(love_get);
        else if (!Scene.ShowsAny("pre_award(Clone)", "ENDING(Clone)", "CONCERT(Clone)"))
            FanFeelings.Roll(Node, _ => FanFeelings.AmongFanClub ? Gestures.WaveStick : Gestures.Cheer);
    }

    void GiveAtConcert()
    {
        if (concert_notifi.concert_chcek_int_ending == 1)
            return;

        var gift = Dice.Int(0, ConcertLots) switch
        {
            <= LastExperienceLot => "Prefab/EXP_talk",
            >= FirstLoveGemLot => "Prefab/love_gem_stone",
            _ => null,
        };
        if (gift != null && Scene.Find("BG_panel") != null)
            Pickup.RiseOver(Main_controll.Open(gift, "BG_panel"), Node);
    }
}
