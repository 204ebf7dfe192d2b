namespace Lumora;

/// <summary>Lessons in the training rooms.</summary>
public partial class training_controll : Component
{
    /// <summary>Seconds of a lesson, already shortened by the speed factor.</summary>
    public static float PracTrain_time, RecoTrain_time, VeraTrain_time, ActTrain_time, WriteTrain_time, CompTrain_time;
    /// <summary>What a lesson gives, times this.</summary>
    public static float Prac_T_pt = 1, Reco_T_pt = 1, Vera_T_pt = 1, Act_T_pt = 1, Write_T_pt = 1, Comp_T_pt = 1;
    /// <summary>Gains that a label still has to show.</summary>
    public static long Plus_Prac_T_pt, Plus_Reco_T_pt, Plus_Vera_T_pt, Plus_Act_T_pt, Plus_Write_T_pt, Plus_Comp_T_pt;

    /// <summary>Lets the picked idol go, once the tutorial is over.</summary>
    public static void HP_Btn_dontselect() { if (Tutorial_controll.Tutorial_N != 0) Main_controll.Deselect(); }
}
