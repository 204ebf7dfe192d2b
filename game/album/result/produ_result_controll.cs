using System.Numerics;

namespace Lumora;

/// <summary>The bill of an album whose sale is over. Closing it pays, and makes room for the next one.</summary>
public partial class produ_result_controll : Component, IEndsWithGroup
{
    const int TotalRow = 487;

    static readonly Vector2 s_expAt = new(-806, 925);

    Node album_t,
        members,
        total_RS_text,
        total_MS_text,
        total_YV_text,
        total_RS_long_text,
        total_MS_long_text,
        total_YV_long_text,
        income_long_text,
        prodution_cost_long_text,
        settlement_cost_long_text,
        total_profit_long_text;

    /// <summary>The badges of records, streams, views and profit.</summary>
    Node[] new_record;

    readonly Group _group = Group.Current;
    readonly AlbumBill _bill = AlbumBill.Now;

    public static string AlbumTitle => Album.ReleasedTitle;

    protected override void FirstFrame()
    {
        // Two bills for one album would pay twice.
        if (Panels.IsOpen(Node.Name))
        {
            Node.Remove();
            return;
        }

        Panels.Enter(Node, exit, holds: true);
        Scene.Find<concert_sell>("Concert_sell(Clone)")?.btn_1();
        Producing_controll.budget_total = _bill.Cost;
        ShowAlbum();
        change_lang();
    }

    /// <summary>Writes the bill and marks the records.</summary>
    public void change_lang()
    {
        ShowBill();
        money_text();
        ShowRecords();
        CountOnce();
    }

    void ShowAlbum()
    {
        album_t.Text = AlbumTitle;
        var makers = Album.Members.Count > 0 ? Album.Members : _group.MembersByFans;
        LineUp.ShowPortraits(members, LineUp.AroundCenter(makers, middle: 0));
        foreach (var figure in members.Family().Where(node => node.View is Person))
            figure.Animation = _bill.Profit < 0 ? "cry" : "clap";
    }

    void ShowBill()
    {
        total_RS_text.Text = Total(_bill.Records, Joins.CopiesRow);
        total_MS_text.Text = Total(_bill.Streams, Joins.TimesRow);
        total_YV_text.Text = Total(_bill.Views, Joins.TimesRow);
        total_RS_long_text.Count(0, _bill.FromRecords, MoneyWords.InFull);
        total_MS_long_text.Count(0, _bill.FromStreams, MoneyWords.InFull);
        total_YV_long_text.Count(0, _bill.FromViews, MoneyWords.InFull);
        income_long_text.Count(0, _bill.Income, MoneyWords.InFull);
        prodution_cost_long_text.Text = "-" + MoneyWords.InFull(_bill.Cost);
        settlement_cost_long_text.Text = "-" + MoneyWords.InFull(_bill.Share);
    }

    static string Total(float count, int unitRow) =>
        $"{text_controll.data[TotalRow]} {Joins.Count((long)MathF.Round(count), unitRow)}";

    public void money_text()
    {
        total_profit_long_text.Text = MoneyWords.Price(_bill.Profit);
        if (_bill.Profit < 0)
        {
            total_profit_long_text.TextColour = Styles.Colour("bad");
            audio_controll.fail();
        }
        else if (Language.Current.CountsByTenThousands)
        {
            audio_controll.yeah();
        }
    }

    void ShowRecords()
    {
        new_record[0].Active = _bill.IsBestInRecords(_group);
        new_record[1].Active = _bill.IsBestInStreams(_group);
        new_record[2].Active = _bill.IsBestInViews(_group);
        new_record[3].Active = _bill.IsBestInProfit;
        if (new_record.Any(badge => badge.Active))
            Main_controll.Open("Prefab/Confetti/Confetti", "Menu_top");
    }

    /// <summary>The window comes again when the game was closed over it; then all this has been counted.</summary>
    void CountOnce()
    {
        if (AlbumSale.IsCounted)
            return;

        AlbumSale.IsCounted = true;
        Company.BookCopies(_group, (long)_bill.Records);
        foreach (var _ in new_record.Where(badge => badge.Active))
            exp_effect();
    }

    /// <summary>A record is worth a point of experience.</summary>
    public void exp_effect()
    {
        Main_controll.Open("Prefab/exp_ani", "Money_panel").At = s_expAt;
        Company_controll.Earn(1);
    }
}
