namespace Lumora;

/// <summary>The agency's trainees: everybody who has been cast and is in no group.</summary>
public static class Roster
{
    public const int FirstCapacity = 30;

    public static int Count
    {
        get => Store.Int("NumofTrainees");
        set => Store.Set("NumofTrainees", value);
    }

    /// <summary>How many fit. Gifts may bring more.</summary>
    public static int Capacity
    {
        get => Store.Int("TraineeMaxint", FirstCapacity);
        set => Store.Set("TraineeMaxint", value);
    }

    /// <summary>How often room for more was bought.</summary>
    public static int Enlargements
    {
        get => Store.Int("PlusTimes");
        set => Store.Set("PlusTimes", value);
    }

    /// <summary>In the order in which they came. An entry that names nobody is left out.</summary>
    public static IReadOnlyList<Character> Trainees =>
        [.. Enumerable.Range(0, Math.Max(0, Count)).Select(At).OfType<Character>()];

    /// <summary>The trainee who stays with the current group as its guest, or null.</summary>
    public static Character? SpecialIdol
    {
        get => Store.Int("SpecialIdol_Int") == 1 ? Character.Parse(Store.Text("SpecialIdol_Numbers")) : null;
        set
        {
            Store.Set("SpecialIdol_Int", value == null ? 0 : 1);
            Store.Set("SpecialIdol_Numbers", value?.ToString() ?? "");
        }
    }

    /// <summary>The special idol is one no more; who it was stays written.</summary>
    public static void EndVisit() => Store.Set("SpecialIdol_Int", 0);

    static Character? At(int place) => Character.Parse(Store.Text("Trainee_Numbers_" + place));

    public static bool Contains(Character who) => Trainees.Contains(who);

    public static bool HasRoomFor(int more) => Count + more <= Capacity;

    /// <summary>Somebody becomes the last of the trainees, room or not.</summary>
    public static void Add(Character who)
    {
        Write(Count, who);
        Count++;
    }

    /// <summary>Those behind move up. False for somebody who is not there.</summary>
    public static bool Remove(Character who)
    {
        var trainees = Trainees.ToList();
        var wasLast = trainees.LastOrDefault() == who;
        if (!trainees.Remove(who))
            return false;

        SetTrainees(trainees);
        if (wasLast)
            Write(trainees.Count, null);

        return true;
    }

    /// <summary>Writes the whole list anew, without gaps.</summary>
    public static void SetTrainees(IReadOnlyList<Character> trainees)
    {
        foreach (var (place, who) in trainees.Index())
            Write(place, who);

        Count = trainees.Count;
    }

    static void Write(int place, Character? who)
    {
        Store.Set("Trainee_Numbers_" + place, who?.ToString() ?? "");
        Store.Set("Trainee_Sex_" + place, who?.Sex ?? "");
    }

    /// <summary>The player wants to see the most popular trainees first, and not those who came first.</summary>
    public static bool SortsByFans
    {
        get => Store.Int("Array_fan_i") == 1;
        set => Store.Set("Array_fan_i", value ? 1 : 0);
    }

    /// <summary>Closes gaps in the store, and puts the count and everybody's sex right.</summary>
    public static void Repair() => SetTrainees(Trainees);
}
