namespace Engine;

/// <summary>A field to type into. It is read out when the player presses Enter or touches something else.</summary>
public sealed class InputField : TouchArea
{
    private static readonly Colour HintTint = new(1, 1, 1, 0.45f);

    public Label? Label { get; set; }
    public string Hint { get; set; } = "";
    public int MostCharacters { get; set; } = 400;

    /// <summary>Enter begins a new line instead of ending the input.</summary>
    public bool ManyLines { get; set; }

    /// <summary>Off: shows its value, but can't be typed into.</summary>
    public bool Usable { get; set; } = true;

    public Action? Submitted { get; set; }

    public string Value
    {
        get => _value;
        set
        {
            _value = value.Length > MostCharacters ? value[..MostCharacters] : value;
            Show();
        }
    }

    public bool HasFocus => Object != null && World.Interface.Focus == this;

    [Kept]
    private string _value = "";
    private bool _caret;

    internal override void Up(Vector2 at, bool over)
    {
        if (over && Usable)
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
                value =
                    value.Length > 0 ? value[..^(value.Length > 1 && char.IsLowSurrogate(value[^1]) ? 2 : 1)] : value;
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
        if (value != _value)
            Value = value;
        if (ends || input.Pressed(Key.Escape))
            World.Interface.Focus = null;
    }

    internal void Leave()
    {
        Show();
        if (Submitted is { } submitted)
            Run(submitted);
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
            : _caret && HasFocus ? _value + "|"
            : _value;
        label.Tint = label.Tint with { A = hint ? HintTint.A : 1 };
    }
}
