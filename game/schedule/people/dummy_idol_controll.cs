namespace Lumora;

/// <summary>
/// An idol of another agency: a rival, a guest, or whoever dances on the title before the first group.
/// </summary>
public class dummy_idol_controll : Component
{
    /// <summary>A guest draws one of so many outfits of its style.</summary>
    const int Outfits = 24;

    /// <summary>In this show the figure of this name wears a style, like "co", cut for this sex.</summary>
    sealed record Guest(string Show, string Name, string Sex, string Style);

    static readonly Guest[] s_guests =
    [
        new("pre_audio_star(Clone)", "idol1", Sex: "m", Style: "co"),
        new("pre_audio_star(Clone)", "idol1_1", Sex: "f", Style: "co"),
        new("pre_audio_star(Clone)", "idol1_2", Sex: "m", Style: "p"),
        new("pre_knowing_sis(Clone)", "idol1", Sex: "m", Style: "p"),
        new("pre_knowing_sis(Clone)", "idol1_1", Sex: "m", Style: "p"),
        new("pre_knowing_sis(Clone)", "idol1_2", Sex: "m", Style: "p"),
        new("pre_knowing_sis(Clone)", "idol1_3", Sex: "m", Style: "p"),
    ];

    /// <summary>The concepts whose dances the title draws from while there is no album.</summary>
    static readonly string[] s_titleDances = ["COOL", "SEXY", "CUTE", "PRETTY"];

    Node head,
        clo,
        leg1,
        leg2;

    protected override void FirstFrame()
    {
        Node.Animation = Scene.Find("MAIN") != null ? TitleDance() : Gestures.AnyLightMotion();
        if (Scene.Find("pre_runinng_w(Clone)") != null)
            PutOn("Character/Trains/Train_clo/basic_c_a", legs: "Character/Trains/Train_clo/basic_c_d");
        if (Scene.Find("AkYukDae(Clone)") != null)
            PutOn("AhyukDae/defalt_clo_a", legs: "AhyukDae/clo_d");
        if (Array.Find(s_guests, guest => guest.Name == Node.Name && Scene.Find(guest.Show) != null) is { } role)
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
