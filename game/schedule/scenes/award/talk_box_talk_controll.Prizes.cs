using System.Numerics;

namespace Lumora;

/// <summary>The nominees of a prize, and who of them wins.</summary>
public partial class talk_box_talk_controll
{
    /// <summary>Among the nominees it stands for the player's group, which can only be the second.</summary>
    const int OwnGroup = 100;
    const int Second = 1;
    const int Congratulations = 757;

    /// <summary>Begins the trophy record of an award; medals have another.</summary>
    const string AwardRecord = "1";

    const float ChatterPeriod = .5f;
    const float ChatterHalfWidth = 535;
    const float ChatterY = -491;

    /// <summary>A place behind the curtain, and the rivals who may be called to it.</summary>
    sealed record Nomination(Vector2 Place, int FirstRival, int LastRival);

    static readonly Nomination[] s_nominations =
    [
        new(new(-13, 91), FirstRival: 1, LastRival: 5),
        new(new(563, 88), FirstRival: 6, LastRival: 7),
        new(new(1094, 79), FirstRival: 8, LastRival: 13),
    ];

    static readonly Vector2 s_winnersPlace = new(558, -236);

    /// <summary>The numbers of the three nominees.</summary>
    public static int[] candidate = new int[3];

    /// <summary>1 once the group has won the prize that is at stake.</summary>
    public static int prize_get_int;

    /// <summary>The kind of the group's latest prize.</summary>
    public static int Prize_N;

    /// <summary>What this evening has brought: great trophies, emeralds, and the prize of the newcomers.</summary>
    public static int trophy_get_int;
    public static int x_mas_point_award;
    public static bool rooky_prize_check;

    static string GroupName => Group.Current.Name;

    // ---------------------------------------------------------------- the nominees

    public void idol_spwan_upstair() => Nominate(0);

    public void idol_spwan_upstair_2()
    {
        if (!IsNominated(Album.AwardRank))
        {
            random_idol_spwan();
            return;
        }

        candidate[Second] = OwnGroup;
        CallOut(GroupName);
        Hall.idol_spwan();
        Hall.NameNominee(Second, GroupName);
        if (Week.IsForOne)
            Hall.MC_my_idol_setting();

        BeginChatter();
    }

    public void random_idol_spwan() => Nominate(Second);

    public void idol_spwan_upstair_3() => Nominate(2);

    static bool IsNominated(int rank) =>
        award_int switch
        {
            < AwardStep.MainPrize => date_controll.year != Prize.RookieYear || rank <= 999,
            < AwardStep.GrandPrize => rank is >= 11 and <= 100,
            _ => !rooky_prize_check && rank is >= 1 and <= 10,
        };

    void Nominate(int position)
    {
        var nomination = s_nominations[position];
        var rival = new Rival(Dice.Int(nomination.FirstRival, nomination.LastRival + 1));
        candidate[position] = rival.Number;
        Hall.Spotlight(rival.Enter(Hall.Node, "candidate", nomination.Place));
        Hall.NameNominee(position, rival.Name);
        CallOut(rival.Name);
    }

    void CallOut(string name) => PresenterSays(name + "!!");

    // ---------------------------------------------------------------- the decision

    public void get_prize()
    {
        var prize = PrizeOfThisStep();
        if (prize.Deserves(Album.AwardRank))
            Win(prize);
        else
            random_prize();
    }

    static Prize PrizeOfThisStep() =>
        award_int switch
        {
            >= AwardStep.GrandPrize => Prize.Grand,
            >= AwardStep.MainPrize => Prize.Main,
            _ when date_controll.year == Prize.RookieYear => Prize.Rookie,
            _ => Prize.AtStake,
        };

    void Win(Prize prize)
    {
        var group = Group.Current;
        prize_get_int = 1;
        Prize_N = prize.Kind;
        rooky_prize_check |= prize == Prize.Rookie;
        x_mas_point_award += prize.Emeralds;
        if (prize.IsGreat)
            trophy_get_int++;

        Hall.pize_idol_spwan();
        Hall.NameWinner(GroupName);
        CallOut(GroupName);
        if (prize.StirsFans)
            BeginChatter();

        // A group whose calendar was never written is in its first year.
        var year = Store.Int(GroupKeys.Year.Of(group.Slot), 1);
        var record = string.Join('/', AwardRecord, prize.Kind, prize.TrophyName, year, group.Month, GroupName);
        sche_result_controll.PrizeInfo.Add(record);
    }

    /// <summary>One of the rivals among the nominees wins.</summary>
    public void random_prize()
    {
        Hall.trophy_setting_blank();
        var position = Dice.Int(0, candidate.Length);
        if (candidate[position] == OwnGroup)
            position = Dice.Int(0, 2) == 1 ? Second - 1 : Second + 1;

        var rival = new Rival(Math.Max(1, candidate[position]));
        Hall.Spotlight(rival.Win(Hall.Node, "candidate_2", s_winnersPlace, Prize.AtStake.Sprite));
        Hall.NameWinner(rival.Name);
        CallOut($"{rival.Name}!! {Row(Congratulations)}");
    }

    // ---------------------------------------------------------------- the hall talks

    /// <summary>It lasts as long as this bubble.</summary>
    void BeginChatter() => Every(ChatterPeriod, fan_talk, first: 0);

    public void fan_talk() =>
        Main_controll.Open("Prefab/sell_talk", "sche_panel").At = new(
            Dice.Float(-ChatterHalfWidth, ChatterHalfWidth),
            ChatterY
        );
}
