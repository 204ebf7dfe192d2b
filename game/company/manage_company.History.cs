using System.Numerics;

namespace Lumora;

/// <summary>The agency's history: a line for each event. The first is the founding, if that is known.</summary>
public partial class manage_company
{
    /// <summary>The list has the first line and so many of the latest.</summary>
    const int LatestLines = 50;
    const float LineDistance = 116.6f;

    /// <summary>Where the first line stands.</summary>
    const float img_x = 12;
    const float img_y = 792;

    /// <summary>Further than any list scrolls.</summary>
    static readonly Vector2 s_endOfList = new(0, 99_999);

    /// <summary>The lines as the list last showed them.</summary>
    public static string[] Cuttinghistory_t = [];

    Node HistoryParent,
        HistoryScroll,
        NoHistory;

    public static string CompanyHistory_st
    {
        get => Company.History;
        set => Company.History = value;
    }

    public static void Static_CompanyOperateP_setting() => CompanyOperatingPeriod = $"{Operate_year},{Operate_month}";

    /// <summary>Writes a line with this month's date.</summary>
    public static void Remember(string what, HistoryEvent kind) => CompanyHistory_st += NewLine(what, kind);

    /// <summary>The same for what is told again after the game was closed in the middle of it.</summary>
    public static void RememberOnce(string what, HistoryEvent kind)
    {
        if (!CompanyHistory_st.EndsWith(NewLine(what, kind), StringComparison.Ordinal))
            Remember(what, kind);
    }

    static string NewLine(string what, HistoryEvent kind)
    {
        Static_CompanyOperateP_setting();
        return "\n" + new HistoryLine(Stored.Write(Operate_year), Stored.Write(Operate_month), what, kind);
    }

    public void CompanyHistory_Setting()
    {
        Cuttinghistory_t = CompanyHistory_st.Split('\n');
        NoHistory.Active = CompanyHistory_st is Company.NoHistory or "";
        HistoryScroll.Active = !NoHistory.Active;

        HistoryParent.Clear();
        var latest = Enumerable.Range(1, Cuttinghistory_t.Length - 1).TakeLast(LatestLines);
        foreach (var (place, number) in latest.Prepend(0).Index())
            AddLine(number, place);

        HistoryScroll.Get<Scroll>()!.Position = s_endOfList;
    }

    void AddLine(int number, int place)
    {
        var line = Templates.Make("Prefab/MANAGE/History_img");
        line.Name = "History_img/" + number;
        line.At = new(img_x, img_y - LineDistance * place);
        HistoryParent.Add(line);
    }

    public void ReallyDestroyHistory()
    {
        audio_controll.btn_1();
        ReallyExpulsion.Ask(ReallyExpulsion.About.History);
    }

    /// <summary>Only the first line stays.</summary>
    public void DestoryHistory()
    {
        CompanyHistory_st = CompanyHistory_st.Split('\n')[0];
        CompanyHistory_Setting();
    }
}
