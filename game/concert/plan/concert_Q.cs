namespace Lumora;

/// <summary>Lets the player peek at the outfits that a full house in space brings.</summary>
public partial class concert_Q : Component
{
    const float PeekSeconds = 3;

    Node[] btn_open_img = [];

    public static void MarkSoldOut(int venue) => Store.Set(KeyOf(venue), 1);

    static string KeyOf(int venue) => "concert_Q" + (venue - Venue.Moon + 1);

    public void btn_0() => Peek(0, open_img_off_0);

    public void btn_1() => Peek(1, open_img_off_1);

    public void btn_2() => Peek(2, open_img_off_2);

    public void open_img_off_0() => btn_open_img[0].Active = false;

    public void open_img_off_1() => btn_open_img[1].Active = false;

    public void open_img_off_2() => btn_open_img[2].Active = false;

    void Peek(int hint, Action hide)
    {
        btn_open_img[hint].Active = true;
        After(PeekSeconds, hide);
    }
}
