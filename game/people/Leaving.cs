namespace Lumora;

/// <summary>An idol leaves its group and is a trainee again: at a release, and when the group disbands.</summary>
public static class Leaving
{
    /// <summary>Gives back clothes and special things, and what they were worth. The hair stays as it is.</summary>
    public static void TakeOffClothes(string id)
    {
        foreach (var concept in Stats.Concepts)
        {
            long Worth(string item, string kind, bool worn) =>
                worn && Store.Text($"{item}_Number{id}") is { Length: > 0 } number
                    ? Stats.Whole(Store.Text($"{kind}_N_{number}_{concept}"))
                    : 0;
            var worth =
                Worth("IdolClo", "Clo", true)
                + Worth("IdolSpHair", "SHair", Store.Text("IdolSpHair" + id) != "")
                + Worth("IdolSpClo", "SClo", Store.Text("IdolSpClo" + id) != "");
            Stats.Write(id, concept, Stats.Read(id, concept) - worth);
        }
        foreach (
            var key in new[]
            {
                "IdolClo_Number",
                "NewClo",
                "IdolSpClo_Number",
                "NewSpClo",
                "IdolSpClo",
                "IdolSpHair_Number",
                "NewSpHair",
                "IdolSpHair",
            }
        )
            Store.Set(key + id, "");
        Store.Set(
            "IdolClo" + id,
            int.TryParse(id, out var n) && n < MainPlayerprefs.BCD_Basic_Clo.Length
                ? MainPlayerprefs.BCD_Basic_Clo[n]
                : ""
        );
    }

    /// <summary>No position and no traits any more.</summary>
    public static void GiveUpRoles(string id)
    {
        foreach (var key in new[] { "MyPostionN_", "MyCharacerN0_", "MyCharacerN1_" })
            Store.Set(key + id, 0);
    }

    /// <summary>The last of the trainees from now on. Gives the sex.</summary>
    public static string ToRoster(string id)
    {
        var place = Store.Int("NumofTrainees");
        if (int.TryParse(id, out var n))
        {
            Main_controll.memberNumber = n;
            Main_controll.CheckmemberGenderbyNumber();
        }
        Store.Set("Trainee_Numbers_" + place, id);
        Store.Set("Trainee_Sex_" + place, Main_controll.memberGender);
        Store.Set("NumofTrainees", manage_Trainee.NumofTrainees = place + 1);
        return Main_controll.memberGender;
    }
}
