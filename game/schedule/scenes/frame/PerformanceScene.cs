namespace Lumora;

/// <summary>
/// The show of one week. It seats the performers, lets the audience come in waves while the planner drains their
/// strength, rolls the outcome and calls the manager, whose notice takes the scene away. A scene is a class with its
/// <see cref="Settings"/>, and overrides only the steps in which it differs.
/// </summary>
public abstract partial class PerformanceScene : Component
{
    protected const float SeatingDelay = .1f;

    /// <summary>Who has the stage to herself stands so much taller on it.</summary>
    const float AloneOnStage = 1.25f;

    /// <summary>How many perform, and how many the group has.</summary>
    public int member_N;
    public int NumofIdols;

    /// <summary>The figure that was made for the first seat.</summary>
    protected Node? Seat0_IdolObj;

    /// <summary>The seasons by which backdrops and what falls are named. Most backdrops show spring.</summary>
    protected const string Spring = "spring",
        Autumn = "autumn",
        Winter = "winter";

    talk_box_controll talk_box;
    Node bodygaurd,
        backdrop;

    /// <summary>In the open air: what falls in each season.</summary>
    Node[] falling = [];

    /// <summary>The decorations of a great success.</summary>
    Node[] jogong = [];

    public abstract SceneSettings Settings { get; }

    /// <summary>What the running show is like; null outside a week's show.</summary>
    public static SceneSettings? Running => Scene.Get<PerformanceScene>()?.Settings;

    protected virtual string Season => date_controll.Snows ? Winter : Spring;

    protected static bool IsSolo => Week.IsForOne;

    /// <summary>Who performs, in the order of the seats.</summary>
    protected static IReadOnlyList<Character> Performers => IsSolo ? [Week.Current.Soloist] : schedule_controll.Ranking;

    protected sealed override void FirstFrame()
    {
        NumofIdols = Group.Current.MemberCount;
        ShowSeason();
        talk_box.start_2();
        schedule_controll.buff_check();
        bodygaurd.Active = shop_controll.BUFF_HP != 0;
        foreach (var decoration in jogong)
            decoration.Active = false;

        member_N = IsSolo ? 1 : NumofIdols;
        sche_result_controll.sche_member_N += member_N;
        FollowStoredWeek();
        fan_Spwan_open();
        After(SeatingDelay, idol_spwan);
        Prepare();

        // The first week is the hardest: this drain runs beside the one that every week has.
        if (schedule_controll.what_week_int == 1)
            schedule_controll.Planner?.HPBarSetting();
    }

    void ShowSeason()
    {
        foreach (var fall in falling)
            fall.Active = fall.Name == Season;

        var inSeason = backdrop.Sprite!.Replace("/back", $"_{Season}/back");
        if (Pictures.Has(inSeason))
            backdrop.Sprite = inSeason;
    }

    /// <summary>What the scene sets up beyond the frame.</summary>
    protected virtual void Prepare() { }

    /// <summary>Seats the performers.</summary>
    public virtual void idol_spwan()
    {
        Seat0_IdolObj = Settings.Seating.Fill(Node, Performers).FirstOrDefault();
        if (IsSolo && !Settings.Talk.HasHosts)
            Seat0_IdolObj?.Get<SceneIdol>()?.Grow(AloneOnStage);
    }

    /// <summary>The figure that tires with the performer of this place; null for one who keeps her composure.</summary>
    public virtual Node? FigureOf(int place) => Scene.Find(SceneIdol.NameOf(schedule_controll.Ranking[place]));

    /// <summary>Calls once after a time that shrinks with the speed factor.</summary>
    protected void AfterScaled(Delay delay, Action call) => After(delay.Seconds, call);

    /// <summary>For a while somebody does something else, and then goes on, unless told otherwise by then.</summary>
    protected void Interrupt(Node figure, string animation, Delay length)
    {
        var before = figure.Animation;
        figure.Animation = animation;
        AfterScaled(
            length,
            () =>
            {
                if (figure.Animation == animation)
                    figure.Animation = before;
            }
        );
    }

    /// <summary>Hands over to the manager's notice or the month's result.</summary>
    public void next_sche()
    {
        if (Settings.Story is { } story && StoryIdol() is { } idol)
            story.Raise(idol);

        CountWeek();
        FollowStoredWeek();

        // The question whether to leave the tutorial uses the same notice, and may still be open.
        GotoLiving.gift_int = (int)sche_notifi_controll.Matter.Schedule;
        Main_controll.Open(NextPanel);
    }

    /// <summary>Whom the scene's story will be about.</summary>
    Character? StoryIdol() => IsSolo ? Week.Current.Soloist : schedule_controll.Ranking.PickOne();

    /// <summary>Raises the counts that lead to an event some day; see <see cref="WeekCounts"/>.</summary>
    protected virtual void CountWeek() { }

    protected virtual string NextPanel =>
        schedule_controll.what_week_int == Week.AllOver ? "Prefab/SCHE_RESULT" : "Prefab/SCHE_NOTIFI";

    static void FollowStoredWeek() => schedule_controll.what_week_int = Week.Stored;
}
