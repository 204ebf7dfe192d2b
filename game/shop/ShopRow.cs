namespace Lumora;

/// <summary>A row of the shop that sells the next level of something: the part "shop-row" of the kit.</summary>
public class ShopRow : Component
{
    const string Top = "MAX";

    /// <summary>What the row says.</summary>
    /// <param name="Effect">What it does at its level.</param>
    /// <param name="NextEffect">What it would do at the next.</param>
    /// <param name="IsAtTop">There is no next.</param>
    public sealed record Offer(int Level, string Effect, string NextEffect, long Price, bool IsAtTop)
    {
        /// <summary>The next level looks different.</summary>
        public bool BringsNewLook { get; init; }

        /// <summary>The next level waits for a larger building.</summary>
        public bool IsFull { get; init; }
    }

    Node Part(string name) => Node.Find(name)!;

    public void Show(Offer offer)
    {
        Part("level").Text = offer.IsAtTop ? Top : $"LV.{offer.Level}";
        Part("now").Text = offer.Effect;
        Part("next").Text = offer.NextEffect;
        Part("next").Active = !offer.IsAtTop && !offer.IsFull && offer.NextEffect != "";
        Part("news")[0].Active = offer.BringsNewLook && !offer.IsAtTop;

        ShowPrice(Part("price"), offer.Price);
        Part("coin").Sprite = offer.IsAtTop ? "ui/star" : "icon_14";
        Part("button").Active = !offer.IsAtTop;
        Part("button").On = offer.IsFull || offer.Price > Money_controll.living;
        if (offer.IsAtTop)
            Write(Part("price"), Top, isRed: true);
    }

    /// <summary>The row jumps for joy.</summary>
    public void Cheer()
    {
        Movement.Jump(Part("tile"));
        Effects.Burst("stars", Part("tile"));
    }

    /// <summary>A price of the shop: red while it is more than the player has.</summary>
    public static void ShowPrice(Node label, long price) =>
        Write(label, MoneyWords.Price(price), isRed: price > Money_controll.living);

    static void Write(Node label, string text, bool isRed)
    {
        label.Text = text;
        label.TextColour = isRed ? Styles.Colour("bad") : null;
    }
}
