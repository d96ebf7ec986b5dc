/*
 * Turns typed characters and editing keys into changes of one draft, and writes that draft into a
 * label as markup. A touch gives the field the focus; Type then applies the typed characters first
 * and the held keys after them, and redraws if the draft differs. Animate blinks the caret by
 * redrawing the same draft. Enter or Escape gives up the focus, and Leave redraws the label and
 * runs the callback.
 */
using System.Text;

namespace Engine;

/// <summary>A field to type into. Its text is taken when the player presses Enter or touches something else.</summary>
public sealed class InputField : TouchArea
{
    private const string OfChosen = "FFB35C";
    private const float RepeatAfterSeconds = 0.4f;
    private const float RepeatStepSeconds = 0.04f;

    private const float HintOpacity = 0.45f;

    public Label? Label { get; set; }
    public string Hint { get; set; } = "";
    public int MostCharacters { get; set; } = 400;

    /// <summary>Whether Enter begins a new line instead of ending the input.</summary>
    public bool ManyLines { get; set; }

    public bool Usable { get; set; } = true;

    /// <summary>Called when the input has ended: by Enter, Escape or a touch elsewhere, or because the field was hidden.</summary>
    public Action? WasLeft { get; set; }

    public string Value
    {
        get => _draft.Text;
        set
        {
            // Set MostCharacters first, since a longer value is cut here. The caret goes to the
            // end and any choice is dropped.
            _draft = new(Draft.Cut(value, MostCharacters));
            Show();
        }
    }

    public bool HasFocus => Object != null && World.Interface.Focus == this;

    [CopiedToClones]
    private Draft _draft = new("");
    private bool _caret;
    /// <summary>
    /// The key pressed last; only this one repeats, so a newly pressed key takes over from one
    /// still held.
    /// </summary>
    private Key _held;
    private float _repeatsIn;

    internal override bool ShowsHand => Usable;

    internal override void Up(Vector2 at, bool isInside)
    {
        if (!isInside || !Usable)
            return;
        // Must be tested before the focus is set: the first touch puts the caret at the end, while
        // later ones leave it where it is.
        if (!HasFocus)
            _draft = new(Value);
        World.Interface.Focus = this;
    }

    internal void Type(string typed, Input input)
    {
        // Drafts compare by value, so a mere move of the caret also counts as a change and is
        // redrawn.
        var before = _draft;
        bool ends = false;
        foreach (var letter in typed.EnumerateRunes())
        {
            if (letter.Value == '\b')
                _draft = _draft.DeleteBefore();
            else if (letter.Value is '\r' or '\n')
            {
                if (ManyLines)
                    Write("\n");
                else
                    ends = true;
            }
            else if (!Rune.IsControl(letter))
                Write(letter.ToString());
        }
        Edit(input);
        if (_draft != before)
        {
            Show();
            KeepInSight();
        }
        // Escape also ends the input and keeps what was typed, but only Enter goes on to
        // ClickAnswer.
        if (ends || input.Pressed(Key.Escape))
            World.Interface.Focus = null;
        if (ends)
            World.Interface.Touches.Keys.ClickAnswer();
    }

    private void Write(string text) => _draft = _draft.Write(Visible(text), MostCharacters);

    private void Edit(Input input)
    {
        // Strikes has to be asked first, because it also starts the repeat timer on the press.
        if (Strikes(Key.Backspace, input) && !input.Pressed(Key.Backspace)) // the press itself has already come as a typed character, so this only repeats it
            _draft = _draft.DeleteBefore();
        if (Strikes(Key.Delete, input))
            _draft = _draft.DeleteBehind();
        if (Strikes(Key.Left, input))
            _draft = _draft.GoLeft();
        if (Strikes(Key.Right, input))
            _draft = _draft.GoRight();
        if (input.Pressed(Key.Home))
            _draft = _draft.GoToStartOfLine();
        if (input.Pressed(Key.End))
            _draft = _draft.GoToEndOfLine();
        // Released counts too, so the command still works when Control goes up in the frame in
        // which the letter goes down.
        bool isCommand = input.IsDown(Key.Control) || input.Released(Key.Control);
        if (isCommand && input.Pressed(Key.A))
            _draft = _draft.ChooseAll();
        if (isCommand && input.Pressed(Key.V))
            Write(Pasted(input.Clipboard()));
    }

