namespace EmberWilds;

/// <summary>A track of rewards: the player gets one for each step that he reaches, or for every fifth.</summary>
public sealed record Ladder
{
    /// <summary>Gives access to one of the account's numbers, so that a track can change it.</summary>
    public delegate ref int Place();

    /// <summary>
    /// The step whose reward was claimed last. With <see cref="BeginsAtFirst"/> it is the next step to claim.
    /// </summary>
    public required Place Claimed { get; init; }

    /// <summary>How far the player has come.</summary>
    public required Func<int> Progress { get; init; }

    /// <summary>The last step that has a reward.</summary>
    public required int Last { get; init; }
    public int StepsBetweenRewards { get; init; } = 1;

    /// <summary>
    /// True when <see cref="Claimed"/> holds the next step to claim, beginning with 1, and not the step that
    /// was claimed last.
    /// </summary>
    public bool BeginsAtFirst { get; init; }

    /// <summary>Returns the rewards for a step.</summary>
    public required Func<int, List<CollectObj>> Rewards { get; init; }

    /// <summary>True when each piece comes into the bag by itself.</summary>
    public bool PaysInSinglePieces { get; init; }

    /// <inheritdoc cref="Milestone.GoldLogName"/>
    public string GoldLogName { get; init; } = "";

    /// <summary>The title of a step, whose number takes the place of "{0}".</summary>
    public string Title { get; init; } = "{0}级奖励";

    /// <summary>What the player has to reach for a step, whose number takes the place of "{0}".</summary>
    public required Func<int, string> Tip { get; init; }

    /// <summary>The step at which the claim key shines, to guide a newcomer; null for none.</summary>
    public int? GuidedStep { get; init; }

    /// <summary>Saves which step was claimed last.</summary>
    public required Action Save { get; init; }

    /// <summary>Updates the window from which the track was opened.</summary>
    public required Action TellOwner { get; init; }

    /// <summary>The step whose reward can be claimed next.</summary>
    public int Next => BeginsAtFirst ? Math.Max(1, Claimed()) : Claimed() + StepsBetweenRewards;
}
