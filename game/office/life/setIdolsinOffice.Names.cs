namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class setIdolsinOffice
{
    /// <summary>Id of the trainee who stays here as the special idol; "": nobody.</summary>
    public string SpecialIdol_Numbers = "";

    /// <summary>Ids of the current group's members in the order of their places.</summary>
    public static string[] Idol_Numbers = [];

    /// <summary>The same as at the start of the game: the idols' accounts post at once, too.</summary>
    public void GetArray()
    {
        Refill();
        SideIncome.Clocks?.PostAtOnce();
    }

    /// <summary>Nothing is kept: after a change everybody begins at the own slot again.</summary>
    public void SaveIdolPosition() { }

    public void SetPetBuffInvoke() => SideIncome.Clocks?.AwaitPetGift();

    public void DeleteOnlySPIdol() => Figures.FirstOrDefault(figure => figure.IsGuest)?.Node.Remove();

    /// <summary>1 while a special idol stays with the agency.</summary>
    public static int SpecialIdol_Int => Roster.SpecialIdol == null ? 0 : 1;

    /// <summary>1 when the agency has a pet.</summary>
    public static int HavePet => PET.IsOwned ? 1 : 0;
}
