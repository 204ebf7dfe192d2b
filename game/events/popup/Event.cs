namespace Lumora;

/// <summary>
/// The popup that tells one of the <see cref="Stories"/>. It wants an answer: the back key does nothing.
/// </summary>
public partial class Event : Component
{
    const string OwnName = "EVENT(Clone)";
    const string TitleRow = "8";
    const int GiftGems = 5;

    /// <summary>The idol it is about.</summary>
    public static int EventIdol_Number;

    /// <summary>Which story it tells.</summary>
    public static int Event_N;

    /// <summary>Its <see cref="StoryAnswers"/>.</summary>
    public static int YesOrNot;

    /// <summary>Its <see cref="StoryLayout"/>.</summary>
    public static int EventType;

    /// <summary>The kind of social account it began on, 0 to 3.</summary>
    public static int SNS_i;

    /// <summary>The name of that account's network.</summary>
    public static string SNSname = "";

    /// <summary>The letter of the group's fans, by which some stories are priced.</summary>
    public static string? EventGroupRank;

    public int Price_alone;
    public long Price_living;
    public int Get_Alone;

    // Others go on writing the shared fields, so the popup keeps what it was made for.
    readonly StoryLayout _layout = (StoryLayout)EventType;
    readonly int _answers = YesOrNot;
    readonly int _account = SNS_i;
    readonly string _network = SNSname;

    /// <summary>Null for a number that is no story.</summary>
    Story? _story = Stories.All.ElementAtOrDefault(Event_N);

    Node event_text,
        Content_t,
        Content_t_3,
        Price_t,
        Price_icon,
        YesBtnText,
        Cancel_t;
    Node[] Btn_obj = [],
        EventType_obj = [];

    /// <summary>The bubbles; some speakers have one in several layouts.</summary>
    Node[] Idol_talk_t = [],
        Group_talk_t = [],
        Manager_talk_t = [];

    public static bool IsOpen => Scene.Find(OwnName) != null;

    public Character Idol { get; } = new(EventIdol_Number);

    Node Content => _layout == StoryLayout.Everybody ? Content_t_3 : Content_t;

    protected override void FirstFrame()
    {
        logo_controll.WhenEntered(audio_controll.woop);
        text_controll.CustomProcess_2();
        Panels.Enter(Node, back: null, holds: true);

        event_text.Row = TitleRow;
        foreach (var (row, buttons) in Btn_obj.Index())
            buttons.Active = row == _answers;

        manager_setting();
        SetRank();
        SetData();
    }

    /// <summary>Here the fans of all members count together.</summary>
    public static void SetRank()
    {
        var letter = Grade.Letter(Group.Current.TotalFans, Grade.P);
        if (letter >= 0)
            EventGroupRank = Grade.Letters[letter];
    }

    void SetData()
    {
        EventType_obj.ElementAtOrDefault((int)_layout)?.Active = true;
        Content_t.Active = Content == Content_t;
        Content_t_3.Active = Content == Content_t_3;
        Cancel_t.Text = "No";

        SetIdolImg();
        if (_layout == StoryLayout.Everybody)
            SetGroupIdols();

        if (_story == null)
            return;

        if (_story.Variant != null && Dice.Int(0, 2) == 1)
            _story = _story.Variant(_story);

        var isPortuguese = Language.Chosen == Language.Portuguese;
        Content.Text = Words(isPortuguese ? _story.Portuguese ?? _story.Text : _story.Text);
        if (_story.Says != null)
            Say(_story.Says);

        Stage(_story.Setting);
        ShowPrice(_story.Price);
    }

    string Words(string pattern) =>
        Joins.Fill(
            pattern,
            Idol.Name,
            Group.Current.Name,
            Group.Current.FanClub,
            Album.ReleasedTitle,
            _network,
            Stories.Twins[0].Name,
            Stories.Twins[1].Name
        );

    void Say(Line line)
    {
        var labels = line.Who switch
        {
            Talker.Idol => Idol_talk_t,
            Talker.Group => Group_talk_t,
            _ => Manager_talk_t,
        };
        foreach (var label in labels)
        {
            label.Text = Words(line.Words);
            label.Parent!.Active = true;
        }
    }

    // ---------------------------------------------------------------- the price

    void ShowPrice(StoryPrice? price)
    {
        Price_icon.Sprite = price?.Currency == Currency.Money ? "icon_14" : "icon_12";
        if (price == null)
        {
            Get_Alone = GiftGems;
            return;
        }

        YesBtnText.Row = $"{price.YesRow}";
        if (price.NoRow != null)
            Cancel_t.Row = $"{price.NoRow}";

        if (price.Currency == Currency.Gems)
        {
            Price_alone = (int)price.Amounts[0];
            Price_t.Text = $"{Price_alone:n0}";
            return;
        }

        Price_living = ForRank(price.Amounts);
        money_text();
    }

    static long ForRank(IReadOnlyList<long> amounts) =>
        amounts.ElementAtOrDefault(Array.IndexOf(Grade.Letters, EventGroupRank));

    public void money_text()
    {
        Price_t.Text = MoneyWords.Price(Price_living);
        if (MoneyWords.ByTenThousands)
            audio_controll.yeah();
    }
}
