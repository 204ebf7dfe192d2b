namespace Lumora;

/// <summary>The studio's buttons and lists under their established names.</summary>
public partial class Dress_room
{
    // ---------------------------------------------------------------- menus

    public void btn_1_on() => OpenMenu(0);

    public void btn_1_off() => OpenMenu(NoMenu);

    public void btn_2_on() => OpenMenu(1);

    public void btn_2_off() => OpenMenu(NoMenu);

    public void btn_3_on() => OpenMenu(2);

    public void btn_3_off() => OpenMenu(NoMenu);

    // ---------------------------------------------------------------- slots

    public void btn_Member_0() => TapSlot(0);

    public void btn_Member_1() => TapSlot(1);

    public void btn_Member_2() => TapSlot(2);

    public void btn_Member_3() => TapSlot(3);

    public void btn_Member_4() => TapSlot(4);

    public void btn_Member_5() => TapSlot(5);

    public void btn_Member_6() => TapSlot(6);

    public void btn_Member_7() => TapSlot(7);

    public void btn_Member_8() => TapSlot(8);

    public void btn_Member_9() => TapSlot(9);

    public void btn_minus_0() => Empty(0);

    public void btn_minus_1() => Empty(1);

    public void btn_minus_2() => Empty(2);

    public void btn_minus_3() => Empty(3);

    public void btn_minus_4() => Empty(4);

    public void btn_minus_5() => Empty(5);

    public void btn_minus_6() => Empty(6);

    public void btn_minus_7() => Empty(7);

    public void btn_minus_8() => Empty(8);

    public void btn_minus_9() => Empty(9);

    // ---------------------------------------------------------------- staging

    public void btn_c_1() => Paint(1);

    public void btn_c_2() => Paint(2);

    public void btn_c_3() => Paint(3);

    public void btn_c_4() => Paint(4);

    public void btn_c_5() => Paint(5);

    public void btn_c_6() => Paint(6);

    public void btn_c_7() => Paint(7);

    public void btn_c_8() => Paint(8);

    public void btn_c_9() => Paint(9);

    public void btn_c_10() => Paint(10);

    public void btn_c_11() => Paint(11);

    public void btn_c_12() => Paint(12);

    public void btn_c_13() => Paint(13);

    public void btn_c_14() => Paint(14);

    public void btn_c_15() => Paint(15);

    public void btn_c_16() => Paint(16);

    public void btn_c_17() => Paint(17);

    public void btn_c_18() => Paint(18);

    public void btn_c_19() => Paint(19);

    public void btn_c_20() => Paint(20);

    public void btn_c_21() => Paint(21);

    public void btn_c_22() => Paint(22);

    public void btn_c_23() => Paint(23);

    public void btn_c_24() => Paint(24);

    public void btn_Placement_0() => LineUp(0);

    public void btn_Placement_1() => LineUp(1);

    public void btn_Placement_2() => LineUp(2);

    public void btn_Placement_3() => LineUp(3);

    public void btn_Placement_4() => LineUp(4);

    public void btn_Placement_5() => LineUp(5);

    public void btn_Placement_6() => LineUp(6);

    public void Btn_Pose_0() => ChoosePose(0);

    public void Btn_Pose_1() => ChoosePose(1);

    public void Btn_Pose_2() => ChoosePose(2);

    public void Btn_Pose_3() => ChoosePose(3);

    public void Btn_Pose_4() => ChoosePose(4);

    public void Btn_Pose_5() => ChoosePose(5);

    public void Btn_Pose_6() => ChoosePose(6);

    public void check_img_1_on() => Switch(StageLayer, true);

    public void check_img_1_off() => Switch(StageLayer, false);

    public void check_img_2_on() => Switch(FlowerLayer, true);

    public void check_img_2_off() => Switch(FlowerLayer, false);
}
