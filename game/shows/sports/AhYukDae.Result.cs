namespace Lumora;

/// <summary>How the sports day ends: a place, perhaps a medal for the office's shelf, and experience.</summary>
public partial class AhYukDae
{
    const int Medals = 3;
    const int GoldRow = 587;
    const float CheerSeconds = 1.5f;

    /// <summary>By the place.</summary>
    static readonly int[] s_experience = [10, 6, 4, 2];

    Node RewardPanel,
        winner,
        medal_img,
        medal_t,
        place_t,
        exp_t,
        confetti;

    /// <summary>With equal points the player's idol is ahead.</summary>
    int Place => PlaceOf(Own);

    int PlaceOf(Athlete athlete) =>
        1
        + lane.Count(other =>
            other.Points > athlete.Points || other.Points == athlete.Points && IsBefore(other, athlete)
        );

    bool IsBefore(Athlete one, Athlete other) => Array.IndexOf(lane, one) > Array.IndexOf(lane, other);

    void RunHome()
    {
        foreach (var athlete in lane)
            athlete.RunHome(PlaceOf(athlete));

        ShowFeelings();
    }

    void Finish()
    {
        audio_controll.yeah();
        call_t.Active = false;
        ShowFeelings();
        After(CheerSeconds, Reward);
    }

    void ShowFeelings()
    {
        foreach (var athlete in lane)
            athlete.React(PlaceOf(athlete) <= Medals);
    }

    void Reward()
    {
        IsUnderWay = false;
        var experience = s_experience[Place - 1];
        SetIdolsMedal();
        ShowResult(experience);
        Company_controll.Earn(experience);
        Tutorial_controll.Advance();
    }

    public void SetIdolsMedal()
    {
        if (Place > Medals)
            return;

        TrophyRecord.AddMedal(_sport.Number, Place, _idol);
        office_controll.Building?.SetTrophy();
    }

    void ShowResult(int experience)
    {
        var hasMedal = Place <= Medals;
        RewardPanel.Active = true;
        Panels.Enter(RewardPanel, RewardPanelExitBtn, name: "Ahyukdae_RESULT");

        Wardrobe.Dress(winner, _idol);
        winner.Animation = hasMedal ? "cheer" : "bow";
        place_t.Text = Joins.Place(Place);
        exp_t.Text = $"+{experience:n0}";
        confetti.Active = hasMedal;
        medal_img.Active = hasMedal;
        medal_t.Row = hasMedal ? $"{GoldRow + Place - 1}" : "games.next_time";
        if (!hasMedal)
        {
            audio_controll.fail();
            return;
        }

        medal_img.Sprite = new TrophyRecord(TrophyRecord.Count - 1).Picture;
        audio_controll.fanfare();
    }

    public void RewardPanelExitBtn()
    {
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        Node.Remove();
        Tutorial_controll.Advance();
    }

    /// <summary>Also when the tutorial is left in the middle of it.</summary>
    protected override void Removed()
    {
        audio_controll.main_song();
        Places.ShowAgain();
    }
}
