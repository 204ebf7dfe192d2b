namespace Lumora;

/// <summary>Lessons in the training rooms.</summary>
public partial class training_controll : Component
{
    /// <summary>Seconds of a lesson, already shortened by the speed factor.</summary>
    public static float PracTrain_time,
        RecoTrain_time,
        VeraTrain_time,
        ActTrain_time,
        WriteTrain_time,
        CompTrain_time;

    /// <summary>Gains that a label still has to show.</summary>
    public static long Plus_Prac_T_pt,
        Plus_Reco_T_pt,
        Plus_Vera_T_pt,
        Plus_Act_T_pt,
        Plus_Write_T_pt,
        Plus_Comp_T_pt;

    /// <summary>Breaks off every lesson that runs: nothing is learned, and no strength is lost.</summary>
    public static void QuitLessons()
    {
        if (Main_controll.OFFICE_OBj?.Get<training_controll>() is not { } rooms)
            return; // they go on while the player is elsewhere
        if (Train_Btn.Prac_Btn_b)
            rooms.ForceQuit_Prac();
        if (Train_Btn.Reco_Btn_b)
            rooms.ForceQuit_Reco();
        if (Train_Btn.Vera_Btn_b)
            rooms.ForceQuit_Vera();
        if (Train_Btn.Act_Btn_b)
            rooms.ForceQuit_Act();
        if (Train_Btn.Write_Btn_b)
            rooms.ForceQuit_Lyric();
        if (Train_Btn.Comp_Btn_b)
            rooms.ForceQuit_Comp();
    }

    public void ForceQuit_Prac() => Train_Btn.Prac_Btn_b = false;

    public void ForceQuit_Reco() => Train_Btn.Reco_Btn_b = false;

    public void ForceQuit_Vera() => Train_Btn.Vera_Btn_b = false;

    public void ForceQuit_Act() => Train_Btn.Act_Btn_b = false;

    public void ForceQuit_Lyric() => Train_Btn.Write_Btn_b = false;

    public void ForceQuit_Comp() => Train_Btn.Comp_Btn_b = false;

    /// <summary>Lets the picked idol go, once the tutorial is over.</summary>
    public static void HP_Btn_dontselect()
    {
        if (!Tutorial_controll.Runs)
            Main_controll.Deselect();
    }
}
