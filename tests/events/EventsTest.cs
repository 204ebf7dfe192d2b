namespace Lumora.Tests;

/// <summary>The main screen of a rich agency, on which stories can be told by their number.</summary>
public abstract class EventsTest : HubTest
{
    protected const int Gems = 5_000;
    protected const long Money = 2_000_000_000;

    protected static readonly Character Milo = new(31);

    protected static Event_controller Triggers => Scene.Get<Event_controller>()!;

    protected static Event? Popup => Scene.Get<Event>();

    /// <summary>The story whose popup is open, or null.</summary>
    protected static int? Told => Event.IsOpen ? Event.Event_N : null;

    protected void EnterRich()
    {
        Enter();
        Wait(.2);
        MakeRich();
    }

    protected static void MakeRich()
    {
        Money_controll.alone = Gems;
        Money_controll.living = Money;
        Group.Current.Name = "Nova";
        Milo.ChosenName = "Milo";
    }

    protected Event Tell(int number)
    {
        var story = Stories.All[number];
        Event.Event_N = number;
        Event.YesOrNot = (int)story.Answers;
        Event.EventType = (int)story.Layout;
        Event.EventIdol_Number = Milo.Id;
        Scene.Run(Event_controller.InstantEvent);
        return Popup!;
    }

    protected static void Draws(params double[] numbers) => Dice.Script(nameof(Event_controller), numbers);
}
