namespace Engine;

/// <summary>
/// Lets each key press the foremost button in reach that has the key among its <see cref="Button.Keys"/>.
/// </summary>
internal sealed class KeyPresses(World world, WidgetList shown)
{
    /// <summary>The finger that stands for the keyboard.</summary>
    private readonly Finger _finger = new(id: -1);
    private readonly List<Button> _held = [];
    private readonly List<Button> _wanted = [];
    private readonly HashSet<Key> _taken = [];

    private const float RepeatsAfter = 0.5f,
        RepeatsEvery = 0.15f;

    /// <summary>The button that Enter presses; null for none, or while Enter taps what the arrows have chosen.</summary>
    private Button? _answer;

    private Button? _signed;

    /// <summary>Tabs that Enter has opened since their window came up.</summary>
    private readonly HashSet<Button> _turnedTo = [];

    /// <summary>
    /// Windows from which Enter has gone on to the gifts of another window. Enter leaves their usual buttons alone.
    /// </summary>
    private readonly HashSet<Panel> _ledToGifts = [];

    private readonly HashSet<Panel> _calledFrom = [];

    private Panel? _answeredIn;
    private float _repeatsAt = float.PositiveInfinity;

    /// <summary>The finger that stays on a button, and so works like a held Enter.</summary>
    private Finger? _goingOn;

    public Button? AnswerToArrow()
    {
        _ledToGifts.Clear();
        ChooseAnswer(isTaken: false);
        return _answer;
    }

    public void Frame()
    {
        if (world.Input.Pressed(Key.Enter))
            _repeatsAt = float.PositiveInfinity; // no repeats until Enter has pressed something
        if (_ledToGifts.Count > 0 && (world.Input.Fingers.Count > 0 || IsSteering))
            _ledToGifts.Clear();
        ChooseAnswer(isTaken: world.Interface.Touches.Choice.Chosen != null);
        FindWanted();
        for (int i = _held.Count - 1; i >= 0; i--)
            if (i < _held.Count && (!_wanted.Contains(_held[i]) || WentDown(_held[i])))
                LetGo(_held[i]);
        foreach (var button in _wanted)
            if (button.Finger == null && button.IsSwitchedOn)
                Press(button);
        RepeatAnswer();
    }

    public bool Holds(Button button) => _held.Contains(button);

    public void LetGo(Button button)
    {
        if (!_held.Remove(button))
            return;
        button.Finger = null;
        button.Up(at: default, isInside: false);
    }

    /// <summary>Clicks the button that answers to Enter, right after Enter has closed an <see cref="InputField"/>.</summary>
    public void ClickAnswer()
    {
        ChooseAnswer(isTaken: false);
        _answer?.Click();
    }

    internal void GoOnFrom(Button button, Finger finger)
    {
        _goingOn = finger;
        (_answeredIn, _repeatsAt) = (Panel.WindowOf(button.Object), world.Clock.RealNow + RepeatsEvery);
        if (button.TurnsToNews)
            _turnedTo.Add(button);
        button.Click();
    }

    private bool IsSteering => world.Interface.Touches.Sticks.Exists(static stick => stick.Way != default);

    private bool IsEnterHeld => world.Input.IsDown(Key.Enter) || _goingOn is { Ended: false };

    /// <summary>
    /// Of several buttons that answer to Enter, the first usable one in the foremost panel counts. Buttons with
    /// <see cref="Button.CallsForEnter"/> come before all others, even when they lie further back.
    /// </summary>
    private void ChooseAnswer(bool isTaken)
    {
        Button? answer = null;
        long panel = 0;
        var entries = shown.Entries;
        for (int i = entries.Length - 1; i >= 0 && !isTaken && entries[i].VeilOf == null; i--)
        {
            bool isFurtherBack = answer is { KnowsEnter: true } && entries[i].PanelOrder != panel;
            if (
                entries[i].Touch is Button { Touchable: true, IsLit: true } button
                && UrgencyOf(button) is > 0 and var urgency
                && (
                    answer == null
                    || (isFurtherBack ? urgency > UrgencyOf(answer) : urgency >= UrgencyOf(answer))
                )
                && world.Interface.MayAnswer?.Invoke(button) != false
            )
                (answer, panel) = (button, entries[i].PanelOrder);
        }
        if (!isTaken && answer is null or { KnowsEnter: false } && BringsGiftIntoSight())
            answer = null;
        _answer = answer;
        Sign(isTaken ? world.Interface.Touches.Choice.Answer : answer);
    }

    private void Sign(Button? answer)
    {
        if (answer == _signed)
            return;
        _signed?.IsAnswer = false;
        answer?.IsAnswer = true;
        _signed = answer;
    }

