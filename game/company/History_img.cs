namespace Lumora;

/// <summary>An event of the agency's history as a sentence with a picture, named "History_img/7" by its line.</summary>
public class History_img : Component
{
    Node Info_t,
        Icon;

    protected override void FirstFrame()
    {
        var number = Node.NamedNumber;
        var line = HistoryLine.Parse(manage_company.Cuttinghistory_t[number]);
        if (line == null)
        {
            // It stands for the time before anything was written down.
            Node.Children[^1].Active = false;
            return;
        }

        if (line.Kind is not { } kind)
            return;

        Info_t.Text = $"{Joins.Say("age", line.Year, line.Month)} : {Tell(kind, line.What)}";
        Icon.Sprite = IconOf(kind);
    }

    static string IconOf(HistoryEvent kind) =>
        kind switch
        {
            HistoryEvent.AgencyFounded => "icon_159_4",
            HistoryEvent.GroupFormed => "icon_171",
            HistoryEvent.GroupDisbanded => "icon_171_1",
            HistoryEvent.Concert => "icon_167",
            HistoryEvent.ContractEnded => "icon_119_mini_b",
            _ => "icon_166", // an album and its sales
        };

    /// <summary>Details that cannot be read are shown as they are stored.</summary>
    static string Tell(HistoryEvent kind, string what) =>
        kind switch
        {
            HistoryEvent.AlbumReleased => TellAlbum(what) ?? what,
            HistoryEvent.Sold100K => Joins.Say("history_sales", what, "100K"),
            HistoryEvent.Sold1M => Joins.Say("history_sales", what, "1,000K"),
            HistoryEvent.Sold10M => Joins.Say("history_sales", what, "10,000K"),
            HistoryEvent.Concert => TellConcert(what) ?? what,
            HistoryEvent.ContractEnded => TellContract(what) ?? what,
            _ => Joins.Say("history_" + (int)kind, what),
        };

    /// <summary>"Nova/2/Starlight" is the group's second album.</summary>
    static string? TellAlbum(string what)
    {
        if (what.Split('/', 3) is not [var group, var number, var title])
            return null;

        var ordinal = int.TryParse(number, out var place) ? Joins.EnglishPlace(place) : number;
        return Joins.Say("history_2", group, number, title, ordinal);
    }

    /// <summary>"Nova 11" is the group's eleventh concert.</summary>
    static string? TellConcert(string what)
    {
        var cut = what.LastIndexOf(' ');
        if (cut <= 0 || !int.TryParse(what[(cut + 1)..], out var number))
            return null;

        return Joins.Say("concert", what[..cut].TrimEnd(), number, Joins.EnglishPlace(number));
    }

    /// <summary>"Nova/6" is the group with the number of the title that it has earned.</summary>
    static string? TellContract(string what)
    {
        if (what.Split('/') is not [var group, var number] || Contract.TitleName(number) is not { } title)
            return null;

        return Joins.Say("contract_title", group, title);
    }
}
