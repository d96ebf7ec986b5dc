namespace EmberWilds;

/// <summary>A key of the choose dialog. Most close the dialog by themselves, before or after what they do.</summary>
public sealed record Answer(string Caption, Action Given)
{
    /// <summary>The small line under the key.</summary>
    public string Tip { get; init; } = "";
    public bool IsUsable { get; init; } = true;

    /// <summary>Grey: what it takes is used up, as the question or the tip says, and a tap says it again.</summary>
    public bool IsInVain { get; init; }

    /// <summary>What it takes. The key is grey until he has as much, which comes back by itself.</summary>
    public int StaminaCost { get; init; }

    /// <summary>The key is grey.</summary>
    public bool Refuses => IsInVain || Registry.Stamina < StaminaCost;
}

/// <summary>A question whose answers have words of their own. A key without an answer is hidden.</summary>
public sealed record Choice(string Text, Answer? First = null, Answer? Second = null)
{
    /// <summary>The one key of a notice.</summary>
    public Answer? Only { get; init; }

    /// <summary>The key that takes an advert.</summary>
    public Answer? Advert { get; init; }

    /// <summary>The badge over the question, if the usual one for such a question doesn't fit. See <see cref="QuestionSubject"/>.</summary>
    public string Badge { get; init; } = "";

    /// <summary>Neither the close key nor the back key gets round it.</summary>
    public bool WantsAnswer { get; init; }
    public bool StopsTime { get; init; }
    public bool IsAboveEverything { get; init; }

    /// <summary>Asked from within a window, so the HUD stays away afterwards, as long as that one is open.</summary>
    public bool IsAskedInWindow { get; init; }
    public bool ShowsStamina { get; init; }

    /// <summary>It is asked of a fallen player, who is to see himself fall first.</summary>
    public bool IsAfterDeath { get; init; }

    /// <summary>What happens as soon as it is asked.</summary>
    public Action? Shown { get; init; }
}
