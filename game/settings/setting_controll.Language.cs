namespace Lumora;

/// <summary>The choice of the language.</summary>
public partial class setting_controll
{
    /// <summary>The code of the chosen <see cref="Language"/>.</summary>
    public static string lang_int
    {
        get => Store.Text(Language.Key, Language.English.ToString());
        set => Store.Set(Language.Key, value);
    }

    public void btn_lang_korean() => Speak(Language.Korean);

    public void btn_lang_English() => Speak(Language.English);

    public void btn_lang_Portuguese() => Speak(Language.Portuguese);

    public void btn_lang_japaness() => Speak(Language.Japanese);

    public void btn_lang_ch_g() => Speak(Language.SimplifiedChinese);

    public void btn_lang_ch_b() => Speak(Language.TraditionalChinese);

    public void btn_lang_tai() => Speak(Language.Thai);

    public void btn_lang_spanish() => Speak(Language.Spanish);

    public static void Speak(string code) => Speak(Language.Parse(code));

    /// <summary>Everything on the screen changes in place: first the names of people, then all texts.</summary>
    public static void Speak(Language language)
    {
        audio_controll.btn_1();
        if (lang_int == language.ToString())
            return;

        lang_int = language.ToString();
        text_controll.CustomProcess_2();
        if (Tutorial_controll.Runs)
            NamePeople();
        else
            CallLanguage_Prefs();

        canvas_controll.loop_check();
        foreach (var speaker in Scene.Root.Below<ISpeaks>().ToArray())
            speaker.change_lang();
    }

    static void NamePeople()
    {
        if (Scene.Find<MainPlayerprefs>("Main_panel") is not { } master)
            return;

        master.SetNationalInfo();
        MainPlayerprefs.GetNationalInfo();
    }

    /// <summary>The people's profiles in the new language. Who has looked round the world finds a topic.</summary>
    public static void CallLanguage_Prefs()
    {
        NamePeople();
        NewTopic.Find(Topic.WorldTrip);
    }
}
