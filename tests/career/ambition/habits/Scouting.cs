namespace Lumora.Career;

/// <summary>Casts six at once, by the best method that the money allows, and makes room for them first.</summary>
sealed class Scouting(Player player) : Habit(player)
{
    const int MostRounds = 8;
    const int Six = casting_controll.Six;

    /// <summary>A search for six takes a minute without the speed boost.</summary>
    const float LongestSearch = 90;

    /// <summary>So many trainees of the roster are worth keeping.</summary>
    const int Kept = 8;

    sealed record Way(CastingMethod Method, string Button, int Share);

    static readonly Way[] s_ways =
    [
        new(CastingMethod.Scout, "TraineeScout", Share: 20),
        new(CastingMethod.OverseasAudition, "OverseasAuditon", Share: 2),
        new(CastingMethod.DomesticAudition, "DomesticAuditon", Share: 2),
        new(CastingMethod.Street, "StreetCasitng", Share: 2),
    ];

    Way? Best => s_ways.FirstOrDefault(way => CanSpare(Six * way.Method.Price, way.Share));

    static bool MayAskTheBest => gacha_controll.BestCastingPrice.IsAffordable;

    public override bool IsDue => Best != null || MayAskTheBest || !Roster.HasRoomFor(1);

    public override void Do()
    {
        if (!Roster.HasRoomFor(Six))
            HandOn();

        if (MayAskTheBest)
        {
            Hands.Tap("open_casting", "window_open", "Btn_SS");
            CloseEverything();
        }

        for (var round = 0; round < MostRounds && Best is { } way; round++)
        {
            if (!Roster.HasRoomFor(Six))
                HandOn();

            Hands.Tap("open_casting", "_10_times", way.Button);
            Hands.Until(() => Hands.TryTap("Exit_Btn"), "six trainees", LongestSearch);
            CloseEverything();
        }
    }

    /// <summary>Those whom nobody knows leave half of what they can do to the group's star.</summary>
    void HandOn()
    {
        var star = Members.MaxBy(member => member.Fans)!;
        var leaving = Roster
            .Trainees.Where(trainee => trainee != Roster.SpecialIdol && !Broadcast_selectTrainee.IsBound(trainee))
            .OrderByDescending(trainee => trainee.Fans)
            .Skip(Kept);

        Hands.Tap("open_manage", "btn_trainee_P", "SelectAbilityTransfer");
        foreach (var trainee in leaving.ToArray())
            Hands.Until(() => Hands.TryTap(BoxOf(trainee)), "the box of a trainee");

        Hands.Tap("Select_Ok_Btn");
        Hands.TapObject($"AbilityIdol/{Members.Index().First(member => member.Item == star).Index}/{star}");
        Hands.TapObject("Select_btn");
        Hands.Tap("OK_Btn");
        CloseEverything();
    }

    static IEnumerable<Node> BoxOf(Character trainee) =>
        Scene.Root.Below<TraineeBox>().Where(box => box.Trainee == trainee).Select(box => box.Node);
}
