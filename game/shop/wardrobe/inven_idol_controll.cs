using System.Numerics;

namespace Lumora;

/// <summary>A member of the wardrobe's line-up, named "inven_idol_1/0/20". A tap puts them in the light.</summary>
public partial class inven_idol_controll : Component
{
    const float GestureSeconds = 2;

    static readonly Vector2 s_lightAt = new(-6, -21);

    /// <summary>Somebody of this line-up has been tapped, and who that was.</summary>
    public static bool Idol_Selected;
    public static int Idol_N;

    Node figure;
    Node Light;

    string? _pastime;

    /// <summary>The pictures of all that was worn at the last drawing.</summary>
    string[]? _outfit;

    public Character Idol => new(Node.NamedNumber);

    protected override void FirstFrame()
    {
        _pastime = Node.Animation;
        setImg();
    }

    /// <summary>Whoever has got something new to wear is glad of it.</summary>
    public void setImg()
    {
        Wardrobe.Dress(figure, Idol);

        string[] outfit = [.. Catalogue.All.Select(kind => Idol.Worn(kind).Picture)];
        if (_outfit != null && !_outfit.SequenceEqual(outfit))
        {
            Effects.Burst("stars", Node);
            Gesture("hop");
        }

        _outfit = outfit;
    }

    public void select_idol()
    {
        audio_controll.btn_1();
        Scene.Find("spot_light(Clone)")?.Remove();
        Templates.Place("Prefab/spot_light", Light).At = s_lightAt;
        Gesture("wave");

        Idol_Selected = true;
        Idol_N = Idol.Id;
        Node.Above<INVENTORY_Idol>()?.SetData();
    }

    void Gesture(string movement)
    {
        Node.Animation = movement;
        Cancel(Rest);
        After(GestureSeconds, Rest);
    }

    void Rest() => Node.Animation = _pastime;
}
