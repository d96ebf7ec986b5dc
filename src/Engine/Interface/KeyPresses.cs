namespace Engine;

/// <summary>
/// Lets each key press the foremost button in reach that has the key among its <see cref="Button.Keys"/>.
/// </summary>
internal sealed class KeyPresses(World world, WidgetList shown, EnterLimits limits)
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

    private float _repeatsAt = float.PositiveInfinity;

    /// <summary>The finger that stays on a button, and so works like a held Enter.</summary>
    private Finger? _goingOn;

    public Button? AnswerToArrow()
    {
        ChooseAnswer(isTaken: false);
        return _answer;
    }

    public void Frame()
    {
        if (world.Input.Pressed(Key.Enter))
            _repeatsAt = float.PositiveInfinity; // no repeats until Enter has pressed something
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
        if (_answer != null)
            Click(_answer);
    }

    internal void GoOnFrom(Button button, Finger finger)
    {
        _goingOn = finger;
        _repeatsAt = world.Clock.RealNow + RepeatsEvery;
        Click(button);
    }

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
        if (button.KnowsEnter)
            return !limits.Allows(button) ? 0
                : button.CallsForEnter || button.IsPointedAt ? ofGift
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
        if (button == _answer && (isEnterNew || world.Input.IsDown(Key.Enter)) && IsOnlyChosenAtFirst(button))
        {
            if (isEnterNew && !Panel.HasJustOpened(button.Object))
            {
                world.Interface.Touches.Choice.Choose(button);
                button.ChosenByEnter?.Invoke();
            }
            return;
        }
        _held.Add(button);
        button.Finger = _finger;
        button.Down(button.Object.Position);
        if (!WentDown(button) || Panel.HasJustOpened(button.Object))
            return;
        if (button != _answer)
        {
            button.Click();
            return;
        }
        _repeatsAt = world.Clock.RealNow + RepeatsAfter;
        Click(button);
    }

    private void Click(Button answer)
    {
        if (answer.TurnsToNews)
            _turnedTo.Add(answer);
        limits.NotePress(answer);
        answer.Click();
    }

    /// <summary>
    /// True for the button of a row or card, since the player hasn't chosen one yet, and for <see cref="Button.WantsSecondEnter"/>.
    /// </summary>
    private static bool IsOnlyChosenAtFirst(Button button) =>
        button is { KnowsEnter: true, CallsForEnter: false, IsPointedAt: false }
        && (button.WantsSecondEnter || EnterLimits.RowOf(button) != null);

    private void RepeatAnswer()
    {
        if (!IsEnterHeld || world.Clock.RealNow < _repeatsAt)
            return;
        if (
            _answer is not { IsSwitchedOn: true, GoesOnWhileHeld: true } answer
            || Panel.WindowOf(answer.Object) == null
        )
            return;
        _repeatsAt = world.Clock.RealNow + RepeatsEvery;
        Click(answer);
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
