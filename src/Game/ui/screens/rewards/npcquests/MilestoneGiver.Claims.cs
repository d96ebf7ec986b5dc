namespace EmberWilds;

public sealed partial record MilestoneGiver
{
    /// <summary>The text that says what the row's button does while the milestone's goal isn't open yet.</summary>
    public string? UseOfKeyMeanwhile { get; private init; }

    /// <summary>The number of the milestone that the player has to claim next, from 1.</summary>
    public static ref int NextClaim(int giverKind)
    {
        var account = Registry.Account;
        switch (giverKind)
        {
            case GiverKind.Archery:
                return ref account.NextArcheryMilestone;
            case GiverKind.Forest:
                return ref account.NextForestMilestone;
            case GiverKind.Headquarters:
                return ref account.NextHeadquartersMilestone;
            case GiverKind.Mine:
                return ref account.NextMineGiverMilestone;
            case GiverKind.Survival:
                return ref account.NextSurvivalMilestone;
            default:
                throw new ArgumentOutOfRangeException(
                    nameof(giverKind),
                    giverKind,
                    "has no milestones in a row"
                );
        }
    }

    /// <summary>Returns when the player can begin to work towards the milestone; null when he can already.</summary>
    public static string? OpensAt(NpcQuestObj quest)
    {
        var account = Registry.Account;
        return quest.questType switch
        {
            GiverKind.Adventure or GiverKind.AdventureStars => account.AdventureGame.OpensAt(
                account.AdventureGame.Levels[quest.AdventureMap - 1],
                isDifficult: quest.AdventureMode == Difficult
            ),
            GiverKind.Forest when ForestTrail.WaitsForTomorrow(account.ForestDay, account.ForestBossHealth) =>
                "明日开启",
            GiverKind.Headquarters => Headquarters.OpensAt,
            GiverKind.Survival => SurvivalIsland.OpensAt(quest.questValue1), // questValue1 is the island to win
            _ => null,
        };
    }

    /// <summary>Whether the person has a reward for the player.</summary>
    public static bool HasReward(int giverKind)
    {
        if (giverKind is GiverKind.Adventure or GiverKind.AdventureStars)
            return Registry.Account.AdventureGame.Levels.Exists(map => map.HasReward);
        return Of(giverKind) is { } giver
            && NextClaim(giverKind) <= giver.Steps
            && new NpcQuestObj(NextClaim(giverKind), giverKind).IsReached;
    }
}
