namespace EmberWilds;

/// <summary>
/// A series of rewards, called a track. The player gets a reward for each level that he reaches, or for every fifth.
/// Depending on the track, a level is a floor, a difficulty, a rarity or the like.
/// </summary>
public sealed record Ladder
{
    /// <summary>Gives access to one of the account's numbers, so that a track can change it.</summary>
    public delegate ref int Place();

    /// <summary>
    /// The level whose reward was claimed last. With <see cref="BeginsAtFirst"/> it is the next level to claim.
    /// </summary>
    public required Place Claimed { get; init; }

    /// <summary>The level that the player has reached.</summary>
    public required Func<int> Progress { get; init; }

    /// <summary>The last level that has a reward.</summary>
    public required int Last { get; init; }
    public int StepsBetweenRewards { get; init; } = 1;

    /// <summary>
    /// True when <see cref="Claimed"/> holds the next level to claim, beginning with 1, and not the level that was
    /// claimed last.
    /// </summary>
    public bool BeginsAtFirst { get; init; }

    /// <summary>Returns the rewards for a level.</summary>
    public required Func<int, List<CollectObj>> Rewards { get; init; }

    /// <summary>True when a reward comes into the bag piece by piece, and not as a stack.</summary>
    public bool PaysInSinglePieces { get; init; }

    /// <inheritdoc cref="Milestone.GoldLogName"/>
    public string GoldLogName { get; init; } = "";

    /// <summary>The title of a level's reward. The level's number takes the place of "{0}".</summary>
    public string Title { get; init; } = "{0}级奖励";

    /// <summary>
    /// Says what the player has to do for a level's reward. The level's number takes the place of "{0}".
    /// </summary>
    public required Func<int, string> Tip { get; init; }

    /// <summary>The level at which the claim button shines, to guide a newcomer; null for none.</summary>
    public int? GuidedStep { get; init; }

    /// <summary>Saves which level was claimed last.</summary>
    public required Action Save { get; init; }

    /// <summary>Updates the window from which the track was opened.</summary>
    public required Action TellOwner { get; init; }

    /// <summary>The level whose reward can be claimed next.</summary>
    public int Next => BeginsAtFirst ? Math.Max(1, Claimed()) : Claimed() + StepsBetweenRewards;
}
