namespace Lumora;

/// <summary>
/// Which cards a group is offered: dealt once a month by its fans, and brought back at every opening.
/// </summary>
public partial class schedule_controll
{
    /// <summary>Seconds between two cards that are laid on the table.</summary>
    const float DealSeconds = .07f;

    /// <summary>A place that is still closed shows so many of its jobs.</summary>
    const int Glimpses = 3;

    /// <summary>What an empty place says that could have had a card.</summary>
    const string NoOfferRow = "schedule.no_offer";

    /// <summary>So many cards has the offer on each page.</summary>
    public int group_N_int,
        solo_N_int;

    /// <summary>1 when this month's cards had been dealt before the planner opened.</summary>
    public int Sche_Made;

    /// <summary>The members' passion together.</summary>
    public float Idolpassion;

    Node Group_list,
        Solo_list,
        rank_badge,
        rank_sign,
        rank_fans;

    /// <summary>Those who may be asked for a solo job stand under its cards.</summary>
    Node[] candidates = [];

    /// <summary>Ranks the members, and lays out the cards.</summary>
    public void FindBestIdols()
    {
        var ranked = Group.Current.Members.OrderByDescending(member => member.RoundedFans).ToList();
        IDolfan_list = [.. ranked.Select(member => member.RoundedFans)];
        IDolNumberslist = [.. ranked.Select(member => member.ToString())];

        if (Sche_Made == 0)
            sche_month_G[0] = CardPlace.NoCard;

        // Every deal fills the first place.
        if (sche_month_G[0] == CardPlace.NoCard)
            rank_controll();
        else
            rank_controll2();

        MarkClosedPlaces();
        GroupPhoto.Take(candidates, [.. ranked.Take(SoloCard.Candidates)], isGlad: true);
    }

    public void SetRank()
    {
        if (test_tatal_rank < 0)
            return;

        GroupRank_str = Grade.Letters[Grade.Letter(test_tatal_rank, Grade.P)];
        Event.EventGroupRank = GroupRank_str;
        Grade.Badge(rank_badge, rank_sign, test_tatal_rank);
        rank_fans.Text = $"{test_tatal_rank:n0}";
    }

    /// <summary>A new deal.</summary>
    public void rank_controll()
    {
        SetRank();
        group_N_int = CardPlace.GroupPage.Count(place => place.IsOpen);
        solo_N_int = CardPlace.SoloPage.Count(place => place.IsOpen && !place.OnlyInDecember);

        G_1_controll();
        G_2_controll();
        G_3_controll();
        G_4_controll();
        G_5_controll();
        G_6_controll();
        G_7_controll();
        S_1_controll();
        S_2_controll();
        S_3_controll();
        S_4_controll();

        SoloSetFalse();
        ListLayout.Fit(Group_list, group_N_int);
        LayDown(Group_list, "dealt");
    }

    /// <summary>
    /// The cards that were dealt earlier in this month; or in the one before it, when that ended with a concert.
    /// </summary>
    public void rank_controll2()
    {
        SetRank();
        var offer = CardPlace.GroupPage.Zip(sche_month_G).Concat(CardPlace.SoloPage.Zip(sche_month_S));
        foreach (var (place, id) in offer)
        {
            if (place.Keeps.Contains(id) && place.IsInSeason)
                Templates.Place(Job.Of(id)!.Template, place.Name);
        }

        panel_group.ToFront();
        ListLayout.Fit(Group_list, group_N_int);
        LayDown(Group_list, "spread");
    }

    public void G_1_controll() => DealGroupCard(0);

    public void G_2_controll() => DealGroupCard(1);

    public void G_3_controll() => DealGroupCard(2);

    public void G_4_controll() => DealGroupCard(3);

    public void G_5_controll() => DealGroupCard(4);

    public void G_6_controll() => DealGroupCard(5);

    public void G_7_controll() => DealGroupCard(6);

    public void S_1_controll() => DealSoloCard(0);

    public void S_2_controll() => DealSoloCard(1);

    public void S_3_controll() => DealSoloCard(2);

