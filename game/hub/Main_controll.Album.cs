namespace Lumora;

/// <summary>The album button: a minute of production, then the finished album, then the sale.</summary>
public partial class Main_controll
{
    /// <summary>Seconds until the album is ready.</summary>
    public static int Producing_Sec;

    /// <summary>The picture on the button, and what sways with it while the album is made or sold.</summary>
    Node? ProducingBtn,
        ProducingTime_t,
        producing,
        producing_CD;

    public void SetProducingNow()
    {
        var state = Producing_controll.ProducingNow = Store.Int("ProducingNow");
        if (state == 0)
        {
            Store.Set("Producing_Sec", 0);
            Cancel(Minus_Second);
        }
        ShowAlbum(state);
        if (state == 1)
            Minus_Second();
    }

    void ShowAlbum(int state)
    {
        SetButton(ProducingBtn, state is 0 or 2);
        if (producing != null)
        {
            producing.Sprite = state switch
            {
                1 => "ui/album_making",
                3 => "_7",
                _ => "ui/main_album",
            };
            producing.Animation = state == 2 ? "Animation/producing" : null;
        }
        if (producing_CD != null)
            producing_CD.Animation = state is 1 or 3 ? "Animation/Image 6" : null;
        if (ProducingTime_t != null && state != 1)
            ProducingTime_t.Row = state switch
            {
                2 => "484",
                3 => "464",
                _ => "4",
            };
    }

    /// <summary>A second of the production. More than a minute cannot be left.</summary>
    void Minus_Second()
    {
        Producing_Sec = Math.Min(60, Store.Int("Producing_Sec")) - 1;
        if (Producing_Sec > 0)
        {
            Store.Set("Producing_Sec", Producing_Sec);
            Invoke_Minus_Second();
            if (ProducingTime_t != null)
                ProducingTime_t.Text = $"00:{Producing_Sec:00}";
            return;
        }
        Store.Set("Producing_Sec", Producing_Sec = 0);
        Store.Set("ProducingNow", 2);
        SetProducingNow();
    }

    void Invoke_Minus_Second() => After(1, Minus_Second);

    public void open_Producing2()
    {
        Press();
        var guided = Tutorial_controll.Runs;
        if (guided && !Tutorial_controll.AtStep(50) && !Tutorial_controll.AtStep(73))
            return;
        var wanted = Tutorial_controll.AtStep(50) ? 0 : 2;
        if (guided)
        {
            NextStep();
            Point(787, 553);
        }
        var state = Producing_controll.ProducingNow = Store.Int("ProducingNow");
        if (state == 2 && (!guided || wanted == 2))
            open_producing_done();
        if (state != 0 || guided && wanted != 0)
            return;
        open_Producing();
        Store.Set("concetp_string", "");
        Store.Set("topic_select_N", 0);
        Store.Set("title_N", 0);
    }
}
