namespace Lumora;

/// <summary>What some shows make their guests wear.</summary>
public partial class idol_controll
{
    const string BoysTalkSuit = "Character/Idols/Idol_Clo/mc_p_4";
    const string GirlsTalkSuit = "Character/Idols/Idol_Clo/fc_p_11";
    const string TrackSuit = "Character/Trains/Train_clo/basic_c";
    const string BareHead = "Character/Transperant";

    /// <summary>What fans hand over the table: the first headpiece of each style.</summary>
    static readonly string[] s_headpieces = ["Sh_co_1", "Sh_ct_1", "Sh_p_1", "Sh_s_1"];

    /// <summary>The figure belongs to something else than a week of the schedule.</summary>
    static bool IsOffDuty =>
        IsOpen("morvel_contract(Clone)")
        || IsOpen("MAIN")
        || IsOpen("CONCERT(Clone)")
        || IsOpen("ENDING(Clone)")
        || EndingScenes.IsOpen(EndingScenes.InOwnClothes)
        || concert_notifi.concert_chcek_int == concert_notifi.Selling;

    void DressForWeek()
    {
        if (IsOffDuty)
            return;

        if (CostumeFor(Week.Running?.Job) is { } costume)
        {
            Clo.Sprite = costume + "_a";
            Leg1.Sprite = costume + "_d";
            Leg2.Sprite = costume + "_d";
        }

        var isBareHeaded = SpHair.Sprite == BareHead && !SpHair.Animated;
        if (IsOpen("pre_Autograph_session(Clone)") && isBareHeaded && Dice.Int(0, 2) == 1)
            SpHair.Sprite = $"Character/Idols/Sp_Hair/{s_headpieces[Dice.Int(0, s_headpieces.Length)]}_b";
    }

    string? CostumeFor(Job? job)
    {
        if (job == Jobs.RunningShow || job == Jobs.SoloRunningShow)
            return TrackSuit;

        if (job != Jobs.TalkShow && job != Jobs.SoloTalkShow)
            return null;

        return GroupGender switch
        {
            "m" => BoysTalkSuit,
            "f" => GirlsTalkSuit,
            "x" => Dice.Int(0, 2) == 0 ? BoysTalkSuit : GirlsTalkSuit,
            _ => null,
        };
    }
}
