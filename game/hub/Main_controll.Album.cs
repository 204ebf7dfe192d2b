namespace Lumora;

/// <summary>The album button: a minute of production, then the finished album, then the sale.</summary>
public partial class Main_controll
{
    public const int ProductionSeconds = 60;

    const string AlbumRow = "4";
    const string AlbumOnSaleRow = "464";
    const string AlbumReadyRow = "484";

    /// <summary>The button and its words.</summary>
    Node? ProducingBtn,
        ProducingTime_t;

    /// <summary>The picture on the button, and what sways with it while the album is made or sold.</summary>
    Node? producing,
        producing_CD;

    /// <summary>Seconds until the album is ready.</summary>
    public static int Producing_Sec
    {
        get => Store.Int("Producing_Sec");
        set => Store.Set("Producing_Sec", value);
    }

    public void SetProducingNow()
    {
        if (Album.State == AlbumState.None)
        {
            Producing_Sec = 0;
            Cancel(Minus_Second);
        }

        ShowAlbum(Album.State);
        if (Album.State == AlbumState.InProduction)
            Minus_Second();
    }

    void ShowAlbum(AlbumState state)
    {
        SetButton(ProducingBtn, state is AlbumState.None or AlbumState.Ready);
        producing?.Sprite = state switch
        {
            AlbumState.InProduction => "ui/album_making",
            AlbumState.OnSale => "_7",
            _ => "ui/main_album",
        };
        producing?.Animation = state == AlbumState.Ready ? "Animation/producing" : null;
        producing_CD?.Animation = state is AlbumState.InProduction or AlbumState.OnSale ? "Animation/Image 6" : null;

        if (state == AlbumState.InProduction)
            return; // the clock stands in place of the words

        ProducingTime_t?.Row = state switch
        {
            AlbumState.Ready => AlbumReadyRow,
            AlbumState.OnSale => AlbumOnSaleRow,
            _ => AlbumRow,
        };
    }

    /// <summary>A second of the production. More than a minute cannot be left.</summary>
    void Minus_Second()
    {
        Producing_Sec = Math.Clamp(Producing_Sec, 1, ProductionSeconds) - 1;
        if (Producing_Sec == 0)
        {
            Album.State = AlbumState.Ready;
            SetProducingNow();
            return;
        }

        Invoke_Minus_Second();
        ProducingTime_t?.Text = ClockText.Minutes(Producing_Sec);
    }

    void Invoke_Minus_Second() => After(1, Minus_Second);

    public void open_Producing2()
    {
        Press();
        var mayBegin = Tutorial_controll.Allows(GuideStep.NewAlbum);
        var mayRelease = Tutorial_controll.Allows(GuideStep.FinishedAlbum);
        if (!mayBegin && !mayRelease)
            return;

        Tutorial_controll.Advance();
        Tutorial_controll.PointAt(s_arrowInAlbum);
        if (Album.State == AlbumState.Ready && mayRelease)
            open_producing_done();
        else if (Album.State == AlbumState.None && mayBegin)
            BeginAlbum();
    }

    /// <summary>Nothing of the last album's choices is left.</summary>
    static void BeginAlbum()
    {
        open_Producing();
        Album.Concept = "";
        Album.Topic = default;
        Album.HasTitle = false;
        topic_pick_controll.TopicSelected = false;
    }
}
