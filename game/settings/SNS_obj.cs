namespace Lumora;

/// <summary>The card of an idol's social account. Its object is named "SNS/2/57": the account's kind and the idol.</summary>
public partial class SNS_obj : Component
{
    public static readonly string[] Kinds = ["Insta", "Face", "Twi", "You"];
    const int Highest = 10;

    /// <summary>The kind that is being built: 0 photos, 1 friends, 2 short messages, 3 videos.</summary>
    public static int SNS_Number;

    /// <summary>The level that a card of each kind has shown last.</summary>
    public static int SNS_Insta_Lv,
        SNS_Face_Lv,
        SNS_Twi_Lv,
        SNS_You_Lv;

    Node icon,
        name_text,
        level_text,
        effect_text,
        effect_icon;

    public static int Level(int kind, string idol) => Store.Int($"SNS_{Kinds[kind]}_Lv{idol}", 1);

    protected override void FirstFrame()
    {
        var name = Node.Name.Split('/');
        var kind = int.Parse(name[1]);
        var level = Level(kind, name[2]);
        if (kind == 0)
            SNS_Insta_Lv = level;
        else if (kind == 1)
            SNS_Face_Lv = level;
        else if (kind == 2)
            SNS_Twi_Lv = level;
        else
            SNS_You_Lv = level;
        icon.Sprite = "ui/sns_" + kind;
        name_text.Row = (140 + kind).ToString();
        level_text.Text = level >= Highest ? "Lv.MAX" : "Lv." + level;
        effect_icon.Sprite = new[] { "ui/icon_passion", "ui/icon_fans", "ui/concept_cute", "icon_12" }[kind];
        effect_text.Text = level + "%";
    }
}
