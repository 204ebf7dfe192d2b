namespace Lumora;

/// <summary>The profile of the SS trainee on offer: as the scouts know them, whoever may have been trained since.</summary>
public partial class Casting_window : Component, ISpeaks
{
    Node Name_t,
        National_t,
        Age_t,
        Gender_t,
        Fan_text,
        BackImg,
        Rank_img,
        Rank_plus_img;
    Node[] Abilities,
        Grades,
        Concepts;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, CloseWin);
        text_controll.CustomProcess();
        var id = gacha_controll.SSNumber;
        var fans = Stats.Base(id, "fan");
        string Number(string stat) => $"{Stats.Base(id, stat):n0}";
        change_lang();
        Gender_t.Row = id > 142 ? "420" : "419";
        Age_t.Text = $"{Store.Int("Me_Idol_age_" + id):n0}";
        Fan_text.Text = Number("fan");
        for (var i = 0; i < Abilities.Length; i++)
        {
            var value = Stats.Base(id, Stats.Abilities[i]);
            Abilities[i].Text = $"{value:n0}";
            Grade.Pill(Grades[i], value);
            if (Grade.OnOffer(value) is { } grade)
                Grades[i].Text = grade;
        }
        for (var i = 0; i < Concepts.Length; i++)
            Concepts[i].Text = Number(Stats.Concepts[i]);
        Grade.Back(BackImg, fans, "_59_");
        Grade.Badge(Rank_img, Rank_plus_img, Math.Min(fans, 19_999_999_999));
        Wardrobe.Undress(BackImg.Parent!, id); // there is no letter above P here
    }

    public void change_lang()
    {
        Name_t.Text = MainPlayerprefs.Profile(gacha_controll.SSNumber, ProfileText.Name);
        National_t.Text = MainPlayerprefs.Profile(gacha_controll.SSNumber, ProfileText.HomeTown);
    }

    public void CloseWin()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
