namespace EmberWilds;

/// <summary>A question that takes yes or no, and what each of them does.</summary>
public sealed record Confirmation(string Text, Action? Yes = null)
{
    /// <summary>
    /// False when the question is about something that is gone or has changed since, such as an offer that the shop no
    /// longer has. A yes then does nothing, and the player is told why.
    /// </summary>
    public Func<bool> StillHolds { get; init; } = () => true;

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

    /// <summary>Returns a question about what a row of a list shows. A yes does something with this row.</summary>
    /// <param name="row">Null = no row is chosen, so a yes does nothing.</param>
    /// <param name="shown">
    /// Returns what the row shows. The list may remove the row or fill it anew before the player answers.
    /// </param>
    public static Confirmation AboutRow<TRow>(
        TRow? row,
        Func<TRow, object?> shown,
        string text,
        Action<TRow> yes
    )
        where TRow : Component
    {
        if (row == null)
            return new(text);
        object? subject = shown(row);
        return new(text, () => yes(row))
        {
            Thing = subject as CollectObj,
            StillHolds = () => row.Object.Active && Equals(shown(row), subject),
        };
    }
}
