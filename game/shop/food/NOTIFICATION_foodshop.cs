using System.Numerics;

namespace Lumora;

/// <summary>Shows the idols at their meal, and tells what it did for them.</summary>
public class NOTIFICATION_foodshop : Component
{
    const float EatingSeconds = 2.5f;

    const string WhoseRow = "726";
    const string WentUpRow = "727";
    const string WentDownRow = "1393";

    /// <summary>A line may break behind each name.</summary>
    const string Between = ",\u200B";

    /// <summary>So few are shown larger.</summary>
    const int Few = 3;
    const float FewScale = 1.75f;

    static readonly Vector2 s_singleRowPlace = new(0, 73);

    Node table;
    Node Idol_Parent;
    Node Idol_Parent_2;
    Node Info_t;

    /// <summary>Who has eaten, what it has changed, and by how much.</summary>
    public static string resultname => string.Join(Between, FoodShop_controll.Eaters.Select(who => who.Name));
    public static string Type => shop_controll.Served.Word;
    public static int PlusPoint => shop_controll.AmountOf(shop_controll.Served);

    protected override void FirstFrame()
    {
        audio_controll.eatting();
        After(EatingSeconds, eatting_stop);
        Panels.Enter(Node, Exitbtn);
        SetTraineeImg();
    }

    public void SetTraineeImg()
    {
        Instant();
        var isLess = shop_controll.Served == Food.Youth;
        var change = isLess ? $"{Texts.Get(WentDownRow)} : -" : $"{Texts.Get(WentUpRow)} : +";
        Info_t.Text = $"{resultname}{Texts.Get(WhoseRow)} {Type} {change}{PlusPoint}";
    }

    /// <summary>Seats everybody who eats.</summary>
    public void Instant()
    {
        var eaters = FoodShop_controll.Eaters;
        if (eaters.Count == 0)
            return;

        if (PhotoRows.FitInOne(eaters.Count))
            Idol_Parent.At = s_singleRowPlace;

        if (eaters.Count <= Few)
            table.Scale = new(FewScale);

        foreach (var (place, who) in eaters.Index())
            InstantIdols(who, place, eaters.Count);
    }

    void InstantIdols(Character who, int place, int count)
    {
        var figure = Templates.Make("Prefab/SHOP/FoodEatingIdol");
        figure.Name = $"FOODMEMBER/{place}/{who}";
        PhotoRows.Stand(figure, place, count, Idol_Parent, Idol_Parent_2);
    }

    public void eatting_stop()
    {
        audio_controll.Effect_Sound.Clip = null;
        audio_controll.levelup();
        Effects.Burst("stars", table);
    }

    public void Exitbtn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.AtStep(GuideStep.Meal))
            Tutorial_controll.Advance();

        Tutorial_controll.PutVeilAway();
        Node.Remove();
    }
}

/// <summary>An idol who eats, named "FOODMEMBER/", its place and its id.</summary>
public class FoodEatingIdol : Component
{
    Node food;

    protected override void FirstFrame() => SetImage();

    public void SetImage()
    {
        food.Sprite = shop_controll.Served.Picture;
        SetIdolImg();
    }

    public void SetIdolImg() => PersonCard.Figure(Node, Node.NamedCharacter);
}
