namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class TeacherIconImg_parent
{
    public void SetParentLast() => Node.ToFront();
}
