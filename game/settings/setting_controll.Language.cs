namespace Lumora;

/// <summary>The choice of the language.</summary>
public partial class setting_controll
{
    const string English = "2";

    /// <summary>The code of the language, "1" to "8", as the buttons below give it.</summary>
    public static string lang_int
    {
        get => Store.Text("lang_int", English);
        set => Store.Set("lang_int", value);
    }

    public void btn_lang_korean() => Speak("1");

    public void btn_lang_English() => Speak(English);

    public void btn_lang_Portuguese() => Speak("3");

    public void btn_lang_japaness() => Speak("4");

    public void btn_lang_ch_g() => Speak("5");

    public void btn_lang_ch_b() => Speak("6");

    public void btn_lang_tai() => Speak("7");

    public void btn_lang_spanish() => Speak("8");

    /// <summary>Everything on the screen changes in place: first the names of people, then all texts.</summary>
    public static void Speak(string code)
    {
        audio_controll.btn_1();
        if (code == lang_int)
            return;

        lang_int = code;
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
