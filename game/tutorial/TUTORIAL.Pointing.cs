namespace Lumora;

/// <summary>
/// Finds what the player is to touch next: the light and the pointer fly there, and the guide keeps out of the way.
/// </summary>
public partial class TUTORIAL
{
    /// <summary>How fast the light and the guide close in on their places, in shares of the way a second.</summary>
    const float Pace = 12;

    /// <summary>An idol on the main screen.</summary>
    const string Somebody = nameof(Me_Idol_controll.Me_button);

    /// <summary>What takes taps and is higher than this is a page or a card, not a button.</summary>
    const float HighestButton = 450;

    /// <summary>A dialog's title stands so far above its panel.</summary>
    const float DialogTitleReach = 84;
    const float DeadButtonAlpha = .25f;

    /// <summary>The player has called them up, and the answer is the player's.</summary>
    static readonly string[] s_playersQuestions = ["GameQuit(Clone)", "AhYukDae_confirm(Clone)"];

    readonly List<Node> _fadedButtons = [];

    Step _step = Step.From(0);

    /// <summary>How many things of the step have been tapped.</summary>
    int _done;
    readonly List<Node> _tapped = [];
    Node? _lastTouched;

    /// <summary>What lies over the first thing of the step.</summary>
    Node? _highlight;
    Node? _meant;

    /// <summary>What the light falls on: that, or what the step's words are about.</summary>
    Node? _lit;
    Node? _topPanel;

    /// <summary>The panel that has to be closed before the step begins, while it is open.</summary>
    Node? _interlude;

    /// <summary>A card or a notice that no step knows of, and that has to be closed before the step can go on.</summary>
    Node? _intruder;

    /// <summary>What stood in the field that is meant when the pointer came to it.</summary>
    string _textBefore = "";

    /// <summary>Where Skip stands, and the page and step for which it has found that place.</summary>
    Rect _skipPlace = FreeRoom.SkipInTheSky;
    (Node? Page, Step? Step) _skipFoundFor;

    /// <summary>Where the light and the guide are going.</summary>
    Rect _lightGoal;
    float _guideGoal = GuideHeight.Usual;

    /// <summary>What the player is to touch now; null while the step waits or its thing is not there yet.</summary>
    public Node? Meant => _step.WaitsForNext && !IsInterrupted ? Next_btn : _meant;

    /// <summary>Somebody who walks about is to be tapped.</summary>
    public bool WantsSomebody => _meant?.Name == Somebody;

    /// <summary>The place that stays bright, in units of the canvas; empty without one.</summary>
    public Rect Light { get; private set; }

    /// <summary>Where the pointer stands while it <see cref="Points"/>.</summary>
    public PointerPlace Pointer { get; private set; }

    /// <summary>A window with a veil of its own is open.</summary>
    public bool Window { get; private set; }

    /// <summary>The pointer shows the place too; what belongs to the guide's words needs none.</summary>
    public bool Points => (!_step.Slim || _intruder != null) && _meant?.IsIn(Guide) == false;

    /// <summary>A frame waits for what it is to surround.</summary>
    public bool LightsNothingYet => _lit == null || Movement.IsOpening(_lit);

    /// <summary>All but that place is dimmed.</summary>
    public bool Dims => WantsVeil && Gray_panel!.Shown;

    bool WantsVeil => !Window && !_step.Bright && !IsInterrupted && !WaitsForSomebody;

    bool IsInterrupted => _interlude != null || _intruder != null;

    void BeginStep()
    {
        ForgetTaps();
        _lastTouched = Touch.Last;
        _meant = null;
        _guideGoal = _step.Height;

        _highlight?.Remove();
        _highlight = _step.Highlight == "" ? null : Templates.Place("Prefab/TUTORIAL/" + _step.Highlight, Node);

        if (TutorialArrow is not { Removed: false })
            InstantBlueArrow();

        TutorialArrow!.Active = true;

        if (Gray_panel!.Removed || Gray_panel.Parent == Node)
            Gray_panel.MoveTo(Node, index: 0);

        Gray_panel.Active = true;
        Look();
    }

