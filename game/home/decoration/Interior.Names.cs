namespace Lumora;

/// <summary>The panel's choices and what is owned, under their established names.</summary>
public partial class Interior
{
    public static List<int> Room0_RM_N => RoommatesOf(0);
    public static List<int> Room1_RM_N => RoommatesOf(1);
    public static List<int> Room2_RM_N => RoommatesOf(2);
    public static List<int> Room3_RM_N => RoommatesOf(3);
    public static List<int> Room4_RM_N => RoommatesOf(4);

    static List<int> RoommatesOf(int bedroom) => [.. DormRoom.Bedrooms[bedroom].Roommates.Select(who => who.Id)];

    // ---------------------------------------------------------------- choices

    public void SetSkin_20() => SetSkin(20);

    public void SetSkin_21() => SetSkin(21);

    public void SetSkin_22() => SetSkin(22);

    public void SetSkin_23() => SetSkin(23);

    public void btn_Fur_0() => btn_Fur(0);

    public void btn_Fur_1() => btn_Fur(1);

    public void btn_Fur_2() => btn_Fur(2);

    public void btn_Fur_3() => btn_Fur(3);

    public void btn_Fur_4() => btn_Fur(4);

    public void btn_Fur_5() => btn_Fur(5);

    public void btn_Fur_6() => btn_Fur(6);

    public void btn_Fur_7() => btn_Fur(7);

    public void btn_Fur_8() => btn_Fur(8);

    public void btn_Fur_9() => btn_Fur(9);

    public void btn_Fur_10() => btn_Fur(10);

    public void btn_Fur_11() => btn_Fur(11);

    public void btn_Fur_12() => btn_Fur(12);

    public void btn_Fur_13() => btn_Fur(13);

    public void btn_Fur_14() => btn_Fur(14);

    public void btn_Fur_15() => btn_Fur(15);

    public void btn_Fur_16() => btn_Fur(16);

    public void btn_Fur_17() => btn_Fur(17);

    public void btn_Fur_18() => btn_Fur(18);

    public void btn_Fur_19() => btn_Fur(19);

    public void btn_Fur_20() => btn_Fur(20);

    public void btn_Fur_21() => btn_Fur(21);

    public void btn_Fur_22() => btn_Fur(22);

    public void btn_Fur_23() => btn_Fur(23);

    public void btn_Wallpaper_0() => btn_Wallpaper(0);

    public void btn_Wallpaper_1() => btn_Wallpaper(1);

    public void btn_Wallpaper_2() => btn_Wallpaper(2);

    public void btn_Wallpaper_3() => btn_Wallpaper(3);

    public void btn_Wallpaper_4() => btn_Wallpaper(4);

    public void btn_Wallpaper_5() => btn_Wallpaper(5);

    public void btn_Wallpaper_6() => btn_Wallpaper(6);

    public void btn_Wallpaper_7() => btn_Wallpaper(7);

    public void btn_Wallpaper_8() => btn_Wallpaper(8);

    public void btn_Wallpaper_9() => btn_Wallpaper(9);

    public void btn_Wallpaper_10() => btn_Wallpaper(10);

    public void btn_Wallpaper_11() => btn_Wallpaper(11);

    public void btn_Wallpaper_12() => btn_Wallpaper(12);

    public void btn_Wallpaper_13() => btn_Wallpaper(13);

    // ---------------------------------------------------------------- 1 for what is owned

    public static int Skin_Living_20 => Owns(nameof(Skin_Living_20));
    public static int Skin_Living_21 => Owns(nameof(Skin_Living_21));
    public static int Skin_Living_22 => Owns(nameof(Skin_Living_22));
    public static int Skin_Living_23 => Owns(nameof(Skin_Living_23));
    public static int Skin_Toilet_20 => Owns(nameof(Skin_Toilet_20));
    public static int Skin_Toilet_21 => Owns(nameof(Skin_Toilet_21));
    public static int Skin_Toilet_22 => Owns(nameof(Skin_Toilet_22));
    public static int Skin_Toilet_23 => Owns(nameof(Skin_Toilet_23));
    public static int Skin_Room_20 => Owns(nameof(Skin_Room_20));
    public static int Skin_Room_21 => Owns(nameof(Skin_Room_21));
    public static int Skin_Room_22 => Owns(nameof(Skin_Room_22));
    public static int Skin_Room_23 => Owns(nameof(Skin_Room_23));

    public static int Skin_Wallpaper_living_20 => Owns(nameof(Skin_Wallpaper_living_20));
    public static int Skin_Wallpaper_living_21 => Owns(nameof(Skin_Wallpaper_living_21));
    public static int Skin_Wallpaper_living_22 => Owns(nameof(Skin_Wallpaper_living_22));
    public static int Skin_Wallpaper_living_23 => Owns(nameof(Skin_Wallpaper_living_23));
    public static int Skin_Wallpaper_living_24 => Owns(nameof(Skin_Wallpaper_living_24));
    public static int Skin_Wallpaper_living_25 => Owns(nameof(Skin_Wallpaper_living_25));
    public static int Skin_Wallpaper_living_26 => Owns(nameof(Skin_Wallpaper_living_26));
    public static int Skin_Wallpaper_living_27 => Owns(nameof(Skin_Wallpaper_living_27));
    public static int Skin_Wallpaper_living_28 => Owns(nameof(Skin_Wallpaper_living_28));

    public static int Skin_Wallpaper_toilet_20 => Owns(nameof(Skin_Wallpaper_toilet_20));
    public static int Skin_Wallpaper_toilet_21 => Owns(nameof(Skin_Wallpaper_toilet_21));
    public static int Skin_Wallpaper_toilet_22 => Owns(nameof(Skin_Wallpaper_toilet_22));
    public static int Skin_Wallpaper_toilet_23 => Owns(nameof(Skin_Wallpaper_toilet_23));
    public static int Skin_Wallpaper_toilet_24 => Owns(nameof(Skin_Wallpaper_toilet_24));
    public static int Skin_Wallpaper_toilet_25 => Owns(nameof(Skin_Wallpaper_toilet_25));
    public static int Skin_Wallpaper_toilet_26 => Owns(nameof(Skin_Wallpaper_toilet_26));
    public static int Skin_Wallpaper_toilet_27 => Owns(nameof(Skin_Wallpaper_toilet_27));
    public static int Skin_Wallpaper_toilet_28 => Owns(nameof(Skin_Wallpaper_toilet_28));

    public static int Skin_Wallpaper_room_20 => Owns(nameof(Skin_Wallpaper_room_20));
    public static int Skin_Wallpaper_room_21 => Owns(nameof(Skin_Wallpaper_room_21));
    public static int Skin_Wallpaper_room_22 => Owns(nameof(Skin_Wallpaper_room_22));
    public static int Skin_Wallpaper_room_23 => Owns(nameof(Skin_Wallpaper_room_23));
    public static int Skin_Wallpaper_room_24 => Owns(nameof(Skin_Wallpaper_room_24));
    public static int Skin_Wallpaper_room_25 => Owns(nameof(Skin_Wallpaper_room_25));
    public static int Skin_Wallpaper_room_26 => Owns(nameof(Skin_Wallpaper_room_26));
    public static int Skin_Wallpaper_room_27 => Owns(nameof(Skin_Wallpaper_room_27));
    public static int Skin_Wallpaper_room_28 => Owns(nameof(Skin_Wallpaper_room_28));

    static int Owns(string key) => new Decoration(key).IsOwned ? 1 : 0;
}
