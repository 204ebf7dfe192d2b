namespace Lumora;

/// <summary>All about one trainee: TraineeBox.ThisTraineeNumbers.</summary>
public partial class Trainee_window : Component, ISpeaks
{
    Node Name_t,
        National_t,
        Age_t,
        Gender_t,
        Fan_text,
        figure,
        Rank_img,
        Rank_plus_img,
        BackImg,
        broa_content,
        broa_icon,
        ExpulsionBtn,
        TransferBtn,
        SpecialBtn;

    /// <summary>The six abilities with their grades, and the four concepts.</summary>
    Node[] Abilities,
        Grades,
        Concepts;

    /// <summary>What the trainee can do, the fans and the style, as they were when the profile was opened.</summary>
    public long Vocal_rate,
        Dance_rate,
        Enter_rate,
        Act_rate,
        Lyric_rate,
        Comp_rate,
        Fan_rate,
        Cool_rate,
        Cute_rate,
        Pretty_rate,
        Sexy_rate;

    static string Id => TraineeBox.ThisTraineeNumbers;
    static manage_Trainee? Roster => Scene.Find<manage_Trainee>("MANAGE(Clone)");

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, CloseWin, true);
        SetData();
        SetData_2();
        if (int.TryParse(Id, out var id))
            Wardrobe.Dress(figure, id);
        SetSpecialIdol_Btn();
        SetPdu();
    }

    public void change_lang()
    {
        SetData();
        SetText();
        ShowSpecialIdol();
        SetPdu();
    }

    /// <summary>Who it is.</summary>
    void SetData()
    {
        var id = int.TryParse(Id, out var n) ? n : 0;
        var sex = manage_Trainee.SexOf(Id);
        if (id <= 145 && Roster?.OwnTrainee_Numbers.IndexOf(Id) is >= 0 and var place)
            Store.Set("Trainee_Sex_" + place, sex);
        Gender_t.Row = sex == "m" ? "419" : "420";
        broa_icon.Sprite = sex == "m" ? "icon_183_1" : "icon_183_0";
        Age_t.Text = Store.Int("Me_Idol_age_" + Id).ToString();
        Name_t.Text = StageName.Real(Id);
        National_t.Text = MainPlayerprefs.Profile(id, ProfileText.HomeTown);
    }

    /// <summary>Reads what the trainee can do. Values out of range are put right in the store, and shown once more as they were.</summary>
    void SetData_2()
    {
        long Read(string stat)
        {
            var value = Stats.Read(Id, stat);
            Stats.Repair(Id, stat);
            return value;
        }
        (Vocal_rate, Dance_rate, Enter_rate, Act_rate, Lyric_rate, Comp_rate, Fan_rate) = (
            Read("sing"),
            Read("dance"),
            Read("variety"),
            Read("act"),
            Read("write"),
            Read("comp"),
            Read("fan")
        );
        (Cool_rate, Cute_rate, Pretty_rate, Sexy_rate) = (
            Stats.Read(Id, "cool"),
            Stats.Read(Id, "cute"),
            Stats.Read(Id, "pretty"),
            Stats.Read(Id, "sexy")
        );
        SetText();
    }

    void SetText()
    {
        foreach (
            var (i, value) in new[] { Vocal_rate, Dance_rate, Enter_rate, Act_rate, Lyric_rate, Comp_rate }.Index()
        )
        {
            Abilities[i].Text = $"{value:n0}";
            Grade.Pill(Grades[i], value);
        }
        foreach (var (i, value) in new[] { Cool_rate, Cute_rate, Pretty_rate, Sexy_rate }.Index())
            Concepts[i].Text = $"{value:n0}";
        Fan_text.Text = Joins.Tidy($"{Fan_rate:n0} {text_controll.data[156]}");
        Grade.Badge(Rank_img, Rank_plus_img, Fan_rate);
        Grade.Back(BackImg, Fan_rate, "_59_");
    }

    /// <summary>How far the trainee came in the survival show. Whom the show still needs cannot go anywhere.</summary>
    void SetPdu()
    {
        broadcasting.produ_static_int = Store.Int("produ_static_int", 1);
        var record = Store.Text("BEST_Rank_" + Id);
        broa_content.Text =
            record.Length >= 2 ? "SEASON " + Place(record)
            : Broadcast_selectTrainee.IsOnShow(Id)
                ? Joins.Tidy($"SEASON {broadcasting.produ_static_int} {text_controll.data[1917]}")
            : text_controll.data[2131];
        if (!Broadcast_selectTrainee.IsBound(Id))
            return;
        foreach (var button in new[] { ExpulsionBtn, TransferBtn, SpecialBtn })
        {
            button.CanTap = false;
            button.Refused = () => Movement.Refuse(broa_content);
        }
    }

    /// <summary>"1/3" is the third place of the first season.</summary>
    static string Place(string record) =>
        record.Split('/') is [var season, var place] && int.TryParse(place, out var n)
            ? $"{season}/{Joins.Place(n)}"
            : record + text_controll.data[462];

    public void CloseWin()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Node.Remove();
    }
}
