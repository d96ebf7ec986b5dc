namespace EmberWilds;

// Plain names for seasons, and for rankings and how they were rewarded
public partial class SysObj
{
    /// <inheritdoc cref="curSeasonNo"/>
    public ref int SeasonNumber => ref curSeasonNo;

    /// <summary>The level of <see cref="SeasonLevel"/> now: lost experience lowers it.</summary>
    public ref int SeasonLevelReached => ref curSeasonlevel;

    /// <inheritdoc cref="curSeasonExp"/>
    public ref int SeasonExperience => ref curSeasonExp;

    /// <summary>To spend.</summary>
    public ref int SeasonPoints => ref curSeasonPoint;

    /// <summary>1 once it was.</summary>
    public ref int SeasonTicketTaken => ref curSeasonIsGetQuan;

    /// <inheritdoc cref="curSeasonWeek"/>
    public ref int SeasonWeek => ref curSeasonWeek;

    /// <summary>The damage that he has done to the world boss today, in ten thousands.</summary>
    public ref float WorldBossDamageInTenThousands => ref curWorldBossDamage;

    /// <summary>His place when the ranking was last settled; 0 = none.</summary>
    public ref int LastWorldBossRankingPlace => ref worldBossLastRank;

    /// <summary>1 once today's for that place was.</summary>
    public ref int WorldBossRankingRewardTaken => ref hasGetTodayBossReward;

    /// <inheritdoc cref="curPowerRankId"/>
    public ref int LatestPowerSeason => ref curPowerRankId;

    /// <inheritdoc cref="lastBFloorSeasonId"/>
    public ref int LatestHeadquartersSeason => ref lastBFloorSeasonId;

    /// <summary>Seasons of the ranking that are settled: he has got their reward.</summary>
    public ref List<int> SettledHeadquartersSeasons => ref hasGetMiJingBFloorRewardRankIdList;

    /// <inheritdoc cref="checkSkipLiveSeason"/>
    public bool BeginSurvivalSeasonIfDue() => checkSkipLiveSeason();

    /// <summary>Seasons of the ranking that are settled: he has got their reward.</summary>
    public ref List<int> SettledPowerSeasons => ref hasGetPowerRewardRankIdList;
}
