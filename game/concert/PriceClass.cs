namespace Lumora;

/// <summary>What the fans think of a ticket's price, and what follows from it.</summary>
/// <param name="Code">How it is stored.</param>
/// <param name="BuyerLots">Three of so many ticks of the sale bring a buyer.</param>
/// <param name="Crowd">So many times the usual spectators come.</param>
public sealed record PriceClass(float Code, string VerdictRow, int BuyerLots, float Crowd)
{
    public static readonly PriceClass TooDear = new(Code: -.5f, VerdictRow: "758", BuyerLots: 20, Crowd: .5f);
    public static readonly PriceClass Lucky = new(Code: .5f, VerdictRow: "759", BuyerLots: 5, Crowd: 2);
    public static readonly PriceClass Fair = new(Code: 1, VerdictRow: "760", BuyerLots: 10, Crowd: 1);

    static readonly PriceClass[] s_all = [TooDear, Lucky, Fair];

    /// <summary>That of the concert under way; null before the first one has been started.</summary>
    public static PriceClass? Current => s_all.FirstOrDefault(one => one.Code == concert_controll.concert_buff_check);
}
