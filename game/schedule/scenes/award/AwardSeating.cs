namespace Lumora;

/// <summary>Where the group stands on the evening of the awards.</summary>
static class AwardSeating
{
    const string CarpetFront = "idol_folder_0_0_0";
    const string CarpetBack = "idol_folder_0_1_0";

    /// <summary>The seats on the stage lie close together, and among the nominees even figures overlap.</summary>
    const float OnStage = .5f;
    const float AmongNominees = .58f;

    public static readonly Seating Carpet = new([
        .. Seat.Line(CarpetFront, y: -163, -7, -161, 161, -322, 322),
        .. Seat.Line(CarpetBack, y: -24, -2, -190, 176, -373, 379),
    ])
    {
        Shifts =
        [
            new(CarpetFront, 0, 201, [1, 3, 5, 6, 7, 8, 9, 10]),
            new(CarpetFront, 106, 201, [2, 4]),
            new(CarpetBack, 106, 201, [7, 9]),
            new(CarpetBack, 0, 201, [6, 8, 10]),
        ],
        FigureScale = .83f,
    };

    public static readonly Seating Nominees = Stage("idol_folder_0_0", "idol_folder_0_1", y: 0, Seat.Standing) with
    {
        FigureScale = AmongNominees,
    };

    /// <summary>The first of them takes the trophy.</summary>
    public static readonly Seating Winners = Stage(
        "idol_folder_0_3",
        "idol_folder_0_4",
        y: -323,
        "schedule/sche_idol_5"
    );

    /// <summary>The idol who co-hosts stands in the place of the host that she replaces.</summary>
    public static readonly Seating InHisPlace = new([new(Seating.Front, 1135, -112)]) { SwapsCentre = false };
    public static readonly Seating InHerPlace = new([new(Seating.Front, 1328, -112)]) { SwapsCentre = false };

    static Seating Stage(string front, string back, float y, string firstFigure) =>
        new([
            new(front, -35, -19, firstFigure),
            .. Seat.Line(front, y: -19, -130, 57, -223, 153),
            .. Seat.Line(back, y: 135, -35, -130, 57, -223, 153),
        ])
        {
            Shifts =
            [
                new(front, 0, y, [1, 3, 5, 6, 8, 10]),
                new(front, 106, y, [2, 4]),
                new(front, 38, y, [7, 9]),
                new(back, 106, y, [7, 9]),
                new(back, 0, y, [6, 8, 10]),
            ],
            FigureScale = OnStage,
        };
}
