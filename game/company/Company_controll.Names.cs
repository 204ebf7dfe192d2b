namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Company_controll
{
    /// <summary>For developers: five levels at once, without their notices.</summary>
    public void TestBtn()
    {
        const int Levels = 5;
        Company_Lv += Levels;
        SetText();
        office_controll.OnView?.CheckOfficeLevel();
    }
}
