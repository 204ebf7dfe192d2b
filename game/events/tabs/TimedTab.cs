namespace Lumora;

/// <summary>Where a tab keeps its countdown.</summary>
public sealed record CountdownKeys(string State, string SecondsLeft, string SecondsGone);

/// <summary>A tab that counts seconds of play down to a reward. Time with the game closed does not count.</summary>
public abstract class TimedTab(CountdownKeys keys) : SlidingTab, IStopsForLoad, ISpeaks
{
    /// <summary>The numbers are stored.</summary>
    protected enum Stage
    {
        NotStarted = 0,
        Counting = 1,
        Ready = 2,
    }

    /// <summary>Seconds left, and seconds gone.</summary>
    public int event_time,
        fill_int;

    /// <summary>A backup is being restored, which the countdown must not write over.</summary>
    public bool isLoadingData;

    Node fill_time;

    protected abstract int Wait { get; }

    protected Stage StoredStage
    {
        get => (Stage)Store.Int(keys.State);
        private set => Store.Set(keys.State, (int)value);
    }

    protected abstract void ShowTime(int secondsLeft);

    protected abstract void ShowWaiting();

    /// <summary>The look of a reward that can be taken.</summary>
    public abstract void btn_on();

    /// <summary>Writes its words in the player's language.</summary>
    public abstract void text_cont();

    public void change_lang() => text_cont();

    /// <summary>What the countdown does with seconds left that make no sense.</summary>
    protected virtual void MendTime() { }

    protected override void FirstFrame()
    {
        base.FirstFrame();
        text_cont();
        if (StoredStage is not (Stage.Counting or Stage.Ready))
        {
            start_2();
            return;
        }

        event_time = Store.Int(keys.SecondsLeft);
        fill_int = Store.Int(keys.SecondsGone);
        if (StoredStage == Stage.Counting)
        {
            Count();
            return;
        }

        fill_time.Fill = 1;
        ShowTime(0);
        btn_on();
    }

    /// <summary>The whole wait begins.</summary>
    public virtual void start_2()
    {
        event_time = Wait;
        fill_int = 0;
        Count();
    }

    void Count()
    {
        ShowWaiting();
        Cancel(time_check);
        if (!isLoadingData)
            Every(1, time_check, first: 0);
    }

    public void time_check()
    {
        if (isLoadingData)
            return;

        MendTime();
        fill_time.Fill = (float)fill_int / Wait;
        fill_int++;
        event_time--;

        var isOver = event_time < 1;
        Keep(isOver);
        ShowTime(Math.Max(0, event_time));
        if (!isOver)
            return;

        Cancel(time_check);
        btn_on();
    }

    protected virtual void Keep(bool isOver)
    {
        StoredStage = isOver ? Stage.Ready : Stage.Counting;
        Store.Set(keys.SecondsGone, fill_int);
        if (!isOver)
            KeepSecondsLeft();
    }

    protected void KeepSecondsLeft() => Store.Set(keys.SecondsLeft, event_time);

    /// <summary>The reward is taken: a start that comes before the next second must not offer it again.</summary>
    protected void Spend()
    {
        StoredStage = Stage.NotStarted;
        Store.Set(keys.SecondsGone, 0);
    }

    public void StopTimerForLoad()
    {
        isLoadingData = true;
        Cancel(time_check);
        Log.Write(GetType().Name, "클라우드 로드 시작 - 타이머 저장 중지");
    }

    public void ResumeTimer()
    {
        isLoadingData = false;
        if (StoredStage == Stage.Counting)
            Count();
    }
}
