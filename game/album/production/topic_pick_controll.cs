namespace Lumora;

/// <summary>The topics that the player has found, in that order, to pick one for the album.</summary>
public partial class topic_pick_controll : Component, ISpeaks, IEndsWithGroup
{
    const int FoundRow = 215;

    /// <summary>The album that is being planned has a topic.</summary>
    public static bool TopicSelected;

    Node discovery_text;
    Node[] topic_button,
        topic_picture,
        topic_text;

    /// <summary>The place of the button that was tapped last.</summary>
    int Btn_N;

    public static int concept_count => Topics.Offered;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, btn_exit, holds: true);
        change_lang();
    }

    public void change_lang()
    {
        discovery_text.Text = $"{text_controll.data[FoundRow]} : {concept_count}/{topic_button.Length}";
        foreach (var (place, button) in topic_button.Take(concept_count).Index())
        {
            if (Topics.At(place) is not { } topic)
                continue;

            button.On = true;
            button.Find("tick")!.Active = TopicSelected && topic == Album.Topic;
            topic_picture[place].Sprite = NewTopic.PictureOf(topic);
            topic_text[place].Row = NewTopic.TitleRow(topic);
        }
    }

    /// <summary>The tutorial's album is about the first topic.</summary>
    bool IsOffered => Btn_N < concept_count && (!Tutorial_controll.Runs || Btn_N == 0);

    void Choose(int place)
    {
        Btn_N = place;
        if (IsOffered)
        {
            Album.Topic = Topics.At(place) ?? default;
            TopicSelected = true;
        }

        playerpref_controll();
    }

    /// <summary>Answers a tap: the panel shows the album's topic, and a good choice closes the list.</summary>
    public void playerpref_controll()
    {
        audio_controll.btn_1();
        if (Scene.Get<producing_text>() is { } texts)
        {
            texts.Start();
            texts.SetTopic_t();
        }

        if (!IsOffered)
        {
            Movement.Refuse(topic_button[Btn_N]);
            return;
        }

        AlbumGuide.TopicChosen();
        Node.Remove();
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Node.Remove();
    }
}
