namespace Lumora;

/// <summary>Settles the album.</summary>
public partial class produ_result_controll
{
    /// <summary>The history tells of a group's first album that sells so many copies.</summary>
    sealed record Milestone(long Copies, GroupKey<int> Reached, HistoryEvent Line);

    static readonly Milestone[] s_milestones =
    [
        new(100_000, GroupKeys.Sold100K, HistoryEvent.Sold100K),
        new(1_000_000, GroupKeys.Sold1M, HistoryEvent.Sold1M),
        new(10_000_000, GroupKeys.Sold10M, HistoryEvent.Sold10M),
    ];

    void IEndsWithGroup.GroupEnds() => exit();

    public void exit()
    {
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        if (_bill.Profit > 0 && Scene.Find("bbtn_money") is { } purse)
            Movement.Fly("icon_14", Node, purse);

        Node.Remove();
        Scene.Find("Album_sell(Clone)")?.Remove();
        Scene.Find("Confetti(Clone)")?.Remove();

        RememberIdea();
        RememberRecords();
        RememberMilestones();
        Pay();

        var ranks = AlbumSale.Ranks;
        Album.AwardRank = ranks.Sum() / ranks.Count;
        event_binggo2.b_album++;
        MakeRoom();
        TellOfCharts(ranks);
    }

    void RememberIdea()
    {
        Album.LastTopic = Album.Topic;
        Album.LastConcept = Album.Concept;
        _group[GroupKeys.LastAlbumConcept] = Album.Concept;
    }

    void RememberRecords()
    {
        if (_bill.IsBestInRecords(_group))
            _group[GroupKeys.BestRecordSales] = _bill.Records;

        if (_bill.IsBestInStreams(_group))
            _group[GroupKeys.BestStreams] = _bill.Streams;

        if (_bill.IsBestInViews(_group))
            _group[GroupKeys.BestVideoViews] = _bill.Views;

        if (_bill.IsBestInProfit)
            Company.BestAlbumProfit = _bill.Profit;
    }

    void RememberMilestones()
    {
        foreach (var milestone in s_milestones)
        {
            if (_group[milestone.Reached] != 0 || _bill.Records < milestone.Copies)
                continue;

            _group[milestone.Reached] = 1;
            manage_company.Remember($"{_group.Name} {Album.Description}", milestone.Line);
        }
    }

    void Pay()
    {
        Company.BookProfit(_group, _bill.Profit);
        QUEST.Reach(Quest.Profit, Company.Profit);
        Money_controll.GiveMoney(_bill.Profit);
    }

    static void MakeRoom()
    {
        Album.Clear();
        Producing_controll.LoadPlan();
        canvas_controll._info_check();
        canvas_controll.canvas_Controll_?.Start();
        Main_controll._Main_controll2?.SetProducingNow();
        Scene.Find<concert_sell>("Concert_sell(Clone)")?.btn_2();
        SaleBar.Stack();
    }

    static void TellOfCharts(IReadOnlyList<int> ranks)
    {
        Event_controller.NoEventFalse();
        var events = Scene.Find<Event_controller>("Main_panel");
        if (ranks.All(rank => rank == 1))
            events?.EventFromAlbum1stRanked();
        else if (ranks[0] == 1)
            events?.EventFromFirstAlbum1stRanked();
        else if (ranks.All(rank => rank > Chart.LastPlace))
            events?.EventFromOutAlbumRanked();
    }
}