    /// <summary>Follows what has happened on the screen since the last look.</summary>
    void Look()
    {
        if (_step.IsOver)
        {
            SetPrafab();
            return;
        }

        FollowInterlude();
        var top = Panels.Top?.Node;
        var questionIsOpen = top?.IsOver(Node) == true;

        CountTap();
        CountTyping();
        Window = top?.Children.Any(child => child.Active && child.Sprite == "ui/cover") == true;
        Mean(questionIsOpen ? null : FindMeant());
        FollowIntruder(questionIsOpen);

        // With nothing left to tap and the step not over, something was left out: from the beginning.
        if (_meant == null)
            ForgetTaps();

        PlaceHighlight();
        if (top != _topPanel)
            FollowPanel(top);

        FadeDeadCloseButtons(top);
        FetchVeil();

        Rect[] words = [.. WordsAround().Where(place => !place.Label.IsIn(Skip_btn)).Select(place => place.Box)];
        PlaceSkip(top, words);
        var room = new FreeRoom(words.Append(_skipPlace));
        AimLight(room, questionIsOpen);
        PlaceGuide(room, questionIsOpen);
    }

    // ---------------------------------------------------------------- what is to be tapped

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

    /// <summary>
    /// Whatever lies over the guide, or over all that the step wants tapped, is in the way: the pointer shows the button
    /// that does what the back key would do.
    /// </summary>
    void FollowIntruder(bool isOverGuide)
    {
        _intruder = null;
        var hidesStep = Window && _meant == null && _done == 0 && _step.Things.Length > 0;
        if (!(isOverGuide || hidesStep) || _interlude != null)
            return;

        if (Panels.Top is not { Back: { } close } top || top.Node.IsIn(Node) || s_playersQuestions.Contains(top.Name))
            return;

        if (Seek(top.Node, [close.Method.Name]) is not { } button)
            return;

        _intruder = top.Node;
        _meant = button;
        TutorialArrow!.Active = true;
        if (!TutorialArrow.IsOver(button))
            TutorialArrow.ToFront();
    }

    static bool Is(Node node, string[] thing) =>
        thing.Contains(node.Name) || (node.Proto?["tap"] is { } tap && thing.Contains(tap));

    /// <summary>Skip and the pointer stay above that panel.</summary>
    void FollowInterlude()
    {
        _interlude = _step.After == "" ? null : Scene.Find(_step.After);
        if (_interlude?.IsOver(Node) == true)
            ComeToFront();
    }

    public void ComeToFront()
    {
        Node.ToFront();
        TutorialArrow?.ToFront();
    }

    Node? FindMeant()
    {
        if (_interlude != null)
            return Seek(_interlude, ["ExitBtn", "OKBtn"]);

        if (_step.WaitsForNext)
            return null;

        foreach (var thing in _step.Things.Skip(_done))
        {
            if (Seek(Scene.Root, thing) is { } next)
                return next;

            if (!Window && RecommendedFurtherAlong(thing) is { } hidden)
            {
                Scroll.Show(hidden);
                return null;
            }
        }

        return Seek(Scene.Root, _step.WayBack);
    }

    /// <summary>Whoever is recommended may stand further along a list.</summary>
    Node? RecommendedFurtherAlong(string[] thing) =>
        _step.Suits == null
            ? null
            : _topPanel
                ?.Family()
                .FirstOrDefault(node => node.Shown && node.Above<Scroll>() != null && IsWanted(node, thing));

    /// <summary>The first one that a finger reaches and has not touched yet.</summary>
    Node? Seek(Node node, string[] thing)
    {
        if (!node.Active || node.Alpha <= 0 || thing.Length == 0)
            return null;

        if (IsWanted(node, thing) && node.CanTap && Touch.At(node) == node)
            return node;

        for (var i = 0; i < node.Children.Count; i++)
        {
            if (Seek(node.Children[i], thing) is { } found)
                return found;
        }

        return null;
    }

