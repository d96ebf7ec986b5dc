namespace EmberWilds;

/// <summary>A series of rewards, one for each level, floor or the like.</summary>
public sealed record Ladder
{
    /// <summary>Gives access to one of the account's numbers, so that a ladder can change it.</summary>
    public delegate ref int Place();

    /// <summary>
    /// The level whose reward was claimed last. With <see cref="BeginsAtFirst"/> it is the next level to claim.
    /// </summary>
    public required Place Claimed { get; init; }

    public required Func<int> Progress { get; init; }

    /// <summary>The last level that has a reward.</summary>
    public required int Last { get; init; }
    public int StepsBetweenRewards { get; init; } = 1;

    /// <summary>
    /// True when <see cref="Claimed"/> holds the next level to claim, beginning with 1, and not the level that was
    /// claimed last.
    /// </summary>
    public bool BeginsAtFirst { get; init; }

    public required Func<int, List<CollectObj>> Rewards { get; init; }

    /// <summary>True when a reward comes into the bag piece by piece, and not as a stack.</summary>
    public bool PaysInSinglePieces { get; init; }

    /// <inheritdoc cref="Milestone.GoldLogName"/>
    public string GoldLogName { get; init; } = "";

    /// <summary>The level's number takes the place of "{0}".</summary>
    public string Title { get; init; } = "{0}级奖励";

    /// <summary>The level's number takes the place of "{0}".</summary>
    public required Func<int, string> Tip { get; init; }

    /// <summary>The level at which the claim button shines, to guide a newcomer; null for none.</summary>
    public int? GuidedStep { get; init; }

    public required Action Save { get; init; }

    public required Action TellOwner { get; init; }

    public int Next => BeginsAtFirst ? Math.Max(1, Claimed()) : Claimed() + StepsBetweenRewards;
}
