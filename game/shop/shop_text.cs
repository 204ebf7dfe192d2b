namespace Lumora;

/// <summary>Those words of the shop that are put together; all others are rows in its template.</summary>
public partial class shop_text : Component, ISpeaks
{
    const string UpgradeRow = "58";
    const string UnlockRow = "480";
    const string HairDrawRow = "59";
    const string ClothesDrawRow = "60";
    const string CompanyRow = "76";

    /// <summary>The studios' buttons begin at this place of <see cref="upgrade_text"/>.</summary>
    const int FirstStudioCaption = 14;

    const string BeforeDrinkHPRow = "80";
    const string AfterDrinkHPRow = "81";

    /// <summary>The row with each studio's name, in the order in which a locked one lists them.</summary>
    static readonly OrderedDictionary<Studio, string> s_names = new()
    {
        [Studio.Vocal] = "92",
        [Studio.Lobby] = "478",
        [Studio.Dance] = "93",
        [Studio.Variety] = "94",
        [Studio.Acting] = "95",
        [Studio.Lyrics] = "96",
        [Studio.Composing] = "97",
    };

    public Node[] upgrade_text = [];

    Node beverage_text;
    Node? hair_gatcha_text;
    Node? clo_gatcha_text;

    /// <summary>Who shows what the draws may bring, on the left and on the right, as women and as men.</summary>
    Node[] models_w,
        models_m,
        partners_w,
        partners_m;

    /// <summary>Over each locked studio: a heading, and what opens it.</summary>
    Node comlv_1,
        comlv_2,
        comlv_3,
        comlv_4;
    Node[] rp_ent = [],
        rp_act = [],
        rp_lyr = [],
        rp_com = [];

    /// <summary>For whom the draws are: "W", "M" or "WM".</summary>
    public string GenderT = "";

    protected override void FirstFrame() => change_lang();

    public void change_lang()
    {
        GenderT = Group.Current.Gender switch
        {
            "f" => "W",
            "m" => "M",
            "x" => "WM",
            _ => GenderT,
        };
        NameDraw(hair_gatcha_text, HairDrawRow);
        NameDraw(clo_gatcha_text, ClothesDrawRow);
        ShowModels();
        beverage_text.Text = $"{Texts.Get(BeforeDrinkHPRow)}{Drink.HP}{Texts.Get(AfterDrinkHPRow)}";
        RealProperty_Up_Btn();
    }

    /// <summary>A mixed group sees one of each.</summary>
    void ShowModels()
    {
        ShowOneOf(models_w, models_m, isMale: GenderT == "M");
        ShowOneOf(partners_w, partners_m, isMale: GenderT.EndsWith('M'));
    }

    static void ShowOneOf(Node[] women, Node[] men, bool isMale)
    {
        foreach (var model in women)
            model.Active = !isMale;

        foreach (var model in men)
            model.Active = isMale;
    }

    void NameDraw(Node? label, string row)
    {
        var name = Texts.Get(row);
        label?.Text = $"{name} ({GenderT})";
    }

    /// <summary>The words of the studios' page, which change with their levels.</summary>
    public void RealProperty_Up_Btn()
    {
        foreach (var (place, studio) in shop_controll.StudiosOnPage.Index())
        {
            var isFull = studio.IsOpen && studio.IsFull;
            var caption = upgrade_text[FirstStudioCaption + place];
            if (isFull)
                caption.Text = "FULL";
            else
                caption.Row = UpgradeRow;
        }

        Explain(Studio.Variety, comlv_1, rp_ent);
        Explain(Studio.Acting, comlv_2, rp_act);
        Explain(Studio.Lyrics, comlv_3, rp_lyr);
        Explain(Studio.Composing, comlv_4, rp_com);
    }

    static void Explain(Studio locked, Node heading, Node[] needs)
    {
        var name = Texts.Get(s_names[locked]);
        var unlock = Texts.Get(UnlockRow);
        heading.Text = Language.Chosen.CountsByTenThousands ? $"{name} {unlock}" : $"{unlock} {name}";

        WriteNeed(needs[0], CompanyRow, Ladder.CompanyLevelFor(locked.FromStage), Company.Level);
        foreach (var (line, (studio, row)) in needs.Skip(1).Zip(s_names))
            WriteNeed(line, row, Ladder.LevelFor(studio, locked.FromStage), studio.Level);
    }

    /// <summary>What has been reached is ticked.</summary>
    static void WriteNeed(Node line, string row, int needed, int reached)
    {
        line.Text = $"{Texts.Get(row)} LV.{needed}";
        line.On = reached >= needed;
    }
}
