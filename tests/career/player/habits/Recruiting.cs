namespace Lumora.Career;

/// <summary>Fills a free place of the group with a trainee, between two albums.</summary>
sealed class Recruiting(Player player) : Habit(player)
{
    public override bool IsDue =>
        Album.State == AlbumState.None
        && Members.Count < Group.Current.MemberLimit
        && Season.Entrant == null
        && Roster.Trainees.Any(trainee => Group.Current.Gender == "x" || trainee.Sex == Group.Current.Gender);

    public override void Do()
    {
        Hands.Tap("open_manage", "btn_idol_P", "BtnClick", "Btn_Selected");
        Diary.Prove(Deed.NewMember, () => Members.Count, () => Hands.Tap("AtCompanyOK_Btn"));
    }
}
