using AwardBeat = Lumora.Beat<Lumora.talk_box_talk_controll>;

namespace Lumora;

/// <summary>The show of the year-end awards. Every bubble in the hall plays one step of it.</summary>
public partial class talk_box_talk_controll
{
    /// <summary>The first prize is announced and described in two runs of rows, by its kind.</summary>
    const int FirstPrizeAnnounced = 796;
    const int FirstPrizeDescribed = 839;
    const int CurtainUp = 802;
    const int AndItGoesTo = 803;
    const int Drumroll = 650;
    const int ToTheFans = 820;
    const int Farewell = 804;

    /// <summary>So long the fanfare for a winner sounds.</summary>
    const float FanfareSeconds = 2.2f;

    static readonly Lines s_joy = new(811, Count: 7);
    static readonly Lines s_promises = new(821, Count: 4);

    /// <summary>The winner's speeches, which follow the decision in tenths of a step.</summary>
    static readonly Action<talk_box_talk_controll>[] s_speeches =
    [
        bubble => bubble.BeginSpeeches(),
        bubble => bubble.WinnerSays(s_joy),
        bubble => bubble.WinnerSays(s_joy),
        bubble => bubble.WinnerSays(new(818)),
        bubble => bubble.WinnerSays(new(819)),
        bubble => bubble.ThankFanClub(),
        bubble => bubble.WinnerSays(s_promises),
        bubble => bubble.WinnerSays(s_promises),
    ];

    [Cache]
    static Script<talk_box_talk_controll> AwardShow =>
        field ??= new([
            new(0, bubble => bubble.HeSays(794)),
            new(1, bubble => bubble.SheSays(795)),
            new(AwardStep.FirstPrize, bubble => bubble.AnnounceFirstPrize()),
            new(AwardStep.FirstPrize + 1, bubble => bubble.DescribeFirstPrize()),
            .. Presentation(AwardStep.FirstPrize),
            new(AwardStep.MainPrize, bubble => bubble.Announce(Prize.Main, row: 800)),
            new(AwardStep.MainPrize + 1, bubble => bubble.SheSays(843)),
            .. Presentation(AwardStep.MainPrize),
            new(AwardStep.GrandPrize, bubble => bubble.Announce(Prize.Grand, row: 801)),
            new(AwardStep.GrandPrize + 1, bubble => bubble.SheSays(844)),
            .. Presentation(AwardStep.GrandPrize),
            new(AwardStep.Farewell, bubble => bubble.BeginFarewell()),
            new(AwardStep.Farewell + 1, bubble => bubble.SheSays(805)),
            new(AwardStep.End, bubble => bubble.EndShow()),
        ]);

    /// <summary>The step to play next.</summary>
    public static float award_int;

    /// <summary>The kind of the prize that is at stake.</summary>
    public static int award_select;

    /// <summary>The design of this year's two great trophies, 2 to 9.</summary>
    public static int main_prize_img_int;

    static bool IsInSpeeches => award_int != MathF.Floor(award_int);

    static pre_award Hall => Scene.Get<pre_award>()!;

    /// <summary>What follows the two lines that announce a prize, up to the last word of thanks.</summary>
    static IEnumerable<AwardBeat> Presentation(int announced)
    {
        Action<talk_box_talk_controll>[] steps =
        [
            bubble => bubble.OpenCurtain(),
            bubble => bubble.idol_spwan_upstair(),
            bubble => bubble.idol_spwan_upstair_2(),
            bubble => bubble.idol_spwan_upstair_3(),
            bubble => bubble.RollDrums(),
            bubble => bubble.PresenterSays(Row(Drumroll)),
            bubble => bubble.Decide(),
        ];
        var number = announced + 1;
        foreach (var step in steps)
            yield return new(++number, step);

        foreach (var (index, speech) in s_speeches.Index())
            yield return new((float)(number + (index + 1) / 10m), speech) { When = () => prize_get_int == 1 };
    }

    /// <summary>Plays the next step of the show.</summary>
    public void award_controll()
    {
        DrawMemberGender();
        award_int = AwardShow.Play(this, award_int);
        schedule_controll.OfferAwardSkip();
    }

    // ---------------------------------------------------------------- the hosts

    void HeSays(int row) => HostSays("m", pre_award.mcf_1, row);

    void SheSays(int row) => HostSays("f", pre_award.mcf_2, row);

    /// <summary>
    /// An idol who co-hosts has all lines of the host she stands in for, and in a mixed group some more.
    /// </summary>
    void HostSays(string sex, string head, int row)
    {
        var host = Hall.Host(sex);
        if (Week.IsForOne && (gender == sex || !host.Active))
        {
            RandomIdol();
            MemberSays(Row(row));
            return;
        }

        Say(head, Host, Row(row));
        SpeakingSign.Show(host);
    }

    void PresenterSays(string words)
    {
        Say(pre_award.mcf_3, Host, words);
        SpeakingSign.Show(Hall.Presenter);
    }

    // ---------------------------------------------------------------- the steps

    void AnnounceFirstPrize()
    {
        var isRookie = date_controll.year == Prize.RookieYear;
        award_select = isRookie ? Prize.Rookie.Kind : Dice.Int(Prize.Encouragement.Kind, Prize.Popularity.Kind + 1);
        HeSays(FirstPrizeAnnounced + award_select);
    }

    void DescribeFirstPrize()
    {
        SheSays(FirstPrizeDescribed + award_select);
        Hall.trophy_setting();
    }

    void Announce(Prize prize, int row)
    {
        audio_controll.award();
        Cancel(fan_talk);
        prize_get_int = 0;
        award_select = prize.Kind;
        Hall.MC_my_idol_setting();
        Hall.MC_2_setting();
        Hall.curtain_check();
        Hall.trophy_setting();
        HeSays(row);
    }

    void OpenCurtain()
    {
        PresenterSays(Row(CurtainUp));
        Hall.curtain_check();
    }

    void RollDrums()
    {
        PresenterSays(Row(AndItGoesTo));
        audio_controll.award_drum();
        Hall.curtain_check();
    }

    void Decide()
    {
        audio_controll.bbangbba();
        Hall.curtain_check();
        Log.Write(nameof(award_controll), $"prize_get_int == {prize_get_int}");
        get_prize();
        Log.Write(nameof(award_controll), $"prize_get_int == {prize_get_int}");

        // Neither another prize nor a winner's speech brings music of its own any more.
        if (award_select == Prize.Grand.Kind && prize_get_int != 1)
            After(FanfareSeconds, audio_controll.concept_song);
    }

    void BeginSpeeches()
    {
        audio_controll.award_3();
        WinnerSays(s_joy);
    }

    void WinnerSays(Lines lines)
    {
        RandomIdol();
        MemberSays(lines.Any());
    }

    void ThankFanClub()
    {
        RandomIdol();
        var fanClub = Group.Current.FanClub;
        MemberSays(fanClub == "" ? Row(ToTheFans) : $"{fanClub}!! {Row(ToTheFans)}");
    }

    /// <summary>A co-host who has just won stays among her group.</summary>
    void BeginFarewell()
    {
        if (prize_get_int == 1)
            audio_controll.concept_song(); // the winner's music has ended
        else
            Hall.MC_my_idol_setting();

        prize_get_int = 0;
        award_select = 0;
        HeSays(Farewell);
    }

    void EndShow()
    {
        Hall.curtain_check();
        Node.Above<talk_box_controll>()?.start_4();
        Node.Remove();
    }
}
