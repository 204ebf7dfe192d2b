namespace Lumora;

/// <summary>A job for one of the most popular members. Some kinds win more fans for the month.</summary>
public abstract class SoloCard(Job job) : JobCard(job)
{
    /// <summary>Who is asked for.</summary>
    public int SoloIdol_N;

    /// <summary>The percent that it promises.</summary>
    public float fan_result;

    /// <summary>1 when the month's offer already stood as the card was made.</summary>
    public int ScheMade;

    Node Idol_Head,
        Idol_Hat,
        idol_name,
        fan_promise,
        fan_T_text;

    /// <summary>So many of the most popular members may be asked for.</summary>
    public static int Candidates =>
        schedule_controll.GroupRank_str switch
        {
            "F" or "D" => 1,
            "C" or "B" => 2,
            _ => 3,
        };

    protected override void Created()
    {
        ScheMade = Group.Current[GroupKeys.OfferDealt];
        GetSoloIdolN();
    }

    protected override void FirstFrame()
    {
        base.FirstFrame();
        schedule_controll.fan_buff_controll();
        fan_result = schedule_controll.fan_buff;
        fan_T_text.Text = $"+{fan_result}%";
        fan_promise.Active = Job.WinsFans;
        SetIdolHead();
    }

    /// <summary>A standing offer keeps its performer, as long as that is a member.</summary>
    public void GetSoloIdolN()
    {
        var ranking = schedule_controll.Ranking;
        if (ranking.Count == 0)
            return;

        if (Job.Performer is not { } key)
        {
            SoloIdol_N = ranking[0].Id;
            return;
        }

        var group = Group.Current;
        var isKept = ScheMade != 0 && Store.Has(key.Of(group.Slot)) && ranking.Contains(new(group[key]));
        if (!isKept)
        {
            var candidates = Math.Min(Candidates, ranking.Count);
            group[key] = ranking[candidates == 1 ? 0 : Dice.Int(0, candidates)].Id;
        }

        SoloIdol_N = group[key];
    }

    public void SetIdolHead()
    {
        var performer = new Character(SoloIdol_N);
        Wardrobe.DressHead(Idol_Head, Idol_Hat, performer);
        idol_name.Text = performer.Name;
    }

    /// <summary>The awards end the month, whichever week is free first.</summary>
    protected override Week? FindWeek()
    {
        if (Job != Jobs.AwardHost)
            return base.FindWeek();

        return Week.Last.IsFree ? Week.Last : null;
    }

    protected override void Book(Week week)
    {
        schedule_controll.choice_N_Idol_N[week.Slot] = SoloIdol_N;
        if (Job.WinsFans)
            schedule_controll.total_fan_buff += fan_result;

        if (week.Number == Week.Count - 1)
            Tutorial_controll.PointAt(SecondCardPlace);
        else if (week == Week.Last && Tutorial_controll.AtStep(GuideStep.SoloJobs))
            Tutorial_controll.Advance();
    }
}
