using System.Numerics;

namespace Lumora;

/// <summary>A job on offer: it shows its pay, and a tap books it into the next free week.</summary>
[OwnDraws]
public abstract class JobCard(Job job) : Component
{
    /// <summary>Where the guide points after the first of a page's two cards.</summary>
    protected static readonly Vector2 SecondCardPlace = new(676, -326);

    public readonly Job Job = job;

    Node title_text,
        profit_text,
        picture,
        btn;

    /// <summary>The state of its animation in which it comes onto the table.</summary>
    string _arrival = "";

    public bool IsBooked => !btn.CanTap;

    protected override void FirstFrame()
    {
        if (Job.Pay == 0)
            RollPay();

        profit_text.Text = MoneyWords.InFull(Job.Pay);
        title_text.Text = Job.Name;
        picture.Sprite = Job.PictureSprite;
    }

    /// <summary>When all weeks are free again, so is the card.</summary>
    protected override void FixedStep()
    {
        if (IsBooked && Week.All.All(week => week.IsFree))
            ShowBooked(false);
    }

    public void btn_choice()
    {
        audio_controll.btn_1();
        if (FindWeek() is not { } week)
        {
            Movement.Refuse(Node);
            return;
        }

        schedule_controll.choice_N[week.Slot] = Job.Id;
        schedule_controll.save_week_money[week.Slot] = Job.Pay;
        Group.Current[GroupKeys.WeekPay[week.Slot]] = Stored.Write(Job.Pay);

        ShowBooked(true);
        schedule_controll.Planner?.Receive(week, picture);
        Book(week);
    }

    /// <summary>The whole card is as good as its button.</summary>
    public void Pick()
    {
        if (!IsBooked)
            btn_choice();
    }

    /// <summary>It stays out of sight until its turn comes.</summary>
    public void Arrive(string how, float after)
    {
        _arrival = how;
        Node.PlayState("waiting");
        Cancel(Appear);
        After(after, Appear);
    }

    /// <summary>Its animation has turned it face up.</summary>
    public void Flipped() => audio_controll.btn_3();

    /// <summary>The week that it would be booked into; null when the month is full.</summary>
    protected virtual Week? FindWeek() => Week.FirstFree;

    /// <summary>What this kind of card adds to the week, besides its job and its pay.</summary>
    protected abstract void Book(Week week);

    void Appear() => Node.PlayState(_arrival);

    void RollPay()
    {
        if (Job.PaysWell)
            schedule_controll.profit_controll_2();
        else
            schedule_controll.profit_controll_1();

        Job.Pay = schedule_controll.sche_profit_use;
    }

    void ShowBooked(bool isBooked)
    {
        btn.CanTap = !isBooked;
        btn.Tint = Styles.Colour(isBooked ? "taken" : "white");
        Node.On = isBooked;
    }
}
