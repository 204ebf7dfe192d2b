namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class set_teacher
{
    /// <summary>So long after its room a teacher comes.</summary>
    const float Delay = .5f;

    public void Instan_Prac_teacher() => Hire(Studio.Dance);

    public void Instan_Reco_teacher() => Hire(Studio.Vocal);

    public void Instan_Vera_teacher() => Hire(Studio.Variety);

    public void Instan_Act_teacher() => Hire(Studio.Acting);

    public void Instan_Write_teacher() => Hire(Studio.Lyrics);

    public void Instan_Comp_teacher() => Hire(Studio.Composing);

    public void Instan_Prac_T_Invoke() => After(Delay, Instan_Prac_teacher);

    public void Instan_Reco_T_Invoke() => After(Delay, Instan_Reco_teacher);

    public void Instan_Vera_T_Invoke() => After(Delay, Instan_Vera_teacher);

    public void Instan_Act_T_Invoke() => After(Delay, Instan_Act_teacher);

    public void Instan_Write_T_Invoke() => After(Delay, Instan_Write_teacher);

    public void Instan_Comp_T_Invoke() => After(Delay, Instan_Comp_teacher);
}
