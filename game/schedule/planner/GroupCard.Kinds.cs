namespace Lumora;

// The cards for the whole group. They differ only in their job; each tells what it pays in this month.

public sealed partial class Festival_S() : GroupCard(Jobs.SmallFestival);

public sealed partial class WApp() : GroupCard(Jobs.LiveStream);

public sealed partial class Fan_meeting() : GroupCard(Jobs.FanMeeting);

public sealed partial class Autograph_session() : GroupCard(Jobs.Autographs);

public sealed partial class FcountDown() : GroupCard(Jobs.Countdown);

public sealed partial class visible_radio() : GroupCard(Jobs.FilmedRadio);

public sealed partial class Festival_M() : GroupCard(Jobs.CityFestival);

public sealed partial class first_pitch() : GroupCard(Jobs.FirstPitch);

public sealed partial class Radio() : GroupCard(Jobs.RadioShow);

public sealed partial class Knowing_sis() : GroupCard(Jobs.TalkShow);

public sealed partial class Beverage_CF() : GroupCard(Jobs.DrinkAd);

public sealed partial class Drama_shooting() : GroupCard(Jobs.Drama);

public sealed partial class Audiostar() : GroupCard(Jobs.Audition);

public sealed partial class Cinematography() : GroupCard(Jobs.Film);

public sealed partial class Festival_L() : GroupCard(Jobs.GrandFestival);

public sealed partial class Mobile_CF() : GroupCard(Jobs.PhoneAd);

public sealed partial class Running_w() : GroupCard(Jobs.RunningShow);

public sealed partial class University_F() : GroupCard(Jobs.AutumnCampus);

public sealed partial class University_S() : GroupCard(Jobs.SpringCampus);
