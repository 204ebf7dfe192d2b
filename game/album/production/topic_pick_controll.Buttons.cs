namespace Lumora;

/// <summary>A method for each of the forty buttons.</summary>
public partial class topic_pick_controll
{
    public void topic_select_0() => Choose(0);

    public void topic_select_1() => Choose(1);

    public void topic_select_2() => Choose(2);

    public void topic_select_3() => Choose(3);

    public void topic_select_4() => Choose(4);

    public void topic_select_5() => Choose(5);

    public void topic_select_6() => Choose(6);

    public void topic_select_7() => Choose(7);

    public void topic_select_8() => Choose(8);

    public void topic_select_9() => Choose(9);

    public void topic_select_10() => Choose(10);

    public void topic_select_11() => Choose(11);

    public void topic_select_12() => Choose(12);

    public void topic_select_13() => Choose(13);

    public void topic_select_14() => Choose(14);

    public void topic_select_15() => Choose(15);

    public void topic_select_16() => Choose(16);

    public void topic_select_17() => Choose(17);

    public void topic_select_18() => Choose(18);

    public void topic_select_19() => Choose(19);

    public void topic_select_20() => Choose(20);

    public void topic_select_21() => Choose(21);

    public void topic_select_22() => Choose(22);

    public void topic_select_23() => Choose(23);

    public void topic_select_24() => Choose(24);

    public void topic_select_25() => Choose(25);

    public void topic_select_26() => Choose(26);

    public void topic_select_27() => Choose(27);

    public void topic_select_28() => Choose(28);

    public void topic_select_29() => Choose(29);

    public void topic_select_30() => Choose(30);

    public void topic_select_31() => Choose(31);

    public void topic_select_32() => Choose(32);

    public void topic_select_33() => Choose(33);

    public void topic_select_34() => Choose(34);

    public void topic_select_35() => Choose(35);

    public void topic_select_36() => Choose(36);

    public void topic_select_37() => Choose(37);

    public void topic_select_38() => Choose(38);

    public void topic_select_39() => Choose(39);
}
