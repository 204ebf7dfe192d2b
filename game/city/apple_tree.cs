namespace Lumora;

/// <summary>The tree beside the office. Every ten minutes of play it has a fruit to pick.</summary>
public partial class apple_tree : Component
{
    const int RipeningSeconds = 600;
    const int Apples = 5;
    const int Emeralds = 1;

    Node apples,
        emeralds,
        fruit,
        ripe_apple,
        ripe_emerald;

    /// <summary>Seconds until the next fruit.</summary>
    public static int apple_time
    {
        get => Store.Int("apple_time", RipeningSeconds);
        set => Store.Set("apple_time", value);
    }

    static bool IsRipe => apple_time <= 0;

    /// <summary>Also while the office is hidden.</summary>
    protected override void Created() => Every(1, Ripen);

    void Ripen()
    {
        if (!IsRipe)
            apple_time--;

        ShowFruit();
    }

    /// <summary>It bears what the player owns.</summary>
    public void ShowFruit()
    {
        apples.Active = Boost.AppleTree.IsOwned;
        emeralds.Active = Boost.EmeraldTree.IsOwned;
        ripe_apple.Active = apples.Active;
        ripe_emerald.Active = emeralds.Active;
        fruit.Active = IsRipe;
    }

    public void Harvest()
    {
        if (!IsRipe)
            return;

        audio_controll.coin();
        apple_time = RipeningSeconds;
        if (Boost.AppleTree.IsOwned)
            CITY_controll.Give(Material.Apples, Apples);

        if (Boost.EmeraldTree.IsOwned)
            Money_controll.GiveEmeralds(Emeralds);

        Effects.Burst("stars", fruit).MoveTo(Node, keep: true);
        ShowFruit();
    }
}
