namespace Lumora;

// The cards for one member. They differ only in their job; each tells what it pays in this month.

public sealed class WApp_s() : SoloCard(Jobs.SoloLiveStream)
{
    public static long profit_N_wapp_s => Jobs.SoloLiveStream.Pay;
}

public sealed class Fan_meeting_s() : SoloCard(Jobs.SoloFanMeeting)
{
    public static long profit_N_Fan_meeting_s => Jobs.SoloFanMeeting.Pay;
}

public sealed class Autograph_session_s() : SoloCard(Jobs.SoloAutographs)
{
    public static long profit_N_Autograph_session_s => Jobs.SoloAutographs.Pay;
}

public sealed class FcountDwon_s() : SoloCard(Jobs.SoloCountdown)
{
    public static long profit_N_FcountDwon_s => Jobs.SoloCountdown.Pay;
}

public sealed class visible_radio_s() : SoloCard(Jobs.SoloFilmedRadio)
{
    public static long profit_N_visible_radio_s => Jobs.SoloFilmedRadio.Pay;
}

public sealed class first_pitch_s() : SoloCard(Jobs.SoloFirstPitch)
{
    public static long profit_N_first_pitch_s => Jobs.SoloFirstPitch.Pay;
}

public sealed class Radio_s() : SoloCard(Jobs.SoloRadioShow)
{
    public static long profit_N_Radio_s => Jobs.SoloRadioShow.Pay;
}

public sealed class Knowing_sis_s() : SoloCard(Jobs.SoloTalkShow)
{
    public static long profit_N_Knowing_sis_s => Jobs.SoloTalkShow.Pay;
}

public sealed class Beverage_CF_s() : SoloCard(Jobs.SoloDrinkAd)
{
    public static long profit_N_Beverage_CF_s => Jobs.SoloDrinkAd.Pay;
}

public sealed class Drama_shooting_s() : SoloCard(Jobs.SoloDrama)
{
    public static long profit_N_Drama_shooting_s => Jobs.SoloDrama.Pay;
}

public sealed class Audiostar_s() : SoloCard(Jobs.SoloAudition)
{
    public static long profit_N_Audiostar_s => Jobs.SoloAudition.Pay;
}

public sealed class Cinematography_s() : SoloCard(Jobs.SoloFilm)
{
    public static long profit_N_Cinematography_s => Jobs.SoloFilm.Pay;
}

public sealed class Mobile_phone_CF_s() : SoloCard(Jobs.SoloPhoneAd)
{
    public static long profit_N_Mobile_phone_CF_s => Jobs.SoloPhoneAd.Pay;
}

public sealed class Running_woman_s() : SoloCard(Jobs.SoloRunningShow)
{
    public static long profit_N_Running_woman_s => Jobs.SoloRunningShow.Pay;
}

public sealed class AwardCeremonyMC_s() : SoloCard(Jobs.AwardHost)
{
    public static long profit_N_AwardCeremonyMC_s => Jobs.AwardHost.Pay;
}
