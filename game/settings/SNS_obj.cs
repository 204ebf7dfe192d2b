namespace Lumora;

/// <summary>The card of an idol's social account. It is named "SNS/2/57": the account's kind and the idol.</summary>
public partial class SNS_obj : Component
{
    /// <summary>The name of the first network; those of the others follow.</summary>
    public const int FirstNetworkRow = 140;

    const int Photos = 0,
        Friends = 1,
        ShortMessages = 2;

    /// <summary>What each kind of account brings.</summary>
    static readonly string[] s_effectIcons = ["ui/icon_passion", "ui/icon_fans", "ui/concept_cute", "icon_12"];

    Node icon,
        name_text,
        level_text,
        effect_text,
        effect_icon;

    public static string IconOf(int kind) => "ui/sns_" + kind;

    protected override void FirstFrame()
    {
        var name = Node.Name.Split('/');
        var account = new Character(int.Parse(name[2])).Account(int.Parse(name[1]));
        RememberLevel(account);

        icon.Sprite = IconOf(account.Kind);
        name_text.Row = $"{FirstNetworkRow + account.Kind}";
        level_text.Text = account.Level >= SocialAccount.MostLevel ? "Lv.MAX" : "Lv." + account.Level;
        effect_icon.Sprite = s_effectIcons[account.Kind];
        effect_text.Text = account.Level + "%";
    }

    static void RememberLevel(SocialAccount account)
    {
        if (account.Kind == Photos)
            SNS_Insta_Lv = account.Level;
        else if (account.Kind == Friends)
            SNS_Face_Lv = account.Level;
        else if (account.Kind == ShortMessages)
            SNS_Twi_Lv = account.Level;
        else
            SNS_You_Lv = account.Level;
    }
}
