namespace Lumora;

/// <summary>
/// One thing that the wandering merchant sells; its object is named "Hair/0/0" or "Clo/1/0": kind, place, and place in
/// its kind.
/// </summary>
public partial class Sangin_Item_Box : Component
{
    /// <summary>The box that is being bought.</summary>
    public static string RandomItemName = "";
    public static bool TypeHair;
    public static int ResultHair_N,
        ResultClo_N;

    public void RealyBuyBtn()
    {
        var name = Node.Name.Split('/');
        var index = int.Parse(name[2]);
        TypeHair = name[0] == "Hair";
        if (TypeHair)
        {
            ResultHair_N = int.Parse(RandomShop.RanHairN[index]);
            RandomShop.GotoResultSHair = ItemGrant.Give(Catalogue.SpHair, ResultHair_N);
        }
        else
        {
            ResultClo_N = int.Parse(RandomShop.RanCloN[index]);
            RandomShop.GotoResultSClo = ItemGrant.Give(Catalogue.SpClo, ResultClo_N);
        }

        Main_controll.Open("Prefab/Sangin/SanginResultCard");
        foreach (var button in Node.Children.Where(child => child.Name is "Button (1)" or "Button (2)"))
            button.CanTap = false;
    }
}
