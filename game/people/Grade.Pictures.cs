namespace Lumora;

/// <summary>How a grade is shown. Below 0 there is none, and a picture stays as it is.</summary>
public static partial class Grade
{
    /// <summary>The shapes of a background, as the names of its still pictures begin.</summary>
    public const string MemberCard = "_70_",
        GroupCard = "_76_",
        Portrait = "_59_";

    /// <summary>F to A. From S upward a badge is an animation.</summary>
    static readonly string[] s_badges = ["icon_102", "icon_101", "icon_100", "icon_99", "icon_98"];

    /// <summary>The grade of an ability on the colour of its letter: a white "grade" of the kit.</summary>
    public static void Pill(Node pill, long value)
    {
        if (Of(value) is not { } grade)
            return;

        pill.Text = grade;
        Colour(pill, value);
    }

    /// <summary>"D+ Rank" on the colour of its letter, for whoever has been cast.</summary>
    public static void Rank(Node pill, long fans)
    {
        pill.Text = $"{OfCasting(fans)} Rank";
        Colour(pill, fans);
    }

    /// <summary>Tints something white with the colour of the letter. PP has that of P.</summary>
    public static void Colour(Node white, long value)
    {
        if (value >= 0)
            white.Tint = Styles.Colour("grade-" + Letters[Letter(value, P)]);
    }

    /// <summary>The background of a card or a portrait. From S upward it shines; PP has that of P.</summary>
    public static void Back(Node image, long fans, string shape = MemberCard)
    {
        var letter = Letter(fans, P);
        if (letter >= S)
            Shine(image, ShiningBack(shape) + Letters[letter]);
        else if (letter >= 0)
            Still(image, shape + Letters[letter].ToLowerInvariant());
    }

    /// <summary>The letter of the fans, with a mark for its lower or upper part.</summary>
    public static void Badge(Node badge, Node sign, long fans)
    {
        var letter = Letter(fans);
        if (letter < 0)
            return;

        if (letter >= S)
            Shine(badge, $"Animation/{Letters[letter]}_mark");
        else
            Still(badge, s_badges[letter]);

        var part = Sign(fans);
        sign.Alpha = part == 0 ? 0 : 1;
        if (part == 0)
            return;

        var plus = letter < SS ? "icon_104" : "icon_103";
        sign.Sprite = part > 0 ? plus : plus + "_1";
    }

    static string ShiningBack(string shape) =>
        shape switch
        {
            GroupCard => "Animation/Idol_Group_backImg_",
            Portrait => "Animation/MnGrp_thumnail_backImg_",
            _ => "Animation/Manage_member_backImg_",
        };

    static void Still(Node image, string picture)
    {
        image.Animated = false;
        image.Sprite = picture;
    }

    static void Shine(Node image, string animation)
    {
        image.Animated = true;
        if (image.Animation != animation) // one that runs already does not begin again
            image.Animation = animation;
    }
}
