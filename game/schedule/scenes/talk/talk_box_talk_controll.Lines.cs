namespace Lumora;

/// <summary>What members, fans and the manager say by themselves.</summary>
public partial class talk_box_talk_controll
{
    const int FanName = 131;
    const int ManagerName = 330;

    /// <summary>The first so many lines of a broadcast call the fan club by its name.</summary>
    const int FanClubLines = 4;

    /// <summary>Of so many lots the last three let a fan call a member by name.</summary>
    const int CrowdLots = 21;
    const int FirstCallLot = 18;

    /// <summary>The call that is sighed, not shouted.</summary>
    const int Sigh = 2;

    static readonly Lines s_broadcast = new(597, Count: 7);
    static readonly Lines s_onSet = new(694, Count: 9);
    static readonly Lines s_countdown = new(643, Count: 8);
    static readonly Lines s_cheers = new(614, Count: 25);
    static readonly Lines s_calls = new(640, Count: 3);
    static readonly Lines s_farewells = new(845, Count: 4);
    static readonly Lines s_greatShooting = new(710);
    static readonly Lines s_greatShow = new(711);
    static readonly Lines s_praise = new(708, Count: 2);
    static readonly Lines s_comfort = new(705, Count: 2);

    /// <summary>How many lines the host of the countdown has read this week.</summary>
    public static int MC_N;

    public void pre_WApp()
    {
        var line = s_broadcast.DrawIndex();
        MemberSays(ToFanClub(line, s_broadcast[line]));
    }

    static string ToFanClub(int line, string words) =>
        line < FanClubLines && Group.Current.FanClub is not "" and var fanClub ? $"{fanClub}! {words}" : words;

    public void pre_Cinematography()
    {
        var isForSponsor = PerformanceScene.Running is { Talk.PraisesSponsor: true };
        var lines = isForSponsor ? Numbered("sponsor", s_onSet.Count) : s_onSet.All;
        MemberSays(lines[s_onSet.DrawIndex()]);
    }

    /// <summary>The host reads her cards in order, and stays with the last one.</summary>
    public void pre_F_count_down_MC_s()
    {
        MemberSays(s_countdown[Math.Min(MC_N, s_countdown.Count - 1)]);
        MC_N++;
    }

    /// <summary>Somebody in the crowd calls out.</summary>
    public void pre_festival()
    {
        var head = FanHead();
        var isOver = Scene.ShowsAny("CONCERT(Clone)") && concert_controll.con_time == 0;
        var words = isOver ? s_farewells.Any() : Shout();
        Say(head, Row(FanName), words);
    }

    static string FanHead()
    {
        var gender = Group.Current.Gender;
        var head = AnyFanHead(gender);
        return gender == "x" ? AnyFanHead(FanLook.AnyGender()) : head;
    }

    static string AnyFanHead(string gender) =>
        FanLook.IsCostumeHall ? "Character/Idols/Sp_hair/Sh_co_0_b" : FanLook.For(gender).Head;

    string Shout()
    {
        if (Dice.Int(0, CrowdLots) < FirstCallLot)
            return s_cheers.Any();

        var call = s_calls.DrawIndex();
        return $"{SpeakerName}{(call == Sigh ? ".." : "!!")} {s_calls[call]}";
    }

    // ---------------------------------------------------------------- the manager

    void CommentOnOutcome()
    {
        var outcome = talk_box_controll.result_talk_N;
        if (outcome == WeekOutcome.Great.Number)
            result_talk_N_1();
        else if (outcome == WeekOutcome.Success.Number)
            result_talk_N_2();
        else if (outcome == WeekOutcome.Failure.Number)
            result_talk_N_3();
    }

    public void result_talk_N_1() =>
        ManagerSays(
            PerformanceScene.Running is { Talk.IsShooting: true } ? s_greatShooting : s_greatShow,
            WeekOutcome.Great
        );

    public void result_talk_N_2() => ManagerSays(s_praise, WeekOutcome.Success);

    public void result_talk_N_3() => ManagerSays(s_comfort, WeekOutcome.Failure);

    void ManagerSays(Lines lines, WeekOutcome outcome)
    {
        portrait.Person.Face = outcome.Face;
        Say(Wardrobe.ManagerHead(manage_controll.manager_N), Row(ManagerName), lines.Any());
    }

    static IReadOnlyList<string> Numbered(string name, int count) =>
        [.. Enumerable.Range(0, count).Select(number => Texts.Get($"scenes.{name}_{number}"))];
}
