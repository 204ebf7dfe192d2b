namespace Lumora;

/// <summary>The stories that the end of a lesson may bring. All are about Event.EventIdol_Number.</summary>
public partial class Event_controller
{
    static readonly MonthChances.Story s_danceMishap = new(54, Answers: 1, Look: 0);
    static readonly MonthChances.Story s_vocalMishap = new(55, Answers: 1, Look: 0);

    /// <summary>Those of the dance room; the other rooms' follow each.</summary>
    static readonly MonthChances.Story s_million = new(67, Answers: 1, Look: 0);
    static readonly MonthChances.Story s_tenThousand = new(73, Answers: 1, Look: 0);

    /// <summary>The room of the lesson, 0 to 5.</summary>
    public static int Training_N;

    public void EventFromTraining_1() => TellOfRoom(s_tenThousand);

    public void EventFromTraining_100() => TellOfRoom(s_million);

    public void Event_Prac() => TellRarely(s_danceMishap);

    public void Event_Reco() => TellRarely(s_vocalMishap);

    static void TellOfRoom(MonthChances.Story first) => Tell(first with { Number = first.Number + Training_N });
}
