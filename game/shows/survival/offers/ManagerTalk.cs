namespace Lumora;

/// <summary>Backstage, after an episode: the manager talks about the entrant. Each step shows one button.</summary>
public abstract class ManagerTalk : Episode
{
    /// <summary>The buttons of the steps, the first one first.</summary>
    Node[] steps;

    Node manager,
        entrant,
        manager_talk_box,
        manager_text,
        content_text;

    protected static TextTable Rows => text_controll.data;

    static string name => Season.EnrolledName;

    /// <summary>What the talk begins with.</summary>
    protected abstract string Greeting { get; }

    protected override void FirstFrame()
    {
        Wardrobe.DressManager(manager);
        entrant.Active = Season.Entrant != null;
        ShowFigure.Dress(entrant, Season.EntrantAmong(Season.Roster));
        Tell(Greeting, button: 1);
    }

    /// <summary>Shows the words, and the button of this number; without one, none.</summary>
    protected void Tell(string words, int? button = null)
    {
        content_text.Text = Joins.Tidy(words);
        content_text.PlayState("pop");
        foreach (var (i, step) in steps.Index())
            step.Active = i + 1 == button;
    }

    /// <summary>The same after a tap.</summary>
    protected void Answer(string words, int? button = null)
    {
        audio_controll.btn_1();
        Tell(words, button);
    }

    protected static string AboutEntrant(int row) => name + Rows[row];

    /// <summary>A row in the manager's bubble; null takes the bubble away.</summary>
    protected void Remark(int? row)
    {
        manager_talk_box.Active = row != null;
        if (row != null)
            manager_text.Text = Rows[row.Value];
    }

    /// <summary>How the entrant takes it: a movement, and a face for both of them.</summary>
    protected void React(string move, string face)
    {
        entrant.Animation = move;
        entrant.Person.Face = face;
        manager.Person.Face = face;
    }
}
