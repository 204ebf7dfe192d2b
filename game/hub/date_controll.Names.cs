namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class date_controll
{
    public static date_controll? date_Controll_;
}
