using System.Numerics;

namespace Lumora;

/// <summary>What the plan comes to: four grades, four concept scores and the budget, each with its arrow.</summary>
public partial class Producing_controll
{
    /// <summary>The discount leaves this share of the price.</summary>
    const float DiscountedShare = .7f;

    static readonly Vector2[] s_gradeArrows = [new(-504, 821), new(-47, 821), new(412, 821), new(881, 821)];
    static readonly Vector2[] s_scoreArrows = [new(-504, 703), new(-46, 703), new(413, 703), new(884, 703)];
    static readonly Vector2[] s_memberArrows = [new(-504, 703), new(-47, 703), new(412, 703), new(881, 703)];
    static readonly Vector2 s_budgetArrow = new(858, 572);

    /// <summary>The last tap was on the staff: a change of the budget gets its arrow.</summary>
    public static bool BudgetArrow;

    Node vocal_Sco_text,
        dance_Sco_text,
        lyr_Sco_text,
        com_Sco_text,
        COOL_Sco_text,
        CUTE_Sco_text,
        PRETTY_Sco_text,
        SEXY_Sco_text,
        budget_text,
        Discount_obj;

    Node[] AdsBtns;

    /// <summary>Each craft's step on the ladder of grades, as it is shown and as it is now.</summary>
    readonly int[] _shownSteps = new int[Craft.All.Count],
        _newSteps = new int[Craft.All.Count];

    long Now_Budget;

    /// <summary>It holds for the whole plan, also after its mark has gone.</summary>
    bool _hasDiscount;

    public bool SaleBudget_b
    {
        get => Discount_obj.Active;
        set => Discount_obj.Active = value;
    }

    static bool IsTooDear => Money_controll.living < budget_total;

    Node[] GradePills => [vocal_Sco_text, dance_Sco_text, lyr_Sco_text, com_Sco_text];
    Node[] ScoreLabels => [COOL_Sco_text, CUTE_Sco_text, PRETTY_Sco_text, SEXY_Sco_text];

    /// <summary>Works everything out afresh from the ticked members and the hired staff, and shows it.</summary>
    public void abilty_sco_Controll()
    {
        AddUp(Members.Picked);
        foreach (var craft in Craft.All)
            ShowGrade(craft);

        SetCCPS_text();
        money_text();
        if (BudgetArrow && ProducingIdol_controll.OpenProduce)
            PointAtChange(Now_Budget, budget_total, s_budgetArrow, budget_text);

        Now_Budget = budget_total;
    }

    void AddUp(IReadOnlyList<Character> members)
    {
        foreach (var craft in Craft.All)
        {
            var sum = members.Count == 0 ? 0 : Total(members, craft.Stat, Crew.Of(craft).Fee.Points);
            s_sums[craft.Number] = sum;
            s_averages[craft.Number] = sum / Math.Max(1, members.Count);
        }

        SetScores(concept => int.CreateSaturating(Total(members, concept)));
        if (members.Count == 0)
            Array.Clear(_newSteps);
    }

    static long Total(IEnumerable<Character> members, Stat stat, long more = 0) =>
        members.Aggregate(more, (sum, member) => Stored.Sum(sum, member[stat], long.MaxValue));

    void ShowGrade(Craft craft)
    {
        var average = s_averages[craft.Number];
        if (average < 0)
            return;

        Grade.Pill(GradePills[craft.Number], average);
        _newSteps[craft.Number] = Grade.Step(average);
        CheckRank();
        _shownSteps[craft.Number] = _newSteps[craft.Number];
    }

    void CheckRank()
    {
        if (!ProducingIdol_controll.OpenProduce)
            return;

        foreach (var (place, pill) in GradePills.Index())
            PointAtChange(_shownSteps[place], _newSteps[place], s_gradeArrows[place], pill);
    }

    void DashEmptyGrades()
    {
        foreach (var (pill, sum) in GradePills.Zip(s_sums))
        {
            if (sum == 0)
                pill.Text = "-";
        }
    }

    // ---------------------------------------------------------------- concepts

    public void SetCCPS_text()
    {
        foreach (var (label, score) in ScoreLabels.Zip(Scores))
            label.Text = Stored.Write(score);
    }

    /// <summary>The members have been dressed: shows what that has done to the concepts.</summary>
    public void abilty_sco_Controll_concept()
    {
        int[] before = [Now_cool, Now_cute, Now_pretty, Now_sexy];
        SetCCPS_text();
        foreach (var (place, score) in Scores.Index())
            PointAtChange(before[place], score, s_scoreArrows[place], ScoreLabels[place]);

        Now_cool = COOL_Sco;
        Now_cute = CUTE_Sco;
        Now_pretty = PRETTY_Sco;
        Now_sexy = SEXY_Sco;
    }

    /// <summary>Members have come or gone: an arrow beside each concept that they bring something to.</summary>
    public void PointAtConcepts(bool rising, Func<Stat, bool> changes)
    {
        foreach (var (place, concept) in Stat.Concepts.Index())
        {
            if (changes(concept))
                ChangeArrow.Lean(Pro_Arrow_down.Show(rising, s_memberArrows[place]), ScoreLabels[place]);
        }
    }

    static void PointAtChange(long before, long now, Vector2 place, Node number)
    {
        if (now != before)
            InstantArrowUnder(rising: now > before, place, number);
    }

    static void InstantArrowUnder(bool rising, Vector2 place, Node number)
    {
        var arrow = Pro_Arrow.Show(rising, place);
        arrow.Name = "arrow_" + Pro_Arrow.Arrow_plusminus;
        ChangeArrow.Lean(arrow, number);
    }

    // ---------------------------------------------------------------- the budget

    public void money_text()
    {
        var price = Craft.All.Sum(craft => Crew.Of(craft).Fee.Cost);
        budget_total = _hasDiscount ? (long)MathF.Floor(price * DiscountedShare) : price;
        Album.Budget = budget_total;
        budget_text.Text = MoneyWords.Price(budget_total);
        budget_text.TextColour = Styles.Colour(IsTooDear ? "bad" : "ink");
    }

    public void AD_MakeSaleBudget()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        _hasDiscount = true;
        SaleBudget_b = true;
        money_text();
        Now_Budget = budget_total;
        foreach (var button in AdsBtns)
            button.Active = false;
    }
}
