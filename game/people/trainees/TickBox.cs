namespace Lumora;

/// <summary>The little box on a card that can be picked.</summary>
static class TickBox
{
    public static string Picture(bool ticked) => ticked ? "icon_45" : "icon_44";
}
