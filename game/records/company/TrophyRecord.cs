namespace Lumora;

/// <summary>
/// A trophy by its place in the list, the oldest first. A medal reads "0/sport/place/year/month/group/idol", a prize
/// of the year's end "1/prize/picture/year/month/group".
/// </summary>
public sealed record TrophyRecord(int Place)
{
    static readonly string[] s_medalPictures = ["AhyukDae/4", "AhyukDae/4_1", "AhyukDae/4_2"];

    public static int Count
    {
        get => Store.Int("NumofTrophy");
        set => Store.Set("NumofTrophy", value);
    }

    /// <summary>The player does not want to be asked again before a trophy is thrown away.</summary>
    public static bool GoesUnasked
    {
        get => Store.Int("TrophyDeleteAsk_i") == 1;
        set => Store.Set("TrophyDeleteAsk_i", value ? 1 : 0);
    }

    public static void Add(string text)
    {
        new TrophyRecord(Count).Text = text;
        Count++;
    }

    /// <summary>Won today by a member of the current group.</summary>
    public static void AddMedal(int sport, int rank, Character winner)
    {
        var group = Group.Current;
        Add($"0/{sport}/{rank}/{group.Year}/{group.Month}/{group.Name}/{winner}");
    }

    public string Text
    {
        get => Store.Text("TrophyInfo" + Place);
        private set => Store.Set("TrophyInfo" + Place, value);
    }

    public bool IsMedal => Field(0) == "0";
    public bool IsPrize => Field(0) == "1";

    /// <summary>Which sport, or which prize; -1 when the record does not say.</summary>
    public int Contest => int.TryParse(Field(1), out var number) ? number : -1;

    /// <summary>The place that a medal was won for.</summary>
    public int Rank => (int)Stored.Parse(Field(2));
    public string Year => Field(3);
    public string Month => Field(4);
    public string GroupName => Field(5);
    public Character? Winner => Character.Parse(Field(6));

    /// <summary>Null for a record that names none.</summary>
    public string? Picture
    {
        get
        {
            if (IsMedal)
                return s_medalPictures.ElementAtOrDefault(Rank - 1);

            return IsPrize ? "Light_Stick/" + Field(2) : null;
        }
    }

    /// <summary>The later ones move down.</summary>
    public void Delete()
    {
        if (Place >= Count)
            return;

        for (var place = Place; place < Count - 1; place++)
            new TrophyRecord(place).Text = new TrophyRecord(place + 1).Text;

        Count--;
        new TrophyRecord(Count).Text = "";
    }

    string Field(int number) => Text.Split('/').ElementAtOrDefault(number) ?? "";
}
