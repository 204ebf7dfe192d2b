namespace Lumora;

/// <summary>A job for the whole group. It brings the agency experience.</summary>
public abstract class GroupCard(Job job) : JobCard(job)
{
    Node exp_text;

    public int EXP_lv => Job.Level;

    protected override void FirstFrame()
    {
        base.FirstFrame();
        exp_text.Text = $"+{EXP_lv + 1}";
    }

    protected override void Book(Week week)
    {
        schedule_controll.save_week_exp[week.Slot] = EXP_lv + 1;

        if (week.Number == 1)
            Tutorial_controll.PointAt(SecondCardPlace);
        else if (week.Number == 2 && Tutorial_controll.AtStep(GuideStep.GroupJobs))
            Tutorial_controll.Advance();
    }
}
