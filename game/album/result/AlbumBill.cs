namespace Lumora;

/// <summary>What an album has earned by its records, streams and video views, and what is left of it.</summary>
public sealed record AlbumBill(float Records, float Streams, float Views, long Cost)
{
    const long PriceOfRecord = 10_000;
    const long PriceOfStream = 2;
    const long PriceOfView = 5;

    /// <summary>The idols get so much of the income.</summary>
    const double IdolsShare = .4;

    /// <summary>Of the album on sale, as its figures are now.</summary>
    public static AlbumBill Now =>
        new(
            album_sell_controll.all_RS,
            album_sell_controll.all_MS,
            album_sell_controll.all_YV,
            Math.Max(0, Album.Budget)
        );

    public long FromRecords => Times(Records, PriceOfRecord);
    public long FromStreams => Times(Streams, PriceOfStream);
    public long FromViews => Times(Views, PriceOfView);
    public long Income => Stored.Sum(Stored.Sum(FromRecords, FromStreams), FromViews);
    public double Share => Income * IdolsShare;
    public long Profit => long.CreateSaturating((Int128)Income - Cost - (long)Share);

    /// <summary>A tie is a record too.</summary>
    public bool IsBestInRecords(Group group) => Records >= group[GroupKeys.BestRecordSales];

    public bool IsBestInStreams(Group group) => Streams >= group[GroupKeys.BestStreams];

    public bool IsBestInViews(Group group) => Views >= group[GroupKeys.BestVideoViews];

    public bool IsBestInProfit => Profit >= Company.BestAlbumProfit;

    static long Times(float count, long price) => long.CreateSaturating((Int128)(long)count * price);
}
