namespace EmberWilds;

// Plain names for how far the player has come in each mode
public partial class SysObj
{
    /// <summary>His level at breaking up meetings, from 1; it opens their sweep and the headquarters.</summary>
    public ref int MeetingProficiency => ref curMiJingALevel;

    /// <summary>In all; a level takes nothing away.</summary>
    public ref int MeetingProficiencyExperience => ref curMiJingAExp;

    /// <summary>A new account begins with <see cref="HeadquartersFloorsPassedAtFirst"/>, not with 0.</summary>
    public ref int HeadquartersFloorsPassed => ref curMiJingBFloorLevel;

    /// <summary>Ever begun or swept, won or not.</summary>
    public ref int TotalHeadquartersFights => ref curMiJingBFightCount;

    /// <inheritdoc cref="curMiJingBFightLevelTmp"/>
    public ref int HeadquartersFloorInFight => ref curMiJingBFightLevelTmp;

    /// <summary>The record of his <see cref="MeetingProficiency"/>.</summary>
    public ref GDEMiJingRootData? MeetingRealmRecord => ref curMiJingARoot;

    /// <inheritdoc cref="curJiXianLevel"/>
    public ref int LimitChallengeProficiency => ref curJiXianLevel;

    /// <inheritdoc cref="curJiXianExp"/>
    public ref int LimitChallengeExperience => ref curJiXianExp;

    /// <summary>The level whose reward is next; 0 before the first, which is for level 1.</summary>
    public ref int NextLimitChallengeMilestone => ref curJiXianRewardGetLevel;

    /// <inheritdoc cref="curJiXianMinTimeSec"/>
    public ref int BestLimitChallengeSeconds => ref curJiXianMinTimeSec;

    /// <summary>The record of his <see cref="LimitChallengeProficiency"/>.</summary>
    public ref GDEJiXianRootData? LimitChallengeRecord => ref curJiXianRoot;

    /// <summary>The difficulty that he has reached, from 1; his runs bring it experience.</summary>
    public ref int RescueLevel => ref curYingJiuLevel;

    /// <inheritdoc cref="curYingJiuExp"/>
    public ref int RescueExperience => ref curYingJiuExp;

    /// <summary>The level of the last reward that was taken; 0 = none.</summary>
    public ref int ClaimedRescueMilestone => ref curYingJiuRewardGetLevel;

    /// <inheritdoc cref="curYingJiuMinTimeSec"/>
    public ref int BestRescueSeconds => ref curYingJiuMinTimeSec;

    /// <summary>His place when the ranking was last settled; 0 = none.</summary>
    public ref int LastRescueRankingPlace => ref curYingJiuLastRank;

    /// <summary>1 once today's for that place was.</summary>
    public ref int RescueRankingRewardTaken => ref hasGetTodayYingJiuReward;

    /// <summary>The record of his <see cref="RescueLevel"/>.</summary>
    public ref GDEJiXianRootData? RescueRecord => ref curYingJiuRoot;

    /// <summary>The next floor to fight: 1 more than he has passed.</summary>
    public ref int NextMineFloor => ref curKuangDongFloorLevel;

    /// <summary>The floor of the last gift that was taken; 0 = none.</summary>
    public ref int ClaimedMineMilestone => ref curKuangDongRewardGetLevel;

    /// <inheritdoc cref="NextMineFloor"/>
    public ref int NextNightmareMineFloor => ref curKuangDongFloorLevel2;

    /// <summary>One less than the floor that he has come to.</summary>
    public int MineFloorsPassed => NextMineFloor - 1;

    /// <inheritdoc cref="MineFloorsPassed"/>
    public int NightmareMineFloorsPassed => NextNightmareMineFloor - 1;

    /// <inheritdoc cref="ClaimedMineMilestone"/>
    public ref int ClaimedNightmareMineMilestone => ref curKuangDongRewardGetLevel2;

    /// <inheritdoc cref="ClaimedMineMilestone"/>
    public ref int ClaimedAbyssMilestone => ref curDeepHoleRewardGetLevel;

    /// <inheritdoc cref="ClaimedMineMilestone"/>
    public ref int ClaimedNightmareAbyssMilestone => ref curDeepHoleRewardGetLevel_2;

    /// <inheritdoc cref="curFaMuKillBossCount"/>
    public ref int ForestBossesBeaten => ref curFaMuKillBossCount;
}
