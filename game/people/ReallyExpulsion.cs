namespace Lumora;

/// <summary>Asks before something that cannot be undone.</summary>
public partial class ReallyExpulsion : Component
{
    /// <summary>What it asks: 1 release a member, 2 a trainee, 3 disband the group, 4 a trainee's abilities for a member, 5 delete the history, 6 the picked trainees' abilities for a member, 7 delete a trophy, 8 release the picked trainees.</summary>
    public static int Expulsion_N;
    /// <summary>Who goes, and which member gets the abilities.</summary>
    public static string Selected_Idol_Number = "", Selected_Idol_Number_2 = "";
    public static Node? TrophyDeleteObj;

    /// <summary>Opens the question.</summary>
    public static Node Ask(int mode, string who = "", string member = "")
    {
        (Expulsion_N, Selected_Idol_Number, Selected_Idol_Number_2) = (mode, who, member);
        return Main_controll.Open("Prefab/ReallyExpulsion");
    }
}
