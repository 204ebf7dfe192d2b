namespace Lumora;

/// <summary>The pictures of the shop's hair and clothes from the front, for people who are none of the cast.</summary>
public static class Garments
{
    public static string Hair(string id) => $"Character/Idols/Idol_Hair/{id}_b";

    public static string Top(string id) => $"Character/Idols/Idol_Clo/{id}_a";

    public static string Leg(string id) => $"Character/Idols/Idol_Clo/{id}_d";
}
