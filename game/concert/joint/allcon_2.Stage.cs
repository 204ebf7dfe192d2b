using System.Numerics;

namespace Lumora;

/// <summary>
/// One stage of the four: the curtain opens, the act performs for thirty seconds, the curtain closes.
/// </summary>
public partial class allcon_2
{
    const float LightsAfter = 5;
    const float PerformanceAfterLights = 9;
    const float ClockAfterLights = 10;
    const int ShowSeconds = 30;
    const float NoticeAfterShow = 10;

    /// <summary>Below so many seconds the finale glitters.</summary>
    const int FinaleSeconds = 10;

    const int FiguresInLine = 5;

    /// <summary>Half the way from one figure to the next: it centres a line of an even number.</summary>
    const float EvenLineShift = 141;

    const float GamePictureSeconds = 3;
    const string IdolMove = "schedule/Animation/sche_idol_";

    static readonly DiceRange s_gamePictures = new(3, 6);
    static readonly DiceRange s_chatMoves = new(1, 6);
    static readonly Vector2 s_tableForTwo = new(24, 199);

    /// <summary>A concept's song, and the dance of a group whose last album had that concept.</summary>
    sealed record Song(Stat Concept, Action Play, int Dance);

    static readonly Song[] s_songs =
    [
        new(Stat.Cool, audio_controll.CoolSong, Dance: 7),
        new(Stat.Cute, audio_controll.CuteSong, Dance: 12),
        new(Stat.Pretty, audio_controll.PrettySong, Dance: 13),
        new(Stat.Sexy, audio_controll.SexySong, Dance: 11),
    ];

    /// <summary>The dances of those who have no album to go by.</summary>
    static readonly int[] s_freeDances = [7, 11, 12, 13];

    /// <summary>Seconds left on the clock.</summary>
    public int time_int;

    Node house_curtain,
        opening_panel,
        front_line,
        back_line,
        time_text,
        screen_text,
        effect_box_1,
        effect_box_3,
        game_item;
    Node[] idol_obj = [],
        light_img = [],
        vocal_item = [],
        hiphap_item = [],
        talk_item = [];

    Node mid_fan_1,
        mid_fan_2,
        back_fan,
        front_fan;

    IEnumerable<AudienceFan> Audience =>
        new[] { mid_fan_1, mid_fan_2, back_fan, front_fan }.SelectMany(row => row.Below<AudienceFan>());

    // ---------------------------------------------------------------- behind the curtain

    public void concert_start_before()
    {
        if (Act.Current == null)
            return;

        allcon_talkbox.talk_step = ChatPhase.Starting;
        MoveCurtain("delete/opening_panel");
        manager_notifi_obj.Active = false;
        screen_text.Text = ActTitle;
        After(LightsAfter, allcon_start_btn);
        idol_array();
    }

    void MoveCurtain(string animation)
    {
        house_curtain.Active = false;
        opening_panel.Active = true;
        opening_panel.Animation = animation;
    }

    public void idol_array()
    {
        ClearStage();
        var count = Performers.Count;
        foreach (var figure in idol_obj.Take(count))
            figure.Active = true;

        CentreLine(front_line, Math.Min(count, FiguresInLine));
        if (count > FiguresInLine)
            CentreLine(back_line, count - FiguresInLine);

        SetProps(Act.Current?.Unit, count);
        stage_idol_img_setting();
    }

    void ClearStage()
    {
        Node[] things = [.. idol_obj, .. vocal_item, .. hiphap_item, .. talk_item, game_item];
        foreach (var thing in things)
            thing.Active = false;
    }

    static void CentreLine(Node line, int figures) => line.At = new(figures is 2 or 4 ? EvenLineShift : 0, 0);

    void SetProps(Unit? unit, int idols)
    {
        foreach (var prop in PropsOf(unit, idols))
            prop.Active = true;

        if (unit == Unit.Talk && idols == 2)
            talk_item[^1].At = s_tableForTwo;
        if (unit == Unit.Game)
            game_item_change();
    }

