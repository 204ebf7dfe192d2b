namespace Lumora;

/// <summary>Who may enter a programme, and by which rules.</summary>
public partial class broadcasting
{
    const int GirlRow = 420,
        BoyRow = 419,
        TraineeRow = 135,
        IdolRow = 1768,
        PeopleRow = 156;

    const int EntryMonthRuleRow = 1776,
        CurrentRow = 2135,
        CompanyAgeRow = 362,
        YearsRow = 389,
        MonthsRow = 390;

    const string RunwayRow = "show.runway";

    /// <summary>Keeps what stands in brackets on one line.</summary>
    const char UnbreakableBlank = '\u00A0';

    static readonly int[] s_survivalRules = [1777, 1778, 1779, 1780, 1782, 1783];
    static readonly int[] s_maskedRules = [1769, 1773, 1774, 1775, 2219];
    static readonly int[] s_fashionRules = [1769, 1770, 1771];

    Node inner_mem_0,
        inner_mem_1,
        inner_mem_2,
        inner_mem_3,
        inner_con_0,
        inner_con_1,
        inner_con_2,
        inner_con_3;

    static TextTable Rows => text_controll.data;

    void WriteRules()
    {
        inner_mem_0.Spell(Joins.Tidy($"{Rows[GirlRow]} {Rows[TraineeRow]} 1{Rows[PeopleRow]}"), Joins.Say("one_girl"));
        inner_mem_1.Spell(Joins.Tidy($"{Rows[BoyRow]} {Rows[TraineeRow]} 1{Rows[PeopleRow]}"), Joins.Say("one_boy"));
        inner_mem_2.Spell(Joins.Tidy($"{Rows[IdolRow]} 2{Rows[PeopleRow]}"), Joins.Say("two_idols"));
        inner_mem_3.Spell(Joins.Tidy($"{Rows[IdolRow]} 1{Rows[PeopleRow]}"), Joins.Say("one_idol"));

        var age = $"{Company.Year}{Rows[YearsRow]} {Company.Month}{Rows[MonthsRow]}";
        var now = Joins.Tidy($"( {Rows[CurrentRow]} {Rows[CompanyAgeRow]} : {age} )").Replace(' ', UnbreakableBlank);
        var date = date_controll.InFull($"{Company.Month}", $"{Company.Year}").ToLowerInvariant();
        var inFull = Joins.Say("company_date", date);
        foreach (var rules in new[] { inner_con_0, inner_con_1 })
            rules.Spell(SurvivalRules(now), WithDots(SurvivalRules("\n" + inFull)));

        inner_con_2.Spell(Listed(s_maskedRules), WithDots(Listed(s_maskedRules)));
        var runway = $"-{Texts.Get(RunwayRow)}\n{Listed(s_fashionRules)}";
        inner_con_3.Spell(runway, WithDots(runway));
    }

    static string SurvivalRules(string now) =>
        Joins.Tidy($"-{Rows[EntryMonthRuleRow]}{now}\n{Listed(s_survivalRules)}");

    /// <summary>For the eye each rule has a dot before it.</summary>
    static string WithDots(string rules) =>
        string.Join('\n', rules.Split('\n').Select(line => line.StartsWith('-') ? "· " + line[1..].TrimStart() : line));

    static string Listed(int[] rules) => string.Join('\n', rules.Select(row => "-" + Rows[row]));
}
