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

    static Character Who => gacha_controll.OnOffer;
    static long Fan_rate => Who.RoundedBaseFans;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, CloseWin);
        text_controll.CustomProcess();

        SetData();
        SetData_2();
        SetRankImg();
        SetAbilityRank();
        SetRankBackImg();
        SetTraineeImg();
    }

    /// <summary>Who it is.</summary>
    void SetData()
    {
        change_lang();
        Gender_t.Row = Joins.SexRow(isMale: Who.Sex != "f");
        Age_t.Text = $"{Who.Age:n0}";
    }

    /// <summary>Abilities, style and fans.</summary>
    void SetData_2()
    {
        foreach (var (label, stat) in Abilities.Zip(Stat.Abilities).Concat(Concepts.Zip(Stat.Concepts)))
            label.Text = $"{Who.Base(stat):n0}";

        Fan_text.Text = $"{Fan_rate:n0}";
    }

    void SetRankImg() => Grade.Badge(Rank_img, Rank_plus_img, Grade.AsCast(Fan_rate));

    void SetAbilityRank()
    {
        foreach (var (pill, stat) in Grades.Zip(Stat.Abilities))
        {
            var value = Who.Base(stat);
            Grade.Pill(pill, value);
            if (Grade.OnOffer(value) is { } grade)
                pill.Text = grade;
        }
    }

    void SetRankBackImg() => Grade.Back(BackImg, Fan_rate, Grade.Portrait);

    void SetTraineeImg() => Wardrobe.Undress(BackImg.Parent!, Who);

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
