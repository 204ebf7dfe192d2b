namespace Lumora;

/// <summary>The manager has found a new topic for albums. Closing the popup pays 50 gems.</summary>
public partial class NewTopic : Component
{
    /// <summary>The topic that the next popup announces.</summary>
    public static int NewTopic_N;

    /// <summary>Two popups may be made in one moment, so each keeps its own topic.</summary>
    readonly int _topic = NewTopic_N;

    Node NewTopic_t,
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

    protected override void FirstFrame()
    {
        audio_controll.yeah();
        After(1.3f, audio_controll.door_bell);
        text_controll.CustomProcess_2();
        Panels.Enter(Node, ExitBtn, true);
        SetTopicText();
        var n = manage_controll.manager_N = Store.Int("manager_N");
        m_hair.Sprite = "Character/Manager/manager_hair_" + n;
        m_clo.Sprite = "Character/Manager/manager_clo_" + n;
        m_leg1.Sprite = m_leg2.Sprite = $"Character/Manager/manager_clo_{n}_d";
    }

    void SetTopicText()
    {
        NewTopic_t.Row = (174 + _topic).ToString();
        Store.Set("Topic_" + _topic, 1);
        var count = Store.Int("concept_count");
        Store.Set("TopicList_" + count, _topic);
        Store.Set("concept_count", count + 1);
        Store.Set("GPGS_Achieve_4", GPGS_controll.GPGS_Achieve_4 = Store.Int("GPGS_Achieve_4") + 1);
        if (GPGS_controll.GPGS_Achieve_4 is 10 or 30 or 40)
            GPGS_controll.Achieve_Topic();
    }

    public void ExitBtn()
    {
        if (Node.Removed)
            return;
        Money_controll.GiveGems(50, Node);
        audio_controll.btn_1();
        Node.Remove();
    }
}
