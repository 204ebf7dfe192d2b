namespace Lumora;

/// <summary>The quest window: total quests, daily quests and the book of collections.</summary>
public partial class QUEST : Component, ISpeaks
{
    /// <summary>What every single quest pays.</summary>
    const int ClaimGems = 10;
    const int TimesRow = 502;

    Node Total_Btn;
    Node Daily_Btn;
    Node Trainee_Btn;
    Node Total_P;
    Node Daily_P;
    Node Trainee_P;

    /// <summary>1 once the item books have been built in this window.</summary>
    int goin;

    protected override void FirstFrame()
    {
        Main_controll._Main_controll2?.StopDQTime();
        text_controll.CustomProcess_2();
        Panels.Enter(Node, ExitBtn, holds: true);

        TotalQuest_Btn();
        Node.Get<QUEST_Trainee>()!.Rq_Start();
        if (Main_controll.Quest_Dq == 1)
            RedrawDaily();

        CheckDay();
        Every(1, SetRemainTime, first: 0);
    }

    public void change_lang()
    {
        SetTQData();
        SetDQData();
    }

    // ---------------------------------------------------------------- tabs

    public void TotalQuest_Btn()
    {
        Turn(Total_Btn, Total_P);
        RedrawTotal();
    }

    public void DailyQuest_Btn()
    {
        Turn(Daily_Btn, Daily_P);
        RedrawDaily();
    }

    public void TraineeBook_Btn()
    {
        Turn(Trainee_Btn, Trainee_P);
        var items = Node.Get<QUEST_ITEM>()!;
        if (goin == 0)
            items.SETITEMBOOK();

        goin = 1;
        items.CheckRQNotice();
    }

    void Turn(Node tab, Node page)
    {
        audio_controll.btn_1();
        foreach (var other in (Node[])[Total_Btn, Daily_Btn, Trainee_Btn])
            other.On = other == tab;

        foreach (var other in (Node[])[Total_P, Daily_P, Trainee_P])
            other.Active = other == page;
    }

    // ---------------------------------------------------------------- what both kinds of quests share

    /// <summary>Every claim asks this first, whatever its button says.</summary>
    static bool IsReady(Quest quest)
    {
        if (quest.IsDone || quest == Quest.Training)
            return false;

        if (quest == Quest.DailyMain)
            return Quest.Daily.Count(daily => daily.IsClaimed) >= ClaimsForDailyMain;

        return quest.Progress >= quest.Target;
    }

    static string Task(Quest quest, string goal) => $"{text_controll.data[quest.Row]} : {goal}";

    static string Times(Quest quest) => quest.Target + text_controll.data[TimesRow];

    public void ExitBtn()
    {
        audio_controll.btn_1();
        Main_controll._Main_controll2?.RepeatDQTime();
        Node.Remove();
    }
}
