namespace Lumora;

/// <summary>What the plan is likely to earn, below its cost.</summary>
public partial class Producing_controll
{
    Node risk_t;

    /// <summary>The grade that the reviews are likely to give, and how far it is to the next, which sells far more.</summary>
    Node reviews,
        reviews_now,
        reviews_way,
        reviews_next;

    /// <summary>What better reviews would bring: as much as that may be spent on them.</summary>
    Node[] hiring_hint = [];

    /// <summary>How far the second concept may lift the album, which is drawn last.</summary>
    Node[] concept_hint = [];

    /// <summary>Good coaches alone don't sell an album, and they may cost more than all who buy it will pay.</summary>
    void ShowForecast()
    {
        reviews.Active = !Tutorial_controll.Runs && step_int != IdeaStep;
        if (!reviews.Active)
        {
            foreach (var hint in hiring_hint.Concat(concept_hint))
                hint.Active = false;

            risk_t.Row = "album.limit";
            risk_t.TextColour = null;
            return;
        }

        var score = ScoreWith(scores => scores.Min());
        var factor = album_sell_controll.FactorOf(LikelyFit);
        var luckyScore = ScoreWith(scores => scores.Max());
        ShowReviews(score);
        ShowProfit(score, luckyScore, factor);
        ShowHint(SalesGrade.Of(score), factor);
        ShowLuck(SalesGrade.Of(score), luckyScore, factor);
    }

    /// <summary>
    /// An album earns more by its grade only. On the way to the next one every coach makes the likely profit smaller.
    /// </summary>
    void ShowHint(SalesGrade grade, int factor)
    {
        foreach (var hint in hiring_hint)
        {
            hint.Active = grade.Next != null;
            if (grade.Next != null)
                hint.Text = string.Format(
                    Texts.Get("album.coaches"),
                    grade.Next.Letter,
                    Money_controll.PriceText(Roughly(AlbumForecast.GainOfNext(grade, factor)))
                );
        }
    }

    /// <summary>Says before the last step that the reviews may leap there, and the profit with them.</summary>
    void ShowLuck(SalesGrade grade, long luckyScore, int factor)
    {
        var luckyGrade = SalesGrade.Of(luckyScore);
        var profit = AlbumForecast.WithoutLuck(AlbumForecast.Bill(luckyScore, factor, budget_total)).Profit;
        foreach (var hint in concept_hint)
        {
            hint.Active = luckyGrade != grade && profit > 0;
            hint.Text = string.Format(
                Texts.Get("album.second_concept"),
                luckyGrade.Letter,
                Money_controll.PriceText(Roughly(profit))
            );
        }
    }

    /// <summary>
    /// A profit is only promised as far as it will come for sure, and a loss only if nothing can avert it: no second
    /// concept, and no fans who come because the player watches the street.
    /// </summary>
    void ShowProfit(long score, long luckyScore, int factor)
    {
        var least = AlbumForecast.WithoutLuck(AlbumForecast.Bill(score, factor, budget_total)).Profit;
        var watched = AlbumForecast.WithoutLuck(AlbumForecast.BillOnTheStreet(score, factor, budget_total)).Profit;
        var most = AlbumForecast.BillOnTheStreet(luckyScore, factor, budget_total).Profit;
        if (least > 0)
            Promise("album.likely_profit", least, "good");
        else if (watched > 0)
            Promise("album.profit_if_watched", amount: 0, colour: "soft");
        else if (most < 0)
            Promise("album.likely_loss", -most, "bad");
        else
            Promise("album.break_even", amount: 0, colour: "soft");
    }

    void Promise(string words, long amount, string colour)
    {
        risk_t.Text = string.Format(Texts.Get(words), Money_controll.PriceText(Roughly(amount)));
        risk_t.TextColour = Styles.Colour(colour);
    }

    void ShowReviews(long score)
    {
        var grade = SalesGrade.Of(score);
        Mark(reviews_now, grade);
        reviews_way.Fill = grade.WayToNext(score);
        reviews_next.Active = grade.Next != null;
        if (grade.Next != null)
            Mark(reviews_next, grade.Next);
    }

    static void Mark(Node pill, SalesGrade grade)
    {
        pill.Text = grade.Letter;
        pill.Tint = Styles.Colour("grade-" + grade.Letter);
    }

    /// <summary>Whether a gamble is won shows only when the album is out.</summary>
    static float LikelyFit => pro_buff == TopicFit.Hit ? TopicFit.Flop : pro_buff;

    /// <summary>Two digits are all that one can say beforehand.</summary>
    static long Roughly(long amount)
    {
        var step = 1L;
        while (amount / step >= 100)
            step *= 10;

        return amount / step * step;
    }

    /// <summary>
    /// The main concept counts, and half of the second, which is drawn only before the last step. Until then it may be any
    /// of the others.
    /// </summary>
    static long ScoreWith(Func<IEnumerable<int>, int> secondOf)
    {
        var scores = Stat.Concepts.Zip(Scores).ToLookup(pair => Album.NameOf(pair.First), pair => pair.Second);
        var second =
            step_int == DressingStep
                ? scores[Album.SubConcept]
                : scores.Where(concept => concept.Key != Album.Concept).SelectMany(concept => concept);
        var style = scores[Album.Concept].Sum() + secondOf(second.DefaultIfEmpty()) / 2;
        return AlbumForecast.JournalScore(s_averages, Scores, style);
    }
}
