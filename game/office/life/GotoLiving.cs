namespace Lumora;

/// <summary>A cat comes flying to the office under a drone, and waits three minutes with its invitation.</summary>
public class GotoLiving : Component
{
    const int WaitMinutes = 3;
    const int SecondsOfAMinute = 60;
    const float LeaveSeconds = 7;

    /// <summary>What the manager's notice is about: 0 the week, 1 the cat, 2 the golden bird, 3 the tutorial.</summary>
    public static int gift_int;

    Node Time_t,
        button;

    /// <summary>The time that is left. A full minute counts as sixty seconds, so the last one has no minutes.</summary>
    public int min = WaitMinutes - 1;
    public int sec = SecondsOfAMinute;

    int SecondsLeft => min * SecondsOfAMinute + sec;

    static string Flight => $"GotoLiving_{Studio.Stage}_1";

    protected override void Created()
    {
        Node.At = BuildingPlan.Now.Cat;
        Node.ToBack();
        Fly(Flight);
        SetTime();
        Every(1, SetTime);
    }

    /// <summary>A building that grows has stopped its animation.</summary>
    void Fly(string flight)
    {
        Node.Animation = "Animation/GotoLiving";
        Node.PlayState(flight);
    }

    public void SetTime()
    {
        sec--;
        if (sec == 0 && min > 0)
        {
            min--;
            sec = SecondsOfAMinute;
        }

        Time_t.Text = ClockText.Minutes(SecondsLeft);
        if (SecondsLeft <= 0)
            Destroy();
    }

    /// <summary>Nobody came, and it flies away.</summary>
    public void Destroy()
    {
        Cancel(SetTime);
        button.Active = false;
        Time_t.Active = false;
        Fly(Flight + "_Finish");
        After(LeaveSeconds, Node.Remove);
    }

    public void Btn()
    {
        audio_controll.cat();
        if (Tutorial_controll.Runs || Scene.Find("SCHEDULE(Clone)") != null)
            return;

        gift_int = (int)sche_notifi_controll.Matter.Cat;
        Main_controll.Open("Prefab/SCHE_NOTIFI");
    }
}
