namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class WApp_s
{
    public static long profit_N_wapp_s => Jobs.SoloLiveStream.Pay;
}

public partial class Fan_meeting_s
{
    public static long profit_N_Fan_meeting_s => Jobs.SoloFanMeeting.Pay;
}

public partial class Autograph_session_s
{
    public static long profit_N_Autograph_session_s => Jobs.SoloAutographs.Pay;
}

public partial class FcountDwon_s
{
    public static long profit_N_FcountDwon_s => Jobs.SoloCountdown.Pay;
}

public partial class visible_radio_s
{
    public static long profit_N_visible_radio_s => Jobs.SoloFilmedRadio.Pay;
}

public partial class first_pitch_s
{
    public static long profit_N_first_pitch_s => Jobs.SoloFirstPitch.Pay;
}

public partial class Radio_s
{
    public static long profit_N_Radio_s => Jobs.SoloRadioShow.Pay;
}

public partial class Knowing_sis_s
{
    public static long profit_N_Knowing_sis_s => Jobs.SoloTalkShow.Pay;
}

public partial class Beverage_CF_s
{
    public static long profit_N_Beverage_CF_s => Jobs.SoloDrinkAd.Pay;
}

public partial class Drama_shooting_s
{
    public static long profit_N_Drama_shooting_s => Jobs.SoloDrama.Pay;
}

public partial class Audiostar_s
{
    public static long profit_N_Audiostar_s => Jobs.SoloAudition.Pay;
}

public partial class Cinematography_s
{
    public static long profit_N_Cinematography_s => Jobs.SoloFilm.Pay;
}

public partial class Mobile_phone_CF_s
{
    public static long profit_N_Mobile_phone_CF_s => Jobs.SoloPhoneAd.Pay;
}

public partial class Running_woman_s
{
    public static long profit_N_Running_woman_s => Jobs.SoloRunningShow.Pay;
}

public partial class AwardCeremonyMC_s
{
    public static long profit_N_AwardCeremonyMC_s => Jobs.AwardHost.Pay;
}
