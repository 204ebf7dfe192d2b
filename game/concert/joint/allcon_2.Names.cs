namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class allcon_2
{
    Node[] idol_transform = [];

    /// <summary>The layers of the ten figures.</summary>
    public Node[] Head_st1 = [],
        Clo_st1 = [],
        Leg1_st1 = [],
        Leg2_st1 = [],
        SpHair_st1 = [],
        SpClo_st1 = [];

    /// <summary>The figures of the groups sink to their knees, unless they are at rest.</summary>
    public void idol_ani_cont()
    {
        const float kneelingY = 45;

        foreach (var (slot, figures) in GroupFigures.Index())
        {
            if (figures[0].Animation == "schedule/Animation/sche_idol_6")
                continue;

            idol_transform[slot].At = new(0, kneelingY);
            foreach (var figure in figures)
                figure.Animation = "schedule/Animation/sche_idol_9";
        }
    }

    public void dance_idol_setting() => Confirm(Unit.Dance);

    public void vocal_idol_setting() => Confirm(Unit.Vocal);

    public void hiphap_idol_setting() => Confirm(Unit.HipHop);

    public void talk_idol_setting() => Confirm(Unit.Talk);

    public void game_idol_setting() => Confirm(Unit.Game);

    public void onemore_start()
    {
        MoveCurtain("delete/onemore_panel");
        real_start_allcon();
    }

    public static List<int> Idol_Numbers__1 => MemberIds(0);
    public static List<int> Idol_Numbers__2 => MemberIds(1);
    public static List<int> Idol_Numbers__3 => MemberIds(2);
    public static List<int> Idol_Numbers__4 => MemberIds(3);
    public static List<int> Idol_Numbers__5 => MemberIds(4);

    public static string?[] Idol_Numbers_List_1 => MemberPlaces(0);
    public static string?[] Idol_Numbers_List_2 => MemberPlaces(1);
    public static string?[] Idol_Numbers_List_3 => MemberPlaces(2);
    public static string?[] Idol_Numbers_List_4 => MemberPlaces(3);
    public static string?[] Idol_Numbers_List_5 => MemberPlaces(4);

    static IEnumerable<Character> MembersOf(int slot) => new Group(slot).Members.Take(nowgroup_n_list[slot]);

    static List<int> MemberIds(int slot) => [.. MembersOf(slot).Select(member => member.Id)];

    static string?[] MemberPlaces(int slot) =>
        [
            .. Enumerable
                .Range(0, Group.MostMembers)
                .Select(place => MembersOf(slot).ElementAtOrDefault(place)?.ToString()),
        ];

    public static List<int> Dance_list => Unit.Dance.LineUp;
    public static List<int> Vocal_list => Unit.Vocal.LineUp;
    public static List<int> HipHap_list => Unit.HipHop.LineUp;
    public static List<int> Talk_list => Unit.Talk.LineUp;
    public static List<int> Game_list => Unit.Game.LineUp;

    public static int dance_selec => Dance_list.Count;
    public static int vocal_selec => Vocal_list.Count;
    public static int hiphap_selec => HipHap_list.Count;
    public static int talk_selec => Talk_list.Count;
    public static int game_selec => Game_list.Count;

    public int step => (int)_next;
}
