namespace Lumora;

/// <summary>
/// An idol of another agency: a rival, a guest, or whoever dances on the title before the first group.
/// </summary>
public class dummy_idol_controll : Component
{
    /// <summary>A guest draws one of so many outfits of its style.</summary>
    const int Outfits = 24;

    /// <summary>The concepts whose dances the title draws from while there is no album.</summary>
    static readonly string[] s_titleDances = ["COOL", "SEXY", "CUTE", "PRETTY"];

    Node head,
        clo,
        leg1,
        leg2;

    protected override void FirstFrame()
    {
        Node.Animation = Scene.Find("MAIN") != null ? TitleDance() : Gestures.AnyLightMotion();
        var show = PerformanceScene.Running;
        if (show?.HostCostume is { ForMen: var suit })
            PutOn(suit + "_a", legs: suit + "_d");
        if (Scene.Find("AkYukDae(Clone)") != null)
            PutOn("AhyukDae/defalt_clo_a", legs: "AhyukDae/clo_d");
        if (show?.Guests.FirstOrDefault(guest => guest.Figure == Node.Name) is { } role)
            DressAs(role);
    }

    static string? TitleDance() =>
        idol_controll.Dance(
            Producing_controll.concetp_string switch
            {
                "" => s_titleDances[logo_controll.random_idol_dance_N],
                "PRETTY" => "COOL",
                var concept => concept,
            }
        );

    void DressAs(Guest guest)
    {
        var outfit = $"{guest.Style}_{Dice.Int(0, Outfits)}";
        head.Sprite = Garments.Hair($"{guest.Sex}h_{outfit}");
        var clothes = $"{guest.Sex}c_{outfit}";
        PutOn(Garments.Top(clothes), Garments.Leg(clothes));
    }

    void PutOn(string top, string legs)
    {
        clo.Sprite = top;
        leg1.Sprite = legs;
        leg2.Sprite = legs;
    }
}
