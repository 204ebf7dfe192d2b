namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Festival_S
{
    public static long profit_N_Festival_S => Jobs.SmallFestival.Pay;
}

public partial class WApp
{
    public static long profit_N_wapp => Jobs.LiveStream.Pay;
}

public partial class Fan_meeting
{
    public static long profit_N_Fan_meeting => Jobs.FanMeeting.Pay;
}

public partial class Autograph_session
{
    public static long profit_N_Autofragh_seccion => Jobs.Autographs.Pay;
}

public partial class FcountDown
{
    public static long profit_N_FcountDown => Jobs.Countdown.Pay;
}

public partial class visible_radio
{
    public static long profit_N_visible_radio => Jobs.FilmedRadio.Pay;
}

public partial class Festival_M
{
    public static long profit_N_Festival_M => Jobs.CityFestival.Pay;
}

public partial class first_pitch
{
    public static long profit_N_first_pitch => Jobs.FirstPitch.Pay;
}

public partial class Radio
{
    public static long profit_N_Radio => Jobs.RadioShow.Pay;
}

public partial class Knowing_sis
{
    public static long profit_N_Knowing_sis => Jobs.TalkShow.Pay;
}

public partial class Beverage_CF
{
    public static long profit_N_Beverage_CF => Jobs.DrinkAd.Pay;
}

public partial class Drama_shooting
{
    public static long profit_N_Drama_shooting => Jobs.Drama.Pay;
}

public partial class Audiostar
{
    public static long profit_N_Audiostar => Jobs.Audition.Pay;
}

public partial class Cinematography
{
    public static long profit_N_Cinematography => Jobs.Film.Pay;
}

public partial class Festival_L
{
    public static long profit_N_Festival_L => Jobs.GrandFestival.Pay;
}

public partial class Mobile_CF
{
    public static long profit_N_Mobile_CF => Jobs.PhoneAd.Pay;
}

public partial class Running_w
{
    public static long profit_N_Running_w => Jobs.RunningShow.Pay;
}

public partial class University_F
{
    public static long profit_N_University_F => Jobs.AutumnCampus.Pay;
}

public partial class University_S
{
    public static long profit_N_University_S => Jobs.SpringCampus.Pay;
}
