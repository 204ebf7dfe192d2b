namespace Lumora;

public static partial class Roster
{
    /// <summary>The player wants to see the most popular trainees first, and not those who came first.</summary>
    public static bool SortsByFans
    {
        get => Store.Int("Array_fan_i") == 1;
        set => Store.Set("Array_fan_i", value ? 1 : 0);
    }

    /// <summary>Closes gaps in the store, and puts the count and everybody's sex right.</summary>
    public static void Repair() => SetTrainees(Trainees);
}
