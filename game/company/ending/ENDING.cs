using System.Numerics;

namespace Lumora;

/// <summary>
/// A group's contract is over: its story ends as its fans deserve, the player gets gems, and renews or lets it go.
/// </summary>
public partial class ENDING : Component
{
    const float SongDelay = 2;
    const int GemsForAYear = 50;

    /// <summary>The manager has so many lines for looking back, and for the question what to do.</summary>
    const int LinesOfAKind = 3;
    const int LookingBackRow = 1340;
    const int WhatNowRow = 1343;
    const string OnWeGoRow = "1346";

    const string RenewedRow = "1336";
    const int WouldStayRow = 1335;
    const int ReceivedRow = 352;
    const int DisbandRow = 399;
    const int YearsRow = 389;
    static readonly Vector2 s_sceneAt = new(0, 210.6f);

    Node Content_t,
        ManagerTalk_t,
        manager,
        members,
        Open_EventBtn,
        DisbandOrNotBtn_obj,
        Finish_btn;

    /// <summary>The page of the story.</summary>
    Node EndingTitle_obj,
        ending_frame,
        ending_box,
        EndingTitle_t,
        years_t,
        fans_t,
        albums_t,
        concerts_t,
        rank,
        rank_sign,
        GetGem_btn_t;

    /// <summary>The two windows: the reward, and the question before a farewell.</summary>
    Node GetGem_obj,
        Alone_t,
        Alone_content_t,
        Disband_obj,
        Disband_t,
        OkBtn;

    readonly Group _group = Group.Current;

    /// <summary>The title that the group has earned, 0 to 21.</summary>
    int Rank_i;

    /// <summary>The gems that are still to be paid.</summary>
    int GetAlone;

    public string groupName => _group.Name;
    public long AllFan => _group.TotalFans;
    public float AllFanAverage => _group.AverageFans;

    protected override void FirstFrame()
    {
        Main_controll.produ_concert_sell_controll();
        After(SongDelay, BeginSong);
        Panels.Enter(Node, back: null, holds: true);
        SetRank();

        Wardrobe.DressManager(manager);
        LineUp.ShowPortraits(members, _group.MembersByFans);
        SetUIText();
    }

    /// <summary>An episode of the survival show that lies over the ending is heard first, and calls this at its end.</summary>
    public void BeginSong()
    {
        Cancel(BeginSong);
        if (!Episode.IsPlaying)
            audio_controll.title_sound();
    }

    void SetRank() => Rank_i = Contract.TitleFor(_group);

    void SetUIText()
    {
        ManagerTalk_t.Row = $"{LookingBackRow + Dice.Int(0, LinesOfAKind)}";
        Content_t.Text = Joins.Say("contract_over", groupName);

        var disband = text_controll.data[DisbandRow];
        Disband_t.Text = Language.Current.PutsYearFirst ? groupName + disband : disband + groupName;
    }

    // ---------------------------------------------------------------- the story

    public void btn_OpenEnding()
    {
        if (!Open_EventBtn.CanTap)
            return;

        Open_EventBtn.CanTap = false;
        audio_controll.yeah();
        EndingTitle_obj.Active = true;
        GPGS_controll.GPGS_Achieve_9 = Rank_i;
        GPGS_controll.Achieve_Ending();
        SetEnding();
    }

    void SetEnding()
    {
        Templates.Place("ending/prefab/ending_" + Rank_i, ending_box).At = s_sceneAt;

        var title = Stored.Write(Rank_i);
        EndingTitle_t.Text = Contract.TitleName(title)!;
        _group[GroupKeys.Title] = title;
        manage_company.RememberOnce($"{groupName}/{title}", HistoryEvent.ContractEnded);

        GetAlone = _group.Year * GemsForAYear;
        GetGem_btn_t.Text = $"{GetAlone:n0}";
        ShowCareer();
    }

    void ShowCareer()
    {
        years_t.Text = $"{groupName} · {Joins.Count(_group.Year, YearsRow)}";
        fans_t.Text = $"{AllFan:n0}";
        albums_t.Text = $"{Album.Number - 1:n0}";
        concerts_t.Text = $"{_group[GroupKeys.Concerts]:n0}";
        Grade.Badge(rank, rank_sign, Math.Max(0, (long)AllFanAverage));

        // The last title is a plain P, however many fans there are.
        if (Rank_i == EndingScene.All.Count - 1)
            rank_sign.Active = false;
    }

    // ---------------------------------------------------------------- the reward

    public void Btn_GetReward()
    {
        audio_controll.cha_ching();
        ending_box.Clear();
        ending_frame.Active = false;
        GetGem_obj.Active = true;
        Alone_t.Text = $"{GetAlone}";
        Alone_content_t.Text = GetAlone + text_controll.data[ReceivedRow];
    }

    public void ExitGetgem_btn()
    {
        audio_controll.btn_1();
        ending_box.Clear();
        GetGem_obj.Active = false;
        EndingTitle_obj.Active = false;
        Open_EventBtn.Active = false;
        if (Group.Count > 1)
            AskWhatNow();
        else
            KeepOnlyGroup();
    }

    void AskWhatNow()
    {
        Content_t.Text = groupName + text_controll.data[WouldStayRow];
        ManagerTalk_t.Row = $"{WhatNowRow + Dice.Int(0, LinesOfAKind)}";
        DisbandOrNotBtn_obj.Active = true;
    }

    /// <summary>The panel would not come back after this, so the gems cannot wait for its end.</summary>
    void KeepOnlyGroup()
    {
        Content_t.Row = RenewedRow;
        ManagerTalk_t.Row = OnWeGoRow;
        Finish_btn.Active = true;
        Renew();
        PayGems();
        Effects.Burst("confetti", Node);
    }

    // ---------------------------------------------------------------- the decision

    void Renew()
    {
        _group.ContractYear = 0;
        _group[GroupKeys.ContractCheck] = date_controll.ContractRenewed;
        _group[GroupKeys.TitleCount]++;
        Scene.Find<manage_company>("MANAGE(Clone)")?.ShowNews();
    }

    public void Not_Disband()
    {
        Renew();
        notification_controll.Show(Notice.ContractRenewed);
        Finish_Btn();
    }

    public void Finish_Btn() => Exitbtn();

    public void Btn_OpenDisband()
    {
        audio_controll.btn_1();
        Disband_obj.Active = true;
    }

    public void Btn_CloseDisband()
    {
        audio_controll.btn_1();
        Disband_obj.Active = false;
    }

    public void Disband_btn()
    {
        if (!OkBtn.CanTap)
            return;

        OkBtn.CanTap = false;
        Expulsion();
        notification_controll.Show(Notice.GroupDisbanded);
        Exitbtn();
    }

    public void Expulsion() => Disbanding.Run();

    public void Exitbtn()
    {
        audio_controll.btn_1();
        PayGems();
        Node.Remove();
        audio_controll.main_song();
    }

    void PayGems()
    {
        if (GetAlone > 0)
            Money_controll.GiveGems(GetAlone, Node);

        GetAlone = 0;
    }
}
