namespace Lumora;

/// <summary>The letters of the game, F to PP, each with a lower part ("-"), a middle one and an upper one ("+"). Abilities and fans share them.</summary>
public static class Grade
{
    public static readonly string[] Letters = ["F", "D", "C", "B", "A", "S", "SS", "P", "PP"];
    static readonly string[] s_signs = ["-", "", "+"];

    /// <summary>Where each of the 27 steps begins.</summary>
    static readonly long[] s_steps =
    [
        0,
        100,
        500,
        1_000,
        5_000,
        10_000,
        30_000,
        50_000,
        100_000,
        200_000,
        500_000,
        1_000_000,
        3_000_000,
        5_000_000,
        10_000_000,
        20_000_000,
        50_000_000,
        100_000_000,
        200_000_000,
        500_000_000,
        1_000_000_000,
        2_000_000_000,
        5_000_000_000,
        10_000_000_000,
        20_000_000_000,
        50_000_000_000,
        100_000_000_000,
    ];

    /// <summary>0 to 26, or -1 below 0.</summary>
    static int Step(long value)
    {
        var i = s_steps.Length - 1;
        while (i >= 0 && value < s_steps[i])
            i--;
        return i;
    }

    /// <summary>"F-" to "PP+"; null below 0, where whatever stands there stays.</summary>
    public static string? Of(long value) =>
        Step(value) is >= 0 and var step ? Letters[step / 3] + s_signs[step % 3] : null;

    /// <summary>The scouts' card of an SS trainee knows no sign from P upward, and begins P later.</summary>
    public static string? OnOffer(long value) => value >= 10_000_000_000 ? "P" : Of(Math.Min(value, 1_999_999_999));

    /// <summary>The result of a casting ends with P+.</summary>
    public static string? OfCasting(long fans) => Of(Math.Min(fans, 19_999_999_999));

    /// <summary>The least that gives this grade; -1 when it is none.</summary>
    public static long Least(string grade)
    {
        var letter = Array.IndexOf(Letters, grade.TrimEnd('-', '+'));
        return letter < 0
            ? -1
            : s_steps[
                3 * letter
                    + (
                        grade[^1] == '-' ? 0
                        : grade[^1] == '+' ? 2
                        : 1
                    )
            ];
    }

    /// <summary>The letter alone as an index into Letters, no higher than the last one that a screen knows; -1 below 0.</summary>
    public static int Letter(long value, string last = "PP") =>
        Step(value) is >= 0 and var step ? Math.Min(step / 3, Array.IndexOf(Letters, last)) : -1;

    /// <summary>Fans are counted like floats, and these know neither 50 nor 100 billion: whoever has just reached them is there.</summary>
    static long Reached(long fans) =>
        Array.Find(s_steps, from => from > fans && (long)(float)from == fans) is > 0 and var bound ? bound : fans;

    /// <summary>-1, 0 or 1: the fans are in the lower, middle or upper part of their letter.</summary>
    public static int Sign(long fans) => Step(Reached(fans)) % 3 - 1;

    /// <summary>How many fans are missing to the next letter; within PP to its next part.</summary>
    public static long Missing(long fans)
    {
        var value = Reached(fans);
        var step = Step(value);
        var next = step < 24 ? (step / 3 + 1) * 3 : step + 1;
        return next < s_steps.Length ? s_steps[next] - value : 0;
    }

    // ---------------------------------------------------------------- pictures

    /// <summary>The grade of an ability on the colour of its letter: a white "grade" of the kit. Below 0 it stays as it is.</summary>
    public static void Pill(Node pill, long value)
    {
        if (Of(value) is not { } grade)
            return;
        pill.Text = grade;
        pill.Tint = Styles.Colour("grade-" + Letters[Letter(value, "P")]);
    }

    static readonly string[] s_badges = ["icon_102", "icon_101", "icon_100", "icon_99", "icon_98"];

    /// <summary>The background of a member's card (_70_), a group's card (_76_) or a portrait (_59_). From S upward it shines; nobody has one for PP.</summary>
    public static void Back(Node image, long fans, string kind = "_70_")
    {
        var shining = kind switch
        {
            "_76_" => "Animation/Idol_Group_backImg_",
            "_59_" => "Animation/MnGrp_thumnail_backImg_",
            _ => "Animation/Manage_member_backImg_",
        };
        Show(image, Letter(fans, "P"), letter => kind + Letters[letter].ToLowerInvariant(), shining);
    }

    /// <summary>"D+ Rank" on the colour of its letter, for whoever has been cast.</summary>
    public static void Rank(Node pill, long fans)
    {
        pill.Text = OfCasting(fans) + text_controll.data[132];
        if (Letter(fans, "P") is >= 0 and var letter)
            pill.Tint = Styles.Colour("grade-" + Letters[letter]);
    }

    /// <summary>The letter of the fans, with a mark for its lower or upper part.</summary>
    public static void Badge(Node badge, Node sign, long fans)
    {
        var letter = Letter(fans);
        if (letter < 0)
            return;
        Show(badge, letter, l => s_badges[l], "Animation/", "_mark");
        var part = Sign(fans);
        sign.Alpha = part == 0 ? 0 : 1;
        if (part != 0)
            sign.Sprite = (letter < 6 ? "icon_104" : "icon_103") + (part < 0 ? "_1" : "");
    }

    static void Show(Node image, int letter, Func<int, string> still, string shining, string end = "")
    {
        if (letter < 0)
            return;
        image.Animated = letter >= 5;
        if (letter < 5)
            image.Sprite = still(letter);
        else if (shining + Letters[letter] + end is var path && image.Animation != path)
            image.Animation = path;
    }
}
