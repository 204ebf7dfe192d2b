using System.Numerics;

namespace Lumora;

/// <summary>Shows the idols at their meal, and tells what it did for them.</summary>
public class NOTIFICATION_foodshop : Component
{
    const float EatingSeconds = 2.5f;

    const string WhoseRow = "726";
    const string WentUpRow = "727";
    const string WentDownRow = "1393";

    /// <summary>So few are shown larger.</summary>
    const int Few = 3;
    const float FewScale = 1.75f;

    const float SingleRowY = -60;
    const float FrontRowY = -120;
    const float BackRowY = 50;
    const float FrontStep = 200;

    static readonly Vector2 s_singleRowPlace = new(0, 73);

    /// <summary>How many stand in front, and where each row begins.</summary>
    sealed record Seating(int InFront, float FrontX, float BackX = 0, float BackStep = 200);

    /// <summary>For one to eleven idols.</summary>
    static readonly Seating[] s_seatings =
    [
        new(InFront: 1, FrontX: 0),
        new(InFront: 2, FrontX: -112),
        new(InFront: 3, FrontX: -233),
        new(InFront: 4, FrontX: -300),
        new(InFront: 5, FrontX: -400),
        new(InFront: 4, FrontX: -300, BackX: -100),
        new(InFront: 4, FrontX: -300, BackX: -200),
        new(InFront: 5, FrontX: -400, BackX: -200),
        new(InFront: 5, FrontX: -400, BackX: -300),
        new(InFront: 5, FrontX: -400, BackX: -366, BackStep: 187),
        new(InFront: 5, FrontX: -400, BackX: -466, BackStep: 187),
    ];

    Node table;
    Node Idol_Parent;
    Node Idol_Parent_2;
    Node Info_t;

    protected override void FirstFrame()
    {
        audio_controll.eatting();
        After(EatingSeconds, eatting_stop);
        Panels.Enter(Node, Exitbtn);
        SetTraineeImg();
    }

    public void SetTraineeImg()
    {
        var eaters = FoodShop_controll.Eaters;
        if (eaters.Count > 0)
            Seat(eaters);

        var food = shop_controll.Served;
        var names = string.Join(',', eaters.Select(who => who.Name));
        var change = food == Food.Youth ? $"{Texts.Get(WentDownRow)} : -" : $"{Texts.Get(WentUpRow)} : +";
        Info_t.Text = $"{names}{Texts.Get(WhoseRow)} {food.Word} {change}{shop_controll.AmountOf(food)}";
    }

    void Seat(IReadOnlyList<Character> eaters)
    {
        var seating = s_seatings[Math.Min(eaters.Count, s_seatings.Length) - 1];
        var isOneRow = seating.InFront == eaters.Count;
        if (isOneRow)
            Idol_Parent.At = s_singleRowPlace;

        if (eaters.Count <= Few)
            table.Scale = new(FewScale);

        foreach (var (place, who) in eaters.Index())
        {
            var figure = Templates.Make("Prefab/SHOP/FoodEatingIdol");
            figure.Name = $"FOODMEMBER/{place}/{who}";

            var placeBehind = place - seating.InFront;
            if (placeBehind < 0)
                Idol_Parent.Add(figure).At = new(seating.FrontX + FrontStep * place, isOneRow ? SingleRowY : FrontRowY);
            else
                Idol_Parent_2.Add(figure).At = new(seating.BackX + seating.BackStep * placeBehind, BackRowY);
        }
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
        Tutorial_controll.PutVeilAway();
        Node.Remove();
        if (Tutorial_controll.AtStep(shop_controll.MealStep))
            Tutorial_controll.Advance();
    }
}

/// <summary>An idol who eats, named "FOODMEMBER/", its place and its id.</summary>
public class FoodEatingIdol : Component
{
    Node food;

    protected override void FirstFrame()
    {
        food.Sprite = shop_controll.Served.Picture;
        PersonCard.Figure(Node, Node.NamedCharacter);
    }
}
