namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Dress_room
{
    public void SetHair_part_Boy() => ShowPlain(Catalogue.Hair, Boys);

    public void SetHair_part_Girl() => ShowPlain(Catalogue.Hair, Girls);

    public void SetClo_part_Boy() => ShowPlain(Catalogue.Clo, Boys);

    public void SetClo_part_Girl() => ShowPlain(Catalogue.Clo, Girls);

    public void Set_SP_Hair_part() => ShowSpecial(Catalogue.SpHair);

    public void Set_SP_Clo_part() => ShowSpecial(Catalogue.SpClo);

    /// <summary>For the cell that was tapped last.</summary>
    public void Btn_SelectItem() => TryOn(Touch.Last?.Children.FirstOrDefault());

    public int SavedNumof_Hair => Catalogue.Hair.Size;
    public int SavedNumof_Clo => Catalogue.Clo.Size;
}
