namespace Lumora;

/// <summary>So much of a material.</summary>
public sealed record Share(Material Of, int Amount)
{
    public bool IsInStock => Of.Stock >= Amount;
}

/// <summary>Something that the city offers for materials. Title, line and button are rows of the texts.</summary>
public sealed record CityOffer(string Title, string Picture, string Line, Share[] Cost, string Button = "1591")
{
    /// <summary>Which of several steps it is, like "2 / 4".</summary>
    public string Progress { get; init; } = "";

    public bool IsAffordable => Cost.All(share => share.IsInStock);

    /// <summary>What is built takes as much iron as bricks.</summary>
    public static Share[] Building(int each) => [new(Material.Iron, each), new(Material.Bricks, each)];
}

/// <summary>The card that shows a <see cref="CityOffer"/> and takes its price.</summary>
public class CityCard : Component
{
    Node title_t,
        picture,
        progress,
        line_t,
        btn_build;

    Node[] cost = [];

    CityOffer _offer;
    Action _paid;

    public static void Ask(Node city, CityOffer offer, Action paid)
    {
        audio_controll.btn_1();
        var card = Templates.Place("Prefab/CITY/card", city).Get<CityCard>()!;
        card._offer = offer;
        card._paid = paid;
        card.Show();
    }

    protected override void FirstFrame() => Panels.Enter(Node, Close, holds: true);

    void Show()
    {
        title_t.Row = _offer.Title;
        picture.Sprite = _offer.Picture;
        progress.Text = _offer.Progress;
        progress.Active = _offer.Progress != "";
        line_t.Row = _offer.Line;
        btn_build.Row = _offer.Button;
        btn_build.CanTap = _offer.IsAffordable;

        foreach (var (place, counter) in cost.Index())
            ShowShare(counter, _offer.Cost.ElementAtOrDefault(place));
    }

    static void ShowShare(Node counter, Share? share)
    {
        counter.Active = share != null;
        if (share == null)
            return;

        counter.Find("material")!.Sprite = share.Of.Picture;
        counter.Text = $"{share.Of.Stock:n0} / {share.Amount:n0}";
        counter.On = !share.IsInStock;
    }

    public void Pay()
    {
        if (Node.Removed || !_offer.IsAffordable)
            return;

        foreach (var share in _offer.Cost)
            CITY_controll.Give(share.Of, -share.Amount);

        Close();
        _paid();
    }

    public void Close()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
