namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Me_Idol_controll
{
    public static string Me_Idol_Name_N => Stored.Write(Me_Idol_Name_N_i);

    /// <summary>Id of the idol that it shows.</summary>
    public string Idol_Numbers => Who?.ToString() ?? "";

    public Idol_D _Idol_D
    {
        get => Direction;
        set => Direction = value;
    }

    /// <summary>The number that was drawn for the direction, 1 to 5.</summary>
    public int Idol_D_N => (int)Direction + 1;

    public void CheckHairCloID() => GetHairCloID();

    public void SetLegImage() => GetHairCloID();

    public void SetIdolHair_D() => Face(Facing.Front);

    public void SetIdolHair_U() => Face(Facing.Back);

    public void SetIdolHair_L() => Face(Facing.Left);

    public void SetIdolHair_R() => Face(Facing.Right);
}
