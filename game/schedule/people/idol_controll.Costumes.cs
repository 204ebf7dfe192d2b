namespace Lumora;

/// <summary>What some shows make their guests wear.</summary>
public partial class idol_controll
{
    const string BareHead = "Character/Transperant";

    /// <summary>What fans hand over the table: the first headpiece of each style.</summary>
    static readonly string[] s_headpieces = ["Sh_co_1", "Sh_ct_1", "Sh_p_1", "Sh_s_1"];

    /// <summary>Only on the stage of a week's show; elsewhere the figure keeps its own clothes.</summary>
    void DressForWeek()
    {
        if (Node.Above<PerformanceScene>() is not { Settings: var show })
            return;

        if (show.Costume?.For(GroupGender) is { } costume)
        {
            Clo.Sprite = costume + "_a";
            Leg1.Sprite = costume + "_d";
            Leg2.Sprite = costume + "_d";
        }

        var isBareHeaded = SpHair.Sprite == BareHead && !SpHair.Animated;
        if (show.HasQueue && isBareHeaded && Dice.Int(0, 2) == 1)
            SpHair.Sprite = $"Character/Idols/Sp_Hair/{s_headpieces[Dice.Int(0, s_headpieces.Length)]}_b";
    }
}
