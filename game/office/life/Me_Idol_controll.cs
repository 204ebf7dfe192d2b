using System.Numerics;

namespace Lumora;

/// <summary>An idol in a room: how it looks, walks, passes the time and uses the furniture.</summary>
public partial class Me_Idol_controll : Walker
{
    internal const string Movements = "Character/Char_Animation/";
    const int WaysToWatchTV = 3;
    const float MoodSeconds = 2.5f;

    /// <summary>Something to do while standing, and what shows over the head meanwhile.</summary>
    sealed record Pastime(string Movement, string? Mood = null);

    static readonly Pastime s_chat = new("talk", "ui/mood_happy");
    static readonly Pastime s_rest = new("nod", "ui/mood_sleep");
    static readonly Pastime s_petting = new("clap", "ui/mood_love");
    static readonly Pastime[] s_pastimes =
    [
        new("idle"),
        new("idle"),
        new("wave"),
        new("hop"),
        new("nod"),
        new("train/dance"),
        new("train/vocal", "ui/note_0"),
    ];

    /// <summary>The place in the group of the figure that was made or picked last; lessons take it from here.</summary>
    public static int Me_Idol_Name_N_i;

    /// <summary>What the player taps; the dorm hides it while the idol is busy.</summary>
    public Node Me_button;

    Node mood;
    Facing _facing;

    /// <summary>A little wider and deeper than a head, so that no face is ever hidden behind another.</summary>
    protected override Vector2 Elbows => new(88, 86);

    Character? Who => FigureName.Of(Node)?.Who;

    protected override void Created()
    {
        Direction = Idol_D.S;
        Me_Idol_Name_N_i = FigureName.Of(Node)?.Slot ?? 0;
        Pose(Facing.Front, "Me_Idol_walk_U");
        StartInvokeCollision();
    }

    /// <summary>It may have changed its clothes elsewhere.</summary>
    protected override void Shown() => GetHairCloID();

    // ---------------------------------------------------------------- looks

    /// <summary>Wears what the player chose.</summary>
    public void GetHairCloID() => Face(_facing);

    void Face(Facing facing)
    {
        _facing = facing;
        if (Who is { } who)
            Wardrobe.Dress(Node, who, facing);
    }

    void Pose(Facing facing, string movement)
    {
        Face(facing);
        Node.Animation = Movements + movement;
        HideMood();
    }

    // ---------------------------------------------------------------- walking and standing

    protected override void SetOut()
    {
        switch (Direction)
        {
            case Idol_D.L:
                Pose(Facing.Left, "Me_Idol_walk_L");
                break;
            case Idol_D.R:
                Pose(Facing.Right, "Me_Idol_walk_R");
                break;
            default:
                Pose(Direction == Idol_D.U ? Facing.Back : Facing.Front, "Me_Idol_walk_U");
                break;
        }
    }

    public override void Stop()
    {
        Direction = Idol_D.S;
        Linger(met: null);
    }

    protected override void Linger(Walker? met)
    {
        var pastime = PastimeWith(met);
        Pose(Facing.Front, "Me_Idol_walk_U");
        Node.PlayState(pastime.Movement);
        if (pastime.Mood != null)
            ShowMood(pastime.Mood);
    }

    Pastime PastimeWith(Walker? met)
    {
        if (Who is { IsTired: true })
            return s_rest;

        return met switch
        {
            PET => s_petting,
            not null when Dice.Loose.Next(2) == 0 => s_chat,
            _ => s_pastimes[Dice.Loose.Next(s_pastimes.Length)],
        };
    }

    /// <summary>Shows that the words in the main screen's bubble are this idol's.</summary>
    public void Speak()
    {
        if (IdolMove)
            ShowMood(s_chat.Mood!);
    }

    void ShowMood(string picture)
    {
        mood.Sprite = picture;
        mood.Active = true;
        Cancel(HideMood);
        After(MoodSeconds, HideMood);
    }

    void HideMood() => mood.Active = false;

    /// <summary>Comes out of a lesson, towards the player.</summary>
    public void SetDownAnim()
    {
        Set_D();
        SetOut();
        changeD = true;
    }

    public void Set_D() => Direction = Idol_D.D;

    // ---------------------------------------------------------------- furniture; the caller puts the figure there

    public void SetRoomAct() => Act(Facing.Front, "Me_Room");

    public void SetTVAct() => Act(Facing.Back, "Me_TV_" + Dice.Int(0, WaysToWatchTV));

    public void SetWashAct() => SetKitchenAct();

    public void SetToiletAct() => Act(Facing.Front, "Me_Toilet");

    public void SetBathAct() => Act(Facing.Front, "Me_Bath");

    public void SetKitchenAct() => Act(Facing.Back, "Me_Kitchen");

    public void SetTableAct() => Act(Facing.Front, "Me_Table");

    public void SetTableAct_Back() => Act(Facing.Back, "CAFE_table_back");

    public void SetCAFEAct() => Act(Facing.Back, "CAFE_anim");

    public void SetNormal_IDOLHOME()
    {
        IdolMove = true;
        Pose(Facing.Front, "Me_Idol_walk_U");
    }

    void Act(Facing facing, string movement)
    {
        IdolMove = false;
        Pose(facing, movement);
    }
}
