namespace Lumora;

/// <summary>Draws the trainees of a casting.</summary>
public partial class gacha_controll : Component
{
    /// <summary>The SS trainee on offer, 140 to 145.</summary>
    public static int SSNumber;

    public void Btn_ChangeNewSS()
    {
        audio_controll.btn_1();
        var before = Store.Int("SSNumber");
        do SSNumber = Draw.Int(140, 146); while (SSNumber == before);
        Store.Set("SSNumber", SSNumber);
    }
}
