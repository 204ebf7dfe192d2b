namespace Lumora;

/// <summary>
/// A meeting with one of the six of downtown: one more line of the profile, and with the last a question.
/// </summary>
public class TalentCard : Component
{
    const string Unknown = "???";
    const string QuestionRow = "1598";

    /// <summary>Their rows among the downtown's texts.</summary>
    const int FirstLine = 7;
    const int Lines = 3;

    static readonly Func<Character, string>[] s_facts =
    [
        who => who.RealName,
        who => MainPlayerprefs.Profile(who.Id, ProfileText.HomeTown),
        who => MainPlayerprefs.Profile(who.Id, ProfileText.Hobby),
        who => MainPlayerprefs.Profile(who.Id, ProfileText.Speciality),
        who => Joins.Say("birthday", who.Birthday.Month, who.Birthday.Day),
        Joins.Profile,
    ];

    Node figure,
        line_t,
        hearts,
        btn_ok,
        answers;

    Node[] fact = [];

    Downtown_controll _downtown;
    Character _who;
    Action _closed;

    /// <param name="closed">Runs when they part without a casting.</param>
    public static void Meet(Downtown_controll downtown, Character who, Action closed)
    {
        var card = Templates.Place("Prefab/CITY/talent", downtown.Node).Get<TalentCard>()!;
        card._downtown = downtown;
        card._who = who;
        card._closed = closed;
        card.LearnMore();
        card.Show();
    }

    protected override void FirstFrame() => Panels.Enter(Node, btn_no);

    IEnumerable<int> Untold => Enumerable.Range(0, Character.CityFacts).Where(number => !_who.HasTold(number));

    void LearnMore()
    {
        _who.CityHearts++;
        foreach (var next in Untold.Take(1))
        {
            _who.Tell(next);
            fact[next].On = true;
        }
    }

    void Show()
    {
        Wardrobe.Undress(figure, _who);
        hearts.Text = $"{_who.CityHearts:n0}";
        foreach (var (number, row) in fact.Index())
            row.Text = _who.HasTold(number) ? s_facts[number](_who) : Unknown;

        var asksToJoin = !Untold.Any();
        line_t.Row = asksToJoin ? QuestionRow : $"lang_DownTown {FirstLine + Dice.Int(0, Lines)}";
        answers.Active = asksToJoin;
        btn_ok.Active = !asksToJoin;
    }

    public void btn_yes()
    {
        if (Node.Removed)
            return;

        if (!Roster.HasRoomFor(1))
        {
            btn_no();
            notification_controll.Show(Notice.RosterFull);
            return;
        }

        audio_controll.btn_1();
        Node.Remove();
        _downtown.Cast(_who);
    }

    public void btn_no()
    {
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        Node.Remove();
        _closed();
    }
}
