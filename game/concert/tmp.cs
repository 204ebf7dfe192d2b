namespace Lumora;
static class Tmp { extension(ItemGrant) { public static void GiveAsPrize(Item i) => ItemGrant.Give(i.Kind, i.Number); } public static void start_2(this talk_box_controll t) { } public static void start_4(this talk_box_controll t) { } }
