namespace Lumora;

/// <summary>
/// A new game: everything is forgotten but the boosts and the language, and the game closes. The next start begins
/// from the first page.
/// </summary>
public partial class setting_controll
{
    /// <summary>Asks first.</summary>
    public void btn_reset()
    {
        audio_controll.btn_1();
        question.Active = true;
        Panels.Enter(question, btn_reset_no, holds: true);
    }

    public void btn_reset_no()
    {
        audio_controll.btn_1();
        question.Active = false;
    }

    public void btn_real_reset()
    {
        audio_controll.btn_1();
        var boosts = FreshStore.Boosts.ToDictionary(key => key, key => Store.Int(key));
        var spoken = Language.Parse(lang_int);

        Store.DeleteAll();
        SetDefaultPrefsAfterReset();
        lang_int = spoken.ToString();
        foreach (var (boost, owned) in boosts)
            Store.Set(boost, owned);

        Store.Flush();
        Main_controll.SkipHotTimerSaveOnQuit = true;
        Device.Now.Quit();
    }

    public static void SetDefaultPrefsAfterReset() => FreshStore.Write();
}
