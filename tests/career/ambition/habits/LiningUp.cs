namespace Lumora.Career;

/// <summary>Buys places in the group, and has the best trainees in them.</summary>
sealed class LiningUp(Player player) : Habit(player)
{
    const int PlacePrice = 100;

    /// <summary>Whoever comes in place of somebody else has to be so much more popular.</summary>
    const double Better = 1.5;

    static Group Band => Group.Current;

    static int NextPlace => (Band.MemberLimit - Group.FirstLimit + 1) * PlacePrice;
    static bool CanBuyPlace => Band.MemberLimit < Group.MostMembers && Gems >= NextPlace;
    static bool HasPlace => Members.Count < Band.MemberLimit;

    static Character? Best =>
        Roster
            .Trainees.Where(trainee => MakeGroup.Takes(Band.Gender, trainee) && trainee != Roster.SpecialIdol)
            .Where(trainee => !Broadcast_selectTrainee.IsBound(trainee))
            .MaxBy(trainee => trainee.Fans);

    static Character? Weakest => Members.Where(member => member != Band.Leader).MinBy(member => member.Fans);

    static bool CanImprove => Best is { } best && (HasPlace || best.Fans > Better * Weakest?.Fans);

    /// <summary>An album needs everybody who began it.</summary>
    public override bool IsDue =>
        Album.State == AlbumState.None && Season.Entrant == null && (CanBuyPlace || CanImprove);

    public override void Do()
    {
        while (CanBuyPlace)
        {
            Hands.Tap("open_manage", "btn_idol_P", "BuyOrNot_Plus_Member", "OK_Btn");
            CloseEverything();
        }

        while (CanImprove && Roster.HasRoomFor(1))
        {
            if (!HasPlace)
                LetGo(Weakest!);

            TakeIn(Best!);
        }
    }

    void LetGo(Character member)
    {
        Hands.Tap("open_manage", "btn_idol_P");
        Hands.TapObject($"Idol_Member/{Members.Index().First(one => one.Item == member).Index}");
        Hands.Tap("Expulsion_Notice", "OK_Btn");
        CloseEverything();
    }

    void TakeIn(Character trainee)
    {
        Hands.Tap("open_manage", "btn_idol_P", "BtnClick");
        Hands.TapObject("Trainees" + Roster.Trainees.Index().First(one => one.Item == trainee).Index);
        Hands.Tap("AtCompanyOK_Btn");
        CloseEverything();
    }
}
