namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class ENDING
{
    public int NumofIdols => _group.MemberCount;
    public string GroupRank => Grade.NameOf(Rank_i);

    public int NumofTitle => _group[GroupKeys.TitleCount];
}
