namespace EmberWilds;

// Plain names for rewards that come next, or were taken
public partial class SysObj
{
    /// <summary>The last one that was claimed.</summary>
    public ref int ClaimedShelterMilestone => ref curBaseCityRewardGetLevel;

    /// <summary>The day whose reward is next, from 1 to 30.</summary>
    public ref int NextLoginRewardDay => ref curLoginRewardGetDay;

    /// <summary>In all.</summary>
    public ref int LoginRewardsTaken => ref curLoginRewardGetTotalDay;

    /// <summary>From then on the next reward waits.</summary>
    public ref DateTime NextLoginReward => ref cur_Login_RewardClaimTime;

    /// <summary>From 1 to 9; 10 once all his rewards are taken.</summary>
    public ref int NewcomerStep => ref curNewBieRewardIdx;

    /// <summary>From then on the next reward waits.</summary>
    public ref DateTime NextNewcomerReward => ref curNewBieRewardCanClaimTime;

    /// <summary>1 once the reward for reaching the camp was.</summary>
    public ref int CampGiftTaken => ref newDayRewardCampHasGet;

    /// <summary>1 once the reward for reaching the shelter was.</summary>
    public ref int ShelterGiftTaken => ref newDayRewardBaseCityHasGet;

    /// <summary>1 once the reward of that day was.</summary>
    public ref int[] NewcomerDayGiftsTaken => ref newDayRewardHasGetArr;

    /// <summary>The day of the last free reward.</summary>
    public ref int SurvivalGiftDay => ref curLiveRewardDay;

    /// <summary>The next one to claim.</summary>
    public ref int NextSurvivalMilestone => ref curLiveQuestGetRewardIdx;

    /// <summary>The next one to claim.</summary>
    public ref int NextArcheryMilestone => ref curBattleSpeedGetRewardIdx;

    /// <summary>The next one to claim from who knows the mine.</summary>
    public ref int NextMineGiverMilestone => ref curKuangDongFloorGetRewardIdx;

    /// <summary>The next one to claim.</summary>
    public ref int NextForestMilestone => ref curFaMuKillBossGetRewardIdx;

    /// <summary>The next one to claim.</summary>
    public ref int NextHeadquartersMilestone => ref curMiJingBFightGetRewardIdx;

    /// <summary>The chapter whose reward is next.</summary>
    public ref int NextGuildChapterReward => ref curGuildChapterGetRewardIdx;

    /// <summary>The highest rarity whose reward for merging was taken.</summary>
    public ref int ClaimedPetMergeMilestone => ref curPetMakeRewardGetLevel;

    /// <summary>The highest rarity whose reward for merging was taken.</summary>
    public ref int ClaimedStoneMergeMilestone => ref curStoneMakeRewardGetLevel;
}
