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

    public void Watch(Contestant? entrant, int chairs)
    {
        if (entrant == null)
            return;

        _waits = true;
        waiting_inset.Active = true;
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

    public void Close()
    {
        called_inset.Active = false;
        waiting_inset.Active = false;
    }

    static void Dress(Node figure, Contestant contestant) =>
        ShowFigure.Dress(figure, contestant, ShowFigure.UniformOf(Season.IsForBoys));

    void ShowChairsLeft(int chairs)
    {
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
