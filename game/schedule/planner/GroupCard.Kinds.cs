namespace Lumora;

// The cards for the whole group. They differ only in their job; each tells what it pays in this month.

public sealed class Festival_S() : GroupCard(Jobs.SmallFestival)
{
    public static long profit_N_Festival_S => Jobs.SmallFestival.Pay;
}

public sealed class WApp() : GroupCard(Jobs.LiveStream)
{
    public static long profit_N_wapp => Jobs.LiveStream.Pay;
}

public sealed class Fan_meeting() : GroupCard(Jobs.FanMeeting)
{
    public static long profit_N_Fan_meeting => Jobs.FanMeeting.Pay;
}

public sealed class Autograph_session() : GroupCard(Jobs.Autographs)
{
    public static long profit_N_Autofragh_seccion => Jobs.Autographs.Pay;
}

public sealed class FcountDown() : GroupCard(Jobs.Countdown)
{
    public static long profit_N_FcountDown => Jobs.Countdown.Pay;
}

public sealed class visible_radio() : GroupCard(Jobs.FilmedRadio)
{
    public static long profit_N_visible_radio => Jobs.FilmedRadio.Pay;
}

public sealed class Festival_M() : GroupCard(Jobs.CityFestival)
{
    public static long profit_N_Festival_M => Jobs.CityFestival.Pay;
}

public sealed class first_pitch() : GroupCard(Jobs.FirstPitch)
{
    public static long profit_N_first_pitch => Jobs.FirstPitch.Pay;
}

public sealed class Radio() : GroupCard(Jobs.RadioShow)
{
    public static long profit_N_Radio => Jobs.RadioShow.Pay;
}

public sealed class Knowing_sis() : GroupCard(Jobs.TalkShow)
{
    public static long profit_N_Knowing_sis => Jobs.TalkShow.Pay;
}

public sealed class Beverage_CF() : GroupCard(Jobs.DrinkAd)
{
    public static long profit_N_Beverage_CF => Jobs.DrinkAd.Pay;
}

public sealed class Drama_shooting() : GroupCard(Jobs.Drama)
{
    public static long profit_N_Drama_shooting => Jobs.Drama.Pay;
}

public sealed class Audiostar() : GroupCard(Jobs.Audition)
{
    public static long profit_N_Audiostar => Jobs.Audition.Pay;
}

public sealed class Cinematography() : GroupCard(Jobs.Film)
{
    public static long profit_N_Cinematography => Jobs.Film.Pay;
}

public sealed class Festival_L() : GroupCard(Jobs.GrandFestival)
{
    public static long profit_N_Festival_L => Jobs.GrandFestival.Pay;
}

public sealed class Mobile_CF() : GroupCard(Jobs.PhoneAd)
{
    public static long profit_N_Mobile_CF => Jobs.PhoneAd.Pay;
}

public sealed class Running_w() : GroupCard(Jobs.RunningShow)
{
    public static long profit_N_Running_w => Jobs.RunningShow.Pay;
}

public sealed class University_F() : GroupCard(Jobs.AutumnCampus)
{
    public static long profit_N_University_F => Jobs.AutumnCampus.Pay;
}

public sealed class University_S() : GroupCard(Jobs.SpringCampus)
{
    public static long profit_N_University_S => Jobs.SpringCampus.Pay;
}
