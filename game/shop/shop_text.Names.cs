namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class shop_text
{
    public Node[] buy_text = [];
    public Node[] more_info_text = [];

    public Node[] use_ads_text = [];
    public Node[] use_money_text = [];
    public Node[] use_gem_text = [];

    public static int GetLangIndex() => Texts.Language - 1;
}
