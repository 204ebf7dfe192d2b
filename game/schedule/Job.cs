namespace Lumora;

/// <summary>Something that a week can be booked for. All of them stand in <see cref="Jobs"/>.</summary>
/// <param name="Id">What a week's slot and the stored offer hold.</param>
/// <param name="Card">The name of its card's template.</param>
/// <param name="Title">The row of its name: "296", or "schedule.quiz".</param>
/// <param name="Icon">What a booked week shows.</param>
/// <param name="Picture">What its card shows, behind "schedule/card_".</param>
/// <param name="Open">Opens its scene.</param>
public sealed record Job(int Id, string Card, string Title, string Icon, string Picture, Action Open)
{
    /// <summary>One idol does it alone.</summary>
    public bool IsSolo { get; init; }

    /// <summary>It is paid by the large roll.</summary>
    public bool PaysWell { get; init; }

    /// <summary>A week of it brings the agency one point of experience more than this.</summary>
    public int Level { get; init; }

    /// <summary>Booking it raises the month's new fans by some percent.</summary>
    public bool WinsFans { get; init; }

    /// <summary>What its performers have to wear; null: their own clothes.</summary>
    public StageCostume? Costume { get; init; }

    /// <summary>A row that follows the title.</summary>
    public string? TitleEnd { get; init; }

    /// <summary>Where the offer keeps who is asked for; null for the whole group and for the awards.</summary>
    public GroupKey<int>? Performer { get; init; }

    public string Name => Texts.Get(Title) + (TitleEnd is { } end ? Texts.Get(end) : "");

    public string Template => "Prefab/SCHEDULE/" + Card;

    public string PictureSprite => "schedule/card_" + Picture;

    /// <summary>The ring around its icon.</summary>
    public string Ring => IsSolo ? "icon_122" : "icon_122_1";

    /// <summary>What it pays the current group in this month; 0 until its card has been seen.</summary>
    public long Pay
    {
        get => Stored.Parse(Group.Current[GroupKeys.CardPay[Id - 1]]);
        set => Group.Current[GroupKeys.CardPay[Id - 1]] = Stored.Write(value);
    }

    /// <summary>Null for an empty week, and for a number that means nothing.</summary>
    public static Job? Of(int id) => Jobs.All.ElementAtOrDefault(id - 1);
}
