namespace Lumora;

/// <summary>Who says a line of the survival show.</summary>
/// <param name="Head">The picture of the head.</param>
/// <param name="Who">Whose face is under that hair, where the picture does not tell.</param>
public sealed record Voice(string Name, string Head, string? Who = null)
{
    const string TeacherHeads = "Character/Teachers/teachers_hair/";

    /// <summary>The rows of their names.</summary>
    const int HostRow = 754;
    const int FanRow = 186;
    const int FirstJudgeRow = 64;
    const int SecondJudgeRow = 68;
    const int PresenterRow = 65;
    const int GuestJudgeRow = 1812;

    public static Voice Host =>
        new(text_controll.data[HostRow], "Character/Idols/Idol_Hair/mh_s_39_b", "host/survival");

    public static Voice Fan => new(text_controll.data[FanRow], "icon_138");

    /// <summary>The jury: two judges, the presenter between them, and a guest.</summary>
    public static Voice FirstJudge => new(text_controll.data[FirstJudgeRow], TeacherHeads + "reco_th_9");

    public static Voice SecondJudge => new(text_controll.data[SecondJudgeRow], TeacherHeads + "reco_th_7");

    public static Voice Presenter => new(text_controll.data[PresenterRow], TeacherHeads + "reco_th_1");

    public static Voice GuestJudge => new(text_controll.data[GuestJudgeRow], TeacherHeads + "comp_th_0");

    public static Voice Of(Contestant contestant) =>
        new(contestant.ShownName, ShowFigure.HeadOf(contestant), ShowFigure.FaceOf(contestant));
}
