namespace Lumora;

/// <summary>All about one trainee: <see cref="TraineeBox.ThisTrainee"/>.</summary>
public partial class Trainee_window : Component, ISpeaks, IEndsWithGroup
{
    const string FansRow = "156";
    const string PlaceRow = "462";
    const string OnAirRow = "1917";
    const string NoRecordRow = "2131";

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

    Node Name_t;
    Node National_t;
    Node Age_t;
    Node Gender_t;
    Node Fan_text;
    Node figure;
    Node Rank_img;
    Node Rank_plus_img;
    Node BackImg;
    Node broa_content;
    Node broa_icon;
    Node ExpulsionBtn;
    Node TransferBtn;
    Node SpecialBtn;

    /// <summary>The six abilities with their grades, and the four concepts.</summary>
    Node[] Abilities;
    Node[] Grades;
    Node[] Concepts;

    /// <summary>A profile that no box has opened shows the first of the cast.</summary>
    static Character Trainee => TraineeBox.ThisTrainee ?? new Character(0);

    static manage_Trainee? Page => Scene.Find<manage_Trainee>("MANAGE(Clone)");

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, CloseWin, holds: true);
        Page?.SetTraineesSex();

        SetData();
        SetData_2();
        Wardrobe.Dress(figure, Trainee);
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

    public void CloseWin()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Node.Remove();
    }

    /// <summary>Who it is.</summary>
    void SetData()
    {
        var isMan = Trainee.Sex == "m";
        Gender_t.Row = Joins.SexRow(isMan);
        broa_icon.Sprite = isMan ? "icon_183_1" : "icon_183_0";
        Age_t.Text = Trainee.Age.ToString();
        Name_t.Text = Trainee.RealName;
        National_t.Text = MainPlayerprefs.Profile(Trainee.Id, ProfileText.HomeTown);
    }

    // ---------------------------------------------------------------- abilities, style and fans

    /// <summary>Values out of range are put right in the store, and shown once more as they were.</summary>
    void SetData_2()
    {
        ReadStats();
        foreach (var stat in Stat.Abilities.Append(Stat.Fan))
            Trainee.Repair(stat);

        SetText();
    }

    void ReadStats()
    {
        Vocal_rate = Trainee[Stat.Sing];
        Dance_rate = Trainee[Stat.Dance];
        Enter_rate = Trainee[Stat.Variety];
        Act_rate = Trainee[Stat.Act];
        Lyric_rate = Trainee[Stat.Write];
        Comp_rate = Trainee[Stat.Comp];
        Fan_rate = Trainee.RoundedFans;
        Cool_rate = Trainee.Style(Stat.Cool);
        Cute_rate = Trainee.Style(Stat.Cute);
        Pretty_rate = Trainee.Style(Stat.Pretty);
        Sexy_rate = Trainee.Style(Stat.Sexy);
    }

    void SetText()
    {
        long[] abilities = [Vocal_rate, Dance_rate, Enter_rate, Act_rate, Lyric_rate, Comp_rate];
        foreach (var (i, value) in abilities.Index())
        {
            Abilities[i].Text = $"{value:n0}";
            Grade.Pill(Grades[i], value);
        }

        long[] concepts = [Cool_rate, Cute_rate, Pretty_rate, Sexy_rate];
        foreach (var (i, value) in concepts.Index())
            Concepts[i].Text = $"{value:n0}";

        Fan_text.Text = Joins.Tidy($"{Fan_rate:n0} {Texts.Get(FansRow)}");
        SetRankImg();
        SetRankBackImg();
    }

    void SetRankImg() => Grade.Badge(Rank_img, Rank_plus_img, Fan_rate);

    void SetRankBackImg() => Grade.Back(BackImg, Fan_rate, Grade.Portrait);

    // ---------------------------------------------------------------- the survival show

    /// <summary>How far the trainee came in it. Whom the show still needs cannot go anywhere.</summary>
    void SetPdu()
    {
        broa_content.Text = RecordText();
        if (!Broadcast_selectTrainee.IsBound(Trainee))
            return;

        foreach (var button in new[] { ExpulsionBtn, TransferBtn, SpecialBtn })
            button.CanTap = false;
    }

    static string RecordText()
    {
        if (Trainee.BestRank.Length > 1)
            return "SEASON " + SeasonAndPlace(Trainee.BestRank);

        if (Broadcast_selectTrainee.IsOnShow(Trainee))
            return Joins.Tidy($"SEASON {broadcasting.produ_static_int} {Texts.Get(OnAirRow)}");

        return Texts.Get(NoRecordRow);
    }

    /// <summary>"1/3" is the third place of the first season.</summary>
    static string SeasonAndPlace(string record)
    {
        var parts = record.Split('/');
        if (parts.Length == 2 && int.TryParse(parts[1], out var place))
            return $"{parts[0]}/{Joins.Place(place)}";

        return record + Texts.Get(PlaceRow);
    }
}
