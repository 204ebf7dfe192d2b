namespace Lumora;

/// <summary>An event of the agency's history: its line as a sentence, with a picture.</summary>
public partial class History_img : Component
{
    static readonly string[] s_icons =
    [
        "icon_159_4",
        "icon_171",
        "icon_166",
        "icon_171_1",
        "icon_166",
        "icon_166",
        "icon_166",
        "icon_167",
        "icon_119_mini_b",
    ];

    Node Info_t,
        Icon;

    protected override void FirstFrame()
    {
        var line = manage_company.Cuttinghistory_t[int.Parse(Node.Name.Split('/')[1])];
        if (
            line.Split(':') is not [var date, var rest, ..]
            || date.Split(',') is not [var year, var month, ..]
            || rest.LastIndexOf('=') is not (> 0 and var cut)
        )
        {
            Node.Children[^1].Active = false;
            return;
        } // the line that stands for the time before
        var kind = rest[(cut + 1)..] is [>= '0' and <= '8'] k ? k[0] - '0' : -1;
        if (kind < 0)
            return;
        Info_t.Text = $"{Joins.Say("age", year, month)} : {Tell(kind, rest[..cut])}";
        Icon.Sprite = s_icons[kind];
    }

    static string Tell(int kind, string what)
    {
        switch (kind)
        {
            case 2 when what.Split('/', 3) is [var group, var number, var title]:
                return Joins.Say(
                    "history_2",
                    group,
                    number,
                    title,
                    int.TryParse(number, out var n) ? Joins.Place(n) : number
                );
            case 4 or 5 or 6:
                return Joins.Say(
                    "history_sales",
                    what,
                    kind switch
                    {
                        4 => "100K",
                        5 => "1,000K",
                        _ => "10,000K",
                    }
                );
            case 7 when what.LastIndexOf(' ') is > 0 and var cut && int.TryParse(what[(cut + 1)..], out var times):
                return Joins.Concert(what[..cut].TrimEnd(), times);
            case 8 when what.Split('/') is [var group, var grade] && int.TryParse(grade, out var title):
                return Joins.Say("contract_title", group, text_controll.data[1287 + title]);
            case 2 or 7 or 8:
                return what;
            default:
                return Joins.Say("history_" + kind, what);
        }
    }
}
