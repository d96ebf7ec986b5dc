namespace EmberWilds;

/// <summary>The rewards that each member of a guild gets for the guild's place at the ore vein.</summary>
public static class OreReward
{
    private const int Bands = 7;

    public static IEnumerable<GDENormalRewardRootData> All =>
        Enumerable
            .Range(1, Bands)
            .Select(band => GdeRootUtil.getRootData<GDENormalRewardRootData>($"guild_mine_{band}")!);

    /// <param name="rank">The guild's place; below 1 for none. A guild without a place gets the reward of the last places.</param>
    public static GDENormalRewardRootData Of(int rank) =>
        All.FirstOrDefault(band => rank >= 1 && band.rank >= rank) ?? All.Last();

    public static List<GuildMineReward> Ranges()
    {
        List<GuildMineReward> ranges = [];
        foreach (var band in All)
            ranges.Add(
                ranges.Count == 0
                    ? new(startRank: 1, endRank: 1, Milestone.RewardsOf(band))
                    : new(ranges[^1].endRank + 1, band.rank, Milestone.RewardsOf(band))
            );
        return ranges;
    }
}

/// <summary>The places from <paramref name="startRank"/> to <paramref name="endRank"/>, and what they earn.</summary>
public sealed record GuildMineReward(int startRank, int endRank, List<CollectObj> rewards);
