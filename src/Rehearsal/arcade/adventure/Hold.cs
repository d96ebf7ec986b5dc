namespace EmberWilds.Rehearsal;

/// <summary>Keys that are held down together for some steps, written as "RJ10": right and jump for ten.</summary>
/// <param name="Keys">A letter for each, or "-" for none.</param>
public readonly record struct Hold(string Keys, int Steps)
{
    private static readonly (char Letter, Key Key)[] Letters =
    [
        ('L', Key.A),
        ('R', Key.D),
        ('U', Key.W),
        ('D', Key.S),
        ('J', Key.Space),
        ('H', Key.J), // hits with the wrench
        ('G', Key.L), // the gun
        ('F', Key.Shift), // faster
        ('Q', Key.Q), // the tool before
        ('E', Key.E), // the next tool
    ];

    /// <summary>Nothing is pressed meanwhile.</summary>
    public bool IsWait => Keys == "-";

    /// <summary>Also false for a default, whose keys are null.</summary>
    public bool Jumps => Keys?.Contains('J') == true;

    public static Hold Parse(string text)
    {
        string keys = text.TrimEnd([.. "0123456789"]);
        if (
            keys.Length == 0
            || keys.Any(static letter => letter != '-' && Array.TrueForAll(Letters, l => l.Letter != letter))
        )
            throw new FormatException($"\"{text}\" are no keys and steps; for example RJ10");
        return new(keys, int.Parse(text.AsSpan(keys.Length)));
    }

    public override string ToString() => $"{Keys}{Steps}";

    /// <summary>From now on these keys are down, and no others of a run.</summary>
    public void PressKeys(Input input)
    {
        foreach (var (letter, key) in Letters)
            if (Keys.Contains(letter) == input.IsDown(key))
                continue;
            else if (Keys.Contains(letter))
                input.Press(key);
            else
                input.Release(key);
    }
}
