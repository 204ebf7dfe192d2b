using System.Numerics;

namespace Lumora;

/// <summary>
/// The photo studio: up to ten models on a backdrop, who try on what the player owns. Nothing is stored.
/// </summary>
public partial class Dress_room : Component
{
    const float TopBarY = 1328;
    const float TopBarYWithoutBanner = 1603;
    const int NoMenu = -1;
    const string SlotPicture = "ui/round_white";

    /// <summary>The set rises over the item window while the player works on it.</summary>
    static readonly Vector2 s_setAtWork = new(-6.78f, 305.4f);
    static readonly Vector2 s_setOnPhoto = new(-6.78f, -625);

    /// <summary>Which slots have a model.</summary>
    public readonly bool[] Member_b = new bool[Group.MostMembers];

    /// <summary>The slot that was lit last.</summary>
    public int NowSelectedPO_N;

    public Node[] MEMBER_Obj,
        Trainee_Obj,
        MemberLight,
        MinusBtn;

    Node bg_panel,
        top_option,
        bot_option,
        done_bck_btn,
        shield;

    /// <summary>Background, formation and pose: each menu, and the buttons that open and close it.</summary>
    Node[] menus,
        menu_openers,
        menu_closers;

    /// <summary>The plus of each slot, seen while it is empty.</summary>
    Node[] vacancies;

    bool IsPhotoView => done_bck_btn.Active;

    protected override void Created()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, GoBack, holds: true);
        MakeCells();
        Main_controll.SelectedN = 0;
        Main_controll.CheckmemberGender();
        NowGender = Main_controll.memberGender == "f" ? Girls : Boys;
        Btn_Hair();

        ShowBars(true);
        WriteType(pose_text_in, NowPoseNumber);
        foreach (var choices in new[] { formations, poses })
        {
            foreach (var (number, choice) in choices.Index())
                WriteType(choice, number);
        }

        var colour = Dice.Int(1, StudioPaper.Count + 1);
        After(0, () => Paint(colour));
        foreach (var (number, swatch) in swatches.Index())
            swatch[0].Tint = new StudioPaper(number + 1).Colour;

        LineUp(0);
    }

    void GoBack()
    {
        if (IsPhotoView)
            btn_done_back();
        else if (menus.Any(menu => menu.Active))
            OpenMenu(NoMenu);
        else
            btn_back_();
    }

    public void btn_back_()
    {
        audio_controll.btn_1();
        Places.ShowAgain();
        Main_controll.Open("Prefab/INVENTORY");
        Node.Remove();
    }

    void OpenMenu(int open)
    {
        audio_controll.btn_1();
        foreach (var (number, menu) in menus.Index())
        {
            menu.Active = number == open;
            menu_closers[number].Active = number == open;
            menu_openers[number].Active = number != open;
        }
    }

    // ---------------------------------------------------------------- the models

    /// <summary>An empty slot gets its model; the light comes to it, or goes out when it is there already.</summary>
    void TapSlot(int slot)
    {
        audio_controll.btn_1();
        if (!Member_b[slot])
        {
            Fill(slot, true);
            Strike(Trainee_Obj[slot]);
        }

        if (MemberLight[slot].Active)
        {
            Light(slot, false);
            return;
        }

        NowSelectedPO_N = slot;
        for (var other = 0; other < MemberLight.Length; other++)
            Light(other, other == slot);
    }

    void Empty(int slot)
    {
        audio_controll.btn_1();
        Light(slot, false);
        Fill(slot, false);
    }

    void Fill(int slot, bool isFilled)
    {
        Member_b[slot] = isFilled;
        Trainee_Obj[slot].Active = isFilled;
        vacancies[slot].Active = !isFilled && !IsPhotoView;
    }

    void Light(int slot, bool isLit)
    {
        MemberLight[slot].Active = isLit;
        MinusBtn[slot].Active = isLit;
    }

    // ---------------------------------------------------------------- the photo

    public void btn_done_()
    {
        audio_controll.btn_1();
        ShowBars(false);
        foreach (var (slot, place) in MEMBER_Obj.Index())
        {
            Light(slot, false);

            // What is shown anew begins its movement anew, so that all dance in step.
            place.Active = false;
            place.Active = true;
            if (ModelPose.All[NowPoseNumber].State != null)
                Strike(Trainee_Obj[slot]);
        }
    }

    public void btn_done_back()
    {
        audio_controll.btn_1();
        ShowBars(true);
    }

    void ShowBars(bool atWork)
    {
        bg_panel.At = atWork ? s_setAtWork : s_setOnPhoto;
        top_option.At = new(0, shop_controll.BUFF_AD != 0 ? TopBarYWithoutBanner : TopBarY);
        top_option.Active = atWork;
        bot_option.Active = atWork;
        done_bck_btn.Active = !atWork;
        shield.Active = !atWork;

        foreach (var (slot, place) in MEMBER_Obj.Index())
        {
            place.Sprite = atWork ? SlotPicture : null;
            Fill(slot, Member_b[slot]);
        }
    }
}
