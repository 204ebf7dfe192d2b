namespace Lumora;

/// <summary>What the buttons of the main screen open.</summary>
public partial class Main_controll
{
    public void open_quest() => Open("Prefab/QUEST");
    public void open_manage() => Open("Prefab/MANAGE");
    public void open_casting() => Open("Prefab/CASTING");
    public void open_shop_2() => open_shop();
    public static void open_shop() => Open("Prefab/SHOP");
    public void open_inventory() => Open("Prefab/INVENTORY");
    public void open_schedule2() => open_schedule();
    public static void open_schedule() => Open("Prefab/SCHEDULE");
    public void concert_open() => Open("Prefab/CONCERT");
    public void open_Producing2() => open_Producing();
    public static void open_Producing() => Open("Prefab/PRODUCING");
    public void open_mail2() => open_mail();
    public static void open_mail() => Open("Prefab/MAIL");
    public void open_setting() => Open("Prefab/SETTING", "Money_panel");
    public static void Attendance_open() => Open("Prefab/ATTENDANCE", "Money_panel");
    public void move_btn() => Open("Prefab/MOVE_NOTIFI");
}
