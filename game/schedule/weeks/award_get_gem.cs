namespace Lumora;

/// <summary>The emeralds that come with a prize of the awards.</summary>
public class award_get_gem : Component
{
    sealed record Purse(int Shown, int Given);

    const float Seconds = 7;

    /// <summary>By the prize's number: the four small ones, the second prize, the grand prize.</summary>
    static readonly Purse[] s_purses =
    [
        new(Shown: 1, Given: 3),
        new(Shown: 1, Given: 3),
        new(Shown: 1, Given: 3),
        new(Shown: 1, Given: 3),
        new(Shown: 3, Given: 5),
        new(Shown: 5, Given: 10),
    ];

    Node gem_Text;
    int _owed;

    protected override void FirstFrame()
    {
        if (s_purses.ElementAtOrDefault(talk_box_talk_controll.Prize_N) is { } purse)
        {
            gem_Text.Text = $"+{purse.Shown:n0}";
            _owed = purse.Given;
        }

        After(Seconds, Node.Remove);
    }

    /// <summary>They are given as the picture goes, also when it goes early.</summary>
    protected override void Removed() => get_gam_ani();

    public void get_gam_ani()
    {
        if (_owed > 0)
            Money_controll.GiveEmeralds(_owed);

        _owed = 0;
    }
}
