namespace Lumora;

/// <summary>The agency's ten managers: who has come yet, and who works.</summary>
public partial class manage_controll
{
    /// <summary>The agency's manager, 0 to 9.</summary>
    public static int manager_N;

    /// <summary>The company level at which each of them comes, and how much iron, how many bricks and apples they bring.</summary>
    static readonly (int Level, string Iron, string Brick, string Apple)[] s_managers =
    [
        (0, "?", "?", "?"),
        (20, "0", "0", "1"),
        (20, "1", "0", "0"),
        (20, "0", "1", "0"),
        (30, "1", "0", "1"),
        (30, "0", "1", "1"),
        (30, "1", "1", "0"),
        (40, "1", "1", "1"),
        (60, "2", "2", "2"),
        (80, "3", "3", "3"),
    ];

    Node[] manager_select_btn,
        manager_img,
        check_img;
    Node hair_m,
        clo_m,
        leg1_m,
        leg2_m,
        iron_t,
        brick_t,
        apple_t,
        real_name_t,
        manager_content_t,
        notice_manager_Text;

    public void btn_manage_P()
    {
        manager_notice_invoke_1();
        Company_controll.Company_Lv = Store.Int("Company_Lv");
        manager_N = Store.Int("manager_N");
        foreach (var check in check_img)
            check.Active = false;
        if (manager_N >= 0 && manager_N < s_managers.Length)
            Choose(manager_N);
        for (var i = 1; i < s_managers.Length; i++)
            if (Company_controll.Company_Lv >= s_managers[i].Level)
            {
                manager_img[i - 1].Active = false;
                manager_select_btn[i].CanTap = true;
            }
        audio_controll.btn_1();
        Turn(btn_manager, manager_P);
    }

    public void btn_manager_0() => Choose(0);

    public void btn_manager_1() => Choose(1);

    public void btn_manager_2() => Choose(2);

    public void btn_manager_3() => Choose(3);

    public void btn_manager_4() => Choose(4);

    public void btn_manager_5() => Choose(5);

    public void btn_manager_6() => Choose(6);

    public void btn_manager_7() => Choose(7);

    public void btn_manager_8() => Choose(8);

    public void btn_manager_9() => Choose(9);

    void Choose(int n)
    {
        for (var i = 0; i < check_img.Length; i++)
        {
            check_img[i].Active = i == n;
            check_img[i].Parent!.On = i == n;
        }
        Store.Set("manager_N", n);
        hair_m.Sprite = "Character/Manager/manager_hair_" + n;
        clo_m.Sprite = "Character/Manager/manager_clo_" + n;
        leg1_m.Sprite = leg2_m.Sprite = clo_m.Sprite + "_d";
        (iron_t.Text, brick_t.Text, apple_t.Text) = (s_managers[n].Iron, s_managers[n].Brick, s_managers[n].Apple);
        real_name_t.Row = $"{1635 + n}";
        manager_content_t.Row = $"{1645 + n}";
        SetLobbyManager();
    }

    /// <summary>The office's own manager changes as well.</summary>
    void SetLobbyManager()
    {
        if (Scene.Find<OfficeManager>("Manager_lobby") is not { } lobby)
            return;
        lobby.CancelInvokeManager();
        lobby.SetTalkBoxFalse();
        lobby.SetManager();
    }

    // ---------------------------------------------------------------- tips in turns, as long as the page is open

    public void manager_notice_invoke_1() => Tip(1656, manager_notice_invoke_2);

    public void manager_notice_invoke_2() => Tip(1655, manager_notice_invoke_3);

    public void manager_notice_invoke_3() => Tip(1657, manager_notice_invoke_1);

    void Tip(int row, Action next)
    {
        notice_manager_Text.Row = $"{row}";
        After(5, next);
    }

    public void cancle_invoke()
    {
        Cancel(manager_notice_invoke_1);
        Cancel(manager_notice_invoke_2);
        Cancel(manager_notice_invoke_3);
    }
}
