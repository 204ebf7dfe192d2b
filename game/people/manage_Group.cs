namespace Lumora;

/// <summary>The page of the current group's members: their cards in a row, and all about the selected one.</summary>
public partial class manage_Group : Component, ISpeaks
{
    /// <summary>The middle of the first card, and from one card to the next.</summary>
    const int FirstCard = 195,
        Step = 309;
    const int MostPlaces = 10;

    /// <summary>Passion of the member shown last.</summary>
    public static float Passion;

    /// <summary>Ids of the members in their order.</summary>
    public readonly List<string> Idol_Numbers = [];

    /// <summary>What the selected member can, its style and its fans, and how many are missing to the next rank.</summary>
    public long Vocal_rate,
        Dance_rate,
        Enter_rate,
        Act_rate,
        Lyric_rate,
        Comp_rate,
        Cool_rate,
        Cute_rate,
        Pretty_rate,
        Sexy_rate,
        Fan_rate,
        RemainFan_rate;

    Node Idol_Mem_parent,
        MemberScroll,
        Thumnail_obj,
        GroupName,
        NumofIdols_t,
        Portrait,
        Rank_img,
        Rank_plus_img,
        IdolBackImg;
    Node Name_t,
        stagename_t,
        Age_t,
        Gender_t,
        Info_t,
        Fan_t,
        RemainFan_t,
        HPText,
        HPBar,
        passionText,
        PassionBar,
        FriendPoint_Img,
        Pdu_History_t,
        KingofMask_t;

    /// <summary>The six abilities with their grades, and the four concepts.</summary>
    Node[] Abilities,
        Grades,
        Concepts;

    static int Group => IdolGroup.NowGroup_N;

    /// <summary>Id of the member that the page is about; null while the group has none.</summary>
    public string? Selected => Idol_Numbers.ElementAtOrDefault(Idol_Member.Idol_N_i);

    protected override void FirstFrame()
    {
        if (!Tutorial_controll.Runs)
        {
            Renew();
            return;
        }
        Store.Set("Memeber_N_limit_0", 5);
        Thumnail_obj.Active = false;
        SetFirst();
        SetArrayLength(); // the first group is still to come
    }

    // ---------------------------------------------------------------- the row of cards

    /// <summary>Everything anew, with the first member selected.</summary>
    public void Renew()
    {
        SetArrayLength();
        DeleteCharacterBoxes();
        SetCharacterBoxes();
        SetDataAtFirst();
    }

    /// <summary>Loads the members anew.</summary>
    public void SetArrayLength()
    {
        Idol_Numbers.Clear();
        Idol_Numbers.AddRange(IdolGroup.Members(Group));
    }

    public void DeleteCharacterBoxes() => Idol_Mem_parent.Clear();

    /// <summary>A card for each member, one for each free place, and one that sells another place.</summary>
    public void SetCharacterBoxes()
    {
        int members = Idol_Numbers.Count,
            places = Store.Int("Memeber_N_limit_" + Group, 5),
            cards = members == 0 ? 0 : Math.Clamp(places + 1, members, MostPlaces);
        for (var i = 0; i < cards; i++)
            if (i < members)
                Card("Idol_Member", "Idol_Member/" + i, i);
            else if (i < places)
                Card("Idol_Member_empty", "IdolMember_empty_" + i, i);
            else
                Card("Plus_member", "Plus_member", i);
        MemberScroll.Size = new(2 * FirstCard + Step * (Math.Max(1, cards) - 1), 421);
        NumofIdols_t.Text = $"{members}/{places}";
        Select(0);
        GetIdolsTitle();
    }

    void Card(string template, string name, int place)
    {
        var card = Templates.Make("Prefab/MANAGE/" + template);
        card.Name = name;
        card.At = new(FirstCard + Step * place, 0);
        Idol_Mem_parent.Add(card);
    }

    void Select(int member)
    {
        Idol_Member.Idol_N_i = member;
        Idol_Member.Idol_Numbers = Selected ?? "";
    }

