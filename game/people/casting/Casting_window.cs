namespace Lumora;

/// <summary>The profile of the SS trainee on offer: as the scouts know them, whatever was trained since.</summary>
public class Casting_window : Component, ISpeaks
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

        var who = gacha_controll.OnOffer;
        change_lang();
        Gender_t.Row = Joins.SexRow(isMale: who.Sex != "f");
        Age_t.Text = $"{who.Age:n0}";
        ShowStats(who);
        ShowFans(who.RoundedBaseFans);
        Wardrobe.Undress(BackImg.Parent!, who);
    }

    void ShowStats(Character who)
    {
        for (var i = 0; i < Abilities.Length; i++)
        {
            var value = who.Base(Stat.Abilities[i]);
            Abilities[i].Text = $"{value:n0}";
            Grade.Pill(Grades[i], value);
            if (Grade.OnOffer(value) is { } grade)
                Grades[i].Text = grade;
        }

        for (var i = 0; i < Concepts.Length; i++)
            Concepts[i].Text = $"{who.Base(Stat.Concepts[i]):n0}";
    }

    void ShowFans(long fans)
    {
        Fan_text.Text = $"{fans:n0}";
        Grade.Back(BackImg, fans, Grade.Portrait);
        Grade.Badge(Rank_img, Rank_plus_img, Grade.AsCast(fans));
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
