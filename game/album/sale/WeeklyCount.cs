namespace Lumora;

/// <summary>Records, streams or views of the four weeks. It counts on ahead of the store.</summary>
public sealed partial class WeeklyCount(WeeklyKey key)
{
    readonly long[] _weeks = new long[AlbumSale.Weeks];

    public long this[int week]
    {
        get => _weeks[week];
        set => _weeks[week] = value;
    }

    public long Total => Stored.Total(_weeks, Stored.Most);

    public void Load()
    {
        for (var week = 0; week < _weeks.Length; week++)
            _weeks[week] = Stored.Number(key.Of(week));
    }

    public void Save()
    {
        for (var week = 0; week < _weeks.Length; week++)
            Stored.SetNumber(key.Of(week), _weeks[week]);
    }
}