    /// <summary>The same member stays selected.</summary>
    public void change_lang()
    {
        var member = Idol_Member.Idol_N_i;
        DeleteCharacterBoxes();
        SetCharacterBoxes();
        Select(member);
        SetData();
        GetIdolsTitle();
    }

    // ---------------------------------------------------------------- the selected member

    public void SetDataAtFirst()
    {
        Select(0);
        SetData();
        GetIdolsTitle();
    }

    /// <summary>Nobody yet.</summary>
    public void SetFirst()
    {
        foreach (var text in new[] { Name_t, stagename_t, Gender_t, Info_t, Pdu_History_t, KingofMask_t })
            text.Text = "";
        foreach (var number in Abilities.Concat(Concepts).Append(Age_t).Append(Fan_t).Append(RemainFan_t))
            number.Text = "0";
        foreach (var grade in Grades)
            Grade.Pill(grade, 100);
        PassionBar.Fill = HPBar.Fill = 1;
        Portrait.Active = false;
        Fan_rate = 0;
        SetRankImg();
    }

    /// <summary>All about the selected member. Numbers out of range are put right.</summary>
    public void SetData()
    {
        DeleteTitles();
        Thumnail_obj.Active = true;
        SetGroupNameT();
        if (Selected is not { } id)
        {
            SetFirst();
            return;
        }
        Fan_rate = Stats.Fans(id);
        Fan_t.Text = Joins.Tidy(
            $"{(Fan_rate > Stats.Most ? $"{Stats.Most:n0}+" : $"{(Fan_rate < -1_000 ? 0 : Fan_rate):n0}")} {text_controll.data[156]}"
        );
        if (Tutorial_controll.Runs && Idol_Member.Idol_N_i == 0 && Fan_rate > 19_999_999)
            gacha_controll.GetSSRANK = true;
        long Now(string stat) => Stats.Repair(id, stat);
        (Vocal_rate, Dance_rate, Enter_rate, Act_rate, Lyric_rate, Comp_rate) = (
            Now("sing"),
            Now("dance"),
            Now("variety"),
            Now("act"),
            Now("write"),
            Now("comp")
        );
        (Cool_rate, Cute_rate, Pretty_rate, Sexy_rate, Fan_rate) = (
            Now("cool"),
            Now("cute"),
            Now("pretty"),
            Now("sexy"),
            Now("fan")
        );
        Age_t.Text = $"{Store.Int("Me_Idol_age_" + id):n0}";
        stagename_t.Text = StageName.Of(id);
        Gender_t.Row = IsMale(id) ? "419" : "420";
        SetInfo(id);
        SetText();
        SetShows(id);
        SetPositionInfo();
        SetCharacterInfo();
    }

    static bool IsMale(string id)
    {
        if (Store.Text("Group_Gender_" + Group) is var all && all is "f" or "m")
            return all == "m";
        Main_controll.memberNumber = int.Parse(id);
        Main_controll.CheckmemberGenderbyNumber();
        return Main_controll.memberGender == "m";
    }

    void SetInfo(string id)
    {
        string Profile(ProfileText text) => MainPlayerprefs.Profile(int.Parse(id), text);
        var (month, day) = Store.Text("Me_Idol_birthday_" + id).Split('/') is [not "0" and var m, var d]
            ? (m, d)
            : ("?", "?");
        Name_t.Text = StageName.Real(id);
        Info_t.Text = Joins.Say(
            "profile",
            Name_t.Text,
            month,
            day,
            Profile(ProfileText.HomeTown),
            Profile(ProfileText.Hobby),
            Profile(ProfileText.Speciality)
        );
    }

