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
        inner_mem_0.Text = Joins.Tidy($"{Rows[GirlRow]} {Rows[TraineeRow]} 1{Rows[PeopleRow]}");
        inner_mem_1.Text = Joins.Tidy($"{Rows[BoyRow]} {Rows[TraineeRow]} 1{Rows[PeopleRow]}");
        inner_mem_2.Text = Joins.Tidy($"{Rows[IdolRow]} 2{Rows[PeopleRow]}");
        inner_mem_3.Text = Joins.Tidy($"{Rows[IdolRow]} 1{Rows[PeopleRow]}");

        var age = $"{Company.Year}{Rows[YearsRow]} {Company.Month}{Rows[MonthsRow]}";
        var now = $"( {Rows[CurrentRow]} {Rows[CompanyAgeRow]} : {age} )".Replace(' ', UnbreakableBlank);
        inner_con_0.Text = inner_con_1.Text = $"-{Rows[EntryMonthRuleRow]}{now}\n{Listed(s_survivalRules)}";
        inner_con_2.Text = Listed(s_maskedRules);
        inner_con_3.Text = Listed(s_fashionRules);
    }

    static string Listed(int[] rules) => string.Join('\n', rules.Select(row => "-" + Rows[row]));
}
