using System.Numerics;

namespace Lumora;

/// <summary>
/// Shows who was cast, from the shared result in gacha_controll. Somebody new is welcomed. Somebody who is here already
/// is first seen as on the first day; then, beside it, as dressed now and with more fans.
/// </summary>
public class resultcard_trainee : Component, ISpeaks
{
    const int WelcomeRow = 369,
        KnownTraineeRow = 441,
        GrownRow = 442;

    const float SecondsUntilGrown = 3.5f;

    static readonly Vector2 s_growthEffectAt = new(361, -168);

    /// <summary>The grade of somebody found again, before the fans grew.</summary>
    public static string OwnRank = "";

    // The next casting may replace the shared result while this card is open.
    readonly Character _who = gacha_controll.Found;
    readonly bool _isNew = gacha_controll.GotoResult;
    readonly bool _isMember = gacha_controll.TraineeOrMember;
    readonly string _groupName = gacha_controll.GachaGroupName;

    Node result_card,
        content_text,
        Name_t,
        Name_t_,
        Rank_t,
        Rank_t_,
        BackImg,
        BackImg_,
        Doll,
        Doll_,
        SpHair,
        SpHair_,
        SpClo,
        SpClo_,
        After_,
        btn_esc,
        Reveal,
        Confetti_place,
        Gold,
        Light;
    Node[] Grades,
        Badge,
        Sign;

    /// <summary>Somebody known has been seen as on the first day, and is now seen as today.</summary>
    bool _hasGrown;

    Card Left => new(Doll, SpHair, SpClo, BackImg, Badge[0], Sign[0], Rank_t);
    Card Right => new(Doll_, SpHair_, SpClo_, BackImg_, Badge[1], Sign[1], Rank_t_);

    int BaseLetter => Grade.Letter(_who.RoundedBaseFans);

    protected override void FirstFrame()
    {
        Panels.Enter(Node, btn_exit, holds: true);
        audio_controll.Effect_Sound.Clip = null;
        audio_controll.yeah();
        text_controll.CustomProcess_2();

        After_.Active = !_isNew;
        btn_esc.Active = _isNew;
        change_lang();
        SetBasicRankImg();
        SetBasicImg();
        for (var i = 0; i < Grades.Length; i++)
            Grade.Pill(Grades[i], _who[Stat.Abilities[i]]);

        if (!_isNew)
            BeginToGrow();
    }

    public void change_lang()
    {
        content_text.Text = Announcement();
        var name = _hasGrown && _isMember ? _who.Name : MainPlayerprefs.Profile(_who.Id, ProfileText.Name);
        Name_t.Text = name;
        Name_t_.Text = name;
        ShowGrades();
    }

    /// <summary>The left card is always one step behind the right one.</summary>
    void ShowGrades()
    {
        if (_hasGrown)
        {
            SetOwnRankImg();
            SetRankImg();
            return;
        }

        Left.ShowGrade(_who.RoundedBaseFans);
        if (!_isNew)
            SetOwnRankImg_();
    }

    void SetOwnRankImg() => Left.ShowGrade(Grade.Least(OwnRank));

    void SetOwnRankImg_() => Right.ShowGrade(Grade.Least(OwnRank));

    void SetRankImg() => Right.ShowGrade(_who.RoundedFans);

    /// <summary>"Welcome to the agency!", or "Nova's Hana is already one of your idols!"</summary>
    string Announcement()
    {
        if (_isNew)
            return text_controll.data[WelcomeRow];

        var known = _isMember ? Joins.Say("found_member", _groupName, _who.Name) : text_controll.data[KnownTraineeRow];
        return _hasGrown ? known + "\n" + text_controll.data[GrownRow] : known;
    }

    // ---------------------------------------------------------------- as on the first day

    void SetBasicRankImg()
    {
        Gold.Active = BaseLetter >= Grade.S;
        Grade.Colour(Light, Math.Max(0, _who.RoundedBaseFans));
        var entrance = BaseLetter switch
        {
            >= Grade.S => "rare",
            >= Grade.B => "fine",
            _ => "plain",
        };
        Reveal.PlayState(entrance);
    }

    void SetBasicImg()
    {
        Left.Undress(_who);
        Right.Undress(_who);
    }

    /// <summary>The card turns over: the better the grade, the greater the moment.</summary>
    public void Turned()
    {
        var letter = BaseLetter;
        if (letter >= Grade.S)
            audio_controll.fanfare();
        else if (letter == Grade.A)
            audio_controll.levelup();
        else if (letter == Grade.B)
            audio_controll.success();

        Effects.Burst("stars", result_card);
        if (letter >= Grade.B)
            Effects.Burst("confetti", Confetti_place);

        if (letter >= Grade.S)
            Effects.Burst("glow", result_card);
    }

    // ---------------------------------------------------------------- more than before

    void BeginToGrow()
    {
        result_card.Animation = "Animation/ResultCard_SAME";
        result_card.PlayState("people");
        SetMemberImg_new();
        Rank_t_.Active = false;

        After(SecondsUntilGrown, same_trainee_text);
        After(SecondsUntilGrown, SetRankT);
    }

    void same_trainee_text()
    {
        _hasGrown = true;
        SetMemberImg_pro();
        change_lang();
        Main_controll.Open("Prefab/effect_2", "result_card").At = s_growthEffectAt;
        btn_esc.Active = true;
    }

    void SetMemberImg_new() => Right.Dress(_who);

    void SetMemberImg_pro() => Left.Dress(_who);

    void SetRankT() => Rank_t_.Active = true;

    public void btn_exit()
    {
        if (Node.Removed)
            return;

        Scene.Find<Downtown_controll>("Downtown")?.OpenEndWindow();
        audio_controll.btn_1();
        casting_controll.casting_N = CastingMethod.None;
        casting_ing_controll.street_N = false;

        Node.Remove();
        Scene.Find("ATTENDANCE(Clone)")?.Remove();
    }

    /// <summary>One of the two cards. Somebody new has only the left one.</summary>
    sealed record Card(Node Doll, Node SpecialHair, Node SpecialClothes, Node Back, Node Badge, Node Sign, Node Rank)
    {
        public void ShowGrade(long fans)
        {
            Grade.Back(Back, fans);
            Grade.Badge(Badge, Sign, fans);
            Grade.Rank(Rank, fans);
        }

        public void Undress(Character who)
        {
            Wardrobe.Undress(Doll, who);
            SpecialHair.Tint = Styles.Colour("unseen");
            SpecialClothes.Tint = Styles.Colour("unseen");
        }

        public void Dress(Character who)
        {
            SpecialHair.Tint = Styles.Colour("white");
            SpecialClothes.Tint = Styles.Colour("white");
            Wardrobe.Dress(Doll, who);
        }
    }
}
