namespace Lumora;

/// <summary>The page of the quests that go on for ever.</summary>
public partial class QUEST
{
    /// <summary>The main reward grows by so many gems with each claim, up to a limit.</summary>
    const int MainGemsAStep = 100;
    const int MostMainGems = 1000;

    QuestRow TotalMainRow;
    QuestRow[] TotalRows;
    Node Tq_Notice;

    /// <summary>The step of the main reward, from 1.</summary>
    public static int Tq_main_reward_Times
    {
        get => Store.Int("Tq_main_reward_Times", 1);
        set => Store.Set("Tq_main_reward_Times", value);
    }

    public static int Tq_main_reward_Gem => (int)Math.Min((long)MainGemsAStep * Tq_main_reward_Times, MostMainGems);

    /// <summary>Something on this page can be claimed.</summary>
    public static bool Tq_Notice_b => Quest.Total.Append(Quest.TotalMain).Any(IsReady);

    /// <summary>The profit's quest goes by the company's books.</summary>
    public static void GetPrefs_TQData() => Quest.Profit.Progress = Company.Profit;

    public void SetTQData()
    {
        GetPrefs_TQData();
        ShowTotal(TotalMainRow, Quest.TotalMain, Tq_main_reward_Gem);
        foreach (var (row, quest) in TotalRows.Zip(Quest.Total))
            ShowTotal(row, quest, ClaimGems);
    }

    static void ShowTotal(QuestRow row, Quest quest, int gems)
    {
        var count = quest.IsDone ? text_controll.data[QuestRow.DoneRow] : TotalCount(quest);
        row.Show(Task(quest, TotalGoal(quest)), count, quest.IsDone ? 1 : quest.Progress / quest.Target);
        row.ShowReward(gems, quest.IsDone);
    }

    static string TotalCount(Quest quest) =>
        quest == Quest.Profit
            ? $"{Company.Profit:n0}/{RoundTarget(quest):n0}"
            : $"{quest.Progress:n0}/{quest.Target:n0}";

    /// <summary>Only the seven digits that a float knows: 250,000,000,000 would read as 249,999,998,976.</summary>
    static decimal RoundTarget(Quest quest) => decimal.CreateSaturating(quest.Target);

    static string TotalGoal(Quest quest)
    {
        if (quest.IsDone)
            return text_controll.data[QuestRow.DoneRow];

        if (quest == Quest.Level)
            return $"LV{quest.Target}";

        return quest == Quest.Profit ? MoneyWords.InFull(RoundTarget(quest)) : Times(quest);
    }

    public void Set_Tq_BtnTF()
    {
        TotalMainRow.IsReady = IsReady(Quest.TotalMain);
        foreach (var (row, quest) in TotalRows.Zip(Quest.Total))
            row.IsReady = IsReady(quest);

        Tq_Notice.Active = Tq_Notice_b;
        SetQuest_Tq();
    }

    public static void SetQuest_Tq()
    {
        Main_controll.Quest_Tq = Tq_Notice_b ? 1 : 0;
        ShowBadge();
    }

    void RedrawTotal()
    {
        SetTQData();
        Set_Tq_BtnTF();
    }

    // ---------------------------------------------------------------- claims

    public void Btn_Tq_0() => ClaimTotal(0);

    public void Btn_Tq_1() => ClaimTotal(1);

    public void Btn_Tq_2() => ClaimTotal(2);

    public void Btn_Tq_3() => ClaimTotal(3);

    public void Btn_Tq_4() => ClaimTotal(4);

    public void Btn_Tq_5() => ClaimTotal(5);

    public void Btn_Tq_6() => ClaimTotal(6);

    public void Btn_Tq_7() => ClaimTotal(7);

    public void Btn_Tq_8() => ClaimTotal(8);

    public void Btn_Tq_9() => ClaimTotal(9);

    void ClaimTotal(int number)
    {
        var quest = Quest.Total[number];
        if (!IsReady(quest))
            return;

        audio_controll.cha_ching();
        quest.RaiseTarget();
        Plus_TQ_mainpt();
        TotalRows[number].Pay(ClaimGems);
    }

    public void Plus_TQ_mainpt()
    {
        Quest.TotalMain.Progress++;
        RedrawTotal();
    }

    public void Btn_Tq_main()
    {
        if (!IsReady(Quest.TotalMain))
            return;

        audio_controll.btn_1();
        Quest.TotalMain.RaiseTarget();
        TotalMainRow.Pay(Tq_main_reward_Gem);
        Tq_main_reward_Times++;
        RedrawTotal();
    }
}