    bool IsWanted(Node node, string[] thing) =>
        Is(node, thing) && !_tapped.Contains(node) && _step.Suits?.Invoke(node) != false;

    // ---------------------------------------------------------------- where everything stands

    /// <summary>All that the player can read, but for what the guide brings along.</summary>
    public IEnumerable<WordsInSight.Place> WordsAround() =>
        WordsInSight.All().Where(words => !words.Label.IsIn(Guide) && !IsFleeting(words.Label));

    /// <summary>A gain rises over somebody and is gone before the guide could step aside.</summary>
    static bool IsFleeting(Node label) => label.Proto?["style"] == "gain";

    void AimLight(FreeRoom room, bool questionIsOpen)
    {
        _lit = _meant;
        if (_lit == null && _step.Light != "" && !questionIsOpen)
            _lit = Scene.Find(_step.Light);

        _lightGoal = _lit == null ? Rect.Empty : room.RingAround(WordsInSight.BoxOf(_lit));
        if (Points)
            Pointer = room.PointerAt(_lightGoal, [.. WordsInSight.Faces(), .. Fields()]);
    }

    static IEnumerable<Rect> Fields() =>
        Scene.Root.Below<Entry>().Where(field => field.Node.Shown).Select(field => WordsInSight.BoxOf(field.Node));

    void PlaceHighlight()
    {
        if (_highlight is not { Removed: false })
            return;

        _highlight.Alpha = _meant != null && _done == 0 && !IsInterrupted ? 1 : 0;
        if (_meant != null)
            _highlight.Screen = _meant.Screen;
    }

    /// <summary>Another panel is on top: the guide looks for a place anew.</summary>
    void FollowPanel(Node? top)
    {
        _topPanel = top;
        _guideGoal = _step.Height;
    }

    /// <summary>Skip stays where it is as long as it hides nothing there; with a new page or step it looks anew.</summary>
    void PlaceSkip(Node? top, Rect[] words)
    {
        if (!Window && (top, _step) != _skipFoundFor)
        {
            _skipFoundFor = (top, _step);
            _skipPlace = top == null ? FreeRoom.SkipInTheSky : FreeRoom.SkipInTheCorner;
        }

        var buttons = top?.Family().Where(IsButton).Select(WordsInSight.BoxOf) ?? [];
        _skipPlace = new FreeRoom(words).SkipNear(_skipPlace, [.. buttons]);
        Skip_btn.At = new(_skipPlace.MidX, -_skipPlace.MidY);
    }

    static bool IsButton(Node node) => node.Proto?["tap"] != null && node is { Shown: true, Size.Y: < HighestButton };

    /// <summary>A panel may have put the veil away, or beneath what is meant now.</summary>
    void FetchVeil()
    {
        if (!WantsVeil || _meant == null)
            return;

        if (Gray_panel!.Shown && Gray_panel.IsOver(_meant))
            return;

        Gray_panel.MoveTo(Node, index: 0);
        Gray_panel.Active = true;
    }

    /// <summary>Takes the veil out of a window that is about to close, and hides it.</summary>
    public void PutVeilAway()
    {
        Gray_panel!.MoveTo(Node);
        Gray_panel.Active = false;
    }

    void PlaceGuide(FreeRoom room, bool questionIsOpen)
    {
        var isReady = Window ? Meant != null && !HasBeenTold : !WaitsForSomebody;
        Guide.Active = _intruder == null && (questionIsOpen || (_interlude == null && isReady));
        if (questionIsOpen)
            return;

        var bringsPage = Page.Any(page => page.Active);
        Rect[] meant = [.. MustBeSeen()];
        var hasOwnHeight = _step.Height != GuideHeight.Usual && FreeRoom.GuideKeepsOff(_step.Height, meant);
        _guideGoal =
            bringsPage || hasOwnHeight ? _step.Height : room.GuideNear(_guideGoal, meant, withSpeaker: !_step.Slim);

        // It would sweep over the window that is just opening.
        if (Window && _meant != null && Movement.IsOpening(_meant))
            Guide.Y = _guideGoal - TUTO_OBJ!.Y;

        Speaker.Active = !_step.Slim && !DialogShowsManager && (bringsPage || room.FitsSpeaker(_guideGoal, meant));
    }

