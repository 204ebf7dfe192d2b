namespace Lumora;

/// <summary>
/// Somebody who can be hired for the album: the part "staff" of the kit. Its name ends with a number.
/// </summary>
public abstract class StaffCard : Component
{
    protected Node doll,
        ChckBox,
        RedLine,
        Budget_t,
        Point_t;

    public bool Hired => RedLine.Active;

    protected int NumberInName => Node.NamedNumber;

    protected void ShowFee(StaffFee fee)
    {
        Budget_t.Text = MoneyWords.InFull(fee.Cost);
        Point_t.Text = $"{fee.Points:n0}";
    }

    /// <summary>Hires, or lets go again, and the album is graded anew.</summary>
    protected void Toggle()
    {
        RedLine.Active = !Hired;
        ChckBox.Sprite = TickBox.Picture(Hired);
        doll.Person.Face = Hired ? "happy" : null;
        TellCrew();

        Producing_controll.BudgetArrow = true;
        Node.Above<Producing_controll>()?.abilty_sco_Controll();
    }

    protected abstract void TellCrew();
}
