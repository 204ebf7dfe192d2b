using Runner = Lumora.schedule_controll_2;

namespace Lumora;

/// <summary>Every job there is. The ids are stored.</summary>
// csharpier-ignore
public static class Jobs
{
    // For the whole group.
    public static readonly Job SmallFestival =
            new(1, "Festival_S", "309", "icon_121_8", "Festival_S", Runner.pre_festival_s)
            {
                Level = 2,
                PaysWell = true,
            },
        LiveStream = new(2, "WApp", "308", "icon_121_12", "WApp", Runner.pre_WApp) { Level = 2 },
        FanMeeting = new(3, "Fan_meeting", "307", "icon_121_6", "Fan_meeting", Runner.pre_fan_meeting) { Level = 2 },
        Autographs =
            new(4, "Autograph_session", "306", "icon_121_10", "Autograph_session", Runner.pre_Autograph_session)
            {
                Level = 2,
                PaysWell = true,
            },
        Countdown = new(5, "FcountDwon", "297", "icon_121_2", "FcountDwon", Runner.pre_F_count_down) { Level = 2 },
        FilmedRadio =
            new(6, "visible_radio", "296", "icon_121", "visible_radio", Runner.pre_visible_radio) { Level = 2 },
        CityFestival =
            new(7, "Festival_M", "310", "icon_121_8", "Festival_M", Runner.pre_festival_m)
            {
                Level = 2,
                PaysWell = true,
            },
        FirstPitch =
            new(8, "first_pitch ", "301", "icon_121_9", "first_pitch", Runner.pre_first_pitch)
            {
                Level = 2,
                PaysWell = true,
            },
        RadioShow = new(9, "Radio", "295", "icon_121_1", "Radio", Runner.pre_radio) { Level = 2 },
        TalkShow =
            new(10, "Knowing_sis", "298", "icon_121_3", "Knowing_sis", Runner.pre_konwing_sis)
            {
                Level = 3,
                Costume = StageCostume.TalkSuit,
            },
        DrinkAd =
            new(11, "Beverage_CF", "302", "icon_121_5", "Beverage_CF", Runner.ShootDrinkAd)
            {
                Level = 3,
                PaysWell = true,
            },
        Drama =
            new(12, "Drama_shooting", "304", "icon_121_4", "Drama_shooting", Runner.pre_drama_shooting)
            {
                Level = 3,
                PaysWell = true,
            },
        Audition = new(13, "Audiostar", "299", "icon_121_3", "Audiostar", Runner.pre_audio_star) { Level = 3 },
        Film =
            new(14, "Cinematography", "305", "icon_121_7", "Cinematography", Runner.pre_Cinematography)
            {
                Level = 3,
                PaysWell = true,
            },
        GrandFestival =
            new(15, "Festival_L", "311", "icon_121_8", "Festival_L", Runner.pre_festival_l)
            {
                Level = 4,
                PaysWell = true,
            },
        PhoneAd =
            new(16, "Mobile_phone CF", "303", "icon_121_4", "Mobile_phone_CF", Runner.pre_photo_shoot)
            {
                Level = 4,
                PaysWell = true,
            },
        RunningShow =
            new(17, "Running_woman", "300", "icon_121_3", "Running_woman", Runner.pre_runinng_w)
            {
                Level = 4,
                Costume = StageCostume.TrackSuit,
            },
        AutumnCampus =
            new(18, "University_f_F", "313", "icon_121_8", "University_f_F", Runner.pre_university_f_s_f)
            {
                Level = 4,
                PaysWell = true,
            },
        SpringCampus =
            new(19, "University_f_S", "312", "icon_121_8", "University_f_S", Runner.pre_university_f_s_f)
            {
                Level = 4,
                PaysWell = true,
            };

    // For one member alone.
    public static readonly Job SoloLiveStream =
            Alone(20, LiveStream, GroupKeys.SoloLiveBroadcast) with
            {
                WinsFans = true,
            },
        SoloFanMeeting = Alone(21, FanMeeting, GroupKeys.SoloFanMeeting) with { PaysWell = true, WinsFans = true },
        SoloAutographs = Alone(22, Autographs, GroupKeys.SoloAutograph) with { PaysWell = true, WinsFans = true },
        SoloCountdown =
            Alone(23, Countdown, GroupKeys.SoloCountdown) with
            {
                WinsFans = true,
                Open = Runner.pre_F_count_down_MC_s,
                TitleEnd = "316",
            },
        SoloFilmedRadio = Alone(24, FilmedRadio, GroupKeys.SoloVisibleRadio) with { WinsFans = true },
        SoloFirstPitch =
            Alone(25, FirstPitch, GroupKeys.SoloFirstPitch) with
            {
                PaysWell = true,
                Open = Runner.pre_first_pitch_s,
            },
        SoloRadioShow = Alone(26, RadioShow, GroupKeys.SoloRadio),
        SoloTalkShow = Alone(27, TalkShow, GroupKeys.SoloTalkShow),
        SoloDrinkAd = Alone(28, DrinkAd, GroupKeys.SoloBeverage) with { PaysWell = true },
        SoloDrama = Alone(29, Drama, GroupKeys.SoloDrama) with { PaysWell = true },
        SoloAudition = Alone(30, Audition, GroupKeys.SoloAudition),
        SoloFilm = Alone(31, Film, GroupKeys.SoloFilm) with { PaysWell = true },
        SoloPhoneAd = Alone(32, PhoneAd, GroupKeys.SoloMobilePhone) with { PaysWell = true },
        SoloRunningShow = Alone(33, RunningShow, GroupKeys.SoloRunningShow),
        AwardHost =
            new(34, "AwardCeremonyMC_s", "315", "icon_121_13", "AwardCeremonyMC_s", Runner.pre_award) { IsSolo = true };

    /// <summary>In the order of their ids.</summary>
    public static readonly IReadOnlyList<Job> All =
    [
        SmallFestival,
        LiveStream,
        FanMeeting,
        Autographs,
        Countdown,
        FilmedRadio,
        CityFestival,
        FirstPitch,
        RadioShow,
        TalkShow,
        DrinkAd,
        Drama,
        Audition,
        Film,
        GrandFestival,
        PhoneAd,
        RunningShow,
        AutumnCampus,
        SpringCampus,
        SoloLiveStream,
        SoloFanMeeting,
        SoloAutographs,
        SoloCountdown,
        SoloFilmedRadio,
        SoloFirstPitch,
        SoloRadioShow,
        SoloTalkShow,
        SoloDrinkAd,
        SoloDrama,
        SoloAudition,
        SoloFilm,
        SoloPhoneAd,
        SoloRunningShow,
        AwardHost,
    ];

    /// <summary>The solo form of a group's job: the same name, pictures and scene.</summary>
    static Job Alone(int id, Job together, GroupKey<int> performer) =>
        new(id, together.Card.TrimEnd() + "_s", together.Title, together.Icon, together.Picture, together.Open)
        {
            IsSolo = true,
            Performer = performer,
            Costume = together.Costume,
        };
}
