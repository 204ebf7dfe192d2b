namespace Lumora;

/// <summary>
/// The evening of the year-end awards: first the red carpet, then the hall. The show there is told by the speech
/// bubbles; this is its stage.
/// </summary>
public partial class pre_award : Component
{
    /// <summary>Up to so many among the nominees have room to stand as tall as the others.</summary>
    const int SmallGroup = 3;
    const float SmallGroupScale = 1.65f;

    public int member_N;
    public int NumofIdols;

    /// <summary>Fans so far on the carpet, later in the hall, and the place of the latest.</summary>
    public int fan_N;
    public float randomX;
    public float randomY;

    Node panel_0,
        panel_1;

    static bool IsSolo => Week.IsForOne;

    /// <summary>The whole group, also when one of them co-hosts: she changes seats with the first.</summary>
    static IReadOnlyList<Character> Guests
    {
        get
        {
            var guests = schedule_controll.Ranking.ToList();
            var ownSeat = IsSolo ? guests.IndexOf(Week.Current.Soloist) : -1;
            if (ownSeat > 0)
            {
                guests[ownSeat] = guests[0];
                guests[0] = Week.Current.Soloist;
            }

            return guests;
        }
    }

    protected override void FirstFrame() => SetUp();

    /// <summary>
    /// Builds the part of the evening that has come; the manager's notice calls it again for the hall.
    /// </summary>
    public void SetUp()
    {
        schedule_controll.skip_btn_static?.Active = false;
        schedule_controll.Planner?.CancelInvokeHP();
        NumofIdols = Group.Current.MemberCount;
        if (schedule_controll_2.award_check == AwardState.RedCarpet)
            RollOutCarpet();
        else if (schedule_controll_2.award_check == AwardState.Ceremony)
            EnterHall();
    }

    /// <summary>The members step onto the carpet, or among the nominees.</summary>
    public void idol_spwan()
    {
        if (schedule_controll_2.award_check == AwardState.RedCarpet)
        {
            AwardSeating.Carpet.Fill(Node, Guests);
            return;
        }

        if (Guests.Count <= SmallGroup)
            nominees.Scale = new(SmallGroupScale);

        MoveToMiddle(nominees, AwardSeating.Nominees.Fill(Node, Guests));
        Spotlight(Node.Folder(AwardSeating.Nominees.Rows.First()));
    }

    /// <summary>The manager comes: to lead into the hall, or to look back on the evening.</summary>
    public void notifi_controll() => schedule_controll_2.pre_award();

    void Clear(IEnumerable<string> folders)
    {
        foreach (var folder in folders)
            Node.Folder(folder).Clear();
    }
}