    /// <summary>Something for each idol; hip-hop has one thing more, and every talk its table.</summary>
    IEnumerable<Node> PropsOf(Unit? unit, int idols)
    {
        if (unit == Unit.Vocal)
            return vocal_item.Take(idols);
        if (unit == Unit.HipHop)
            return hiphap_item.Take(idols + 1);
        if (unit == Unit.Talk)
            return talk_item.Take(idols).Append(talk_item[^1]);

        return unit == Unit.Game ? [game_item] : [];
    }

    public void stage_idol_img_setting()
    {
        foreach (var (figure, idol) in idol_obj.Zip(Performers))
            Wardrobe.Dress(figure, idol);

        if (Act.Current?.Unit == Unit.Game)
            game_item_change();
    }

    public void game_item_change()
    {
        DrawGamePicture();
        After(GamePictureSeconds, game_item_change2);
    }

    public void game_item_change2()
    {
        DrawGamePicture();
        After(GamePictureSeconds, game_item_change3);
    }

    public void game_item_change3() => DrawGamePicture();

    void DrawGamePicture() => game_item.Sprite = "delete/item_" + s_gamePictures.Roll();

    // ---------------------------------------------------------------- the show

    public void allcon_start_btn()
    {
        fan_light_controll();
        audio_controll.btn_1();
        ShowClock(ShowSeconds);
        Every(1, time_controll, first: ClockAfterLights);
        SwitchLights(on: true);
        foreach (var fan in Audience)
            fan.Cheer();

        After(PerformanceAfterLights, real_start_allcon);
    }

    public void fan_light_controll()
    {
        sea.Cheered = Act.Current?.Group;
        foreach (var fan in Audience)
            fan.light_trun_off();
    }

    void SwitchLights(bool on)
    {
        foreach (var light in light_img)
            light.Active = on;
    }

    public void real_start_allcon()
    {
        var unit = Act.Current?.Unit;
        if (unit == Unit.Dance || unit == Unit.HipHop)
            LetAllDance(s_freeDances.PickOne());
        if (unit == Unit.Vocal || unit == Unit.HipHop)
            LetAllSing();
        if (unit == Unit.Talk || unit == Unit.Game)
            LetAllChat();
        if (Act.Current?.Group is { } group)
            PerformLastAlbum(group);
    }

    void PerformLastAlbum(Group group)
    {
        var concept = group[GroupKeys.LastAlbumConcept];
        if (concept == "")
        {
            var lot = Dice.Int(0, s_songs.Length);
            s_songs[lot].Play();
            LetAllDance(s_freeDances[lot]);
        }
        else if (s_songs.FirstOrDefault(song => Album.NameOf(song.Concept) == concept) is { } song)
        {
            song.Play();
            LetAllDance(song.Dance);
        }
    }

    void LetAllDance(int dance)
    {
        foreach (var figure in idol_obj)
            figure.Animation = IdolMove + dance;
    }

    void LetAllSing()
    {
        foreach (var figure in idol_obj)
        {
            figure.Animation = "Character/Char_Animation/Train_Me_Anim";
            figure.PlayState("idol_sing");
        }
    }

    void LetAllChat()
    {
        foreach (var figure in idol_obj)
            figure.Animation = IdolMove + s_chatMoves.Roll();
    }

    // ---------------------------------------------------------------- the clock

    public void time_controll()
    {
        ShowClock(time_int - 1);
        var isFinale = time_int is > 0 and < FinaleSeconds;
        effect_box_1.Active = isFinale;
        effect_box_3.Active = isFinale;
        if (time_int <= 0)
            CloseStage();
    }

    void ShowClock(int seconds)
    {
        time_int = seconds;
        time_text.Text = ClockText.Minutes(seconds);
    }

    void CloseStage()
    {
        SwitchLights(on: false);
        sea.Cheered = null;
        Cancel(time_controll);
        allcon_talkbox.talk_step = ChatPhase.StageOver;
        LetAllChat();
        foreach (var fan in Audience)
            fan.Applaud();

        MoveCurtain("delete/close_panel");
        After(NoticeAfterShow, next_step);
    }
}
