namespace Lumora;

/// <summary>
/// The lesson of one training room: what is taught there, and who is learning. Nothing of it is stored.
/// </summary>
/// <param name="captionRow">The name of what is taught.</param>
/// <param name="teacherMove">A state of the teacher's animation; in the dance room one is drawn instead.</param>
/// <param name="pupilMove">The pupil's animation or its state; the same holds for it.</param>
public sealed class Lesson(Gain kind, string icon, string captionRow, string teacherMove, string pupilMove)
{
    public static readonly Lesson Dance = new(Gain.Practice, "icon_60_", "126", "idol_dance", "idol_dance");
    public static readonly Lesson Vocal = new(Gain.Recording, "icon_59_", "125", "defalt_trainAnim", "idol_sing");
    public static readonly Lesson Variety = new(Gain.Variety, "icon_61_", "127", "idol_teach", "train/variety");
    public static readonly Lesson Acting = new(Gain.Acting, "icon_62_", "128", "idol_teach", "train/act");
    public static readonly Lesson Lyrics = new(Gain.Writing, "icon_63_", "129", "idol_teach", "train/write");
    public static readonly Lesson Composing = new(Gain.Composing, "icon_64_", "130", "idol_teach", "train/comp");

    /// <summary>In the order of the building, by which events count them.</summary>
    public static readonly List<Lesson> All = [Dance, Vocal, Variety, Acting, Lyrics, Composing];

    static readonly string[] s_dances = ["idol_dance", "idol_dance_2", "idol_dance_3"];

    /// <summary>With the boost a lesson takes only this share of the strength.</summary>
    const float BoostedCost = .7f;

    // ---------------------------------------------------------------- what it is

    public Gain Kind => kind;
    public string Icon => icon;
    public string CaptionRow => captionRow;

    internal Talent Talent => Talent.Of(kind);
    public Studio Studio => Talent.Studio;

    public static int Dances => s_dances.Length;
    public string TeacherMove => this == Dance ? s_dances[TrainMeImage.random_dance] : teacherMove;
    public string PupilMove => this == Dance ? TeacherMove : pupilMove;

    /// <summary>How fast both move: a hundredth more with every level of the room.</summary>
    public float Pace => 1 + Studio.EffectiveLevel / 100f;

    /// <summary>The strength that it takes.</summary>
    public float Cost => Studio.LessonLevel * (shop_controll.BUFF_HP == 1 ? BoostedCost : 1);

    /// <summary>"prac_parent": where the teacher stands. The pupil's place has "me_" before it.</summary>
    public string Anchor => Studio.Name.ToLowerInvariant() + "_parent";

    public static Lesson Of(Gain kind) => All.First(lesson => lesson.Kind == kind);

    /// <summary>The one in whose room this is a place; null for any other object.</summary>
    public static Lesson? At(Node? anchor) => All.Find(lesson => anchor?.Name.EndsWith(lesson.Anchor) == true);

    // ---------------------------------------------------------------- how it goes

    /// <summary>Its length, already shortened by van and boost.</summary>
    public float Seconds { get; set; }

    public bool IsBusy { get; set; }

    /// <summary>Who learns, or learned last.</summary>
    internal FigureName? Pupil { get; set; }

    /// <summary>"2/46": that one's place in the group, and the id.</summary>
    public string PupilKey => Pupil == null ? "" : $"{Pupil.Slot}/{Pupil.Who}";

    /// <summary>The pupil in the room, while it runs.</summary>
    public TrainMeImage? Figure { get; set; }

    /// <summary>What the pupil will gain, and the per cent of it that came from the ability itself.</summary>
    public long Points { get; set; }
    public float Rate { get; set; }
}
