namespace Lumora;

/// <summary>Who says a line of the survival show.</summary>
/// <param name="Head">The picture of the head.</param>
/// <param name="Who">Whose face is under that hair, where the picture does not tell.</param>
public sealed record Voice(string Name, string Head, string? Who = null)
{
    const string TeacherHeads = "Character/Teachers/teachers_hair/";

    public static Voice Host => new(text_controll.data[754], "Character/Idols/Idol_Hair/mh_s_39_b", "host/survival");

    public static Voice Fan => new(text_controll.data[186], "icon_138");

    /// <summary>The jury: two judges, the presenter between them, and a guest.</summary>
    public static Voice FirstJudge => new(text_controll.data[64], TeacherHeads + "reco_th_9");

    public static Voice SecondJudge => new(text_controll.data[68], TeacherHeads + "reco_th_7");

    public static Voice Presenter => new(text_controll.data[65], TeacherHeads + "reco_th_1");

    public static Voice GuestJudge => new(text_controll.data[1812], TeacherHeads + "comp_th_0");

    public static Voice Of(Contestant contestant) =>
        new(contestant.ShownName, ShowFigure.HeadOf(contestant), ShowFigure.FaceOf(contestant));
}
