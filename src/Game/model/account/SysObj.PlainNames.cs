namespace EmberWilds;

// Code says these for fields whose given names speak Chinese, or sound as if they counted up what counts down
public partial class SysObj
{
    public ref int ShelterLevel => ref curBaseCityLevel;

    /// <summary>All of them, be they at home or on a mission.</summary>
    public ref int Survivors => ref curBaseCitySurvivorCount;

    /// <summary>Today's tasks, one for each feature.</summary>
    public ref FuncJumpListObj FeatureTasks => ref funcJumpListObj;

    /// <summary>All that he has ever paid.</summary>
    public ref int YuanPaid => ref playerChargeNum;
    public ref int SurvivalSeason => ref curLiveSeasonNo;

    /// <summary>Those that are left.</summary>
    public ref int SurvivalKeys => ref curLiveKeyCount;

    /// <summary>The furthest of the survival mode; 0 for none.</summary>
    public ref int LastIslandWon => ref curLiveMaxChapter;
    public ref int CoinExchangesToday => ref curHasChangeCoinCount;

    /// <summary>The share that the guardian of each of the seven days has left.</summary>
    public ref float[] ForestBossHealth => ref curForstHpArr;

    /// <summary>So many of them can be chosen.</summary>
    public ref int OpenArcheryCourses => ref curBattleSpeedChapterPro;
    public ref int BestArcheryFloor => ref curSpeedBattleMaxFloor;
    public ref int ForestFightsLeft => ref curForstFightCount;
    public ref int WorldBossFightsLeft => ref curWorldBossCount;
    public ref int RainbowTriesLeft => ref curCaiHongCount;
    public ref int MechBattlesLeft => ref curJiJiaBattleLastCount;
    public ref int CoreBattlesLeft => ref coreBattleCount;
    public ref int ArcheryTriesLeft => ref curSpeedBattleLastCount;
    public ref int GraveyardTriesLeft => ref curMuDiCount;
    public ref int GuildChaptersLeft => ref curGuildChapterCount;
    public ref int RealmATriesLeft => ref curMiJingACount;
    public ref int LimitTriesLeft => ref curJiXianLastCount;
    public ref int RescueTriesLeft => ref curYingJiuLastCount;

    /// <summary>By their place in the list of two.</summary>
    public ref int[] SpecialQuestsLeft => ref activeQuestCountArr;

    public ref int ChapterSweepsLeft => ref curMotorRushCount;
    public ref int MineSweepsLeft => ref curHasRushKuangDongCount;
    public ref int NightmareMineSweepsLeft => ref curHasRushKuangDongCount2;
    public ref int AbyssSweepsLeft => ref curHasRushDeepHoleCount;
    public ref int NightmareAbyssSweepsLeft => ref curHasRushDeepHoleCount_2;

    public ref int BuildingAdvertsLeft => ref baseCityAdCount;
    public ref int ResearchAdvertsLeft => ref scienceAdCount;
    public ref int ChapterAdvertsLeft => ref chapterRushAdCount;
    public ref int TelevisionAdvertsLeft => ref tvAdCount;
    public ref int VisitorAdvertsLeft => ref otherBaseCityTvAdCount;

    public ref int SleepsLeft => ref curSleepCount;
    public ref int DiceGamesLeft => ref cur998NpcRewardCount;
    public ref int MapSuppliesLeft => ref curBigMapRewardCount;

    // How far he has come in each mode
    public ref int RealmALevel => ref curMiJingALevel;
    public ref int RealmAExperience => ref curMiJingAExp;
    public ref int RealmBFloor => ref curMiJingBFloorLevel;
    public ref int RealmBFights => ref curMiJingBFightCount;
    public ref int RealmBFloorInFight => ref curMiJingBFightLevelTmp;
    public ref GDEMiJingRootData? RealmARecord => ref curMiJingARoot;
    public ref int LimitLevel => ref curJiXianLevel;
    public ref int LimitExperience => ref curJiXianExp;
    public ref int LimitMilestone => ref curJiXianRewardGetLevel;
    public ref int BestLimitSeconds => ref curJiXianMinTimeSec;
    public ref GDEJiXianRootData? LimitRecord => ref curJiXianRoot;
    public ref int RescueLevel => ref curYingJiuLevel;
    public ref int RescueExperience => ref curYingJiuExp;
    public ref int RescueMilestone => ref curYingJiuRewardGetLevel;
    public ref int BestRescueSeconds => ref curYingJiuMinTimeSec;
    public ref int LastRescueRank => ref curYingJiuLastRank;
    public ref int RescueRankPaid => ref hasGetTodayYingJiuReward;
    public ref GDEJiXianRootData? RescueRecord => ref curYingJiuRoot;
    public ref int MineFloor => ref curKuangDongFloorLevel;
    public ref int MineMilestone => ref curKuangDongRewardGetLevel;
    public ref int NightmareMineFloor => ref curKuangDongFloorLevel2;

    /// <summary>One less than the floor that he has come to.</summary>
    public int MineFloorsPassed => MineFloor - 1;
    public int NightmareMineFloorsPassed => NightmareMineFloor - 1;

    public ref int NightmareMineMilestone => ref curKuangDongRewardGetLevel2;
    public ref int AbyssMilestone => ref curDeepHoleRewardGetLevel;
    public ref int NightmareAbyssMilestone => ref curDeepHoleRewardGetLevel_2;
    public ref int ForestBossesBeaten => ref curFaMuKillBossCount;
    public ref int DrillLevel => ref curZuanJingJiLevel;
    public ref int LumberMachineLevel => ref curFaMuJiLevel;
    public ref GDEMakeItemRootData? DrillRecord => ref zuanJingJiRoot;
    public ref GDEMakeItemRootData? LumberMachineRecord => ref faMuJiRoot;
    public ref DateTime IdleSince => ref guaJiStartTime;
    public ref DateTime NextIdleGear => ref nextGuJiEqRewardGetTime;
    public ref int GraveyardVisits => ref curMuDiIdx;
    public ref int GraveyardAdverts => ref curMuDiViewAd;
    public ref bool OffersGraveyardAdverts => ref curMuDiOpen;

    /// <summary>Which gear the next claim brings.</summary>
    public ref int IdleGearStep => ref guaJiEqRewardIdx;

    /// <summary>The forest opens further each day.</summary>
    public ref int ForestDay => ref curForstOpenDay;

    /// <summary>Day since registration from which the electronics machine's output waits.</summary>
    public ref int ElectronicsDay => ref curM12GetDay;

    /// <summary>The quests of the season pass; the server's events hear from them what happens, too.</summary>
    public ref PassQuestListObj SeasonQuests => ref passQuestListObj;

    /// <summary>Level rewards and exchange of the season pass.</summary>
    public ref PassRewardListObj SeasonRewards => ref passRewardListObj;
    public ref HuntingObj HuntingContest => ref huntingObj;

    /// <summary>The contest of one day in what one does anyway, such as searching.</summary>
    public ref FunRankService OneDayContest => ref funRankService;
    public ref Bodo_ShopService BodoShop => ref bodo_ShopService;
    public ref Guild_ShopService GuildShop => ref guild_ShopService;
    public ref GameJewelObj JewelGame => ref gameJewelObj;
    public ref Game2048Obj NumberGame => ref game2048Obj;
    public ref GameAdventureObj AdventureGame => ref gameAdventureObj;
    public ref GameSpaceObj SpaceGame => ref gameSpaceObj;
    public ref FollowerCoreListObj FollowerCores => ref followerCoreListObj;
    public ref SkinService Skins => ref skinService;
}
