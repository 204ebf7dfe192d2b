using System.Numerics;

namespace Lumora;

/// <summary>The page of the six teachers and the van.</summary>
public partial class shop_controll
{
    const int TopTeacherLevel = 101;

    /// <summary>Teachers and van get a new look every ten levels, nine times.</summary>
    const int LevelsPerLook = 10;
    const int LastLook = 9;

    const long TeacherPrice = 200_000;
    const long VanPrice = 400_000;
    const float PointsPerTeacherLevel = .05f;
    const float SpeedPerVanLevel = .2f;

    const int VanSlot = 6;

    static readonly Vector2 s_arrowAtDanceTeacher = new(609, -524);

    /// <summary>In the order of their rows.</summary>
    static readonly Studio[] s_teachers =
    [
        Studio.Vocal,
        Studio.Dance,
        Studio.Variety,
        Studio.Acting,
        Studio.Lyrics,
        Studio.Composing,
    ];

    ShopRow[] _teacherRows = [];
    Node[] _teacherLocks = [];
    Node[] T_head = [];
    Node[] T_clo = [];
    Node ven_img;

    /// <summary>The tutorial has seen the first of its two teachers.</summary>
    bool tutorial_vocal;

    static int VanLevel => Math.Max(1, venT_lv);

    static long PriceOfVan => VanPrice * VanLevel * VanLevel;

    static long PriceOfTeacher(Studio studio) =>
        RisingPrice(TeacherPrice, studio, studio.TeacherLevel + Studio.LevelsPerStage * studio.FromStage);

    /// <summary>Grows with the square of the level, and is higher for the rooms that come later.</summary>
    static long RisingPrice(long first, Studio studio, long level) => first * (studio.FromStage + 1) * level * level;

    static int LookAt(int level) => Math.Min(LastLook, level / LevelsPerLook);

    // ---------------------------------------------------------------- showing

    public void job_offer_controll()
    {
        ven_speed = SpeedPerVanLevel * VanLevel - SpeedPerVanLevel;
        setactive_controll();
        ShowVan();
    }

    /// <summary>All prices of teachers, van and studios follow the money.</summary>
    public void money_text()
    {
        job_offer_controll();
        ShowStudios();
    }

    /// <summary>The teachers' rows; one at the top has no button.</summary>
    public void setactive_controll()
    {
        foreach (var (slot, studio) in s_teachers.Index())
            ShowTeacher(slot, studio);
    }

    void ShowTeacher(int slot, Studio studio)
    {
        var level = studio.TeacherLevel;
        var points = studio.LessonPoints;
        var room = studio.Name.ToLowerInvariant();

        T_head[slot].Sprite = $"Character/Teachers/teachers_hair/{room}_th_{LookAt(level)}";
        T_clo[slot].Sprite = $"Character/Teachers/teachers_clo/{room}_tclo_{LookAt(level)}";
        _teacherLocks[slot]?.Active = !studio.IsOpen;
        var next = $"+{points + PointsPerTeacherLevel:F2}%";
        _teacherRows[slot].Show(StaffOffer(level, $"+{points:F2}%", next, PriceOfTeacher(studio)));
    }

    void ShowVan()
    {
        var look = LookAt(VanLevel);
        ven_img.Sprite = look == 0 ? "icon_129" : "icon_129_" + look;
        _teacherRows[VanSlot]
            .Show(StaffOffer(VanLevel, $"+{ven_speed:0.#}%", $"+{ven_speed + SpeedPerVanLevel:0.#}%", PriceOfVan));
    }

    static ShopRow.Offer StaffOffer(int level, string effect, string nextEffect, long price) =>
        new(level, effect, nextEffect, price, IsAtTop: level >= TopTeacherLevel)
        {
            BringsNewLook = (level + 1) % LevelsPerLook == 0,
        };

    // ---------------------------------------------------------------- buying

    public void btn_vocl_upgade()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.Teachers))
            return;

        Tutorial_controll.PointAt(s_arrowAtDanceTeacher);
        tutorial_vocal = true;
        Hire(Studio.Vocal);
    }

    public void btn_dance_upgade()
    {
        audio_controll.btn_1();
        if (!AllowsAfter(GuideStep.Teachers, tutorial_vocal))
            return;

        Tutorial_controll.Advance();
        Hire(Studio.Dance);
    }

    public void btn_enter_upgade() => ClickAndHire(Studio.Variety);

    public void btn_acting_upgade() => ClickAndHire(Studio.Acting);

    public void btn_lyr_upgade() => ClickAndHire(Studio.Lyrics);

    public void btn_com_upgade() => ClickAndHire(Studio.Composing);

    /// <summary>The tutorial is over, or waits at this step for this very button.</summary>
    static bool AllowsAfter(int step, bool isInTurn) =>
        !Tutorial_controll.Runs || (Tutorial_controll.AtStep(step) && isInTurn);

    void ClickAndHire(Studio studio)
    {
        audio_controll.btn_1();
        Hire(studio);
    }

    void Hire(Studio studio)
    {
        if (!TakeMoney(PriceOfTeacher(studio)))
            return;

        studio.TeacherLevel++;
        Job_offer_controller.Train(studio);
        Bought(_teacherRows[Array.IndexOf(s_teachers, studio)]);
    }

    public void btn_ven_upgade()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.Van))
            return;

        Tutorial_controll.Advance();
        if (!TakeMoney(PriceOfVan))
            return;

        venT_lv = VanLevel + 1;
        office_controll.Ven_N = LookAt(VanLevel) + 1;
        Bought(_teacherRows[VanSlot]);
    }

    void Bought(ShopRow row)
    {
        playerpref_set_controll();
        money_text();
        row.Cheer();
    }
}
