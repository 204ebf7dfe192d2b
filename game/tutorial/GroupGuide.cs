namespace Lumora;

/// <summary>Whom the tutorial points at while the player's first people are chosen.</summary>
static class GroupGuide
{
    /// <summary>Only a mixed group can have the best of all.</summary>
    public static bool RecommendsKind(Node button) =>
        button.Proto?["tap"] is not (nameof(MakeGroup.SelectGirlGroup) or nameof(MakeGroup.SelectBoyGroup));

    /// <summary>The best who has not been ticked yet.</summary>
    public static bool RecommendsTrainee(Node button)
    {
        if (button.Above<Member>() is not { } card)
            return true;

        var list = button.Above<Trainee_select>()!;
        var rest = list.Node.Below<Member>().Where(other => !list.Selected_Number.Contains(other.Trainee));
        return card == rest.MaxBy(other => other.Trainee.Fans);
    }

    /// <summary>Of the month's offers on the same page that are still free, the one that pays best.</summary>
    public static bool PaysBest(Node button)
    {
        var offer = button.Above<JobCard>();
        var page = offer?.Node.Parent?.Parent;
        var free = page?.Below<JobCard>().Where(other => !other.IsBooked);
        return offer != null && offer == free?.MaxBy(other => other.Job.Pay);
    }

    /// <summary>Nobody is sent for a drink who needs none.</summary>
    public static bool IsThirsty(Node figure) => figure.Above<Select_IdolInOffice>()?.Who is { MissingHP: > 0 };

    /// <summary>Nor does anybody wait for the end of a lesson that the only idol takes.</summary>
    public static bool NeedsNoDrinks =>
        Main_controll.IsNobodyThirsty
        || Group.Current.Members.All(member => setIdolsinOffice.OnView?.FigureOf(member) is not { Node.Shown: true });
}
