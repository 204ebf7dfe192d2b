namespace Lumora;

/// <summary>The two lines of the production panel that tell the album's title and topic.</summary>
public class producing_text : Component, ISpeaks
{
    const string NothingYet = "-";

    Node select_album_title_text,
        select_album_topic_text;

    /// <summary>Red dots, which show what the album still lacks.</summary>
    Node title_wanted,
        topic_wanted;

    public static string album_title_string => Album.Title;

    protected override void FirstFrame() => Start();

    public void Start()
    {
        Start_1();
        topic_wanted.Active = !topic_pick_controll.TopicSelected;
        if (topic_pick_controll.TopicSelected)
            SetTopic_t();
        else
            select_album_topic_text.Text = NothingYet;
    }

    /// <summary>Takes the title as it is stored now.</summary>
    public void Start_1()
    {
        album_title_controll.title_N = Album.HasTitle ? 1 : 0;
        change_lang();
    }

    public void change_lang()
    {
        var title = album_title_controll.title_N == 0 ? NothingYet : album_title_string;

        // A title keeps its blanks as they were typed, so nothing is tidied here.
        select_album_title_text.Text = string.Format(Texts.Get("album.line"), Album.Number, title);
        title_wanted.Active = album_title_controll.title_N == 0;
    }

    public void SetTopic_t() => select_album_topic_text.Row = NewTopic.TitleRow(Album.Topic);
}
