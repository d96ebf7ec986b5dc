namespace Engine;

/// <summary>A field to type into. It is read out when the player presses Enter or touches something else. Enter also presses the button that has this key.</summary>
public sealed class InputField : TouchArea
{
    /// <summary>A held Backspace waits this long before it goes on.</summary>
    private const float RepeatAfterSeconds = 0.4f;

    /// <summary>From then on it deletes a character each time.</summary>
    private const float RepeatStepSeconds = 0.04f;

    private const float HintOpacity = 0.45f;

    public Label? Label { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    public string Hint { get; set; } = "";
    public int MostCharacters { get; set; } = 400;

    /// <summary>Enter begins a new line instead of ending the input.</summary>
    public bool ManyLines { get; set; }

    /// <summary>Off: shows its value, but can't be typed into.</summary>
    public bool Usable { get; set; } = true;

    /// <summary>By Enter, Escape or a touch elsewhere, or because the field was hidden.</summary>
    public Action? WasLeft { get; set; }

    public string Value
    {
        get => _value;
        set
        {
            _value = value;
            if (value.Length > MostCharacters)
                _value = value[
                    ..(char.IsLowSurrogate(value[MostCharacters]) ? MostCharacters - 1 : MostCharacters)
                ];
            Show();
        }
    }

    public bool HasFocus => Object != null && World.Interface.Focus == this;

    [CopiedToClones]
    private string _value = "";
    private bool _caret;
    private float _repeatsIn = RepeatAfterSeconds;

    internal override bool ShowsHand => Usable;

    internal override void Up(Vector2 at, bool isInside)
    {
        if (isInside && Usable)
            World.Interface.Focus = this;
    }

    /// <summary>Takes what was typed in this frame.</summary>
    internal void Type(string typed, Input input)
    {
        string value = _value;
        bool ends = false;
        foreach (char letter in typed)
        {
            if (letter == '\b')
                value = WithoutLast(value);
            else if (letter is '\r' or '\n')
            {
                if (ManyLines)
                    value += '\n';
                else
                    ends = true;
            }
            else if (!char.IsControl(letter))
                value += letter;
        }
        if (RepeatsDelete(input))
            value = WithoutLast(value);
        // Control may be let go in the frame in which V goes down
        if (input.Pressed(Key.V) && (input.IsDown(Key.Control) || input.Released(Key.Control)))
            value += Pasted(input.Clipboard());
        value = Visible(value);
        if (value != _value)
        {
            Value = value;
            ShowEnd();
        }
        if (ends || input.Pressed(Key.Escape))
            World.Interface.Focus = null;
        if (ends)
            World.Interface.Touches.Keys.ClickAnswer();
    }

    private string Visible(string text)
    {
        var font = World.Fonts[Face.Bold];
        string visible = string.Concat(
            text.EnumerateRunes().Where(rune => rune.Value == '\n' || font.Has(rune.Value))
        );
        if (visible.Length < text.Length)
            World.Interface.TypedUndrawable?.Invoke();
        return visible;
    }

    /// <summary>A long text lies in a list, and what is being typed stays in sight.</summary>
    private void ShowEnd()
    {
        if (Label?.Object.FindInParents<ScrollView>() is { } view)
            view.ScrollTo(view.MostOffset);
    }

    private static string WithoutLast(string text) =>
        text.Length == 0 ? text : text[..^(text.Length > 1 && char.IsLowSurrogate(text[^1]) ? 2 : 1)];

    private bool RepeatsDelete(Input input)
    {
        if (!input.IsDown(Key.Backspace) || input.Pressed(Key.Backspace))
        {
            _repeatsIn = RepeatAfterSeconds;
            return false;
        }
        _repeatsIn -= Clock.RealDelta;
        if (_repeatsIn > 0)
            return false;
        _repeatsIn = RepeatStepSeconds;
        return true;
    }

    /// <summary>A code copied from a page brings blanks and a line end with it; they neither count nor end the input.</summary>
    private string Pasted(string copied)
    {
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
        bool hint = _value.Length == 0 && !HasFocus;
        label.Text =
            hint ? Hint
            : !HasFocus ? Markup.Quoted(_value)
            : Markup.Quoted(_value) + (_caret ? "|" : "[FFFFFF00]|"); // unseen it keeps its place, or the text would jump
        label.ShowsEnd = HasFocus;
        label.Tint = label.Tint with { A = hint ? HintOpacity : 1 };
    }
}
