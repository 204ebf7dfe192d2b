namespace Lumora;

/// <summary>What a show makes its guests wear: the beginning of the pictures, for groups of men and of women.</summary>
public sealed record StageCostume(string ForMen, string ForWomen)
{
    public static readonly StageCostume TalkSuit = new(
        "Character/Idols/Idol_Clo/mc_p_4",
        "Character/Idols/Idol_Clo/fc_p_11"
    );

    public static readonly StageCostume TrackSuit = new(TrackSuitPicture, TrackSuitPicture);

    const string TrackSuitPicture = "Character/Trains/Train_clo/basic_c";

    /// <summary>In a mixed group everybody draws one of both.</summary>
    public string? For(string groupGender) =>
        groupGender switch
        {
            _ when ForMen == ForWomen => ForMen,
            "m" => ForMen,
            "f" => ForWomen,
            "x" => Dice.Int(0, 2) == 0 ? ForMen : ForWomen,
            _ => null,
        };
}
