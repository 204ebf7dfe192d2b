namespace Lumora;

/// <summary>Somebody of the staff says which second concept will be mixed into the album.</summary>
public partial class produ_concept_cotroll : Component, IEndsWithGroup
{
    /// <summary>Drawn anew whenever the window opens; the album gets it with OK.</summary>
    public static string sub_concept = "";

    Node talk2_text,
        speaker,
        Head,
        Clo,
        leg1,
        leg2,
        main_icon,
        sub_icon;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, back: null, holds: true);
        sub_concept = DrawSubConcept();
        change_lang();
        SetImg();
    }

    /// <summary>Tells of both concepts.</summary>
    public void change_lang()
    {
        talk2_text.Text = Joins.Say("album_concepts", Album.Concept, sub_concept);
        ShowIcon(main_icon, Album.Concept);
        ShowIcon(sub_icon, sub_concept);
    }

    /// <summary>Any but the main concept.</summary>
    static string DrawSubConcept()
    {
        var concepts = Stat.Concepts.Select(Album.NameOf).ToList();
        var drawn = concepts[Dice.Int(0, concepts.Count)];
        if (drawn != Album.Concept)
            return drawn;

        concepts.Remove(drawn);
        return concepts[Dice.Int(0, concepts.Count)];
    }

    static void ShowIcon(Node icon, string name)
    {
        foreach (var concept in Stat.Concepts.Where(concept => Album.NameOf(concept) == name))
            icon.Sprite = "ui/concept_" + concept.Key;
    }

    /// <summary>Draws who speaks.</summary>
    public void SetImg()
    {
        var craft = Craft.All[Dice.Int(0, Craft.All.Count)];
        var crew = Crew.Of(craft);
        var level = crew.TeacherLevels.ElementAtOrDefault(Dice.Int(0, crew.TeacherLevels.Count));
        var idolSpeaks = crew.IdolIsHired && (!crew.TeacherCameLast || Dice.Int(0, 2) == 1);
        if (idolSpeaks)
        {
            leg1.Active = true;
            leg2.Active = true;
            Wardrobe.Dress(speaker, new Character(crew.LastHiredId));
            return;
        }

        Head.Sprite = TeacherCard.HeadOf(craft, level);
        Clo.Sprite = TeacherCard.ClothesOf(craft, level);
    }

    public void btn_okey()
    {
        audio_controll.btn_1();
        Tutorial_controll.Advance();
        Album.SubConcept = sub_concept;
        Node.Remove();
        if (Scene.Get<Producing_controll>() is not { } panel)
            return;

        produ_notifi_controll.reopen = produ_notifi_controll.AtDressing;
        panel.Node.Get<producing_text>()!.Start();
        panel.Start2();
        panel.FillWardrobe();
        panel.concept_check_controll();
    }
}
