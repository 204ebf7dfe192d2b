using System.Numerics;

namespace Lumora;

/// <summary>Closing the panel releases the album.</summary>
public partial class album_completion_controll
{
    static readonly Vector2 s_arrowOnMessage = new(660, 432);

    /// <summary>An album about one topic may lead to another; with a concept, only an album of that concept.</summary>
    sealed record Sequel(Topic Chosen, Topic Found, string? Concept = null);

    static readonly Sequel[] s_sequels =
    [
        new(Topic.HotTemper, Found: Topic.SweetRevenge),
        new(Topic.MissingYou, Found: Topic.Reunion),
        new(Topic.Flowers, Found: Topic.Confession, Concept: "CUTE"),
    ];

    public void btn_exit()
    {
        if (!Tutorial_controll.Allows(GuideStep.ReleaseAlbum))
            return;

        Tutorial_controll.PointAt(s_arrowOnMessage);
        Tutorial_controll.PutVeilAway();
        Scene.Find("TUTO_manage_Exit(Clone)")?.Remove();
        RealExit();
    }

    public void RealExit()
    {
        // A tap and the back key may come in one frame.
        if (Node.Removed)
            return;

        Node.Remove();
        Scene.Find<concert_sell>("Concert_sell(Clone)")?.btn_1();
        Event_controller.NoEventFalse();
        Album.HasTitle = false;
        notification_controll.Show(Notice.AlbumFinished).At = Vector2.Zero;

        CountAlbum();
        if (!FindSequel())
            Scene.Find<Event_controller>("Main_panel")?.EventFromAlbum();
    }

    /// <summary>It is on sale from the same moment on, so that no restart can count it again.</summary>
    void CountAlbum()
    {
        QUEST.Count(Quest.Albums);
        PetGoal.CountAlbum();
        manage_company.Remember($"{GroupName}/{Album.Number}/{Album.Description}", HistoryEvent.AlbumReleased);
        Group.Current[GroupKeys.Albums] = Album.Number + 1;

        Album.State = AlbumState.OnSale;
        AlbumSale.Phase = SalePhase.PreOrder;
        Main_controll._Main_controll2?.SetProducingNow();
    }

    static bool FindSequel()
    {
        var sequel = s_sequels.FirstOrDefault(sequel => sequel.Chosen == Album.Topic);
        if (sequel == null || Topics.IsFound(sequel.Found))
            return false;
        if (sequel.Concept != null && sequel.Concept != Album.Concept)
            return false;

        NewTopic.Find(sequel.Found);
        return true;
    }
}
