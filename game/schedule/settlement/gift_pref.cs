namespace Lumora;

/// <summary>A gift from the fans, on the month's report. The card draws it, gives it and shows it.</summary>
public class gift_pref : Component
{
    const int FanRow = 131;
    const int UsersRow = 1607;
    const int FanClubRow = 767;

    /// <summary>
    /// What the greatest fan clubs do for their group. Each is a picture and a sentence of this name.
    /// </summary>
    static readonly string[] s_tributes = ["sup_0", "sup_1", "sup_2", "sup_3", "sup_5", "sup_6", "sup_7"];

    /// <summary>Who sends one, besides the group's own fan club.</summary>
    static readonly int[] s_senderRows = [1456, 1457, 1458];

    /// <summary>So many percent more fans do the members get when the month is settled.</summary>
    public static int fan_plus_gift;

    /// <summary>"m" or "f": whose fan the card shows. A mixed group has fans of both kinds.</summary>
    public string gender = "";

    Node gift_image,
        concept_icon,
        concept_text,
        concept_n_text,
        use_text,
        fanclub_name,
        fan_talk_Text,
        hai_imgr,
        clo_img;

    static string Group_Name => Group.Current.Name;

    protected override void FirstFrame()
    {
        if (Following.Now is { } following)
            Give(Dice.Int(0, following.GiftKinds));

        gender = Group.Current.Gender == "x" ? FanLook.AnyGender() : Group.Current.Gender;
        if (FanLook.Of(gender) is not { } fan)
            return;

        hai_imgr.Sprite = fan.Head;
        clo_img.Sprite = fan.Clothes;
    }

    void Give(int lot)
    {
        if (lot < SupportItem.All.Count)
            GiveItem(SupportItem.All[lot]);
        else
            GiveTribute(s_tributes[lot - SupportItem.All.Count]);
    }

    void GiveItem(SupportItem item)
    {
        item.Receive();
        gift_image.Sprite = item.Picture;
        concept_icon.Sprite = "ui/concept_" + item.Concept.Key;
        concept_text.Text = item.Concept.Key.ToUpperInvariant();
        concept_n_text.Text = $"{item.Copies}";
        use_text.Text = item.Users + text_controll.data[UsersRow];
        fanclub_name.Row = $"{FanRow}";
        fan_talk_Text.Row = $"{item.Row}";
    }

    void GiveTribute(string tribute)
    {
        fan_plus_gift++;
        gift_image.Sprite = "support/" + tribute;
        concept_icon.Sprite = "ui/icon_fans";
        concept_text.Text = "Fan";
        concept_n_text.Text = "+1%";
        use_text.Text = "-";

        fanclub_name.Text = DrawSender();
        fan_talk_Text.Text = Joins.Say(tribute, Group_Name, fanclub_name.Text);
    }

    static string DrawSender()
    {
        var lot = Dice.Int(0, s_senderRows.Length + 1);
        if (lot < s_senderRows.Length)
            return text_controll.data[s_senderRows[lot]];

        var fanClub = Group.Current.FanClub;
        return fanClub == "" ? text_controll.data[FanClubRow] : fanClub;
    }
}
