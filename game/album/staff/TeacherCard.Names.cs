namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class TeacherCard
{
    /// <summary>What a teacher of each level costs, and brings.</summary>
    protected static long[] Costs => [.. StaffFee.Teachers.Select(fee => fee.Cost)];

    protected static long[] Points => [.. StaffFee.Teachers.Select(fee => fee.Points)];
}
