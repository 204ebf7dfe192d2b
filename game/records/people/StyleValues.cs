namespace Lumora;

/// <summary>A number for each of the four style concepts.</summary>
public sealed record StyleValues(long Cool, long Cute, long Pretty, long Sexy)
{
    public static StyleValues Of(Func<Stat, long> value) =>
        new(value(Stat.Cool), value(Stat.Cute), value(Stat.Pretty), value(Stat.Sexy));

    public long this[Stat concept] =>
        concept switch
        {
            Stat.Cool => Cool,
            Stat.Cute => Cute,
            Stat.Pretty => Pretty,
            _ => Sexy,
        };
}
