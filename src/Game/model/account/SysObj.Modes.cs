/*
 * Holds the player's state in the game modes as plain fields: tries left, progress, and rewards
 * taken or next. There is no logic here. Other parts of the class return many of these fields by
 * reference, so setting ForestFightsLeft changes curForstFightCount itself. A name ending in Count
 * tells no direction: curMuDiCount holds the tries left, while coreBattleAdCount grows with the
 * day's adverts.
 */
namespace EmberWilds;

// Tries, progress and claims of the game modes
public partial class SysObj
{
    public int curMotorRushCount, curGuildBossShareCount;
    public DateTime nextCanAddMotorCountTime;

    // World boss
    public float curWorldBossDamage;
    public int curWorldBossCount, worldBossLastRank, hasGetTodayBossReward;

    // Graveyard
    public int curMuDiCount, curMuDiIdx, curMuDiViewAd;
    public bool curMuDiOpen = true;

    // Battle-speed reward and speed battle
    public bool battleSpeedRewardTodayHasGet, battleSpeedRewardTodayHas15Floor, battleSpeedRewardCanAddDay;
    public int battleSpeedRewardCurGetDay;
    public int curSpeedBattleLastCount, curSpeedBattleMaxFloor, curBattleSpeedChapterPro;
    public List<int> curBattleSpeedRewardChapter = [];

    // Secret realms
    public int curMiJingALevel, curMiJingAExp, curMiJingBFloorLevel, curMiJingBFightLevelTmp, curMiJingACount, curMiJingBFightCount;
    public GDEMiJingRootData? curMiJingARoot;

    // Survival mode
    public int curLiveKeyCount, curLiveMaxChapter, curLiveQuestGetRewardIdx = 1, curLiveSeasonNo, curLiveRewardDay;
    public string lastLiveKeyGetTime = "";
    /// <summary>
    /// One slot for each island, set to 1 once it is won in the season; valid places are 0 to 9.
    /// </summary>
    public int[] liveChapterCanRush = new int[10];

    // Limit challenge and rescue
    public int curJiXianLevel, curJiXianExp, curJiXianLastCount, curJiXianRewardGetLevel, curJiXianMinTimeSec;
    /// <summary>
    /// Belongs to curJiXianLevel, so a change of level needs this record replaced as well; null
    /// until one is set.
    /// </summary>
    public GDEJiXianRootData? curJiXianRoot;
    public List<GDEJiXianBuffRootData> jiXianBuffRootAll = [];
    /// <summary>
    /// The reward level here is the last one taken, whereas curJiXianRewardGetLevel above holds the
    /// next one to take.
    /// </summary>
    public int curYingJiuLevel, curYingJiuExp, curYingJiuLastCount, curYingJiuRewardGetLevel, curYingJiuMinTimeSec, curYingJiuLastRank, hasGetTodayYingJiuReward;
    public GDEJiXianRootData? curYingJiuRoot;

    // Core battle
    public int coreBattleCount, coreBattleMonsterKind, coreBattleMonsterRarity, coreBattleBuff1, coreBattleBuff2,
        coreBattleRefresh1Count, coreBattleRefresh2Count, coreBattleAdCount;

    // Guild chapter, rainbow, mech battle
    public int curGuildChapterCount, curGuildChapterGetRewardIdx;
    public List<GDEJiXianBuffRootData> guildBuffRootAll = [];
    public int curCaiHongCount;
    public int curJiJiaBattleLastCount;

    // Mine, deep hole and lumber yard
    public int curKuangDongFloorLevel, curKuangDongRewardGetLevel, curHasRushKuangDongCount;
    /// <summary>
    /// NightmareMineFloorsPassed subtracts 1 from the floor, so the initial 1 means that 0 floors
    /// are passed.
    /// </summary>
    public int curKuangDongFloorLevel2 = 1, curKuangDongRewardGetLevel2, curHasRushKuangDongCount2 = 1;
    public int curHasRushDeepHoleCount, curHasRushDeepHoleCount_2, curDeepHoleRewardGetLevel, curDeepHoleRewardGetLevel_2;
    public int curFaMuKillBossCount;

    // Forest
    public int curForstOpenDay, curForstFightCount;
    /// <summary>
    /// The share of health left, one slot for each of the seven days; a new array holds 0
    /// throughout until it is filled.
    /// </summary>
    public float[] curForstHpArr = new float[7];
    public bool curForstRewardHasGet;
    public string curForstRewardKey = "";

    /// <summary>Next milestone to claim at the quest giver, by kind.</summary>
    public int curBattleSpeedGetRewardIdx = -1, curFaMuKillBossGetRewardIdx = -1, curMiJingBFightGetRewardIdx = -1, curKuangDongFloorGetRewardIdx = -1;
}
