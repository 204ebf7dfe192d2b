using System.Numerics;

namespace Lumora;

/// <summary>The picture of the story: its place, its people and its props.</summary>
public partial class Event
{
    const float FlashSeconds = .2f;
    const float ConfettiSeconds = 2;
    const float FansY = -201;
    const float FansScale = .45f;

    /// <summary>
    /// So far below the top of its field is the crown of a portrait, as a share of the idol's height.
    /// </summary>
    const float HeadRoom = .07f;

    static readonly float[] s_fansX = [-147, -147, 147, -57, 57];
    static readonly string[] s_networks = ["_127_6", "_127_7", "_127_8"];

    static readonly Vector2 s_managerAside = new(465, -690);

    Node scenery,
        BG_panl,
        BG_panl2,
        BG_panl3,
        BG_panel,
        stopped,
        rain;
    Node[] tears = [],
        subjects = [];

    /// <summary>The idol in each of the first three layouts, and the one in the same outfit.</summary>
    Node whole_idol,
        portrait,
        guest,
        twin;
    Node Head,
        Head_1,
        clo_change,
        leg_change1,
        leg_change2;
    Node newspaper,
        window,
        mask,
        mask_3,
        group_talk_img,
        aside;
    Node manager,
        manager_head,
        m_clo,
        m_leg1,
        m_leg2,
        m_hair_2,
        m_clo_2,
        m_leg1_2,
        m_leg2_2;

    public Node idol_head => _layout == StoryLayout.Portrait ? Head_1 : Head;

    /// <summary>Those whose faces tell the story.</summary>
    IEnumerable<Node> Cast =>
        _layout switch
        {
            StoryLayout.Figure => [whole_idol],
            StoryLayout.Portrait => [portrait, twin],
            StoryLayout.News => [guest.Active ? guest : manager],
            _ => mask_3.Below<Event_Group_member>().Select(member => member.figure),
        };

    void manager_setting()
    {
        Wardrobe.DressManager(manager_head, m_clo, m_leg1, m_leg2);
        Wardrobe.DressManager(m_hair_2, m_clo_2, m_leg1_2, m_leg2_2);
    }

    void SetIdolImg()
    {
        if (_layout == StoryLayout.Figure)
            Wardrobe.Dress(whole_idol, Idol);
        else if (_layout == StoryLayout.Portrait)
            Wardrobe.Dress(portrait, Idol);
        else if (_layout == StoryLayout.News && _story?.Says?.Who == Talker.Idol)
            BringGuest();
    }

    /// <summary>Who has something to say about the news stands beside the manager.</summary>
    void BringGuest()
    {
        guest.Active = true;
        Wardrobe.Dress(guest, Idol);
        manager.At = s_managerAside;
        Mood.Applauding.Show(manager);
    }

    void SetGroupIdols()
    {
        var members = Group.Current.Members;
        var lineUp = StoryLineUp.Of(members.Count);
        aside.Active = true;
        mask_3.Y = lineUp.Lift;
        mask_3.Scale = new(lineUp.Zoom);
        if (lineUp.BubbleAt is { } at)
            group_talk_img.At = at;

        foreach (var (member, place) in members.Zip(lineUp.Places))
        {
            var figure = Templates.Place("Prefab/Event_Group_member", mask_3);
            figure.Name = "Event_Group_member/" + member;
            figure.At = place;
            figure.ToBack();
        }
    }

    // ---------------------------------------------------------------- the setting

    void Stage(Setting setting)
    {
        Node[] grounds = [scenery, BG_panl, BG_panl2, BG_panl3];
        grounds[(int)setting.Backdrop.Ground].Sprite = setting.Backdrop.Sprite;

        foreach (var prop in setting.Props)
            Bring(prop);

        if (setting.Subject != null)
            ShowSubject(setting.Subject, setting.Frame);

        if (_layout == StoryLayout.Portrait)
            Frame(setting.Frame);

        foreach (var figure in Cast)
            setting.Mood.Show(figure);

        setting.Stir?.Invoke(this);
    }

    void Bring(Prop prop)
    {
        var thing = Node.Find(prop.Name)!;
        thing.Active = true;
        thing.Sprite = prop.Sprite ?? thing.Sprite;
        if (IsHand(thing.Parent))
            thing.Parent!.Active = true;
    }

    static bool IsHand(Node? node) => node?.Name == "hand";

    public void PutAway(Prop prop) => Node.Find(prop.Name)!.Active = false;

