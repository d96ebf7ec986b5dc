namespace EmberWilds;

/// <summary>A question that takes yes or no, and what each of them does.</summary>
public sealed record Confirmation(string Text, Action? Yes = null)
{
    /// <summary>Called before <see cref="Yes"/>. False when the price can't be paid: the dialog then stays open.</summary>
    public Func<bool>? Pay { get; init; }
    public Action? No { get; init; }

    /// <summary>Whether the button for yes is grey, and a tap on it only shows the reason.</summary>
    public bool IsInVain { get; init; }

    /// <summary>
    /// One of the badges in <see cref="QuestionSubject" />. Empty = the badge of the question's topic.
    /// </summary>
    public string Badge { get; init; } = "";

    /// <summary>The item that is lost or gained, shown instead of a badge.</summary>
    public CollectObj? Thing { get; init; }

    public Action? Shown { get; init; }

    /// <summary>A last message without buttons: the player can only start the game anew.</summary>
    public bool IsFinal { get; init; }
}
