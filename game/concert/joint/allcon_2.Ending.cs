namespace Lumora;

/// <summary>The encore with its parade, and the way to the result.</summary>
public partial class allcon_2
{
    const float WalkerSeconds = 2;
    const float SecondsBetweenActs = 13;
    const float ResultAfterParade = 3;

    Node result_window,
        flower;

    public void just_ending()
    {
        UncoverPurse();
        result_window.Active = true;
        manager_notifi_obj.Active = false;
    }

    public void ancore_ending()
    {
        closeing_panel();
        manager_notifi_obj.Active = false;
    }

    public void closeing_panel()
    {
        allcon_talkbox.talk_step = ChatPhase.Encore;
        ClearStage();
        screen_text.Text = "";
        flower.Active = true;
        MoveCurtain("delete/closeing_panel");

        var holdsUpHearts = Dice.Int(0, 2) == 0;
        foreach (var fan in Audience)
        {
            fan.talk_invoke();
            fan.Applaud();
            if (holdsUpHearts)
                fan.setting_heart();
            else
                fan.setting_paper();
        }

        ending_idol_repeat();
    }

    // ---------------------------------------------------------------- the parade

    public void ending_idol_repeat()
    {
        ending_idol_repeat_cancle();
        Every(WalkerSeconds, endingidol_get, first: 0);
    }

    public void ending_idol_repeat_cancle() => Cancel(endingidol_get);

    /// <summary>The last idol of an act has set out. The next act waits until the stage is nearly free.</summary>
    public void PauseParade()
    {
        ending_idol_repeat_cancle();
        After(SecondsBetweenActs, ending_idol_repeat);
    }

    public void endingidol_get()
    {
        var next = Act.All.Skip(allcon_endingidol.Appear_idol).FirstOrDefault(act => act.Idols.Count > 0);
        allcon_endingidol.Appear_idol = next?.Stage ?? Act.Stages;
        foreach (var (stage, title) in concert_ending_text.Index())
            title.Active = stage == next?.Stage;

        if (next == null)
        {
            EndParade();
            return;
        }

        var route = ParadeRoute.Of(next.Stage);
        Main_controll.Open("Prefab/allcon_endingidol", route.Legs[0].Box).At = route.Start;
    }

    void EndParade()
    {
        ending_idol_repeat_cancle();
        After(ResultAfterParade, just_ending);
        flower.Find("FX_WaterSplatter (1)")?.Remove();
        foreach (var fan in Audience)
            fan.cancle_invoke();
    }
}
