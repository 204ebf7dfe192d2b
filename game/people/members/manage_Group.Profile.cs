namespace Lumora;

/// <summary>All about the selected member: who it is, what it can, how it feels and how many love it.</summary>
public partial class manage_Group
{
    const int FansRow = 156;
    const int SurvivalShowRow = 1765;
    const int MaskedSingersRow = 1766;
    const int NoSurvivalRecordRow = 2131;
    const int CrownedRow = 2167;
    const int NeverCrownedRow = 2217;

    const float FullFriendship = 100;

    /// <summary>From here on an ability reads "MAX".</summary>
    const long MaxedAbility = 100_000_000_000;

    /// <summary>The grades of an empty page are those of this value.</summary>
    const long BlankAbility = 100;

    /// <summary>So many fans make the rank SS.</summary>
    const long StarFans = 20_000_000;

    /// <summary>Passion of the member shown last.</summary>
    public static float Passion;

    /// <summary>What the selected member can.</summary>
    public long Vocal_rate,
        Dance_rate,
        Enter_rate,
        Act_rate,
        Lyric_rate,
        Comp_rate;

    /// <summary>Its style.</summary>
    public long Cool_rate,
        Cute_rate,
        Pretty_rate,
        Sexy_rate;

    public long Fan_rate;

    /// <summary>How many fans are missing to the next rank.</summary>
    public long RemainFan_rate;

    Node Portrait,
        Rank_img,
        Rank_plus_img,
        IdolBackImg,
        Name_t,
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

    long[] AbilityRates => [Vocal_rate, Dance_rate, Enter_rate, Act_rate, Lyric_rate, Comp_rate];
    long[] ConceptRates => [Cool_rate, Cute_rate, Pretty_rate, Sexy_rate];

    /// <summary>Nobody yet.</summary>
    public void SetFirst()
    {
        Node[] texts = [Name_t, stagename_t, Gender_t, Info_t, Pdu_History_t, KingofMask_t];
        foreach (var text in texts)
            text.Text = "";

        Node[] numbers = [.. Abilities, .. Concepts, Age_t, Fan_t, RemainFan_t];
        foreach (var number in numbers)
            number.Text = "0";

        foreach (var grade in Grades)
            Grade.Pill(grade, BlankAbility);

        PassionBar.Fill = 1;
        HPBar.Fill = 1;
        Portrait.Active = false;
        Fan_rate = 0;
        SetRankImg();
    }

    /// <summary>Fills the page. Numbers out of range are put right.</summary>
    public void SetData()
    {
        DeleteTitles();
        Thumnail_obj.Active = true;
        SetGroupNameT();
        if (Selected is not { } member)
        {
            SetFirst();
            return;
        }

        if (Tutorial_controll.Runs && Idol_Member.Idol_N_i == 0 && member.RoundedFans >= StarFans)
            gacha_controll.GetSSRANK = true;

        var hadTooManyFans = member.RoundedFans > Stored.Most;
        LoadRates(member);
        var fans = hadTooManyFans ? $"{Stored.Most:n0}+" : $"{Fan_rate:n0}";
        Fan_t.Text = Joins.Tidy($"{fans} {text_controll.data[FansRow]}");

        SetInfo(member);
        SetText();
        SetShows(member);
        SetPositionInfo();
        SetCharacterInfo();
    }

    void LoadRates(Character member)
    {
        Vocal_rate = member.Repair(Stat.Sing);
        Dance_rate = member.Repair(Stat.Dance);
        Enter_rate = member.Repair(Stat.Variety);
        Act_rate = member.Repair(Stat.Act);
        Lyric_rate = member.Repair(Stat.Write);
        Comp_rate = member.Repair(Stat.Comp);
        Cool_rate = member.Repair(Stat.Cool);
        Cute_rate = member.Repair(Stat.Cute);
        Pretty_rate = member.Repair(Stat.Pretty);
        Sexy_rate = member.Repair(Stat.Sexy);
        Fan_rate = member.Repair(Stat.Fan);
    }

    // ---------------------------------------------------------------- who it is

