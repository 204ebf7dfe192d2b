namespace Lumora;

/// <summary>A trophy on the office's shelf, named "trophymini/" and the number of its record.</summary>
public partial class Trophy_mini : Component
{
    protected override void FirstFrame() => SetImg();

    public void SetImg() => Node.Sprite = Trophy.RecordOf(Node).Picture;
}

/// <summary>Lies over that shelf and opens the window with all trophies.</summary>
public partial class Trophy_btn : Component
{
    public void TrophyBtn()
    {
        if (Tutorial_controll.Runs)
            return;

        audio_controll.btn_1();
        Main_controll.OpenPanel("Prefab/Trophy_window");
    }
}
