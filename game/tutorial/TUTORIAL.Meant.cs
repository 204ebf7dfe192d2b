namespace Lumora;

/// <summary>Finds what the player is to touch next.</summary>
public partial class TUTORIAL
{
    /// <summary>The player has called it up, and the answer is the player's.</summary>
    const string QuitQuestion = "GameQuit(Clone)";

    Step _step = Step.From(GuideStep.Welcome);

    /// <summary>How many things of the step have been tapped.</summary>
    int _done;
    readonly List<Node> _tapped = [];
    Node? _lastTouched;

    Node? _meant;
    Node? _topPanel;

    /// <summary>The panel that has to be closed before the step begins, while it is open.</summary>
    Node? _interlude;

    /// <summary>A card or a notice that no step knows of, and that has to be closed before the step can go on.</summary>
    Node? _intruder;

    /// <summary>What stood in the field that is meant when the pointer came to it.</summary>
    string _textBefore = "";

    /// <summary>What the player is to touch now; null while the step waits or its thing is not there yet.</summary>
    public Node? Meant => _step.WaitsForNext && !IsInterrupted ? Next_btn : _meant;

    /// <summary>A window with a veil of its own is open.</summary>
    public bool Window =>
        Panels.Top?.Node.Children.Any(child => child.Active && child.Proto?["opens"] == "veil") == true;

    bool IsInterrupted => _interlude != null || _intruder != null;

    /// <summary>Follows what has happened on the screen since the last look.</summary>
    void Look()
    {
        FollowInterlude();
        var top = Panels.Top?.Node;
        var questionIsOpen = top?.IsOver(Node) == true;

        CountTap();
        CountTyping();
        Mean(questionIsOpen ? null : FindMeant());
        FollowIntruder(questionIsOpen);

        // With nothing left to tap and the step not over, something was left out: from the beginning.
        if (_meant == null)
            ForgetTaps();

        PlaceEverything(top, questionIsOpen);
    }

    // ---------------------------------------------------------------- what has been tapped

    void ForgetTaps()
    {
        _done = 0;
        _tapped.Clear();
    }

    void CountTap()
    {
        if (Touch.Last is not { } touched || touched == _lastTouched)
            return;

        _lastTouched = touched;
        Count(touched);
    }

    /// <summary>A field takes letters as soon as it is there, so that nobody needs to tap it.</summary>
    void CountTyping()
    {
        if (_meant?.Get<Entry>() == null || _meant.Text == _textBefore || _tapped.Contains(_meant))
            return;

        Count(_meant);
    }

    void Count(Node touched)
    {
        var index = Array.FindIndex(_step.Things, _done, thing => Is(touched, thing));
        if (index < 0)
            return;

        _done = index + 1;
        _tapped.Add(touched);
    }

    static bool Is(Node node, string[] thing) =>
        thing.Contains(node.Name) || (node.Proto?["tap"] is { } tap && thing.Contains(tap));

    // ---------------------------------------------------------------- what is to be tapped

    Node? FindMeant()
    {
        if (_interlude != null)
            return Seek(_interlude, ["ExitBtn", "OKBtn"]) ?? Seek(_interlude, [nameof(Inventory_member.SelectIdol)]);

        if (_step.WaitsForNext)
            return null;

        if (_step.Lacks?.Invoke() == true && SeekWayBack() is { } missing)
            return missing;

        foreach (var thing in _step.Things.Skip(_done))
        {
            if ((Seek(Scene.Root, thing) ?? BringBack(thing)) is { } next)
                return next;
        }

        // A step that was left half done begins anew before it sends anybody elsewhere.
        return _done == 0 ? SeekWayBack() : null;
    }

    /// <summary>What the player has scrolled out of sight comes back once its list rests.</summary>
    Node? BringBack(string[] thing)
    {
        var page = Panels.Top?.Node ?? Scene.Root;
        var away = page.Family().FirstOrDefault(node => Is(node, thing) && MayBeTapped(node) && node.Shown);
        if (away?.Above<Scroll>() is not { Moves: false })
            return null;

        Scroll.Show(away);
        return Touch.At(away) == away ? away : null;
    }

    Node? SeekWayBack() => _step.WayBack.Select(way => Seek(Scene.Root, [way])).FirstOrDefault(way => way != null);

    /// <summary>The first one that a finger reaches and that still has to be touched.</summary>
    Node? Seek(Node node, string[] thing)
    {
        if (!node.Active || node.Alpha <= 0 || thing.Length == 0)
            return null;

        if (Is(node, thing) && MayBeTapped(node) && Touch.At(node) == node)
            return node;

        for (var i = 0; i < node.Children.Count; i++)
        {
            if (Seek(node.Children[i], thing) is { } found)
                return found;
        }

        return null;
    }

    bool MayBeTapped(Node node) => node.CanTap && !_tapped.Contains(node) && !IsHired(node);

    /// <summary>Another tap would let the idol go again.</summary>
    static bool IsHired(Node node) => node.Above<StaffCard>() is { Hired: true };

    void Mean(Node? thing)
    {
        if (thing != null && thing != _meant)
        {
            Scroll.Show(thing); // it may hang over the edge of its list
            if (thing.Get<Entry>() != null)
                _textBefore = thing.Text;
        }

        _meant = thing;
    }

    // ---------------------------------------------------------------- panels in between

    /// <summary>Skip and the pointer stay above that panel, and the step's time begins when it has been closed.</summary>
    void FollowInterlude()
    {
        _interlude = _step.After == "" ? null : Scene.Find(_step.After);
        if (_interlude == null)
            return;

        GoOnInTime();
        if (_interlude.IsOver(Node))
            ComeToFront();
    }

    public void ComeToFront()
    {
        Node.ToFront();
        TutorialArrow?.ToFront();
    }

    /// <summary>
    /// Whatever lies over the guide, or over all that the step wants tapped, is in the way: the pointer shows the button
    /// that does what the back key would do, or closes the news of a topic, which that key leaves open.
    /// </summary>
    void FollowIntruder(bool isOverGuide)
    {
        _intruder = null;
        if (Panels.Top is not { } top || top.Node.IsIn(Node) || IsPlayersQuestion(top.Node))
            return;

        var hidesStep = Window && _meant == null && _step.Things.Length > 0 && (_done == 0 || !BelongsToStep(top.Node));
        if (!(isOverGuide || hidesStep) || _interlude != null)
            return;

        if (Seek(top.Node, [top.Back?.Method.Name ?? nameof(NewTopic.ExitBtn)]) is not { } button)
            return;

        _intruder = top.Node;
        _meant = button;
        TutorialArrow!.Active = true;
        if (!TutorialArrow.IsOver(button))
            TutorialArrow.ToFront();
    }

    /// <summary>Something in it is to be tapped, now or in a moment.</summary>
    bool BelongsToStep(Node panel) => panel.Family().Any(IsWanted);

    bool IsPlayersQuestion(Node panel) => panel == _question || panel.Name == QuitQuestion;
}
