namespace Lumora;

/// <summary>A line of the bingo card. Its count goes on rising after the goal, until the card begins anew.</summary>
/// <param name="Key">How its keys end.</param>
/// <param name="Pay">Gives its reward, which flies from there.</param>
sealed record BingoLine(string Key, int Goal, int NameRow, Action<Node> Pay)
{
    public static readonly BingoLine Albums = new(
        "album",
        10,
        NameRow: 507,
        from => Money_controll.GiveEmeralds(30, from)
    );
    public static readonly BingoLine Concerts = new(
        "concert",
        10,
        NameRow: 6,
        _ => CITY_controll.Give(Material.Apples, 100)
    );
    public static readonly BingoLine Draws = new("hair", 20, NameRow: 2252, from => Money_controll.GiveGems(100, from));
    public static readonly BingoLine Months = new(
        "sche",
        30,
        NameRow: 505,
        from => Money_controll.GiveLoveGems(100, from)
    );

    public static readonly IReadOnlyList<BingoLine> All = [Albums, Concerts, Draws, Months];

    public int Count
    {
        get => Store.Int("b_" + Key);
        set => Store.Set("b_" + Key, value);
    }

    public bool IsTaken
    {
        get => Store.Int("complet_" + Key) != 0;
        set => Store.Set("complet_" + Key, value ? 1 : 0);
    }

    public bool CanBeTaken => Count >= Goal && !IsTaken;

    public void BeginAnew()
    {
        Count = 0;
        IsTaken = false;
    }
}

/// <summary>What the other features count up for the card.</summary>
public partial class event_binggo2
{
    /// <summary>Albums that were sold to their end.</summary>
    public static int b_album
    {
        get => BingoLine.Albums.Count;
        set => BingoLine.Albums.Count = value;
    }

    public static int b_concert
    {
        get => BingoLine.Concerts.Count;
        set => BingoLine.Concerts.Count = value;
    }

    /// <summary>Draws of hair or clothes.</summary>
    public static int b_hair
    {
        get => BingoLine.Draws.Count;
        set => BingoLine.Draws.Count = value;
    }

    /// <summary>Months that were played.</summary>
    public static int b_sche
    {
        get => BingoLine.Months.Count;
        set => BingoLine.Months.Count = value;
    }

    /// <summary>Lines whose reward has been taken.</summary>
    public static int b_all
    {
        get => Store.Int("b_all");
        set => Store.Set("b_all", value);
    }
}