    void SetInfo(Character member)
    {
        Name_t.Text = member.RealName;
        stagename_t.Text = member.Name;
        Age_t.Text = $"{member.Age:n0}";
        Gender_t.Row = Joins.SexRow(IsMale(member));
        Info_t.Text = Joins.Profile(member);
    }

    /// <summary>Only in a mixed group does it depend on the member.</summary>
    static bool IsMale(Character member) =>
        Group.Current.Gender switch
        {
            "m" => true,
            "f" => false,
            _ => member.Sex == "m",
        };

    /// <summary>After a new name: on the page and on the card.</summary>
    public void SetStageName()
    {
        stagename_t.Text = Character.Parse(Idol_Member.Idol_Numbers)?.Name ?? "";
        Scene.Find<Idol_Member>($"Idol_Member/{Idol_Member.Idol_N_i}")?.SetSatgeName();
    }

    // ---------------------------------------------------------------- values, bars and grades

    /// <summary>Values, bars, grades and looks.</summary>
    public void SetText()
    {
        if (Selected is not { } member)
            return;

        foreach (var (label, value) in Abilities.Zip(AbilityRates))
            label.Text = value >= MaxedAbility ? "MAX" : $"{value:n0}";

        foreach (var (label, value) in Concepts.Zip(ConceptRates))
            label.Text = $"{value:n0}";

        SetPassion(member);
        SetHP(member);
        FriendPoint_Img.Fill = member.Friendship / FullFriendship;
        FriendPoint_Img.Text = $"{member.Friendship:0.#}";

        SetRankImg();
        SetAbilityRank();
        RemainFan_t.Text = Joins.Say("next_rank", RemainFan_rate);
        setImg(member);
    }

    void setImg(Character member)
    {
        Portrait.Active = true;
        Wardrobe.Dress(Portrait, member);
    }

    void SetPassion(Character member)
    {
        Passion = Math.Clamp(member.Passion, 0, Character.FullPassion);
        if (Passion != member.Passion)
            member.Passion = Passion;

        PassionBar.Fill = Passion / Character.FullPassion;
        passionText.Text = $"{Passion:0.##}/{Character.FullPassion}";
    }

    void SetHP(Character member)
    {
        HPBar.Fill = Math.Min(member.HPShare, 1);
        // A month may take a little more than there was.
        HPText.Text = $"{Math.Clamp(member.HP, 0, member.MaxHP):N1}/{member.MaxHP}";
    }

    public void SetAbilityRank()
    {
        foreach (var (pill, value) in Grades.Zip(AbilityRates))
            Grade.Pill(pill, value);
    }

    /// <summary>The rank of the selected member's fans, and the accounts on which they follow it.</summary>
    public void SetRankImg()
    {
        Grade.Badge(Rank_img, Rank_plus_img, Fan_rate);
        Grade.Back(IdolBackImg, Fan_rate, Grade.Portrait);
        if (Fan_rate >= 0)
            RemainFan_rate = Grade.Missing(Fan_rate);

        WelcomeNewcomers();
        SetSNS();
    }

    // ---------------------------------------------------------------- shows

    /// <summary>What came of the survival show and of the masked singers.</summary>
    void SetShows(Character member)
    {
        Pdu_History_t.Text = Joins.Tidy(text_controll.data[SurvivalShowRow] + SurvivalRecord(member));
        KingofMask_t.Text = Joins.Tidy($"{text_controll.data[MaskedSingersRow]}  :  {Crowns(member)}");
    }

    static string SurvivalRecord(Character member) =>
        member.BestRank.Split('/') is [var season, var rank] && int.TryParse(rank, out var place)
            ? $" SEASON {season}  :  {Joins.Place(place)}"
            : $"  :  {text_controll.data[NoSurvivalRecordRow]}";

    static string Crowns(Character member) =>
        member.MaskCrowns == 0
            ? text_controll.data[NeverCrownedRow]
            : $"{text_controll.data[CrownedRow]} {Joins.Count(member.MaskCrowns, Joins.TimesRow)}";
}
