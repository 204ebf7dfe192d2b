namespace Lumora;

/// <summary>The manager's word before a concert.</summary>
public partial class concert_notifi : Component
{
    /// <summary>0: no concert, 1: tickets are on sale, 2: the show runs.</summary>
    public static int concert_chcek_int;
}
