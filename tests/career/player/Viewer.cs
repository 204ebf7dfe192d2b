namespace Lumora.Career;

/// <summary>Watches an episode of the survival show: collects its hearts, makes its choices, hears the manager out.</summary>
sealed class Viewer(Hands hands)
{
    /// <summary>The buttons that lead on, the preferred ones first. The manager's offers are declined.</summary>
    static readonly string[] s_onward =
    [
        "btn_no",
        "Btn_Exit",
        "Btn_end",
        "btn_vocal",
        "Btn_Done",
        "next_1",
        "next_1_5",
        "next_2",
        "btn_opening_2",
        "btn_opening_3",
        "_Exit",
    ];

    static readonly string[] s_styles = ["btn_cool", "btn_cute", "btn_pretty", "btn_sexy"];
    int _styleChoices;

    public void Watch(Node episode)
    {
        Hands.Snatch("btn_love", "btn_click");
        if (ChooseStyle(episode))
            return;

        var onward = s_onward.SelectMany(method => Hands.Buttons(episode, method));
        var teamMates = episode.Family().Where(node => node is { Name: "Btn_select", Shown: true, CanTap: true });
        if (!hands.TryTap(onward.Concat(teamMates)))
            hands.Wait(Hands.Glance);
    }

    /// <summary>A style whose team is full is refused, so the next one is tried then.</summary>
    bool ChooseStyle(Node episode)
    {
        if (!hands.TryTap(Hands.Buttons(episode, s_styles[_styleChoices % s_styles.Length])))
            return false;

        _styleChoices++;
        return true;
    }
}
