namespace Lumora;

/// <summary>The group's best idol in a craft, who coaches the others. It is named "Idol_T/" and the craft.</summary>
public partial class produce_Idol_T : StaffCard
{
    /// <summary>In the order of the crafts.</summary>
    static readonly string[] Major_sp = ["icon_59_", "icon_60_", "icon_63_", "icon_64_"];

    Node Major_Icon,
        Name_t;

    public int Major_N_pv => Math.Clamp(NumberInName, 0, Craft.All.Count - 1);

    Craft OwnCraft => Craft.All[Major_N_pv];

    protected override void FirstFrame() => SetData();

    public void SetData()
    {
        Major_Icon.Sprite = Major_sp[Major_N_pv];
        SetAbilityRank();
        setImg();
    }

    /// <summary>The better the idol, the higher the fee.</summary>
    public void SetAbilityRank()
    {
        var crew = Crew.Of(OwnCraft);
        crew.IdolFee = StaffFee.OfIdol(crew.Abilities.FirstOrDefault());
        ShowFee(crew.IdolFee);
    }

    public void setImg()
    {
        var idol = Crew.Of(OwnCraft).Idol;
        Name_t.Text = idol?.Name ?? "";
        PersonCard.Figure(Node, idol);
    }

    public void SelectBtn()
    {
        audio_controll.btn_1();
        if (!Hired && !Tutorial_controll.Allows(AlbumGuide.StepOf(OwnCraft)))
            return;

        Toggle();
        if (AlbumGuide.HasIdolsForStepOf(OwnCraft))
            AlbumGuide.StaffComplete();
    }

    protected override void TellCrew() => Crew.Of(OwnCraft).HireIdol(Hired);
}
