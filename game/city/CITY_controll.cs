namespace Lumora;

/// <summary>The city quarter: five places on one map, and the materials that they take and give.</summary>
public partial class CITY_controll : Component
{
    const int LastOfficeStep = 4;

    /// <summary>The first step takes so much iron and as many bricks, the second twice as much, and so on.</summary>
    const int StoreyCost = 20;

    static readonly CityOffer s_walk = new(
        Title: "1595",
        Picture: "City/downtown",
        Line: "1597",
        Cost: [new(Material.Apples, 5)],
        Button: "294"
    );

    Node office_img,
        office_dot,
        workshop_dot,
        broad_box,
        Downtown;

    /// <summary>The stock of each <see cref="Material"/>.</summary>
    Node[] stock = [];

    /// <summary>How far the new office building is, 0 to 4.</summary>
    public static int up_step
    {
        get => Store.Int("up_step");
        set => Store.Set("up_step", value);
    }

    /// <summary>Gives a material, or takes it with a negative amount, and shows the new stock.</summary>
    public static void Give(Material material, int amount)
    {
        material.Add(amount);
        Scene.Get<CITY_controll>()?.BM_Controll();
    }

    /// <summary>The same, and the gift is seen flying to the stock.</summary>
    public void Take(Material material, int amount, Node from)
    {
        Give(material, amount);
        var counter = stock.Zip(Material.All).First(pair => pair.Second == material).First;
        Movement.Fly(material.Picture, from, counter.Parent!, wait: 0);
    }

    protected override void FirstFrame()
    {
        artrium_controll.IsOpen = true;
        Main_controll.produ_concert_sell_controll();
        Every(1, start_check);
    }

    /// <summary>Also after a show, which has hidden the city.</summary>
    protected override void Shown()
    {
        Panels.Enter(Node, btn_exit);
        start_check();
    }

    /// <summary>Draws everything as the store says.</summary>
    public void start_check()
    {
        BM_Controll();
        office_img.Sprite = "City/office_" + OfficeStep;
        workshop_dot.Active = Workbench.All.Any(bench => bench.IsFinished);
        ShowFountain();
    }

    public void BM_Controll()
    {
        foreach (var (label, material) in stock.Zip(Material.All))
            label.Text = $"{material.Stock:n0}";

        office_dot.Active = !OfficeIsBuilt && NextStorey.IsAffordable;
    }

    // ---------------------------------------------------------------- the new office

    static int OfficeStep => Math.Clamp(up_step, 0, LastOfficeStep);

    static bool OfficeIsBuilt => OfficeStep == LastOfficeStep;

    static CityOffer NextStorey =>
        new(
            Title: "1592",
            Picture: "City/office_" + (OfficeStep + 1),
            Line: "city.office",
            Cost: CityOffer.Building(StoreyCost * (OfficeStep + 1))
        )
        {
            Progress = $"{OfficeStep + 1} / {LastOfficeStep}",
        };

    /// <summary>Once it stands, the house leads out of the city.</summary>
    public void btn_office()
    {
        if (OfficeIsBuilt)
            btn_exit();
        else
            CityCard.Ask(Node, NextStorey, BuildStorey);
    }

    void BuildStorey()
    {
        up_step = OfficeStep + 1;
        Celebrate(office_img);
        if (OfficeIsBuilt)
            Toast.Show("city.office_built");
    }

    void Celebrate(Node built)
    {
        start_check();
        audio_controll.levelup();
        Movement.Jump(built);
        Effects.Burst("stars", built);
        Effects.Burst("confetti", Node);
    }

    // ---------------------------------------------------------------- the other doors

    public void btn_atrium()
    {
        audio_controll.btn_1();
        Templates.Place("Prefab/CITY/atrium", Downtown.Parent!);
    }

    public void btn_broad()
    {
        audio_controll.btn_1();
        Templates.Place("Prefab/broadcasting", broad_box);
    }

    public void btn_downtown() => CityCard.Ask(Node, s_walk, () => Downtown.Active = true);

    public void btn_exit()
    {
        audio_controll.btn_1();
        Main_controll.Open("Prefab/MOVE_NOTIFI");
    }
}
