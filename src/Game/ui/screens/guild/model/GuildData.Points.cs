namespace EmberWilds;

// The points that the player has earned for the guild
public sealed partial class GuildData
{
    /// <summary>The player's points, to spend.</summary>
    public static int getUserContribution() => SaveUtil.loadGuildContributionValue().ToWhole();

    /// <inheritdoc cref="getUserContribution"/>
    public static int PointsToSpend() => getUserContribution();

    /// <summary>What was earned in this cycle of the salary.</summary>
    public static int getUserContributionSeason() => SaveUtil.loadGuildContributionSeason().ToWhole();

    /// <summary>What was earned in this cycle of the salary.</summary>
    public static int ContributedThisCycle() => getUserContributionSeason();

    /// <summary>The player has earned points for the guild: they count for the season, and he can spend them.</summary>
    public static void addContribution(int point)
    {
        SaveUtil.saveGuildContributionValue($"{PointsToSpend() + point}");
        SaveUtil.saveGuildContributionSeason($"{ContributedThisCycle() + point}");
    }
}