    public void S_4_controll()
    {
        if (CardPlace.SoloPage[^1].IsOpen)
            solo_N_int = CardPlace.SoloPage.Count;

        DealSoloCard(3);
    }

    public void month_save()
    {
        var group = Group.Current;
        foreach (
            var (key, id) in GroupKeys.GroupOffers.Zip(sche_month_G).Concat(GroupKeys.SoloOffers.Zip(sche_month_S))
        )
            group[key] = id;

        group[GroupKeys.GroupOfferCount] = group_N_int;
        group[GroupKeys.SoloOfferCount] = solo_N_int;
    }

    /// <summary>The deal is over.</summary>
    public void SoloSetFalse()
    {
        panel_group.ToFront();
        Set_Sche_Made();
    }

    public void Set_Sche_Made() => Group.Current[GroupKeys.OfferDealt] = 1;

    /// <summary>The solo page has come to the front.</summary>
    public void solo_position_controll()
    {
        ListLayout.Fit(Solo_list, solo_N_int);
        LayDown(Solo_list, "spread");
    }

    void WeighGroup()
    {
        var group = Group.Current;
        NumofIdols = group.Members.Count;
        manage_company.AllFan = group.TotalFans;
        manage_company.AllFanAverage = Math.Max(0, group.AverageFans);
        test_tatal_rank = manage_company.AllFanAverage;
        group[GroupKeys.ShownAverageFans] = Stored.Write(test_tatal_rank);

        Idolpassion = group.Members.Sum(member => member.Passion);
        sche_average_passion = Idolpassion / NumofIdols;
    }

    void LoadOffer()
    {
        var group = Group.Current;
        foreach (var (index, key) in GroupKeys.GroupOffers.Index())
            sche_month_G[index] = group[key];

        foreach (var (index, key) in GroupKeys.SoloOffers.Index())
            sche_month_S[index] = group[key];

        group_N_int = group[GroupKeys.GroupOfferCount];
        solo_N_int = group[GroupKeys.SoloOfferCount];
        Sche_Made = group[GroupKeys.OfferDealt];
    }

    void DealGroupCard(int index) => Deal(CardPlace.GroupPage[index], index, sche_month_G, ref group_N_int);

    void DealSoloCard(int index) => Deal(CardPlace.SoloPage[index], index, sche_month_S, ref solo_N_int);

    void Deal(CardPlace place, int index, int[] offer, ref int count)
    {
        if (!place.IsOpen)
            return;

        if (place.Deal() is not { } job)
        {
            count = index;
            return;
        }

        Templates.Place(job.Template, place.Name);
        offer[index] = job.Id;
        month_save();
    }

    /// <summary>A place without a card says why, or from how many fans on it gets one.</summary>
    void MarkClosedPlaces()
    {
        foreach (var place in CardPlace.GroupPage.Concat(CardPlace.SoloPage))
        {
            var spot = Node.Find(place.Name)!;
            var isEmpty = !spot.Below<JobCard>().Any();
            var passed = spot.Find("passed")!;
            passed.Active = isEmpty && place.IsReached;
            if (place.IsInSeason)
                passed.Row = NoOfferRow;

            if (isEmpty && !place.IsReached)
                ShowWhatWaits(spot.Find("closed")!, place);
        }
    }

    static void ShowWhatWaits(Node sign, CardPlace place)
    {
        sign.Active = true;
        sign.Find("needs")!.Text = string.Format(
            Texts.Get("schedule.from_fans"),
            MoneyWords.ByTenThousands ? MoneyWords.InUnits(place.OpensAt) : $"{place.OpensAt:n0}"
        );
        sign.Find("way")!.Fill = (float)test_tatal_rank / place.OpensAt;
        foreach (var (index, job) in place.FirstJobs.Take(Glimpses).Index())
            sign.Find("glimpse_" + index)!.Sprite = job.PictureSprite;
    }

    static void LayDown(Node list, string how)
    {
        foreach (var (index, card) in list.Below<JobCard>().Index())
            card.Arrive(how, after: index * DealSeconds);
    }
}
