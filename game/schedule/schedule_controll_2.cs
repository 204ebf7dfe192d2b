namespace Lumora;

/// <summary>Runs the weeks of a month.</summary>
public partial class schedule_controll_2 : Component
{
    /// <summary>1 while the running week belongs to one idol alone.</summary>
    public static int solo_check;
}
