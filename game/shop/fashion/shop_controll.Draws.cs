namespace Lumora;

public partial class shop_controll
{
    public const int GATCHA_COUNT_MAX = 12;

    public bool IsAskingFor(FeaturedOffer offer) => false;
}
