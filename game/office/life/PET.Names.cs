namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class PET
{
    public Idol_D _PET_D => Direction;

    public void SetPetBuff() => SideIncome.Clocks?.AwaitPetGift();

    public void Cancel_SetPetBuff() => SideIncome.Clocks?.ForgetPetGift();
}
