namespace EmberWilds;

// The points that the player earns by what he does for his guild
public sealed partial class GuildData
{
    /// <summary>Returns the points that the player can spend.</summary>
    public static int getUserContribution() => SaveUtil.loadGuildContributionValue().ToWhole();

    /// <inheritdoc cref="getUserContribution"/>
    public static int PointsToSpend() => getUserContribution();

    /// <summary>Returns the points that the player has earned in this cycle of the salary.</summary>
    public static int getUserContributionSeason() => SaveUtil.loadGuildContributionSeason().ToWhole();

    /// <inheritdoc cref="getUserContributionSeason"/>
    public static int ContributedThisCycle() => getUserContributionSeason();

    /// <summary>
    /// Gives the player points for something that he has done for his guild. They count for the current cycle of the
    /// salary, and he can spend them.
    /// </summary>
    public static void addContribution(int point)
    {
        SaveUtil.saveGuildContributionValue($"{PointsToSpend() + point}");
        SaveUtil.saveGuildContributionSeason($"{ContributedThisCycle() + point}");
    }
}
