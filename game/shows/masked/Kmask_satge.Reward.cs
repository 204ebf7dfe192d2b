namespace Lumora;

/// <summary>What a masked-singer show costs and brings, and the crown of its hundredth episode.</summary>
public partial class Kmask_satge
{
    const int LeastEmeralds = 3;
    const int MostEmeralds = 10;
    const int NotesForAnEmerald = 5;
    const int CrowningEpisode = 100;
    const string CrownPicture = "Character/Idols/Sp_Hair/Sh_s_4_b";

    Node reward_window,
        reward,
        collected_t,
        revealed_t,
        crown_window;

    /// <summary>Who was behind the masks, and who has won the crown.</summary>
    Node[] revealed = [],
        crowned = [];

    int Emeralds => Math.Min(MostEmeralds, LeastEmeralds + _notes / NotesForAnEmerald);

    /// <summary>Only now is anything paid: a game that is closed before has lost nothing.</summary>
    void EndStage()
    {
        Programme.Masked.CountVisit();
        Programme.MaskedShowIsOver = true;
        CITY_controll.Give(Material.Apples, -Programme.Masked.Price);
        Money_controll.EmeraldsDue = Emeralds;
        broadcasting.Close();

        audio_controll.notifi();
        reward.Text = $"+{Emeralds}";
        collected_t.Text = $"{_notes}";
        reward_window.Active = true;
        LineUp.Show(revealed, [.. Idols]);
        revealed_t.Text = string.Join(" · ", Idols.Select(idol => idol.Name));
        Panels.Enter(reward_window, btn_get);
    }

    public void btn_get()
    {
        if (!reward_window.Active)
            return;

        audio_controll.coin();
        reward_window.Active = false;
        Money_controll.GiveEmeraldsDue();
        if (Programme.MaskedEpisode >= CrowningEpisode)
        {
            Crown();
            return;
        }

        Programme.MaskedEpisode++;
        Leave();
    }

    void Crown()
    {
        Programme.MaskedEpisode = 1;
        foreach (var (place, one) in singer.Index())
        {
            one.Who?.MaskCrowns += 1;
            Programme.CrownMaskedSinger(place, one.Who);
        }

        audio_controll.fanfare();
        crown_window.Active = true;
        LineUp.Show(crowned, [.. Idols]);
        foreach (var figure in crowned)
            figure.Find("SpHair")!.Sprite = CrownPicture;

        Panels.Enter(crown_window, btn_crowned);
    }

    public void btn_crowned()
    {
        audio_controll.btn_1();
        Leave();
    }

    void Leave()
    {
        audio_controll.main_song();
        Node.Remove();
        Places.ShowAgain();
        NewTopic.Find(Topic.Moonlight);
    }
}