    /// <summary>Values, bars, grades and looks.</summary>
    public void SetText()
    {
        if (Selected is not { } id)
            return;
        long[] abilities = AbilityRates,
            concepts = [Cool_rate, Cute_rate, Pretty_rate, Sexy_rate];
        for (var i = 0; i < abilities.Length; i++)
            Abilities[i].Text = abilities[i] >= 100_000_000_000 ? "MAX" : $"{abilities[i]:n0}";
        for (var i = 0; i < concepts.Length; i++)
            Concepts[i].Text = $"{concepts[i]:n0}";
        var passion = Store.Float("Me_Idol_Passion_" + id);
        Passion = Math.Clamp(passion, 0, 100);
        if (Passion != passion)
            Store.Set("Me_Idol_Passion_" + id, Passion);
        float most = Store.Float("Me_Idol_HPmax_" + id),
            hp = Math.Min(Store.Float("Me_Idol_HP_" + id), most),
            friend = Store.Float("FriendPoint" + id);
        PassionBar.Fill = Passion / 100;
        passionText.Text = $"{Passion:0.##}/100";
        HPBar.Fill = hp / most;
        HPText.Text = $"{hp:N1}/{most}";
        FriendPoint_Img.Fill = friend / 100;
        FriendPoint_Img.Text = $"{friend:0.#}";
        SetRankImg();
        SetAbilityRank();
        RemainFan_t.Text = Joins.Say("next_rank", RemainFan_rate);
        Portrait.Active = true;
        Wardrobe.Dress(Portrait, int.Parse(id));
    }

    long[] AbilityRates => [Vocal_rate, Dance_rate, Enter_rate, Act_rate, Lyric_rate, Comp_rate];

    public void SetAbilityRank()
    {
        var abilities = AbilityRates;
        for (var i = 0; i < abilities.Length; i++)
            Grade.Pill(Grades[i], abilities[i]);
    }

    /// <summary>What came of the survival show and of the masked singers.</summary>
    void SetShows(string id)
    {
        var record =
            Store.Text("BEST_Rank_" + id).Split('/') is [var season, var place] && int.TryParse(place, out var n)
                ? $" SEASON {season}  :  {Joins.Place(n)}"
                : $"  :  {text_controll.data[2131]}";
        var times = Store.Int("KingOfMask" + id);
        var crowns = times == 0 ? text_controll.data[2217] : $"{text_controll.data[2167]} {Joins.Count(times, 463)}";
        Pdu_History_t.Text = Joins.Tidy(text_controll.data[1765] + record);
        KingofMask_t.Text = Joins.Tidy($"{text_controll.data[1766]}  :  {crowns}");
    }

    public void SetGroupNameT() => GroupName.Text = Store.Text("GroupName_" + Group);

    /// <summary>After a new name: on the page and on the card.</summary>
    public void SetStageName()
    {
        stagename_t.Text = StageName.Of(Idol_Member.Idol_Numbers);
        if (Scene.Find($"Idol_Member/{Idol_Member.Idol_N_i}/name_t") is { } name)
            name.Text = stagename_t.Text;
    }

    // ---------------------------------------------------------------- fans

    /// <summary>The rank of the selected member's fans. Who comes to this page for the first time, and is well known already, brings social accounts along.</summary>
    public void SetRankImg()
    {
        Grade.Badge(Rank_img, Rank_plus_img, Fan_rate);
        Grade.Back(IdolBackImg, Fan_rate, "_59_");
        if (Fan_rate >= 0)
            RemainFan_rate = Grade.Missing(Fan_rate);
        foreach (var id in Idol_Numbers.Where(id => Store.Int("ImNew" + id) == 0))
        {
            Welcome(id);
            Store.Set("ImNew" + id, 1);
        }
        SetSNS();
    }

    static void Welcome(string id)
    {
        var accounts = Stats.Fans(id) switch
        {
            < 200_000 => 0,
            < 3_000_000 => 1,
            < 20_000_000 => 2,
            < 200_000_000 => 3,
            _ => 4,
        };
        var kinds = accounts == 4 ? [0, 1, 2, 3] : new int[accounts];
        if (accounts < 4)
            do for (var i = 0; i < accounts; i++)
                kinds[i] = Draw.Int(0, 4);
            while (kinds.Distinct().Count() < accounts);
        foreach (var kind in kinds)
            Store.Set(Account(kind, id), 1);
    }
}
