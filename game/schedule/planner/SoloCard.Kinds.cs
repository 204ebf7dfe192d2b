namespace Lumora;

// The cards for one member. They differ only in their job; each tells what it pays in this month.

public sealed partial class WApp_s() : SoloCard(Jobs.SoloLiveStream);

public sealed partial class Fan_meeting_s() : SoloCard(Jobs.SoloFanMeeting);

public sealed partial class Autograph_session_s() : SoloCard(Jobs.SoloAutographs);

public sealed partial class FcountDwon_s() : SoloCard(Jobs.SoloCountdown);

public sealed partial class visible_radio_s() : SoloCard(Jobs.SoloFilmedRadio);

public sealed partial class first_pitch_s() : SoloCard(Jobs.SoloFirstPitch);

public sealed partial class Radio_s() : SoloCard(Jobs.SoloRadioShow);

public sealed partial class Knowing_sis_s() : SoloCard(Jobs.SoloTalkShow);

public sealed partial class Beverage_CF_s() : SoloCard(Jobs.SoloDrinkAd);

public sealed partial class Drama_shooting_s() : SoloCard(Jobs.SoloDrama);

public sealed partial class Audiostar_s() : SoloCard(Jobs.SoloAudition);

public sealed partial class Cinematography_s() : SoloCard(Jobs.SoloFilm);

public sealed partial class Mobile_phone_CF_s() : SoloCard(Jobs.SoloPhoneAd);

public sealed partial class Running_woman_s() : SoloCard(Jobs.SoloRunningShow);

public sealed partial class AwardCeremonyMC_s() : SoloCard(Jobs.AwardHost);
