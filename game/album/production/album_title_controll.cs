namespace Lumora;

/// <summary>The player gives the album its title.</summary>
public partial class album_title_controll : Component, IEndsWithGroup
{
    const int UntitledRow = 221;

    /// <summary>1 while the production panel shows a title.</summary>
    public static int title_N;

    Node title_text;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, btn_exit, holds: true);
        title_text.Get<Entry>()!.Focus();
    }

    public void btn_okey()
    {
        audio_controll.btn_1();

        // The history keeps the title in one of its lines.
        var title = string.Concat(title_text.Text.Where(letter => !char.IsControl(letter)));
        if (title == "")
            title_check_set(text_controll.data[UntitledRow]);
        else if (!Names.Refuses(title))
            title_check_set(title);
    }

    void title_check_set(string title)
    {
        Album.Title = title;
        Album.HasTitle = true;
        Scene.Get<producing_text>()?.Start_1();
        AlbumGuide.TitleAccepted();
        Node.Remove();
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        Album.HasTitle = false;
        Node.Remove();
    }
}
