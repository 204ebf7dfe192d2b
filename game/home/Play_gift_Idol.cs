namespace Lumora;

/// <summary>One of the two idols of <see cref="play_gift"/>.</summary>
public class Play_gift_Idol : Component
{
    const string Towel = "support/2";

    /// <summary>The number of the bedroom that was tapped last, 2 to 6.</summary>
    public static int SelectedRoomN;

    /// <summary>Id of the idol who is disturbed in the bathroom.</summary>
    public static int BathroomUsingMember;

    Node figure,
        Clo,
        Leg1,
        Leg2,
        HeadBath,
        Tissue,
        mood,
        Name_t;

    public static DormRoom SelectedRoom =>
        DormRoom.Bedrooms.FirstOrDefault(room => room.Number == SelectedRoomN) ?? DormRoom.Bedrooms[0];

    public void Show(Character who, string movement, string face)
    {
        Node.Active = true;
        Wardrobe.Dress(figure, who);
        figure.Animation = movement;
        figure.Person.Face = face;
        Name_t.Text = who.Name;
    }

    public void ShowSorry(Character who)
    {
        Show(who, "still/shy", "sad");
        mood.Sprite = "ui/mood_sweat";
    }

    public void ShowDisturbed(Character who, GiftScene scene)
    {
        Show(who, "still/hips", "angry");
        mood.Sprite = "ui/mood_shock";
        HeadBath.Active = scene is GiftScene.WashRefusal or GiftScene.BathRefusal;
        Tissue.Active = scene == GiftScene.ToiletRefusal;
        if (scene != GiftScene.BathRefusal)
            return;

        Wardrobe.DressPlainly(figure, who);
        Clo.Sprite = Towel;
        Leg1.Sprite = Towel + "_d";
        Leg2.Sprite = Leg1.Sprite;
    }
}
