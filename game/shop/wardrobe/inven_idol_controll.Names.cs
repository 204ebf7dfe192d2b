namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class inven_idol_controll
{
    public int This_Idol_N => Idol.Id;
}
