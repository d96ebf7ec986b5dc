namespace EmberWilds;

/// <summary>
/// An answer in the dialog that offers up to three answers: the caption of its button, and what a tap on it does.
/// Most answers also close the dialog.
/// </summary>
public sealed record Answer(string Caption, Action Given)
{
    /// <summary>The small line under the button.</summary>
    public string Tip { get; init; } = "";
    public bool IsUsable { get; init; } = true;

    /// <summary>
    /// Whether the button is grey because the player has no try or ticket left. The question or the tip says so. A
    /// tap on the button shows a message that says it, too.
    /// </summary>
    public bool IsInVain { get; init; }

    /// <summary>
    /// The stamina that the answer costs. The button is grey while the player has less. That can change while the
    /// question is open, since stamina comes back by itself.
    /// </summary>
    public int StaminaCost { get; init; }

    /// <summary>Whether the button is grey.</summary>
    public bool Refuses => IsInVain || Registry.Stamina < StaminaCost;
}

/// <summary>
/// A question with up to three answers, each with a caption of its own. Where an answer is null, its button is
/// hidden.
/// </summary>
public sealed record Choice(string Text, Answer? First = null, Answer? Second = null)
{
    /// <summary>The answer of a notice, which has only one button.</summary>
    public Answer? Only { get; init; }

    /// <summary>The answer with which the player watches an advert.</summary>
    public Answer? Advert { get; init; }

    /// <summary>
    /// The badge over the question: one of those in <see cref="QuestionSubject"/>. If empty, the question gets the
    /// badge of its topic.
    /// </summary>
    public string Badge { get; init; } = "";

    /// <summary>
    /// Whether the question has to be answered. Neither the close button nor the back key closes it then.
    /// </summary>
    public bool WantsAnswer { get; init; }
    public bool StopsTime { get; init; }
    public bool IsAboveEverything { get; init; }

    /// <summary>
    /// Whether the question is asked from within a window. If so, the end of the question doesn't bring back the
    /// head-up display while that window is open.
    /// </summary>
    public bool IsAskedInWindow { get; init; }
    public bool ShowsStamina { get; init; }

    /// <summary>
    /// Whether the question is asked after the player's death. It is shown a little later then, so that the
    /// player first sees the hero fall.
    /// </summary>
    public bool IsAfterDeath { get; init; }

    /// <summary>Called as soon as the question is shown.</summary>
    public Action? Shown { get; init; }
}
