namespace EmberWilds;

/// <summary>A question that takes yes or no, and what each of them does.</summary>
public sealed record Confirmation(string Text, Action? Yes = null)
{
    /// <summary>
    /// Takes the price before <see cref="Yes"/> is called. Returns false when the price can't be paid. The dialog
    /// then stays open, and may ask instead whether the player wants to buy gold.
    /// </summary>
    public Func<bool>? Pay { get; init; }
    public Action? No { get; init; }

    /// <summary>
    /// Whether a yes would do nothing, for example because no try is left today. The button for yes is then grey, and a
    /// tap on it only shows the reason.
    /// </summary>
    public bool IsInVain { get; init; }

    /// <summary>
    /// The badge over the question: one of those in <see cref="QuestionSubject"/>. If empty, the question gets the
    /// badge of its topic.
    /// </summary>
    public string Badge { get; init; } = "";

    /// <summary>The item that is lost or gained, shown instead of a badge.</summary>
    public CollectObj? Thing { get; init; }

    /// <summary>Called as soon as the question is shown.</summary>
    public Action? Shown { get; init; }

    /// <summary>
    /// Whether this is a last message without buttons. The player can then only start the game anew.
    /// </summary>
    public bool IsFinal { get; init; }
}
