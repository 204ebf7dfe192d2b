namespace Lumora;
static class Tmp { public static void start_2(this talk_box_controll t) { } public static void start_4(this talk_box_controll t) { } }
