namespace Lumora;

// What the month reads and resets of the weekly scenes.

public class talk_box_controll : Component
{
    public static int result_talk_N;
}

public class talk_box_talk_controll : Component
{
    public static int visible_talk_N,
        MC_N,
        prize_get_int,
        Prize_N,
        trophy_get_int,
        x_mas_point_award,
        award_select,
        main_prize_img_int;
    public static float award_int;

    public void award_controll() => award_int++;
}

public class viewer_controll : Component
{
    public static long viewer_N;
}

public class pre_Autograph_session : Component
{
    public static int gift_sco;
}

public class pre_award : Component
{
    public void SetUp() => schedule_controll.Planner?.CancelInvokeHP();

    public void trophy_setting_blank() => Node.Find("trophy")?.Sprite = "blank";
}
