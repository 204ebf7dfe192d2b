namespace Lumora;

/// <summary>The manager has found a new topic for albums. Closing the popup pays gems.</summary>
public partial class NewTopic : Component
{
    const int RewardGems = 50;
    const int FirstTitleRow = 174;
    const float DoorBellDelay = 1.3f;

    /// <summary>With so many topics an achievement is reported.</summary>
    static readonly int[] s_milestones = [10, 30, 40];

    /// <summary>The <see cref="Topic"/> that the next popup announces.</summary>
    public static int NewTopic_N;

    /// <summary>Two popups may be made in one moment, so each keeps its own topic.</summary>
    readonly Topic _topic = (Topic)NewTopic_N;

    Node NewTopic_t,
        emblem,
        m_hair,
        m_clo,
        m_leg1,
        m_leg2;

    /// <summary>Announces a topic, unless it has been found before.</summary>
    public static void Find(Topic topic)
    {
        if (Topics.IsFound(topic))
            return;

        Topics.MarkFound(topic);
        NewTopic_N = (int)topic;
        date_controll.InstantNewTopic();
    }

    /// <summary>The row of the texts that names a topic.</summary>
    public static string TitleRow(Topic topic) => $"{FirstTitleRow + (int)topic}";

    public static string PictureOf(Topic topic) => $"Album/topics/{topic}";

    protected override void FirstFrame()
    {
        logo_controll.WhenEntered(Cheer);
        text_controll.CustomProcess_2();
        Panels.Enter(Node, ExitBtn, holds: true);
        SetTopicText();
        Wardrobe.DressManager(m_hair, m_clo, m_leg1, m_leg2);
    }

    void Cheer()
    {
        audio_controll.yeah();
        After(DoorBellDelay, audio_controll.door_bell);
    }

    void SetTopicText()
    {
        NewTopic_t.Row = TitleRow(_topic);
        emblem.Sprite = PictureOf(_topic);
        Topics.Add(_topic);

        GPGS_controll.GPGS_Achieve_4++;
        if (s_milestones.Contains(GPGS_controll.GPGS_Achieve_4))
            GPGS_controll.Achieve_Topic();
    }

    public void ExitBtn()
    {
        if (Node.Removed)
            return;

        Money_controll.GiveGems(RewardGems, Node);
        audio_controll.btn_1();
        Node.Remove();
    }
}
