using SkiaSharp;

namespace Lumora;

/// <summary>
/// Shows who was cast, from the shared result in gacha_controll. Somebody new is welcomed. Somebody who is here already is first seen
/// as on the first day; then, beside it, as dressed now and with more fans.
/// </summary>
public partial class resultcard_trainee : Component, ISpeaks
{
    /// <summary>The grade of somebody found again, before the fans grew.</summary>
    public static string OwnRank = "";

    const float SecondStage = 3.5f;

    readonly int _id = gacha_controll.Result_Numbers_i;
    readonly bool _new = gacha_controll.GotoResult,
        _member = gacha_controll.TraineeOrMember;
    readonly string _group = gacha_controll.GachaGroupName;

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
        Gold,
        Light;
    Node[] Grades,
        Badge,
        Sign;

    /// <summary>Somebody known has been seen as on the first day, and is now seen as today.</summary>
    bool _grown;

    string StageName => Lumora.StageName.Of(_id.ToString());
    long BaseFans => Stats.FansOf(Store.Text($"BCD_N_{_id}_fan"));

    protected override void FirstFrame()
    {
        Panels.Enter(Node, btn_exit, true);
        audio_controll.Effect_Sound.Clip = null;
        audio_controll.yeah();
        text_controll.CustomProcess_2();
        After_.Active = !_new;
        btn_esc.Active = _new;
        change_lang();
        SetBasicRankImg();
        SetBasicImg();
        for (var i = 0; i < Grades.Length; i++)
            Grade.Pill(Grades[i], Stats.Read(_id.ToString(), Stats.Abilities[i]));
        if (_new)
            return;
        result_card.Animation = "Animation/ResultCard_SAME";
        result_card.PlayState("people");
        Dress(Doll_, SpHair_, SpClo_);
        Rank_t_.Active = false;
        After(SecondStage, same_trainee_text);
        After(SecondStage, SetRankT);
    }

    public void change_lang()
    {
        content_text.Text =
            _new ? text_controll.data[369]
            : _grown ? Known + "\n" + text_controll.data[442]
            : Known;
        Name_t.Text = Name_t_.Text = _grown && _member ? StageName : MainPlayerprefs.Profile(_id, ProfileText.Name);
        Show(0, _grown ? Grade.Least(OwnRank) : BaseFans);
        if (!_new)
            Show(1, _grown ? Stats.Fans(_id.ToString()) : Grade.Least(OwnRank));
    }

    /// <summary>"Nova's Hana is already one of your idols!"</summary>
    string Known => _member ? Joins.Say("found_member", _group, StageName) : text_controll.data[441];

    // ---------------------------------------------------------------- as on the first day

    void SetBasicRankImg()
    {
        var letter = Math.Max(0, Grade.Letter(BaseFans, "P"));
        Gold.Active = letter >= 5;
        Light.Tint = Styles.Colour("grade-" + Grade.Letters[letter]);
        Reveal.PlayState(
            letter >= 5 ? "rare"
            : letter >= 3 ? "fine"
            : "plain"
        );
    }

    /// <summary>The grade on the first card or the second one: its ground, its letter and its words.</summary>
    void Show(int card, long fans)
    {
        var (image, rank) = card == 0 ? (BackImg, Rank_t) : (BackImg_, Rank_t_);
        Grade.Back(image, fans);
        Grade.Badge(Badge[card], Sign[card], fans);
        Grade.Rank(rank, fans);
    }

    void SetBasicImg()
    {
        foreach (var (doll, hair, clothes) in new[] { (Doll, SpHair, SpClo), (Doll_, SpHair_, SpClo_) })
        {
            Wardrobe.Undress(doll, _id);
            hair.Tint = clothes.Tint = new SKColorF(0, 0, 0, 0);
        }
    }

    void Dress(Node doll, Node hair, Node clothes)
    {
        hair.Tint = clothes.Tint = new SKColorF(1, 1, 1, 1);
        Wardrobe.Dress(doll, _id);
    }

    /// <summary>The card turns over: the better the grade, the greater the moment.</summary>
    public void Turned()
    {
        var letter = Grade.Letter(BaseFans, "P");
        if (letter >= 5)
            audio_controll.fanfare();
        else if (letter >= 4)
            audio_controll.levelup();
        else if (letter == 3)
            audio_controll.success();
        Effects.Burst("stars", result_card);
        if (letter >= 3)
            Effects.Burst("confetti", Reveal);
        if (letter >= 5)
            Effects.Burst("glow", result_card);
    }

    // ---------------------------------------------------------------- more than before

    void same_trainee_text()
    {
        _grown = true;
        Dress(Doll, SpHair, SpClo);
        change_lang();
        Main_controll.Open("Prefab/effect_2", "result_card").At = new(361, -168);
        btn_esc.Active = true;
    }

    void SetRankT() => Rank_t_.Active = true;

    public void btn_exit()
    {
        if (Node.Removed)
            return;
        if (Scene.Find<Downtown_controll>("Downtown") is { } downtown)
            downtown.OpenEndWindow();
        audio_controll.btn_1();
        casting_controll.casting_N = 0;
        casting_ing_controll.street_N = false;
        Node.Remove();
        Scene.Find("ATTENDANCE(Clone)")?.Remove();
    }
}
