namespace Lumora;

/// <summary>A paid draw can be made to rest for five minutes. A page that is opened anew knows nothing of it.</summary>
public partial class FancyShop
{
    Node Hair_1_Btn;
    Node Clo_1_Btn;
    Node Hair_1_timeT;
    Node Clo_1_timeT;
}
