namespace Lumora;

/// <summary>The answers, what comes of them, and the end of the popup.</summary>
public partial class Event
{
    /// <summary>The player has refused a story whose topic goes by the answer.</summary>
    public bool SayNo;

    /// <summary>A story is answered once, whichever way the answer comes.</summary>
    bool _isAnswered;

    Node EventResult,
        GetGem_t,
        gems_won;

    // ---------------------------------------------------------------- yes

    public void Yes_Btn()
    {
        audio_controll.btn_1();
        if (_story?.Price?.Currency == Currency.Gems)
            event_Yes_Alone();
        else if (_story?.Price != null)
            event_Yes_Living();
    }

    public void event_Yes_Alone() => PayFor(new(Currency.Gems, Price_alone));

    public void event_Yes_Living() => PayFor(new(Currency.Money, Price_living));

    void PayFor(Price price)
    {
        if (_isAnswered)
            return;

        if (!price.IsAffordable)
        {
            Notification_ad();
            return;
        }

        price.Pay();
        event_Yes_Result();
    }

    public void Notification_ad() => Main_controll.Open("Prefab/NOTIFICATION_AD", "Money_panel");

    public void Yes_Btn_Ad()
    {
        audio_controll.btn_1();
        if (!_isAnswered)
            UnityAds_controller.ShowAdsFor(AdReward.EventAnswer);
    }

    /// <summary>What comes of yes or OK; it takes no payment. A fan cam leads here too.</summary>
    public void event_Yes_Result()
    {
        if (_isAnswered || _story == null)
            return;

        Yes_Btn_Sound();
        Result();
        Apply(OutcomeOfYes(_story));
        if (_story is { Price: not null, Setting.IsWish: false })
            ClearAwayTrouble();
    }

    Outcome OutcomeOfYes(Story story) =>
        Idol[Stat.Act] >= Stories.TalentedActor ? story.YesIfTalented ?? story.Yes : story.Yes;

    void Yes_Btn_Sound()
    {
        if (_story is { Price: not null })
            SoundOf(OutcomeOfYes(_story));
    }

    // ---------------------------------------------------------------- OK

    public void Ok_Btn()
    {
        if (_isAnswered)
            return;

        if (_story is { Price: null })
            event_Ok_Alone();

        Result();
        OK_Btn_Sound();
    }

    public void event_Ok_Alone()
    {
        if (_isAnswered)
            return;

        audio_controll.btn_1();
        Money_controll.GiveGems(Get_Alone, Btn_obj[(int)StoryAnswers.TakeGems]);
        GetGem_t.Text = $"{Get_Alone:n0}";
        gems_won.Active = true;
        event_Yes_Result();
        gem_effect();
    }

    public void HP_OK_btn()
    {
        if (_isAnswered)
            return;

        event_Yes_Result();
        Result();
        OK_Btn_Sound();
    }

    void OK_Btn_Sound()
    {
        if (_story is { Price: null })
            SoundOf(_story.Yes);
    }

    // ---------------------------------------------------------------- no

    public void NO_Btn()
    {
        if (_isAnswered)
            return;

        audio_controll.btn_1();
        SayNo = (_story?.TopicIfRefused ?? _story?.TopicUnlessRefused) != null;
        Result();
        if (_story?.No is { } outcome)
            Apply(outcome with { IsSetback = true });

        BGM_Bad();
    }

    /// <summary>The idol leaves for good, without becoming a trainee again.</summary>
    public void Expulsion()
    {
        var group = Group.Current;
        group.ForgetOffer();
        Leaving.GiveUpRoles(Idol);
        group.Members = [.. group.Members.Where(member => member != Idol)];

        setIdolsinOffice.Idol_Numbers = [.. group.Members.Select(member => member.ToString())];
        IFollowsGroup.TellAll();
        setIdolsinOffice.OnView?.Manage_GetArray();
    }

    // ---------------------------------------------------------------- the result

    /// <summary>The question is over: also a fan cam that was asked for it brings nothing any more.</summary>
    public void Result()
    {
        _isAnswered = true;
        Event_controller.StoryAnswered();
        EventResult.Active = true;
        foreach (var buttons in Btn_obj)
            buttons.Active = false;

        UnityAds_controller.Withdraw(AdReward.EventAnswer, AdReward.GoodEventEnd);
        Scene.Find("NOTIFICATION_AD(Clone)")?.Remove();
    }

    void Apply(Outcome outcome)
    {
        var amounts = outcome.Changes.Select(change => change.Amount).ToArray();
        foreach (var idol in outcome.Touches == Touches.Idol ? [Idol] : Group.Current.Members)
            amounts = [.. outcome.Changes.Select(change => change.Apply(idol))];

        Content.Text = Words(Summary(outcome, amounts));
        foreach (var line in outcome.Says)
            Say(line);

        React(outcome);
        outcome.Then?.Invoke(this);
    }

    /// <summary>Where the members got different amounts, those of the last one are told.</summary>
    static string Summary(Outcome outcome, string[] amounts)
    {
        var name = outcome.Touches == Touches.Idol ? Stories.IdolName : Stories.GroupName;
        var lines = outcome.Changes.Zip(
            amounts,
            (change, amount) => change.Row is { } row ? $"{name}[{row}] : {amount}" : null
        );
        return string.Join('\n', lines.Append(outcome.Closing).OfType<string>());
    }

    static void SoundOf(Outcome outcome)
    {
        if (outcome.IsSetback)
            BGM_Bad();
        else
            BGM_Good();
    }

    public static void BGM_Good() => audio_controll.yeah();

    public static void BGM_Bad() => audio_controll.fail();

    public static void gem_effect() => audio_controll.cha_ching();

    // ---------------------------------------------------------------- the end

    /// <summary>Two clocks run afterwards: who has had one story is twice as likely to get the next.</summary>
    public void ExitBtn()
    {
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        Result();
        Node.Remove();
        EventIdol_Number = 0;
        Event_controller.NoEventFalse();
        Scene.Get<Event_controller>()?.InvokeRandomTimeEvent();
        SetTopic();
    }

    public void SetTopic()
    {
        var ofAnswer = SayNo ? _story?.TopicIfRefused : _story?.TopicUnlessRefused;
        if ((_story?.Topic ?? ofAnswer) is { } topic)
            NewTopic.Find(topic);
    }
}
