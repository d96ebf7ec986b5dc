namespace EmberWilds.Rehearsal;

/// <summary>
/// Keys that are held down together for a number of time steps (0.02 s). "RJ10" stands for right and jump for ten time
/// steps.
/// </summary>
public readonly record struct Hold(string Keys, int Steps)
{
    private static readonly (char Letter, Key Key)[] Letters =
    [
        ('L', Key.A),
        ('R', Key.D),
        ('U', Key.W),
        ('D', Key.S),
        ('J', Key.Space),
        ('H', Key.J), // hit with the wrench
        ('G', Key.L), // shoot
        ('F', Key.Shift), // run
        ('Q', Key.Q), // previous tool
        ('E', Key.E), // next tool
    ];

    public bool IsWait => Keys == "-";

    /// <summary>For a default value, whose keys are null, this is false.</summary>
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
