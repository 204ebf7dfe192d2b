namespace Lumora;

public partial class training_controll
{
    // ---------------------------------------------------------------- what a lesson of each room gives, times this

    public static float Prac_T_pt
    {
        get => Store.Float("Prac_T_pt", 1);
        set => Store.Set("Prac_T_pt", value);
    }

    public static float Reco_T_pt
    {
        get => Store.Float("Reco_T_pt", 1);
        set => Store.Set("Reco_T_pt", value);
    }

    public static float Vera_T_pt
    {
        get => Store.Float("Vera_T_pt", 1);
        set => Store.Set("Vera_T_pt", value);
    }

    public static float Act_T_pt
    {
        get => Store.Float("Act_T_pt", 1);
        set => Store.Set("Act_T_pt", value);
    }

    public static float Write_T_pt
    {
        get => Store.Float("Write_T_pt", 1);
        set => Store.Set("Write_T_pt", value);
    }

    public static float Comp_T_pt
    {
        get => Store.Float("Comp_T_pt", 1);
        set => Store.Set("Comp_T_pt", value);
    }
}
