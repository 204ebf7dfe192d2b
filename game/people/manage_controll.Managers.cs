/*
 * Runs the page where the player picks which manager works for the agency. Opening it starts a
 * cycle of tips, shows the stored manager again and then sets the locks by the company's level.
 * Each manager's button ends in Choose, which stores the number, marks the row and redraws the
 * portrait, texts and lobby. The arrays of nodes run parallel by manager number, except the locks,
 * which begin at the second manager.
 */
namespace Lumora;

/// <summary>The agency's ten managers: who has come yet, and who works.</summary>
public partial class manage_controll
{
    /// <summary>The rows of the first manager; those of the others follow.</summary>
    const int ManagerNameRow = 1635,
        ManagerStoryRow = 1645;

    const int FirstTipRow = 1656,
        SecondTipRow = 1655,
        ThirdTipRow = 1657;

    const float TipSeconds = 5;

    /// <summary>The agency's manager, 0 to 9.</summary>
    public static int manager_N
    {
        get => Store.Int("manager_N");
        set => Store.Set("manager_N", value);
    }

    Node[] manager_select_btn,
        in_office_t,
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
        // Choose sets these marks again, but it is skipped when the stored number is outside the
        // list, and then nobody stays marked.
        foreach (var check in check_img)
            check.Active = false;

        if (manager_N >= 0 && manager_N < Manager.All.Count)
            Choose(manager_N);

        UnlockManagers();
        audio_controll.btn_1();
        Turn(btn_manager, manager_P);
    }

    /// <summary>The first manager is always there, and so has no lock.</summary>
    void UnlockManagers()
    {
        for (var i = 1; i < Manager.All.Count; i++)
        {
            var isHere = Company.Level >= Manager.All[i].Level;
            // There is one lock fewer than managers, so manager 3 has his at manager_img[2]. It
            // shows while the company's level is below his.
            manager_img[i - 1].Active = !isHere;
            manager_select_btn[i].CanTap = isHere;
        }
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

    /// <summary>
    /// The number indexes Manager.All directly, so it must lie in that list. It is stored before
    /// the lobby is renewed. For the chosen row the select button gives way to the "in office"
    /// text; the other rows get the reverse.
    /// </summary>
    void Choose(int number)
    {
        manager_N = number;
        for (var i = 0; i < check_img.Length; i++)
        {
            check_img[i].Active = i == number;
            check_img[i].Parent!.On = i == number;
            manager_select_btn[i].Active = i != number;
            in_office_t[i].Active = i == number;
        }

        ShowManager(number);
        SetLobbyManager();
    }

    public static void SetLobbyManager() => OfficeManager.Renew();

    void ShowManager(int number)
    {
        Wardrobe.DressManager(number, hair_m, clo_m, leg1_m, leg2_m);

        var manager = Manager.All[number];
        iron_t.Text = manager.Iron;
        brick_t.Text = manager.Bricks;
        apple_t.Text = manager.Apples;
        real_name_t.Row = $"{ManagerNameRow + number}";
        // Name and story rows both count up from the first manager's: number 3 reads rows 1638 and
        // 1648.
        manager_content_t.Row = $"{ManagerStoryRow + number}";
    }

    // ---------------------------------------------------------------- tips in turns, as long as the page is open

    public void manager_notice_invoke_1() => Tip(FirstTipRow, manager_notice_invoke_2);

    public void manager_notice_invoke_2() => Tip(SecondTipRow, manager_notice_invoke_3);

    public void manager_notice_invoke_3() => Tip(ThirdTipRow, manager_notice_invoke_1);

    /// <summary>
    /// Shows one tip and books the next. The third books the first again, so the round goes on
    /// every five seconds until cancle_invoke breaks it.
    /// </summary>
    void Tip(int row, Action next)
    {
        notice_manager_Text.Row = $"{row}";
        After(TipSeconds, next);
    }

    /// <summary>
    /// Which of the three is waiting depends on the moment, so all are cancelled.
    /// </summary>
    public void cancle_invoke()
    {
        Cancel(manager_notice_invoke_1);
        Cancel(manager_notice_invoke_2);
        Cancel(manager_notice_invoke_3);
    }
}
