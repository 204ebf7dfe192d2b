namespace Lumora;

/// <summary>What hearts and notes have in common: they pay, bring viewers, and fill the gift boxes.</summary>
public abstract class Applause : Collectable
{
    /// <summary>From so many plays of a job on, what a heart and a note pay.</summary>
    protected sealed record Routine(int Plays, DiceRange Heart, DiceRange Note);

    const int Unit = 1_000;

    // csharpier-ignore
    static readonly Routine[] s_routines =
    [
        new(int.MinValue, Heart: new(1, 4, Unit),    Note: new(1, 4, Unit)),
        new(26,           Heart: new(3, 8, Unit),    Note: new(10, 40, Unit)),
        new(51,           Heart: new(7, 16, Unit),   Note: new(100, 400, Unit)),
        new(101,          Heart: new(14, 41, Unit),  Note: new(1_000, 4_000, Unit)),
        new(301,          Heart: new(40, 101, Unit), Note: new(10_000, 40_000, Unit)),
    ];

    protected static Routine RoutineNow
    {
        get
        {
            var plays = schedule_controll.sche_exp.ElementAtOrDefault(schedule_controll.now_sche_int);
            return s_routines.Last(routine => plays >= routine.Plays);
        }
    }

    protected static void Earn(DiceRange pay)
    {
        audio_controll.coin();
        emotion_int = 1;
        pre_Autograph_session.gift_sco++;

        love_controll.click_income_money = pay.Roll();
        income_controll.in_sche_click_earn += love_controll.click_income_money;
        income_controll.income_long += love_controll.click_income_money;
        income_controll.living_repeat();
        plus_money_controll.Pop();

        if (Scene.Get<pre_w_app>() is { } stream)
            destroy_controll.Pop(stream.Node);
    }
}
