namespace EmberWilds;

/// <summary>A question that takes yes or no, and what follows from each.</summary>
public sealed record Confirmation(string Text, Action? Yes = null)
{
    /// <summary>Takes the price before <see cref="Yes"/>. False leaves the dialog open, perhaps with another question.</summary>
    public Func<bool>? Pay { get; init; }
    public Action? No { get; init; }

    /// <summary>The yes is grey: there is no try left, as the question says, and a tap says it again.</summary>
    public bool IsInVain { get; init; }

    /// <summary>The badge over the question, if the usual one for such a question doesn't fit. See <see cref="QuestionSubject"/>.</summary>
    public string Badge { get; init; } = "";

    /// <summary>What is lost or gained shows itself instead of a badge.</summary>
    public CollectObj? Thing { get; init; }

    /// <summary>What comes up together with the question.</summary>
    public Action? Shown { get; init; }

    /// <summary>A last word without keys: the game stands still until it is started anew.</summary>
    public bool IsFinal { get; init; }
}
