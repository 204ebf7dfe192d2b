namespace Lumora;

/// <summary>Why the little scene of the dorm opens.</summary>
public enum GiftScene
{
    Gift = 0,
    BedroomRefusal = 1,
    WashRefusal = 2,
    ToiletRefusal = 3,
    BathRefusal = 4,
}

/// <summary>
/// The picked idol enjoys a gift of the fans, or is sent out of a room by somebody who wants to be alone.
/// </summary>
[OwnDraws]
public class play_gift : Component, IEndsWithGroup
{
    const float SharedFunFriendship = .1f;
    const float FullFriendship = 100;

    const int FirstRefusalRow = 1604;
    const int Refusals = 2;
    const string AdviceRow = "1606";
    const float AdviceAfter = 2.5f;

    /// <summary>From the middle of the room to each of the two.</summary>
    const float Apart = 450;

    const string FanGiftsRow = "1424";

    /// <summary>How an idol enjoys a gift, by its concept.</summary>
    static readonly Dictionary<Stat, string> s_joys = new()
    {
        [Stat.Cool] = "train/dance",
        [Stat.Cute] = "hop",
        [Stat.Pretty] = "clap",
        [Stat.Sexy] = "schedule/Animation/sche_idol_12",
    };

    /// <summary>The <see cref="GiftScene"/> that opens next.</summary>
    public static int RoomMateType;

    /// <summary>What the gift of the open scene has added.</summary>
    public static int SupportN;

    Play_gift_Idol first,
        second;

    Node title_t,
        wall,
        thing,
        joy,
        talk_t,
        gain,
        gain_icon,
        gain_t,
        friendship,
        friendship_t,
        friendship_gain;

    protected override void Created()
    {
        Panels.Enter(Node, btn_exit, holds: true);
        Select_IdolInOffice.Me_Selected = false;
        if (IDOLHOME.SelectedIdol_Obj is not { } figure || FigureName.Of(figure)?.Who is not { } who)
            return;

        var scene = (GiftScene)RoomMateType;
        if (scene != GiftScene.Gift)
            Refuse(who, scene);
        else if (SupportItem.Find(IDOLHOME.selectSupport_Name) is { } item)
            Give(who, item);

        friendship.Fill = who.Friendship / FullFriendship;
        friendship_t.Text = $"{who.Friendship:0.#}";
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        SupportN = 0;
        RoomMateType = (int)GiftScene.Gift;
        Node.Remove();
    }

    void IEndsWithGroup.GroupEnds() => btn_exit();

    void ShowWall(DormRoom room) =>
        wall.Sprite = room.WallPicture(Math.Clamp(room.Wallpaper, 0, DormRoom.MovingWallpaper));

    // ---------------------------------------------------------------- a gift

    void Give(Character who, SupportItem item)
    {
        SupportN = item.Strength;
        who.Add(item.Concept, SupportN);
        PetGoal.CountGiftUsed();
        ShowGift(item);
        first.Show(who, s_joys[item.Concept], "laugh");
        if (item.Users == 1 || DrawPartner(who) is not { } partner)
        {
            first.Node.X = -Apart / 2;
            thing.X = Apart / 2;
            return;
        }

        second.Show(partner, s_joys[item.Concept], "happy");
        foreach (var friend in new[] { who, partner })
            friend.Friendship = MathF.Min(FullFriendship, friend.Friendship + SharedFunFriendship);

        friendship_gain.Active = true;
    }

    void ShowGift(SupportItem item)
    {
        audio_controll.yeah();
        title_t.Row = FanGiftsRow;
        ShowWall(DormRoom.Bedrooms.FirstOrDefault(room => room.Support == item) ?? DormRoom.Bedrooms[0]);
        thing.Sprite = item.Picture;
        thing.Active = true;
        joy.Active = true;
        talk_t.Row = $"{item.Row}";

        gain.Active = true;
        gain_icon.Sprite = "ui/concept_" + item.Concept.Key;
        gain_t.Text = "+" + SupportN;
    }

    static Character? DrawPartner(Character who)
    {
        var members = Group.Current.Members;
        return DrawUntil(members, member => member != who);
    }

    /// <summary>Null when nobody fits.</summary>
    static Character? DrawUntil(IReadOnlyList<Character?> choices, Func<Character?, bool> fits)
    {
        while (choices.Any(fits))
        {
            var drawn = choices[Dice.Int(0, choices.Count)];
            if (fits(drawn))
                return drawn;
        }

        return null;
    }

    // ---------------------------------------------------------------- a refusal

    void Refuse(Character who, GiftScene scene)
    {
        audio_controll.notifi();
        var isBedroom = scene == GiftScene.BedroomRefusal;
        var room = isBedroom ? Play_gift_Idol.SelectedRoom : DormRoom.Bathroom;
        var disturbed = isBedroom
            ? DrawUntil(room.Beds, sleeper => sleeper != null)
            : Character.Parse(Stored.Write(Play_gift_Idol.BathroomUsingMember));

        title_t.Row = isBedroom ? $"{{row 1432}}{room.Bedroom + 1}" : "1431";
        ShowWall(room);
        first.Node.X = -Apart * 2 / 3;
        second.Node.X = Apart * 2 / 3;
        first.ShowSorry(who);
        if (disturbed != null)
            second.ShowDisturbed(disturbed, scene);

        talk_t.Row = $"{FirstRefusalRow + Dice.Int(0, Refusals)}";
        After(AdviceAfter, Advise);
    }

    void Advise() => talk_t.Row = AdviceRow;
}
