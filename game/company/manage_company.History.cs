namespace Lumora;

/// <summary>
/// The agency's history: one text, a line for each event. A line says year, month, what happened to whom, and the kind of event:
/// "3,5:Nova=1". The first line is the founding, or ".".
/// </summary>
public partial class manage_company
{
    /// <summary>The list has the first line and the last fifty.</summary>
    const int Latest = 50;

    public static string CompanyHistory_st = ".";
    public static string[] Cuttinghistory_t = [];

    /// <summary>The agency's age in years and months, as a line begins.</summary>
    public static string CompanyOperatingPeriod = "";

    Node HistoryParent,
        HistoryScroll,
        NoHistory;

    public static void Static_CompanyOperateP_setting() =>
        CompanyOperatingPeriod = $"{Store.Int("Operate_year")},{Store.Int("Operate_month", 1)}";

    /// <summary>Writes a line: 1 a group is formed, 2 an album comes out, 3 a group disbands, 4 to 6 an album's sales, 7 a concert, 8 a contract ends.</summary>
    public static void Remember(string what, int kind)
    {
        Static_CompanyOperateP_setting();
        Store.Set(
            "CompanyHistory_st",
            $"{Store.Text("CompanyHistory_st", ".")}\n{CompanyOperatingPeriod}:{what}={kind}"
        );
    }

    public void CompanyHistory_Setting()
    {
        HistoryParent.Clear();
        CompanyHistory_st = Store.Text("CompanyHistory_st", ".");
        Cuttinghistory_t = CompanyHistory_st.Split('\n');
        NoHistory.Active = CompanyHistory_st is "." or "";
        HistoryScroll.Active = !NoHistory.Active;
        var place = 0;
        for (var i = 0; i < Cuttinghistory_t.Length; i++)
        {
            if (i > 0 && i < Cuttinghistory_t.Length - Latest)
                continue;
            var line = Templates.Make("Prefab/MANAGE/History_img");
            line.Name = "History_img/" + i;
            line.At = new(12, 792 - 116.6f * place++);
            HistoryParent.Add(line);
        }
        HistoryScroll.Get<Scroll>()!.Position = new(0, 99_999); // the latest are at the end
    }

    public void ReallyDestroyHistory()
    {
        audio_controll.btn_1();
        ReallyExpulsion.Ask(5);
    }

    /// <summary>Only the first line stays.</summary>
    public void DestoryHistory()
    {
        Store.Set("CompanyHistory_st", Store.Text("CompanyHistory_st", ".").Split('\n')[0]);
        CompanyHistory_Setting();
    }
}
