namespace EmberWilds;

// Which milestone can be claimed next, and when others open
public sealed partial record MilestoneGiver
{
    /// <summary>What the key to the mode is good for while that is shut which a milestone asks for.</summary>
    public string? UseOfKeyMeanwhile { get; private init; }

    /// <summary>The number of the next milestone to claim: they are claimed in their order.</summary>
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

    /// <summary>When that opens which a milestone asks for, though the mode itself is open already; null once it is.</summary>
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
            GiverKind.Survival => SurvivalIsland.OpensAt(quest.questValue1), // the island to win
            _ => null,
        };
    }

    /// <summary>A reward waits. Somebody on the map asks this again and again, so it looks at no more than it must.</summary>
    public static bool HasReward(int giverKind)
    {
        if (giverKind is GiverKind.Adventure or GiverKind.AdventureStars)
            return Registry.Account.AdventureGame.Levels.Exists(map => map.HasReward);
        return Of(giverKind) is { } giver
            && NextClaim(giverKind) <= giver.Steps
            && new NpcQuestObj(NextClaim(giverKind), giverKind).IsReached;
    }
}
