namespace Lumora;

/// <summary>Light and pointer fly to what is meant; the guide and the button that ends it keep out of the way.</summary>
public partial class TUTORIAL
{
    /// <summary>How fast the light and the guide close in on their places, in shares of the way a second.</summary>
    const float Pace = 12;

    /// <summary>What takes taps and is higher than this is a page or a card, not a button.</summary>
    const float HighestButton = 450;

    /// <summary>A dialog's title stands so far above its panel.</summary>
    const float DialogTitleReach = 84;
    const float DeadButtonAlpha = .25f;
    const string NoRow = "394";

    readonly List<Node> _fadedButtons = [];

    /// <summary>What lies over the first thing of the step.</summary>
    Node? _highlight;

    /// <summary>Where Skip stands, and the page and step for which it has found that place.</summary>
    Rect _skipPlace = FreeRoom.SkipInTheSky;
    (Node? Page, Step? Step) _skipFoundFor;

    /// <summary>Where the light and the guide are going.</summary>
    Rect _lightGoal;
    float _guideGoal = GuideHeight.Usual;

    /// <summary>The place that stays bright, in units of the canvas; empty without one.</summary>
    public Rect Light { get; private set; }

    /// <summary>Where the pointer stands while it <see cref="Points"/>.</summary>
    public PointerPlace Pointer { get; private set; }

    /// <summary>The pointer shows the place too; what belongs to the guide's words needs none.</summary>
    public bool Points => (!_step.Slim || _intruder != null) && _meant?.IsIn(Guide) == false;

    /// <summary>A frame waits for what it is to surround.</summary>
    public bool LightsNothingYet => _meant == null || Movement.IsOpening(_meant);

    /// <summary>The light lies in the dark, and not in a window that is bright as a whole.</summary>
    public bool LightsTheDark => Dark.Shown && _meant != null && Gray_panel!.IsOver(_meant);

    bool WantsVeil => !Window && !_step.Bright && !_veilIsAway && !IsInterrupted && ShowsTheWay;

    /// <summary>A panel has put the veil away, for the rest of the step or until another panel needs it.</summary>
    bool _veilIsAway;

    /// <summary>A panel that is to be read first hides the pointer for a while.</summary>
    static bool ShowsTheWay => TutorialArrow is { Active: true };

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

