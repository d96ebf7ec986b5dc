namespace EmberWilds;

public sealed partial class GuildData
{
    public static int getUserContribution() => SaveUtil.loadGuildContributionValue().ToWhole();

    public static int PointsToSpend() => getUserContribution();

    /// <summary>Returns the points that the player has earned in this cycle of the salary.</summary>
    public static int getUserContributionSeason() => SaveUtil.loadGuildContributionSeason().ToWhole();

    /// <inheritdoc cref="getUserContributionSeason"/>
    public static int ContributedThisCycle() => getUserContributionSeason();

    /// <summary>
    /// Gives the player points for the guild. They count for the current cycle of the salary, and can be spent.
    /// </summary>
    public static void addContribution(int point)
    {
        SaveUtil.saveGuildContributionValue($"{PointsToSpend() + point}");
        SaveUtil.saveGuildContributionSeason($"{ContributedThisCycle() + point}");
    }
}
