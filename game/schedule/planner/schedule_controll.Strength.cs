namespace Lumora;

/// <summary>Whoever performs loses strength twice a second, and the row of heads under the scene shows it.</summary>
public partial class schedule_controll
{
    const float DrainSeconds = .5f;
    const float Drain = .2f;
    const float BuffedDrain = .14f;

    Node[] Idol_Thumnail = [];
    Node[] Idol_Thumnail_img = [],
        Idol_Thumnail_hat = [];
    Node[] Idol_Thumnail_bar = [];

    public void GetHPFirst()
    {
        Idol_HP = [.. Ranking.Select(member => member.HP)];
        Idol_HPMax = [.. Ranking.Select(member => member.MaxHP)];
    }

    /// <summary>Shows the running week's performers, and begins to tire them.</summary>
    public void SetIdolThumnails()
    {
        if (Week.Running is not { } week)
            return;

        if (week.IsSolo)
            i_solo = Math.Max(0, IDolNumberslist.IndexOf(week.Soloist.ToString()));

        // A fast scene asks for the sum before the first drain has added it up.
        AllMemberHP = Idol_HP.Sum();

        foreach (var thumbnail in Idol_Thumnail)
            thumbnail.Active = false;

        foreach (var (seat, place) in week.Performers.Index())
        {
            Idol_Thumnail[seat].Active = true;
            var performer = week.IsSolo ? week.Soloist : Ranking[place];
            Wardrobe.DressHead(Idol_Thumnail_img[seat], Idol_Thumnail_hat[seat], performer);
            Idol_Thumnail_img[seat].Tint = Styles.Colour("white");
            ShowStrength(seat, place);
        }

        CancelInvokeHP();
        InvokeMinusHP();
    }

    /// <summary>One drain, which asks for the next. A call from outside begins one more chain of them.</summary>
    public void HPBarSetting()
    {
        if (Week.Running is not { } week)
            return;

        foreach (var (seat, place) in week.Performers.Index())
        {
            ShowStrength(seat, place);
            if (Idol_HP[place] > 0)
                Idol_HP[place] -= shop_controll.BUFF_HP == 1 ? BuffedDrain : Drain;

            if (Idol_HP[place] <= 0)
                Exhaust(seat, Scene.Get<PerformanceScene>()?.FigureOf(place));
        }

        if (!week.IsSolo)
            AllMemberHP = Idol_HP.Sum();

        InvokeMinusHP();
    }

    public void InvokeMinusHP() => After(DrainSeconds, HPBarSetting);

    public void CancelInvokeHP() => Cancel(HPBarSetting);

    void ShowStrength(int seat, int place)
    {
        var isLow = Character.IsLowHP(Idol_HP[place], Idol_HPMax[place]);
        Idol_Thumnail_bar[seat].Fill = Idol_HP[place] / Idol_HPMax[place];
        Idol_Thumnail_bar[seat].Sprite = isLow ? "ui/bar_coral" : "ui/bar_mint";
    }

    void Exhaust(int seat, Node? figure)
    {
        Idol_Thumnail_img[seat].Tint = Styles.Colour("exhausted");
        if (figure != null && figure.Animation != SceneIdol.Crying)
            figure.Animation = SceneIdol.Crying;
    }
}
