namespace Lumora;

/// <summary>Runs the weeks of a month: opens the scene of each, in the planner's running view.</summary>
public partial class schedule_controll_2 : Component
{
    /// <summary>The place of the running scene.</summary>
    public const string SceneArea = "sche_mask_panel";

    // What the campus festival is told about its season.
    const int Spring = 1;
    public const int Autumn = 2;

    /// <summary>1 while the running week belongs to one idol alone.</summary>
    public static int solo_check;

    /// <summary>The running view's black cover, its ground, and its bars above and below the scene.</summary>
    public static Node? black_panel2,
        main_panel2,
        top_panel2,
        sub_panel2;

    Node black_panel,
        main_panel,
        top_panel,
        sub_panel,
        sche_mask_panel,
        empty_stage,
        curtain,
        week_name,
        job_name;

    /// <summary>How far this December's awards have come: one of <see cref="AwardState"/>.</summary>
    public static int award_check
    {
        get => Store.Int("award_check");
        set => Store.Set("award_check", value);
    }

    protected override void FirstFrame()
    {
        black_panel2 = black_panel;
        main_panel2 = main_panel;
        top_panel2 = top_panel;
        sub_panel2 = sub_panel;
        black_panel.Active = false;
        what_week_controll();
    }

    /// <summary>Opens the scene of the week that the store names.</summary>
    public static void what_week_controll()
    {
        schedule_controll.what_week_int = Week.Stored;
        if (Week.Running is { Job: { } job } week)
        {
            if (job.IsSolo)
                solo_check = 1;

            job.Open();
            Scene.Get<schedule_controll_2>()?.Announce(week, job);
        }

        ResetThumnails();
    }

    public static void ResetThumnails() => schedule_controll.Planner?.SetIdolThumnails();

    /// <summary>
    /// The finished scene goes. Its empty stage stays behind the manager, and fades into the next one.
    /// </summary>
    public void ClearScene()
    {
        var stage = sche_mask_panel.Family().FirstOrDefault(node => node.Sprite?.EndsWith("/back") == true);
        empty_stage.Sprite = stage?.Sprite;
        curtain[0].Sprite = stage?.Sprite;
        sche_mask_panel.Clear();
    }

    public static void pre_festival_s() => OpenScene("pre_festival_s");

    public static void pre_festival_m() => OpenScene("pre_festival_m");

    public static void pre_festival_l() => OpenScene("pre_festival_l");

    public static void pre_WApp() => OpenScene("pre_WApp");

    public static void pre_fan_meeting() => OpenScene("pre_fan_meeting");

    public static void pre_Autograph_session() => OpenScene("pre_Autograph_session");

    public static void pre_F_count_down() => OpenScene("pre_F_count_down");

    public static void pre_F_count_down_MC_s() => OpenScene("pre_F_count_down_MC_s");

    public static void pre_visible_radio() => OpenScene("pre_visible_radio");

    public static void pre_radio() => OpenScene("pre_radio");

    public static void pre_first_pitch() => OpenScene("pre_first_pitch");

    public static void pre_first_pitch_s() => OpenScene("pre_first_pitch_s");

    public static void pre_konwing_sis() => OpenScene("pre_knowing_sis");

    /// <summary>Under contract, the sponsor's rice bowls take over in every second week.</summary>
    public static void ShootDrinkAd()
    {
        if (morvel_contect.IsSigned && Week.Running is { Number: 2 or 4 })
            pre_morvel_CF();
        else
            pre_bever_CF();
    }

    public static void pre_bever_CF() => OpenScene("pre_bever_CF");

    public static void pre_drama_shooting() => OpenScene("pre_drama_shooting");

    public static void pre_audio_star() => OpenScene("pre_audio_star");

    public static void pre_Cinematography() => OpenScene("pre_Cinematography");

    /// <summary>The blank belongs to the template's name.</summary>
    public static void pre_photo_shoot() => OpenScene("pre_photo_shoot ");

    public static void pre_runinng_w() => OpenScene("pre_runinng_w");

    public static void pre_morvel_CF() => OpenScene("pre_morvel_CF");

    public static void pre_university_f_s_f()
    {
        pre_university_f.spring_fall = Week.Running?.Job == Jobs.AutumnCampus ? Autumn : Spring;
        OpenScene("pre_university");
    }

    /// <summary>The invitation to the awards.</summary>
    public static void pre_award() => Main_controll.Open("schedule/prefab/AWARD_NOTIFI", "Money_panel");

    /// <summary>The awards themselves, for which the planner puts out its lights.</summary>
    public static void pre_award_2()
    {
        black_panel2?.Active = true;
        top_panel2?.Active = false;
        sub_panel2?.Active = false;
        main_panel2?.Tint = Styles.Colour("black");
        Main_controll.Open("Prefab/black_panel", "Money_panel");
        OpenScene("pre_award");
    }

    /// <summary>Opens a week's scene by the name of its template.</summary>
    public static void OpenScene(string name) => Main_controll.Open("schedule/prefab/" + name, SceneArea);

    void Announce(Week week, Job job)
    {
        week_name.Row = week.NameRow;
        job_name.Text = job.Name;
        curtain.PlayState("rise");
        schedule_controll.Planner?.week_controll();
    }
}
