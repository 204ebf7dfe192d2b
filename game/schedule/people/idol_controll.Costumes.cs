namespace Lumora;

/// <summary>What some shows make their guests wear.</summary>
public partial class idol_controll
{
    const string BareHead = "Character/Transperant";

    /// <summary>What fans hand over the table: the first headpiece of each style.</summary>
    static readonly string[] s_headpieces = ["Sh_co_1", "Sh_ct_1", "Sh_p_1", "Sh_s_1"];

    /// <summary>Other stages show idols too, and a week may be running behind them.</summary>
    bool IsInShow => Node.Above<PerformanceScene>() != null;

    void DressForWeek()
    {
        if (!IsInShow)
            return;

        if (Week.Running?.Job?.Costume?.For(GroupGender) is { } costume)
        {
            Clo.Sprite = costume + "_a";
            Leg1.Sprite = costume + "_d";
            Leg2.Sprite = costume + "_d";
        }

        var isBareHeaded = SpHair.Sprite == BareHead && !SpHair.Animated;
        if (PerformanceScene.Running is { HasQueue: true } && isBareHeaded && Dice.Int(0, 2) == 1)
            SpHair.Sprite = $"Character/Idols/Sp_Hair/{s_headpieces[Dice.Int(0, s_headpieces.Length)]}_b";
    }
}
