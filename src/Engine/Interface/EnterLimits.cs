namespace Engine;

/// <summary>
/// Keeps Enter from spending what the player hasn't chosen. Once Enter has pressed a button that cost something, it only
/// does the same again: it presses no other button in that window, nor this one when its words have changed. After a
/// gift it begins nothing that costs something. A new choice ends this: an arrow key, a letter or a click.
/// </summary>
internal sealed class EnterLimits(World world, WidgetList shown)
{
    private readonly record struct Press(Panel Window, Button Button, int Words);

    /// <summary>The last usual button that Enter has pressed in each open window.</summary>
    private readonly List<Press> _presses = [];

    private bool _hasCost,
        _hasTakenGift;

    /// <summary>
    /// Windows from which Enter has gone on to the gifts of another window. Enter leaves their usual buttons alone.
    /// </summary>
    private readonly HashSet<Panel> _ledToGifts = [];

    private readonly HashSet<Panel> _calledFrom = [];

    /// <summary>Whether Enter has spent something, and the player has chosen nothing since.</summary>
    public bool StaysWithLastPress => _hasCost && _presses.Count > 0;

    public void Frame()
    {
        if (HasPlayerChosen)
        {
            _presses.Clear();
            _ledToGifts.Clear();
            (_hasCost, _hasTakenGift) = (false, false);
        }
        _presses.RemoveAll(static press => !press.Window.IsSwitchedOn);
    }

    private bool HasPlayerChosen
    {
        get
        {
            var input = world.Input;
            if (input.HasKeyGoneDown && !input.Pressed(Key.Enter) && !input.Pressed(Key.Escape))
                return true;
            foreach (var finger in input.Fingers)
                if (finger.Began)
                    return true;
            return false;
        }
    }

    public bool Allows(Button button)
    {
        if (button.CallsForEnter || button.IsPointedAt || Panel.WindowOf(button.Object) is not { } window)
            return true;
        if (_ledToGifts.Contains(window) || (_hasTakenGift && button.WantsSecondEnter))
            return false;
        if (_hasCost)
            foreach (var last in _presses)
                if (last.Window == window)
                    return last.Button == button && last.Words == WordsOn(button);
        return true;
    }

    /// <summary>Call this before the button is clicked.</summary>
    public void NotePress(Button button)
    {
        if (button.TurnsToNews || Panel.WindowOf(button.Object) is not { } window)
            return;
        if (button.CallsForEnter)
        {
            _hasTakenGift = true;
            NoteGift(window);
            return;
        }
        _presses.RemoveAll(press => press.Window == window);
        _presses.Add(new(window, button, WordsOn(button)));
    }

    public void NoteCost() => _hasCost |= _presses.Count > 0;

    private void NoteGift(Panel window)
    {
        if (!_calledFrom.Contains(window))
            _ledToGifts.UnionWith(_calledFrom);
        _calledFrom.Clear();
        var entries = shown.Entries;
        for (int i = entries.Length - 1; i >= 0 && entries[i].VeilOf == null; i--)
            if (entries[i].Touch is Button button && Panel.WindowOf(button.Object) is { } inFront)
                _calledFrom.Add(inFront);
    }

    /// <summary>
    /// Stands for all letters on a button, and on its row if it lies in a list: the next offer may take over the row.
    /// Digits don't count, since amounts change with each purchase.
    /// </summary>
    private static int WordsOn(Button button)
    {
        var words = new HashCode();
        Add(RowOf(button) ?? button.Object, ref words);
        return words.ToHashCode();
    }

    private static void Add(SceneObject o, ref HashCode words)
    {
        if (o.Find<Label>() is { } label)
        {
            int brackets = 0;
            foreach (char letter in label.Text)
            {
                brackets += letter switch
                {
                    '[' => 1,
                    ']' => -1,
                    _ => 0,
                };
                if (brackets == 0 && char.IsLetter(letter))
                    words.Add(letter);
            }
        }
        for (int i = 0; i < o.Children.Count; i++)
            Add(o.Children[i], ref words);
    }

    /// <summary>Returns the row or card around a button in a list; null for any other button.</summary>
    internal static SceneObject? RowOf(Button button)
    {
        for (var at = button.Object; at.Parent is { } parent; at = parent)
            if (parent.Find<Grid>() != null)
                return at == button.Object ? null : at;
        return null;
    }
}
