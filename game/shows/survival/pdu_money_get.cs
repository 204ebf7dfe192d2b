namespace Lumora;

/// <summary>What a month of the debut has brought, or the news that the debut is over. It goes by itself.</summary>
public class pdu_money_get : Component
{
    /// <summary>The money of one month.</summary>
    const int m_int = 2_000_000_000;
    const int Emeralds = 10;
    const float Seconds = 4;

    Node anime,
        debutant,
        pay,
        e_t,
        m_t,
        end_t;

    protected override void FirstFrame()
    {
        var isOver = Season.DebutMonthsLeft < 1;
        anime.Animation = isOver ? "broadcasting/pdu_money_get 1" : "broadcasting/pdu_money_get";
        end_t.Active = isOver;
        pay.Active = !isOver;
        PersonCard.Figure(debutant, Season.Debutant);

        if (isOver)
            audio_controll.notifi();
        else
            Pay();

        After(Seconds, Node.Remove);
    }

    void Pay()
    {
        audio_controll.cha_ching();
        e_t.Text = $"{Emeralds:n0}";
        money_text_furni();

        Money_controll.GiveEmeralds(Emeralds);
        Money_controll.GiveMoney(m_int);
    }

    void money_text_furni() => m_t.Text = MoneyWords.InAllUnits(m_int);
}
