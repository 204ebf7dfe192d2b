namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Interior_Support
{
    public static string Room0_Sup
    {
        get => IdIn(0);
        set => Put(0, value);
    }

    public static string Room1_Sup
    {
        get => IdIn(1);
        set => Put(1, value);
    }

    public static string Room2_Sup
    {
        get => IdIn(2);
        set => Put(2, value);
    }

    public static string Room3_Sup
    {
        get => IdIn(3);
        set => Put(3, value);
    }

    public static string Room4_Sup
    {
        get => IdIn(4);
        set => Put(4, value);
    }

    static string IdIn(int bedroom) => DormRoom.Bedrooms[bedroom].Support?.Id ?? "";

    public static int NumofSupport
    {
        get => SupportItem.OwnedCount;
        set => SupportItem.OwnedCount = value;
    }

    static void Put(int bedroom, string id) => DormRoom.Bedrooms[bedroom].Support = SupportItem.Find(id);
}
