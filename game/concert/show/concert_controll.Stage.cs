using System.Numerics;

namespace Lumora;

/// <summary>The hall, the singers on its stage, and the effects that come on as it fills.</summary>
public partial class concert_controll
{
    /// <summary>Places in <see cref="con_effect"/>.</summary>
    const int BasicLight = 0,
        SideBeams = 1,
        FloorGlow = 2,
        Fireworks = 3,
        Curtain = 4,
        Flames = 5;

    const float EndingEffectSpeed = .3f;

    /// <summary>
    /// How large the singers are in the smallest and the largest hall, and where the front row's soles are.
    /// </summary>
    const float SingersInSmallest = 1.4f;
    const float SingersInLargest = 1.1f;
    const float FrontOfStage = -270;

    const float RowY = 201;
    const float FrontY = -88.4f;
    const float BackY = 113;

    /// <summary>A row of an even number is moved by half a place.</summary>
    const float EvenRowX = 106;

    /// <summary>The places of a row: middle, left, right, far left, far right.</summary>
    static readonly float[] s_seats = [15.1f, -182.5f, 213.5f, -382, 413.3f];

    Node hall_img,
        BG_panel,
        stage,
        speaker_1,
        speaker_2,
        light_2,
        steel_1,
        Idol_folder,
        Idol_folder_2;
    Node[] con_effect = [];

    /// <summary>The singers, who has the most fans first.</summary>
    List<Character> _byFans = [];

    public void avenu_check_controll()
    {
        avenu_check = Math.Clamp(StoredConcert.Venue, 1, Venue.Galaxy);
        var hall = avenu_check == Venue.WorldTour ? Dice.Int(1, Venue.WorldTour) : avenu_check;
        hall_img.Sprite = "concert/_" + hall;
        BG_panel.Sprite = hall_img.Sprite; // by this the fans know where they are

        var layout = HallLayout.Of(hall);
        Hang(speaker_1, layout.SpeakersAt * new Vector2(-1, 1));
        Hang(speaker_2, layout.SpeakersAt);
        Hang(steel_1, layout.SteelAt);
        light_2.Active = layout.SecondLamps;
        if (layout.FloorGlowAt is { } glow)
            con_effect[FloorGlow].At = glow;

        stage.Scale = new(float.Lerp(SingersInSmallest, SingersInLargest, HallSize) * Elbowroom);
        stage.Y = FrontOfStage - (RowY + FrontY) * stage.Scale.Y;
        LayOutStands();
    }

    static void Hang(Node prop, Vector2? place)
    {
        prop.Active = place != null;
        if (place is { } at)
            prop.At = at;
    }

    // ---------------------------------------------------------------- the singers

    /// <summary>
    /// Their places draw so far apart, without the singers growing: a few have room for long hair between them.
    /// </summary>
    float Elbowroom =>
        _singers.Count switch
        {
            <= 3 => 1.3f,
            4 => 1.2f,
            _ => 1.1f,
        };

    public void FindBestIdols() => _byFans = [.. _singers.OrderByDescending(singer => singer.RoundedFans)];

    /// <summary>
    /// The most loved stand in front, and the group's center takes the middle from the first of them.
    /// </summary>
    public void idol_spwan()
    {
        var order = _byFans.ToList();
        var center = order.FindIndex(singer => singer == Group.Current.Center);
        if (center > 0)
        {
            order[center] = order[0];
            order[0] = _byFans[center];
        }

        FillRow(Idol_folder, [.. order.Take(s_seats.Length)], FrontY);
        FillRow(Idol_folder_2, [.. order.Skip(s_seats.Length)], BackY);
    }

    void FillRow(Node row, IReadOnlyList<Character> singers, float y)
    {
        if (singers.Count == 0)
            return;

        // Who stands nearer the middle is drawn later, and so seen whole.
        row.At = new(singers.Count % 2 == 0 ? EvenRowX : 0, RowY);
        foreach (var (seat, singer) in singers.Index().Reverse())
        {
            var figure = Templates.Make("schedule/prefab/sche_idol_1");
            figure.Name = SceneIdol.NameOf(singer);
            figure.At = new(s_seats[seat], y);
            figure.Scale /= Elbowroom;
            row.Add(figure);
        }
    }

    // ---------------------------------------------------------------- the effects

    public void effect_conctroll()
    {
        if (concert_notifi.concert_chcek_int_ending == 1)
        {
            con_effect[Curtain].Active = true;
            return;
        }

        var seats = spec_real_int;
        con_effect[SideBeams].Active |= concert_spectator > seats / 3;
        con_effect[FloorGlow].Active |= concert_spectator > seats / 2;
        con_effect[Flames].Active |= concert_spectator > seats / 4 + seats / 2;
        if (con_effect[Flames].Active && IsHallFull)
            Celebrate();
    }

    void Celebrate()
    {
        con_effect[Fireworks].Active = true;
        MoveFans("fan_motion_11");
        foreach (var figure in Idol_folder.Children.Concat(Idol_folder_2.Children))
            figure.PlayState("jump");
    }

    void SlowEffects()
    {
        int[] moving = [BasicLight, SideBeams, FloorGlow, Flames];
        foreach (var effect in moving)
            con_effect[effect].AnimationSpeed = EndingEffectSpeed;
    }
}