        Gray_panel.Active = !_step.Bright;
        _veilIsAway = false;
        Look();
    }

    void PlaceEverything(Node? top, bool questionIsOpen)
    {
        PlaceHighlight();
        if (top != _topPanel)
            FollowPanel(top);

        FadeDeadCloseButtons(top);
        FetchVeil();

        Rect[] words = [.. WordsAround().Where(place => !place.Label.IsIn(Skip_btn)).Select(place => place.Box)];
        PlaceSkip(top, words);
        var room = new FreeRoom(words.Append(_skipPlace));
        AimLight(room);
        PlaceGuide(room, questionIsOpen);
    }

    /// <summary>All that the player can read, but for what the guide brings along.</summary>
    public IEnumerable<WordsInSight.Place> WordsAround() =>
        WordsInSight.All().Where(words => !words.Label.IsIn(Guide) && !IsFleeting(words.Label));

    /// <summary>A gain rises over somebody and is gone before the guide could step aside.</summary>
    static bool IsFleeting(Node label) => label.Proto?["style"] == "gain";

    /// <summary>Another panel is on top: the guide looks for a place anew.</summary>
    void FollowPanel(Node? top)
    {
        _topPanel = top;
        _guideGoal = _step.Height;
    }

    // ---------------------------------------------------------------- light, pointer and veil

    void AimLight(FreeRoom room)
    {
        _lightGoal = _meant == null ? Rect.Empty : room.RingAround(WordsInSight.BoxOf(_meant));
        if (Points)
            Pointer = room.PointerAt(_lightGoal, [.. WordsInSight.Faces(), .. Fields()]);
    }

    static IEnumerable<Rect> Fields() =>
        Scene.Root.Below<Entry>().Where(field => field.Node.Shown).Select(field => WordsInSight.BoxOf(field.Node));

    void PlaceHighlight()
    {
        if (_highlight is not { Removed: false })
            return;

        _highlight.Alpha = _meant != null && _done == 0 && !IsInterrupted && ShowsTheWay ? 1 : 0;
        if (_meant != null)
            _highlight.Screen = _meant.Screen;
    }

    /// <summary>The pointer comes and goes with its light and the veil.</summary>
    public void ShowWay(bool isShown)
    {
        TutorialArrow!.Active = isShown;
        if (!isShown)
            Gray_panel!.Active = false;

        PlaceHighlight();
        FetchVeil();
    }

    /// <summary>A panel may have put the veil away, or beneath what is meant now. In its own window it may stay.</summary>
    void FetchVeil()
    {
        if (!WantsVeil || _meant == null)
            return;

        if (Gray_panel!.Shown && (Gray_panel.IsOver(_meant) || _meant.IsIn(Gray_panel.Parent!)))
            return;

        Gray_panel.MoveTo(Node, index: 0);
        Gray_panel.Active = true;
    }

    /// <summary>Takes the veil out of a window that is about to close, and hides it.</summary>
    public void PutVeilAway()
    {
        Gray_panel!.Active = false;
        Gray_panel.MoveTo(Node, index: 0);
        _veilIsAway = true;
    }

    /// <summary>Dims what lies behind the first child of this panel.</summary>
    public void DimBehind(Node panel)
    {
        Gray_panel!.MoveTo(panel, index: 0);
        Gray_panel.Active = true;
        _veilIsAway = false;
    }

    // ---------------------------------------------------------------- the guide and the button that ends it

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

    void PlaceGuide(FreeRoom room, bool questionIsOpen)
    {
        var isReady = !Window || (Meant != null && !HasBeenTold);
        Guide.Active = !questionIsOpen && !IsInterrupted && isReady;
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

    /// <summary>The guide is the manager, who cannot stand in two places.</summary>
    bool DialogShowsManager => Window && _topPanel!.Family().Any(IsManager);

    /// <summary>The step's words have been followed, and now the manager has others to say.</summary>
    bool HasBeenTold => _done > 0 && DialogShowsManager;

    /// <summary>A figure is the manager by name, or by the hair that it has been given.</summary>
    static bool IsManager(Node node) =>
        node.Shown && (node.Name == "m_hair" || (node.View as Person)?.Who?.StartsWith("manager/") == true);

    // ---------------------------------------------------------------- close buttons that do nothing now

    /// <summary>
    /// What lies beneath another panel cannot be closed, nor can the panel that a step is about, and their close buttons
    /// show that.
    /// </summary>
    void FadeDeadCloseButtons(Node? top)
    {
        RestoreCloseButtons();
        _fadedButtons.AddRange(DeadCloseButtons(top));
        foreach (var button in _fadedButtons)
            button.Alpha = DeadButtonAlpha;
    }

    void RestoreCloseButtons()
    {
        foreach (var button in _fadedButtons)
            button.Alpha = 1;

        _fadedButtons.Clear();
    }

    IEnumerable<Node> DeadCloseButtons(Node? top)
    {
        var covered = Panels
            .All.Where(panel => panel.Node != top)
            .SelectMany(panel => CloseButtons(panel.Node))
            .Where(button => top != null && !button.IsIn(top));
        return CannotBeClosed(top) ? covered.Concat(CloseButtons(top!).Where(button => !IsWanted(button))) : covered;
    }

    /// <summary>The "No" of a question is one too.</summary>
    static IEnumerable<Node> CloseButtons(Node panel) =>
        panel.Family().Where(node => node.Sprite == "ui/close" || SaysNo(node));

    static bool SaysNo(Node node) => node.Proto?["tap"] != null && node.Label?.Row == NoRow;

    bool IsWanted(Node node) => _step.Things.Any(thing => Is(node, thing));

    bool CannotBeClosed(Node? top)
    {
        var guideHasTheButton = _step.WaitsForNext || _meant?.IsIn(Node) == true;
        var isStepsPanel = guideHasTheButton ? Panels.All.Count == 1 : top != null && _meant?.IsIn(top) == true;
        return isStepsPanel && !IsInterrupted && !top!.IsOver(Node) && !top.IsIn(Node);
    }

    // ---------------------------------------------------------------- flying there

    protected override void EveryFrame()
    {
        if (Gray_panel!.Shown)
            Dark.Active = WantsVeil;
        if (Light != _lightGoal)
        {
            var appearsOrGoes = Light.IsEmpty || _lightGoal.IsEmpty;
            Light = appearsOrGoes ? _lightGoal : Nearer(Light, _lightGoal);
            Gray_panel.Changed();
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
