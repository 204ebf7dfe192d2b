namespace Lumora;

/// <summary>A teacher for hire. Each of the five cards of a craft, "VocalT/1" to "VocalT/5", has two levels.</summary>
public abstract partial class TeacherCard(Craft craft) : StaffCard
{
    public const int Tiers = 5;
    const int LevelsInATier = 2;

    protected Node t_head,
        t_clo,
        leg1,
        leg2,
        lv_text,
        set_item;

    /// <summary>Counted from 0.</summary>
    protected int Level { get; private set; }

    public static string HeadOf(Craft craft, int level) =>
        $"Character/Teachers/teachers_hair/{craft.Studio}_th_{level}";

    public static string ClothesOf(Craft craft, int level) =>
        $"Character/Teachers/teachers_clo/{craft.Studio}_tclo_{level}";

    protected override void FirstFrame()
    {
        var tier = NumberInName;
        if (tier is >= 1 and <= Tiers)
            Level = Dice.Int(LevelsInATier * (tier - 1), LevelsInATier * tier);

        lv_text.Text = $"LV.{Level + 1}";
        SetData();
        SetImage();
    }

    public void SetData()
    {
        set_item.Active = Level == StaffFee.Teachers.Count - 1;
        ShowFee(StaffFee.Teachers[Level]);
    }

    public void SetImage()
    {
        t_head.Sprite = HeadOf(craft, Level);
        t_clo.Sprite = ClothesOf(craft, Level);
        leg1.Sprite = $"Character/Teachers/teachers_clo/{craft.Studio}_leg_{Level}";
        leg2.Sprite = leg1.Sprite;
    }

    /// <summary>The tutorial's album is made without teachers.</summary>
    protected static void Tapped(Action toggle)
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            toggle();
    }

    protected override void TellCrew() => Crew.Of(craft).HireTeacher(Level, Hired);
}