    private bool BringsGiftIntoSight()
    {
        if (!IsEnterHeld)
            return false;
        var entries = shown.Entries;
        for (int i = entries.Length - 1; i >= 0 && entries[i].VeilOf == null; i--)
        {
            if (
                entries[i].Widget is not ScrollView list
                || Panel.HasJustOpened(list.Object)
                || HiddenGift(list) is not { } gift
            )
                continue;
            list.BringToStart(gift.Box);
            _repeatsAt = world.Clock.RealNow + RepeatsEvery;
            return true;
        }
        return false;
    }

    private Button? HiddenGift(ScrollView list) =>
        list
            .Object.AllBelow<Button>()
            .FirstOrDefault(button =>
                button is { CallsForEnter: true, IsSwitchedOn: true, Touchable: true, IsLit: true }
                && list.Hides(button.Box)
                && world.Interface.MayAnswer?.Invoke(button) != false
            );

    private int UrgencyOf(Button button)
    {
        const int ofGift = 9,
            ofEnter = 8;
        if (button.CallsForEnter)
            return ofGift;
        if (button.KnowsEnter)
            return
                _ledToGifts.Count > 0
                && Panel.WindowOf(button.Object) is { } window
                && _ledToGifts.Contains(window)
                ? 0
                : ofEnter;
        if (!button.TurnsToNews)
        {
            _turnedTo.Remove(button);
            return 0;
        }
        if (Panel.HasJustOpened(button.Object))
            _turnedTo.Clear();
        return _turnedTo.Contains(button) ? 0 : 1 + button.PageDepth;
    }

    private void Press(Button button)
    {
        bool isEnterNew = world.Input.Pressed(Key.Enter); // Enter may be up again already, since a slow machine sees a short press in a single frame
        if (
            button is { WantsSecondEnter: true, CallsForEnter: false }
            && button == _answer
            && (isEnterNew || world.Input.IsDown(Key.Enter))
        )
        {
            if (isEnterNew && !Panel.HasJustOpened(button.Object))
                world.Interface.Touches.Choice.Choose(button);
            return;
        }
        _held.Add(button);
        button.Finger = _finger;
        button.Down(button.Object.Position);
        if (!WentDown(button) || Panel.HasJustOpened(button.Object))
            return;
        if (button == _answer)
        {
            (_answeredIn, _repeatsAt) = (Panel.WindowOf(button.Object), world.Clock.RealNow + RepeatsAfter);
            NoteGift(button);
        }
        if (button.TurnsToNews)
            _turnedTo.Add(button);
        button.Click();
    }

    private void RepeatAnswer()
    {
        if (!IsEnterHeld || world.Clock.RealNow < _repeatsAt)
            return;
        if (_answer is not { IsSwitchedOn: true } answer || !IsRepeated(answer))
            return;
        _repeatsAt = world.Clock.RealNow + RepeatsEvery;
        if (answer.TurnsToNews)
            _turnedTo.Add(answer);
        NoteGift(answer);
        answer.Click();
    }

    private void NoteGift(Button answer)
    {
        var window = Panel.WindowOf(answer.Object);
        if (!answer.CallsForEnter)
            return;
        if (window != null && !_calledFrom.Contains(window))
            _ledToGifts.UnionWith(_calledFrom);
        _calledFrom.Clear();
        var entries = shown.Entries;
        for (int i = entries.Length - 1; i >= 0 && window != null && entries[i].VeilOf == null; i--)
            if (entries[i].Touch is Button button && Panel.WindowOf(button.Object) is { } inFront)
                _calledFrom.Add(inFront);
    }

    /// <summary>
    /// A held Enter repeats a button only in the window in which it has pressed one. It takes gifts and opens tabs
    /// with news in any window.
    /// </summary>
    private bool IsRepeated(Button answer)
    {
        var window = Panel.WindowOf(answer.Object);
        return answer.IsRepeated
            ? window == _answeredIn
            : window != null && (answer.CallsForEnter || answer.TurnsToNews);
    }

    private void FindWanted()
    {
        _wanted.Clear();
        _taken.Clear();
        if (world.Input.AreKeysUp || world.Interface.Focus != null)
            return;
        var entries = shown.Entries;
        for (int i = entries.Length - 1; i >= 0 && entries[i].VeilOf == null; i--)
            if (entries[i].Touch is Button { Touchable: true, Usable: true } button && Takes(button))
                _wanted.Add(button);
    }

    /// <summary>Takes the keys that are held down, except those that a button in front of this one uses.</summary>
    private bool Takes(Button button)
    {
        bool any = false;
        foreach (var key in button.Keys)
            any |= key != Key.Enter && IsDown(key) && _taken.Add(key);
        return any || (button == _answer && IsDown(Key.Enter) && _taken.Add(Key.Enter));

        bool IsDown(Key key) => world.Input.IsDown(key) || world.Input.Pressed(key);
    }

    private bool WentDown(Button button)
    {
        foreach (var key in button.Keys)
            if (world.Input.Pressed(key))
                return true;
        return button == _answer && world.Input.Pressed(Key.Enter);
    }
}
