using System.Globalization;

namespace Lumora;

/// <summary>A code that gives something once.</summary>
/// <param name="Flag">The key that remembers its use.</param>
/// <param name="Grant">The name of its <see cref="CouponGrant"/>.</param>
/// <param name="What">The grant's amount, or the things that it gives.</param>
public sealed record Coupon(string Code, string Flag, string Grant, params string[] What)
{
    /// <summary>The notice board tells it from the agency's second year on.</summary>
    public const string PigCode = "SPHAIRA";

    const string SmallGift = "100";

    // csharpier-ignore
    static readonly string[] s_monthCodes =
    [
        "SNOWSTEP", "HEARTBEAT", "FIRSTNOTE", "PETALPOP", "SUNNYSONG", "RAINDANCE",
        "WAVEPARTY", "STARNIGHT", "DELMAVOTI", "LEAFLIGHT", "WARMTEA", "ENCORE",
    ];

    /// <summary>What its flag holds once it is used: 1, but the year for a code that comes again.</summary>
    int UsedMark { get; init; } = 1;

    public bool IsUsed => Store.Int(Flag) == UsedMark;

    public long Amount => long.Parse(What[0], CultureInfo.InvariantCulture);

    public void MarkUsed() => Store.Set(Flag, UsedMark);

    /// <summary>The rows of resources/coupons.tsv.</summary>
    public static IEnumerable<Coupon> Table =>
        Resources
            .Text("coupons", ".tsv")!
            .Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Skip(1)
            .Select(line => line.Split('\t'))
            .Select(cells => new Coupon(cells[0], cells[1], cells[2], cells.ElementAtOrDefault(3)?.Split(' ') ?? []));

    /// <summary>By the computer's clock.</summary>
    public static Coupon OfThisMonth
    {
        get
        {
            var today = Device.Now.Clock;
            return new(s_monthCodes[today.Month - 1], "MonthCoupon_" + today.Month, "gems", SmallGift)
            {
                UsedMark = today.Year,
            };
        }
    }

    /// <summary>Each row of the partners' sheet holds one code.</summary>
    static IEnumerable<Coupon> OfPartners()
    {
        xmlcont.KWLoadFile();
        return xmlcont.KWnodes.Select(
            (row, place) => new Coupon(Plain(row.Value), $"OSTEL_{place + 1}", "gems", SmallGift)
        );
    }

    /// <summary>Blanks at the ends and small letters do not matter.</summary>
    public static string Plain(string typed) => typed.Trim().ToUpperInvariant();

    public static Coupon? Find(string code) =>
        Table.Append(OfThisMonth).Concat(OfPartners()).FirstOrDefault(coupon => coupon.Code == code && code != "");
}
