/*
 * Lets ItemGrant give an Item directly, by its kind and number.
 */
namespace Lumora;
static class Tmp { extension(ItemGrant) { public static void GiveAsPrize(Item i) => ItemGrant.Give(i.Kind, i.Number); } }