    /// <summary>
    /// True on the press, again after 0.4 seconds, then about every 0.04 seconds while held. It
    /// changes the timer, so ask once per key and frame; a slow frame gives one strike, not
    /// several.
    /// </summary>
    private bool Strikes(Key key, Input input)
    {
        if (input.Pressed(key))
        {
            (_held, _repeatsIn) = (key, RepeatAfterSeconds);
            return true;
        }
        if (_held != key || !input.IsDown(key))
            return false;
        _repeatsIn -= Clock.RealDelta;
        if (_repeatsIn > 0)
            return false;
        _repeatsIn = RepeatStepSeconds;
        return true;
    }

    private string Visible(string text)
    {
        // Characters without a glyph in the bold font are dropped, and the callback reports the
        // loss.
        var font = World.Fonts[Face.Bold];
        string visible = string.Concat(
            text.EnumerateRunes().Where(rune => rune.Value == '\n' || font.Has(rune.Value))
        );
        if (visible.Length < text.Length)
            World.Interface.TypedUndrawable?.Invoke();
        return visible;
    }

    private void KeepInSight()
    {
        // Scrolls only when the caret is at the very end, so that editing in the middle doesn't
        // move the view.
        if (_draft.Caret == _draft.Text.Length && Label?.Object.FindInParents<ScrollView>() is { } view)
            view.ScrollTo(view.MostOffset);
    }

    /// <summary>A code from a web page may come with blanks and a line end.</summary>
    private string Pasted(string copied)
    {
        // For a single line, trimming comes first, so a trailing line end vanishes instead of
        // becoming a blank: " ab\ncd\n" gives "ab cd".
        string text = ManyLines ? copied.ReplaceLineEndings("\n") : copied.Trim().ReplaceLineEndings(" ");
        return string.Concat(text.Where(letter => letter == '\n' || !char.IsControl(letter)));
    }

    internal void Leave()
    {
        Show();
        if (WasLeft is { } wasLeft)
            Run(wasLeft);
    }

    protected internal override void OnEnable() => Show();

    internal override void Animate()
    {
        // Visible in the first half of each second; the label is rewritten only when this flips.
        bool caret = HasFocus && Clock.RealNow % 1 < 0.5f;
        if (caret == _caret)
            return;
        _caret = caret;
        Show();
    }

    private void Show()
    {
        if (Label is not { } label)
            return;
        bool hint = Value.Length == 0 && !HasFocus;
        label.Text =
            hint ? Hint
            : HasFocus ? WithCaret
            : Markup.Quoted(Value);
        // Measures up to the caret and its bar, not the whole text; null without focus.
        label.WrittenWidth = HasFocus ? World.Fonts.Measure(BeforeCaret + "|", label.Style).X : null;
        label.Tint = label.Tint with { A = hint ? HintOpacity : 1 };
    }

    /// <summary>
    /// Quoted apart from the bar, so that the tags around the bar and the choice remain markup.
    /// </summary>
    private string BeforeCaret => Markup.Quoted(_draft.Text[.._draft.Caret]);

    private string WithCaret
    {
        get
        {
            string bar = _caret ? "|" : "[FFFFFF00]|[-]"; // the invisible bar keeps its place, or the text would jump
            // ChooseAll puts the caret at the end, so the part before it is the whole text.
            return _draft.IsChosen
                ? $"[{OfChosen}]{BeforeCaret}[-]{bar}"
                : BeforeCaret + bar + Markup.Quoted(_draft.Text[_draft.Caret..]);
        }
    }
}
