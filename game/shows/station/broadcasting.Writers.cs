namespace Lumora;

/// <summary>The writers of each programme, their hearts and their gifts.</summary>
public partial class broadcasting
{
    /// <summary>The gems that each of a programme's writers gives, once.</summary>
    static readonly int[] s_gifts = [100, 200, 300];

    /// <summary>Three of each for every programme, in the programmes' order.</summary>
    Node[] writers,
        hearts,
        heart_counts;

    Node[] Produ_Reward_Obj,
        Mask_Reward_Obj,
        Fashion_Reward_Obj;

    public static float FullAmount => Programme.FullHearts;

    Node[] GiftsOf(Programme programme) =>
        new[] { Produ_Reward_Obj, Mask_Reward_Obj, Fashion_Reward_Obj }[programme.Number];

    public void SetWriterImg()
    {
        foreach (var programme in Programme.All)
        {
            for (var writer = 0; writer < Programme.Writers; writer++)
                ShowWriter(programme, writer);
        }

        SetWiter_Reward();
    }

    void SetWiter_Reward()
    {
        foreach (var programme in Programme.All)
        {
            foreach (var (writer, gift) in GiftsOf(programme).Index())
                gift.Active = programme.HasRewardReady(writer);
        }
    }

    void ShowWriter(Programme programme, int writer)
    {
        var place = programme.Number * Programme.Writers + writer;
        var gauge = programme.Gauge(writer);

        writers[place].IsUnknown = writer > programme.Writer;
        hearts[place].Fill = gauge;
        heart_counts[place].Text = $"{gauge * FullAmount:0}/{FullAmount}";
    }

    public void Btn_Produ_Reward_0() => TakeGift(Programme.Survival, 0);

    public void Btn_Produ_Reward_1() => TakeGift(Programme.Survival, 1);

    public void Btn_Produ_Reward_2() => TakeGift(Programme.Survival, 2);

    public void Btn_Mask_Reward_0() => TakeGift(Programme.Masked, 0);

    public void Btn_Mask_Reward_1() => TakeGift(Programme.Masked, 1);

    public void Btn_Mask_Reward_2() => TakeGift(Programme.Masked, 2);

    public void Btn_Fashion_Reward_0() => TakeGift(Programme.Fashion, 0);

    public void Btn_Fashion_Reward_1() => TakeGift(Programme.Fashion, 1);

    public void Btn_Fashion_Reward_2() => TakeGift(Programme.Fashion, 2);

    void TakeGift(Programme programme, int writer)
    {
        if (!programme.HasRewardReady(writer))
            return;

        audio_controll.coin();
        programme.MarkRewardTaken(writer);
        Money_controll.GiveGems(s_gifts[writer], from: GiftsOf(programme)[writer]);
        SetWiter_Reward();
    }
}
