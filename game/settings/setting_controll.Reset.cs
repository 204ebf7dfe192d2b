namespace Lumora;

/// <summary>A new game: everything is forgotten but the boosts, and the game closes. The next start begins from the first page.</summary>
public partial class setting_controll
{
    static readonly string[] s_kept = ["BUFF_EXP", "BUFF_PROFIT", "BUFF_SPEED", "BUFF_AUTO", "BUFF_HP", "BUFF_AD"];

    const string Ones = "produ_static_int mask_static_int bpp_static_int pdu_N";
    const string Zeros = """
        Tutorial_N Group_N_limit ProducingNow audition_1 audition_2 S_InvenNotice InvenNotice_m InvenNotice_f Quest_Rq apple_int Kmask_end Writer_Pro_L Writer_Mask_L Writer_Fashion_L
        Produ_Reward_0 Produ_Reward_1 Produ_Reward_2 Mask_Reward_0 Mask_Reward_1 Mask_Reward_2 Fashion_Reward_0 Fashion_Reward_1 Fashion_Reward_2
        art_light_stick_on Tiara_i angelband_i newyear2019 HaveExperience AndroidHat used_item_set_old
        """;

    /// <summary>Asks first.</summary>
    public void btn_reset()
    {
        audio_controll.btn_1();
        question.Active = true;
        Panels.Enter(question, btn_reset_no, true);
    }

    public void btn_reset_no()
    {
        audio_controll.btn_1();
        question.Active = false;
    }

    public void btn_real_reset()
    {
        audio_controll.btn_1();
        var boosts = s_kept.ToDictionary(b => b, b => Store.Int(b));
        var language = Store.Text("lang_int") is { Length: > 0 } code and not "0" ? code : "2";
        Store.DeleteAll();
        SetDefaultPrefsAfterReset();
        foreach (var (boost, owned) in boosts)
            Store.Set(boost, owned);
        Store.Set("lang_int", language);
        Store.Flush();
        Main_controll.SkipHotTimerSaveOnQuit = true;
        Device.Now.Quit();
    }

    public static void SetDefaultPrefsAfterReset()
    {
        Store.Set("CompanyHistory_st", ".");
        foreach (var key in Ones.Split(' '))
            Store.Set(key, 1);
        foreach (var key in Zeros.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
            Store.Set(key, 0);
        foreach (var key in new[] { "Heart_Pro_Am", "Heart_Mask_Am", "Heart_Fashion_Am" })
            Store.Set(key, 0f);
        for (var quest = 0; quest < xmlcont.Quests.Count; quest++)
        {
            Store.Set($"Complete_{quest}_i", 0);
            foreach (var idol in xmlcont.Quests[quest])
                Store.Set("Quest_Idol_N_" + idol, 0);
        }
    }
}
