namespace Lumora;

/// <summary>What the agency's history tells of. The numbers are stored.</summary>
public enum HistoryEvent
{
    AgencyFounded = 0,
    GroupFormed = 1,
    AlbumReleased = 2,
    GroupDisbanded = 3,
    Sold100K = 4,
    Sold1M = 5,
    Sold10M = 6,
    Concert = 7,
    ContractEnded = 8,
}

/// <summary>A line of the agency's history: "3,5:Nova=1" says that Nova was formed in month 5 of year 3.</summary>
/// <param name="What">Whom it concerns, with more details for albums, concerts and contracts.</param>
/// <param name="Kind">Null when the line tells of something that this game does not know.</param>
public sealed record HistoryLine(string Year, string Month, string What, HistoryEvent? Kind)
{
    /// <summary>Null for a text that is no such line, like <see cref="Company.NoHistory"/>.</summary>
    public static HistoryLine? Parse(string line)
    {
        if (line.Split(':') is not [var date, var told, ..] || date.Split(',') is not [var year, var month, ..])
            return null;

        var cut = told.LastIndexOf('=');
        return cut > 0 ? new(year, month, told[..cut], KindOf(told[(cut + 1)..])) : null;
    }

    static HistoryEvent? KindOf(string text) =>
        text is [var digit] && Enum.IsDefined((HistoryEvent)(digit - '0')) ? (HistoryEvent)(digit - '0') : null;

    public override string ToString() => $"{Year},{Month}:{What}={(int?)Kind}";
}
