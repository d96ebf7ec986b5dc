namespace EmberWilds;

/// <summary>An answer in the dialog that offers up to three answers.</summary>
public sealed record Answer(string Caption, Action Given)
{
    public string Tip { get; init; } = "";
    public bool IsUsable { get; init; } = true;

    /// <summary>Whether the player has no try or ticket left for this answer.</summary>
    public bool IsInVain { get; init; }

    /// <summary>The button is grey while the player has less stamina than this.</summary>
    public int StaminaCost { get; init; }

    public bool Refuses => IsInVain || Registry.Stamina < StaminaCost;
}

/// <summary>A question with up to three answers. Where an answer is null, its button is hidden.</summary>
public sealed record Choice(string Text, Answer? First = null, Answer? Second = null)
{
    public Answer? Only { get; init; }

    public Answer? Advert { get; init; }

    /// <summary>
    /// One of the badges in <see cref="QuestionSubject" />. Empty = the badge of the question's topic.
    /// </summary>
    public string Badge { get; init; } = "";

    /// <summary>Whether neither the close button nor the back key closes the question.</summary>
    public bool WantsAnswer { get; init; }
    public bool StopsTime { get; init; }
    public bool IsAboveEverything { get; init; }

    /// <summary>Whether the question is asked over another window.</summary>
    public bool IsAskedInWindow { get; init; }
    public bool ShowsStamina { get; init; }

    /// <summary>Whether the question follows a death.</summary>
    public bool IsAfterDeath { get; init; }

    public Action? Shown { get; init; }
}
