using System.Numerics;

namespace Lumora;

/// <summary>Who sings: the row of cards on the plan, and what those picked bring together.</summary>
public class Concert : Component
{
    /// <summary>One of so many fans comes to a concert.</summary>
    public const int FansPerSpectator = 10;

    const string PeopleRow = "373";
    const int PeopleUnits = 3;

    const float FirstCardX = -1414;
    const float CardStep = 313;
    const float CardY = 2;

    /// <summary>The ids of those who sing, in the order in which they were picked.</summary>
    public static List<string> ConcertMember = [];

    /// <summary>Their abilities and their fans, summed.</summary>
    public static long Vocal_p,
        Dance_p,
        Vera_p,
        Act_p,
        Fan_p;

    /// <summary>Where the arrows flash: of singing, dancing, variety and acting, and of the fans.</summary>
    static readonly Vector2[] s_abilityArrows = [new(-504, 821), new(-47, 821), new(412, 821), new(881, 821)];
    static readonly Vector2 s_fanArrow = new(881, 703);

    Node Idol_parent,
        AllSelectBtn,
        Fan_t,
        spec_t;
    Node[] ability_bar = [];

    readonly MemberRow<concert_member> _row = new();

    /// <summary>The grade of each ability as it was last shown.</summary>
    readonly int[] _grades = new int[s_abilityArrows.Length];

    /// <summary>How many of the fans come. What the singers' style brings is only known at the show.</summary>
    public static long spec => Fan_p / FansPerSpectator;

    public static IReadOnlyList<Character> Singers
    {
        get => [.. ConcertMember.Select(Character.Parse).OfType<Character>()];
        set
        {
            ConcertMember = [.. value.Select(singer => singer.ToString())];
            concert_controll.member_N = value.Count;
        }
    }

    /// <summary>"3K 980 people". There is no greater unit than the third.</summary>
    public static string People(long count) => MoneyWords.InUnits(count, PeopleUnits) + Texts.Get(PeopleRow);

    public static void ClearSums() => Sum([]);

    /// <summary>The concert is over, and nobody is picked any more.</summary>
    public static void Dismiss()
    {
        Singers = [];
        StoredConcert.MemberCount = 0;
    }

    static void Sum(IReadOnlyList<Character> singers)
    {
        long Total(Func<Character, long> part) => Stored.Total(singers.Select(part));

        Vocal_p = Total(singer => singer[Stat.Sing]);
        Dance_p = Total(singer => singer[Stat.Dance]);
        Vera_p = Total(singer => singer[Stat.Variety]);
        Act_p = Total(singer => singer[Stat.Act]);
        Fan_p = Total(singer => singer.RoundedFans);
    }

    protected override void FirstFrame()
    {
        if (concert_notifi.concert_chcek_int == concert_notifi.Showing)
            return;

        Singers = [];
        ClearSums();
        InstantIdols();
    }

    public void InstantIdols() =>
        _row.Deal(
            Idol_parent,
            "Prefab/CONCERT/Concert_member",
            "Idol",
            Group.Current.Members,
            place => new(FirstCardX + CardStep * place, CardY)
        );

    // ---------------------------------------------------------------- picking

    /// <summary>Every tap that picks somebody begins so.</summary>
    public static void Click()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.AtStep(GuideStep.Singers))
            Tutorial_controll.Advance();
    }

    public void AllBtn()
    {
        Click();
        RealAllBtn();
    }

    public void RealAllBtn()
    {
        _row.ToggleAll();
        SetAbility();
    }

    public void Toggle(concert_member card)
    {
        _row.Toggle(card);
        Pro_Arrow.Arrow_plusminus = card.Picked ? ChangeArrow.Rising : ChangeArrow.Falling;
        SetAbility();
    }

    /// <summary>Counts and shows everything anew for those who are picked.</summary>
    public void SetAbility()
    {
        Singers = _row.Picked;
        Sum(Singers);
        AllSelectBtn.Sprite = TickBox.Picture(_row.AllPicked);

        long[] abilities = [Vocal_p, Dance_p, Vera_p, Act_p];
        foreach (var (i, sum) in abilities.Index())
            CheckAbility(i, sum);

        money_text();
        money_text_2();
        PlanArrows.Repeat(s_fanArrow);
        Node.Get<concert_controll>()!.ticket_price_controll();
    }

    void CheckAbility(int ability, long sum)
    {
        if (SumGrade.Of(sum) is not { } grade)
            return;

        PlanArrows.CheckRank(_grades[ability], grade, s_abilityArrows[ability]);
        _grades[ability] = grade;
        ability_bar[ability].Fill = sum == 0 ? 0 : (grade + 1f) / SumGrade.Count;
    }

    public void money_text() => Fan_t.Text = People(Fan_p);

    public void money_text_2() => spec_t.Text = People(spec);
}
