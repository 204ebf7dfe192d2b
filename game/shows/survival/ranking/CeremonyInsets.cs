namespace Lumora;

/// <summary>
/// The two small pictures beside the chairs during the countdown: who has just been called, and the player's trainee,
/// who waits for her name while the chairs run out.
/// </summary>
public class CeremonyInsets : Component
{
    /// <summary>With so few chairs left she can hardly bear it.</summary>
    const int FewChairs = 5;

    Node called_inset,
        called_figure,
        called_place,
        called_name;
    Node waiting_inset,
        waiting_figure,
        waiting_note,
        waiting_name;

    bool _waits;
    int _chairsLeft;

    /// <summary>Her name has not come, and there is hardly a chair left.</summary>
    public bool IsAnxious => _waits && _chairsLeft <= FewChairs;

    public void Watch(Contestant? entrant, int chairs)
    {
        if (entrant == null)
            return;

        _waits = true;
        waiting_inset.Active = true;
        waiting_inset.On = false;
        waiting_figure.Animation = "still/shy";
        waiting_name.Text = entrant.ShownName;
        Dress(waiting_figure, entrant);
        ShowChairsLeft(chairs);
    }

    public void Call(Contestant called, int place)
    {
        called_inset.Active = true;
        called_place.Text = Joins.Place(place);
        called_name.Text = called.ShownName;
        Dress(called_figure, called);
        Movement.Jump(called_inset);

        if (called.IsEntrant)
            ShowRelief(place);
        else if (_waits)
            ShowChairsLeft(place - 1);
    }

    /// <summary>The countdown is over. Only a trainee who still waits stays in the picture.</summary>
    public void KeepWaiting()
    {
        called_inset.Active = false;
        waiting_inset.Active = _waits;
    }

    /// <summary>The last chairs have gone to others.</summary>
    /// <param name="forGood">No surprise is to come.</param>
    public void PassOver(bool forGood)
    {
        _waits = false;
        ShowChairsLeft(0);
        Movement.Refuse(waiting_inset);
        audio_controll.fail();
        if (forGood)
            waiting_note.Text = Texts.Get("battles.out");
    }

    public void Close()
    {
        _waits = false;
        called_inset.Active = false;
        waiting_inset.Active = false;
    }

    static void Dress(Node figure, Contestant contestant) =>
        ShowFigure.Dress(figure, contestant, ShowFigure.StageUniform);

    void ShowChairsLeft(int chairs)
    {
        _chairsLeft = chairs;
        waiting_note.Text = string.Format(Texts.Get("battles.seats_left"), chairs);
        waiting_figure.Person.Face = chairs <= FewChairs ? "sad" : null;
    }

    void ShowRelief(int place)
    {
        _waits = false;
        waiting_inset.On = true;
        waiting_note.Text = Joins.Place(place);
        waiting_figure.Person.Face = "laugh";
        waiting_figure.Animation = "hop";
    }
}
