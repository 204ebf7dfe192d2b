namespace Lumora;

public enum OfferState
{
    NeverTaken = 0,
    Resting = 1,
    Rested = 2,
}

/// <summary>One of the cash shop's offers of gems for a fan cam. Once taken, it rests for a while.</summary>
/// <param name="Number">Counted from 1.</param>
public sealed record GemOffer(int Number, int Gems, AdReward Reward)
{
    public const int RestSeconds = 3 * 60;

    public static readonly GemOffer Small = new(1, Gems: 10, AdReward.SmallGemOffer);
    public static readonly GemOffer Middle = new(2, Gems: 20, AdReward.MiddleGemOffer);
    public static readonly GemOffer Large = new(3, Gems: 30, AdReward.LargeGemOffer);

    public static readonly IReadOnlyList<GemOffer> All = [Small, Middle, Large];

    public OfferState State
    {
        get => (OfferState)Store.Int("time_first_check_Cash_" + Number);
        set => Store.Set("time_first_check_Cash_" + Number, (int)value);
    }

    public bool IsResting => State == OfferState.Resting;

    /// <summary>What is left of its rest. It is counted in memory; see <see cref="SaveTime"/>.</summary>
    public ref int SecondsLeft
    {
        get
        {
            if (this == Small)
                return ref cashshop_controll.event_time_Cash_1;

            if (this == Middle)
                return ref cashshop_controll.event_time_Cash_2;

            return ref cashshop_controll.event_time_Cash_3;
        }
    }

    string TimeKey => "event_time_Cash_" + Number;

    public void LoadTime() => SecondsLeft = State == OfferState.NeverTaken ? RestSeconds : Store.Int(TimeKey);

    public void SaveTime() => Store.Set(TimeKey, SecondsLeft);

    public void StartRest()
    {
        State = OfferState.Resting;
        SecondsLeft = RestSeconds;
        SaveTime();
    }

    /// <summary>A second of its rest has passed. The end of the rest is saved at once.</summary>
    public void CountSecond()
    {
        SecondsLeft--;
        if (SecondsLeft > 0)
            return;

        State = OfferState.Rested;
        SaveTime();
    }
}
