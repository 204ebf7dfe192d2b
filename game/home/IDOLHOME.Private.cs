/*
 * Decides whether a tap on a private room leads to Use or to a scene. Refusals and gifts go
 * through Open, which leaves the kind of scene in play_gift.RoomMateType, and InstantPlay_gift
 * reads it back. The static fields that name the room, the disturbed idol or the gift are
 * therefore set before Open.
 */
namespace Lumora;

/// <summary>
/// The bathroom and the bedrooms, which only close friends share, and the fans' gifts that stand there.
/// </summary>
public partial class IDOLHOME
{
    /// <summary>With so much friendship an idol is welcome everywhere.</summary>
    const float CloseFriend = 80;

    /// <summary>The gift that was tapped last.</summary>
    public static string selectSupport_Name = "";

    // ---------------------------------------------------------------- the bathroom

    public void btn_Wash() => EnterBathroom(Fixture.Wash);

    public void btn_Toilet() => EnterBathroom(Fixture.Toilet);

    public void btn_Bath() => EnterBathroom(Fixture.Bath);

    void EnterBathroom(Fixture piece)
    {
        if (Picked is not { } figure)
            return;

        var taken = Fixture.Bathroom.Where(other => other != piece && IsInUse(other)).ToList();
        // Pieces without a known user drop out, since a refusal needs somebody's Id; this is why
        // UserIn(disturbed) has a value below.
        var others = taken.Where(other => UserIn(other) != null).ToList();
        // The tapped piece is not among the others, so whether it is free is left to Use. A
        // friendship of exactly 80 is enough.
        if (others.Count == 0 || figure.Who.Friendship >= CloseFriend)
        {
            Use(piece);
            return;
        }

        var disturbed = others.Count == 1 ? others[0] : others[Dice.Int(0, others.Count)];
        Play_gift_Idol.BathroomUsingMember = UserIn(disturbed)!.Id;
        Open(RefusalAt(disturbed));
    }

    Character? UserIn(Fixture piece) => FigureOn(piece, seat: 0)?.Who;

    static GiftScene RefusalAt(Fixture piece)
    {
        if (piece == Fixture.Wash)
            return GiftScene.WashRefusal;

        return piece == Fixture.Toilet ? GiftScene.ToiletRefusal : GiftScene.BathRefusal;
    }

    // ---------------------------------------------------------------- the bedrooms

    public void btn_Room0() => EnterBedroom(0);

    public void btn_Room1() => EnterBedroom(1);

    public void btn_Room2() => EnterBedroom(2);

    public void btn_Room3() => EnterBedroom(3);

    public void btn_Room4() => EnterBedroom(4);

    void EnterBedroom(int bedroom)
    {
        var room = DormRoom.Bedrooms[bedroom];
        // Set before the check for a picked idol, so even a tap with nobody picked changes
        // SelectedRoom.
        Play_gift_Idol.SelectedRoomN = room.Number;
        if (Picked?.Who is not { } who)
            return;

        // A room without roommates has no strangers: anybody may use it.
        var isStranger = room.Roommates.Count > 0 && !room.Roommates.Contains(who);
        if (isStranger && who.Friendship < CloseFriend)
            Open(GiftScene.BedroomRefusal);
        else
            Use(Fixture.Bedrooms[bedroom]);
    }

    // ---------------------------------------------------------------- the fans' gifts

    void GiveSupportOf(DormRoom room)
    {
        if (room.Support is not { } item || !Select_IdolInOffice.Me_Selected)
            return;

        // InstantPlay_gift looks the gift up by this Id, so it has to be set first.
        selectSupport_Name = item.Id;
        Open(GiftScene.Gift);
    }

    void Open(GiftScene scene)
    {
        play_gift.RoomMateType = (int)scene;
        InstantPlay_gift();
    }

    public void InstantPlay_gift()
    {
        var isGift = play_gift.RoomMateType == (int)GiftScene.Gift;
        // A gift for two cannot be played by a group of one: a notice appears, and neither the
        // scene nor the reset of the buttons follows.
        if (isGift && Group.Current.MemberCount == 1 && SupportItem.Find(selectSupport_Name) is { Users: > 1 })
        {
            audio_controll.notifi();
            notification_controll.notifi_N = (int)Notice.NeedsTwoIdols;
            InstatnNotice();
            return;
        }

        Play_gift = Templates.Place("Prefab/Play_gift", Main_controll.Main_Panel);
        MemberResetBtn();
    }

    public void InstatnNotice() => notification_controll.Show((Notice)notification_controll.notifi_N, "Money_panel");
}