    /// <summary>Whom the step is about is still at a lesson, and cannot be tapped before it is over.</summary>
    bool WaitsForSomebody => _topPanel == null && _meant == null && _step.Taps == Somebody;

    /// <summary>The guide is the manager, who cannot stand in two places.</summary>
    bool DialogShowsManager => Window && _topPanel!.Family().Any(IsManager);

    /// <summary>The step's words have been followed, and now the manager has others to say.</summary>
    bool HasBeenTold => _done > 0 && DialogShowsManager;

    /// <summary>A figure is the manager by name, or by the hair that it has been given.</summary>
    static bool IsManager(Node node) =>
        node.Shown && (node.Name == "m_hair" || (node.View as Person)?.Who?.StartsWith("manager/") == true);

    /// <summary>What is to be tapped, the pointer at it, Skip, and the whole of an open dialog.</summary>
    IEnumerable<Rect> MustBeSeen()
    {
        yield return _skipPlace;
        if (Points)
        {
            yield return _lightGoal;
            yield return Pointer.Box;
        }

        if (Window && _topPanel!.Children.FirstOrDefault(child => child.Proto?["opens"] == "dialog") is { } dialog)
            yield return WordsInSight.BoxOf(dialog).Grown(0, DialogTitleReach);
    }

    /// <summary>
    /// What lies beneath another panel cannot be closed, nor can the panel that a step is about, and their close buttons
    /// show that.
    /// </summary>
    void FadeDeadCloseButtons(Node? top)
    {
        foreach (var button in _fadedButtons)
            button.Alpha = 1;

        _fadedButtons.Clear();
        _fadedButtons.AddRange(DeadCloseButtons(top));
        foreach (var button in _fadedButtons)
            button.Alpha = DeadButtonAlpha;
    }

    IEnumerable<Node> DeadCloseButtons(Node? top)
    {
        var covered = Panels
            .All.Where(panel => panel.Node != top)
            .SelectMany(panel => CloseButtons(panel.Node))
            .Where(button => top != null && !button.IsIn(top));
        return CannotBeClosed(top) ? covered.Concat(CloseButtons(top!).Where(button => !IsWanted(button))) : covered;
    }

    static IEnumerable<Node> CloseButtons(Node panel) => panel.Family().Where(node => node.Sprite == "ui/close");

    bool IsWanted(Node button) => _step.Things.Append([_step.No]).Any(thing => Is(button, thing));

    bool CannotBeClosed(Node? top)
    {
        var guideHasTheButton = _step.WaitsForNext || _meant?.IsIn(Node) == true;
        var isStepsPanel = guideHasTheButton ? Panels.All.Count == 1 : top != null && _meant?.IsIn(top) == true;
        return isStepsPanel && !IsInterrupted && !top!.IsOver(Node) && !top.IsIn(Node);
    }

    // ---------------------------------------------------------------- flying there

    protected override void EveryFrame()
    {
        if (Light != _lightGoal)
        {
            var appearsOrGoes = Light.IsEmpty || _lightGoal.IsEmpty;
            Light = appearsOrGoes ? _lightGoal : Nearer(Light, _lightGoal);
            Gray_panel!.Changed();
        }

        Guide.Y = Nearer(Guide.Y, _guideGoal - TUTO_OBJ!.Y);
    }

    static Rect Nearer(Rect from, Rect to) =>
        new(
            Nearer(from.Left, to.Left),
            Nearer(from.Top, to.Top),
            Nearer(from.Right, to.Right),
            Nearer(from.Bottom, to.Bottom)
        );

    static float Nearer(float from, float to)
    {
        var way = to - from;
        return MathF.Abs(way) < 1 ? to : from + way * MathF.Min(1, Scene.Delta * Pace);
    }
}
