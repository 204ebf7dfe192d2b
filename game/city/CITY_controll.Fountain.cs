namespace Lumora;

/// <summary>The gem fountain: built once, it brings a few gems every ten minutes of play.</summary>
public partial class CITY_controll
{
    const int FountainSeconds = 600;
    const int FewestGems = 5;
    const int MostGems = 15;

    static readonly CityOffer s_fountain = new(
        Title: "1594",
        Picture: "City/fountain_1",
        Line: "city.fountain",
        Cost: CityOffer.Building(30)
    );

    /// <summary>Seconds until gems can be picked up; -1 while they wait.</summary>
    public static int ab_time;

    Node fountain_img,
        fountain_spray,
        gem_clock,
        gem;

    /// <summary>So many gems float over the fountain.</summary>
    public static int ran_Gem
    {
        get => Store.Int("ran_Gem");
        set => Store.Set("ran_Gem", value);
    }

    static bool FountainFlows => artrium_controll.ab_int >= 1;

    /// <summary>What the store has of <see cref="ab_time"/>.</summary>
    public static int SecondsToGems
    {
        get => Store.Int("ab_time");
        set => Store.Set("ab_time", value);
    }

    static bool GemsWait => FountainFlows && SecondsToGems < 0;

    void ShowFountain()
    {
        if (GemsWait && ran_Gem <= 0)
            ran_Gem = Dice.Int(FewestGems, MostGems + 1);

        fountain_img.Sprite = FountainFlows ? "City/fountain_1" : "City/fountain_0";
        fountain_spray.Active = FountainFlows;
        gem.Active = GemsWait;
        gem.Text = $"+{ran_Gem:n0}";
        gem_clock.Active = FountainFlows && !GemsWait;
        gem_clock.Text = ClockText.Minutes(Math.Max(0, SecondsToGems));
    }

    public void btn_fountain()
    {
        if (!FountainFlows)
        {
            CityCard.Ask(Node, s_fountain, BuildFountain);
            return;
        }

        if (GemsWait)
        {
            CollectGems();
            return;
        }

        audio_controll.btn_1();
        Movement.Jump(gem_clock);
    }

    void BuildFountain()
    {
        artrium_controll.ab_int = 1;
        CountToGems();
        Celebrate(fountain_img);
    }

    void CollectGems()
    {
        ShowFountain();
        audio_controll.coin();
        Money_controll.GiveGems(ran_Gem, gem);
        ran_Gem = 0;
        CountToGems();
        ShowFountain();
    }

    static void CountToGems()
    {
        var clocks = canvas_controll.canvas_Controll_!;
        clocks.repeat_cancle();
        SecondsToGems = FountainSeconds;
        clocks.repeat_ab_time();
    }
}