    void ShowSubject(string subject, PortraitFrame frame)
    {
        var spots = _layout switch
        {
            StoryLayout.Portrait => frame.SubjectAt,
            StoryLayout.Everybody => Spot.BeforeGroup,
            _ => guest.Active ? Spot.BetweenTwo : Spot.BesideOne,
        };
        foreach (var (spot, picture) in spots.Zip(subjects))
        {
            picture.Active = true;
            picture.Sprite = "event/" + subject;
            picture.At = spot.At;
            picture.Size = new(spot.Size);
        }
    }

    void Frame(PortraitFrame frame)
    {
        newspaper.Active = frame == PortraitFrame.Newspaper;
        window.At = frame.At;
        window.Size = frame.Size;
        mask.At = frame.MaskAt;
        mask.Size = frame.MaskSize ?? frame.Size;

        var soles = new Vector2(0, frame.Size.Y / 2 - frame.Tall * (1 + HeadRoom));
        portrait.Person.Tall = frame.Tall;
        portrait.At = soles - frame.MaskAt;
    }

    /// <summary>Who holds something changes only the face. A good end dries all tears.</summary>
    void React(Outcome outcome)
    {
        var mood = outcome.Mood ?? (outcome.IsSetback ? Mood.Sorry : Mood.Overjoyed);
        foreach (var figure in Cast)
        {
            var holdsSomething = figure.Children.Any(child => IsHand(child) && child.Active);
            var reaction = holdsSomething ? mood with { Move = figure.Animation! } : mood;
            reaction.Show(figure);
        }

        if (outcome.IsSetback)
            return;

        tears.ElementAtOrDefault((int)_layout)?.Active = false;
        Effects.Burst("stars", BG_panel);
    }

    /// <summary>What was paid for is off the table; a newspaper gets a stamp instead.</summary>
    void ClearAwayTrouble()
    {
        stopped.Active = newspaper.Shown;
        foreach (var picture in subjects)
            picture.Active &= newspaper.Shown;
    }

    // ---------------------------------------------------------------- what only some stories have

    public void ShowTears() => tears.ElementAtOrDefault((int)_layout)?.Active = true;

    public void Blush() => idol_head.Tint = Styles.Colour("flushed");

    public void HurtManager() => manager_head.Sprite = "schedule/camera_man_4_1";

    public void StartRain() => rain.Active = true;

    public void ShowNetwork() => BG_panl2.Sprite = s_networks.ElementAtOrDefault(_account) ?? BG_panl2.Sprite;

    /// <summary>The clothes of the old photo go by the group; in a mixed one, by chance.</summary>
    public void DressAsRebel(bool keepsSpecials)
    {
        if (!keepsSpecials)
        {
            whole_idol.Find("SpClo")!.Active = false;
            whole_idol.Find("SpHair")!.Tint = Styles.Colour("unseen");
        }

        var sex = Group.Current.Gender;
        if (sex == "x")
            sex = Dice.Int(0, 2) == 0 ? "m" : "f";

        if (sex is not ("m" or "f"))
            return;

        var outfit = "Character/Idols/Idol_Clo/" + (sex == "m" ? "mc_s_1" : "fc_p_11");
        clo_change.Sprite = outfit + "_a";
        leg_change1.Sprite = leg_change2.Sprite = outfit + "_d";
    }

    public void ShowTwin()
    {
        twin.Active = true;
        Wardrobe.DressPlainly(twin, Stories.Twins.First(other => other != Idol));
        foreach (var layer in (string[])["body", "legs"])
            twin.Find("twin_" + layer)!.Sprite = portrait.Find("portrait_" + layer)!.Sprite;
    }

    public void StartFlashes() => Every(FlashSeconds, flash_effect_drop, first: 0);

    public void flash_effect_drop() =>
        Templates.Place("Prefab/flash_effect", BG_panel).At = new(Dice.Float(-200, 241), Dice.Float(-200, -30));

    public void fan_drop()
    {
        foreach (var x in s_fansX)
        {
            var fan = Templates.Place("schedule/prefab/sche_fan_1", Node.Find(nameof(fan_drop))!);
            fan.At = new(x, FansY);
            fan.Scale = new(FansScale);
        }
    }

    public void AwaitConfetti() => After(ConfettiSeconds, conffeti);

    public void conffeti() => Templates.Place("Prefab/Confetti/Confetti", Node);
}
