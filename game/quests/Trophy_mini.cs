namespace Lumora;

/// <summary>A trophy on the office's shelf, named "trophymini/" and the number of its record.</summary>
public partial class Trophy_mini : Component
{
    protected override void FirstFrame() => SetImg();

    public void SetImg()
    {
        var record = Store.Text("TrophyInfo" + Node.Name.Split('/')[^1]);
        Node.Sprite = record.Split('/') switch
        {
            ["0", _, "1", ..] => "AhyukDae/4",
            ["0", _, "2", ..] => "AhyukDae/4_1",
            ["0", _, "3", ..] => "AhyukDae/4_2",
            ["1", _, var award, ..] => "Light_Stick/" + award,
            _ => null,
        };
    }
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
