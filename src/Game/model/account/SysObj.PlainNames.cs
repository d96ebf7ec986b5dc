namespace EmberWilds;

// Code says these for fields whose given names speak Chinese, or sound as if they counted up what counts down
public partial class SysObj
{
    /// <inheritdoc cref="curBaseCityLevel"/>
    public ref int ShelterLevel => ref curBaseCityLevel;

    /// <summary>All of them, be they at home or on a mission.</summary>
    public ref int Survivors => ref curBaseCitySurvivorCount;

    /// <summary>Today's tasks, one for each feature.</summary>
    public ref FuncJumpListObj FeatureTasks => ref funcJumpListObj;

    /// <summary>All that he has ever paid.</summary>
    public ref int YuanPaid => ref playerChargeNum;

    /// <inheritdoc cref="curLiveSeasonNo"/>
    public ref int SurvivalSeason => ref curLiveSeasonNo;

    /// <summary>Those that are left.</summary>
    public ref int SurvivalKeys => ref curLiveKeyCount;

    /// <summary>The furthest of the survival mode; 0 for none.</summary>
    public ref int FurthestIslandWon => ref curLiveMaxChapter;

    /// <inheritdoc cref="curHasChangeCoinCount"/>
    public ref int CoinExchangesToday => ref curHasChangeCoinCount;

    /// <summary>The share that the guardian of each of the seven days has left.</summary>
    public ref float[] ForestBossHealth => ref curForstHpArr;

    /// <summary>So many of them can be chosen.</summary>
    public ref int OpenArcheryCourses => ref curBattleSpeedChapterPro;

    /// <inheritdoc cref="curSpeedBattleMaxFloor"/>
    public ref int BestArcheryFloor => ref curSpeedBattleMaxFloor;

    /// <inheritdoc cref="curForstFightCount"/>
    public ref int ForestFightsLeft => ref curForstFightCount;

    /// <inheritdoc cref="curWorldBossCount"/>
    public ref int WorldBossFightsLeft => ref curWorldBossCount;

    /// <inheritdoc cref="curCaiHongCount"/>
    public ref int RainbowTriesLeft => ref curCaiHongCount;

    /// <inheritdoc cref="curJiJiaBattleLastCount"/>
    public ref int MechBattlesLeft => ref curJiJiaBattleLastCount;

    /// <inheritdoc cref="coreBattleCount"/>
    public ref int CoreBattlesLeft => ref coreBattleCount;

    /// <inheritdoc cref="curSpeedBattleLastCount"/>
    public ref int ArcheryTriesLeft => ref curSpeedBattleLastCount;

    /// <inheritdoc cref="curMuDiCount"/>
    public ref int GraveyardTriesLeft => ref curMuDiCount;

    /// <summary>Fights in the guild's chapters that are left today.</summary>
    public ref int GuildChaptersLeft => ref curGuildChapterCount;

    /// <summary>How often he may still break up a meeting today.</summary>
    public ref int MeetingRealmTriesLeft => ref curMiJingACount;

    /// <inheritdoc cref="curJiXianLastCount"/>
    public ref int LimitChallengeTriesLeft => ref curJiXianLastCount;

    /// <inheritdoc cref="curYingJiuLastCount"/>
    public ref int RescueTriesLeft => ref curYingJiuLastCount;

    /// <summary>Today's, for each of the two that are open, by its place in the list.</summary>
    public ref int[] SpecialQuestTriesLeft => ref activeQuestCountArr;

    /// <inheritdoc cref="curMotorRushCount"/>
    public ref int ChapterSweepsLeft => ref curMotorRushCount;

    /// <summary>How often he may still sweep it today.</summary>
    public ref int MineSweepsLeft => ref curHasRushKuangDongCount;

    /// <inheritdoc cref="MineSweepsLeft"/>
    public ref int NightmareMineSweepsLeft => ref curHasRushKuangDongCount2;

    /// <inheritdoc cref="MineSweepsLeft"/>
    public ref int AbyssSweepsLeft => ref curHasRushDeepHoleCount;

    /// <inheritdoc cref="MineSweepsLeft"/>
    public ref int NightmareAbyssSweepsLeft => ref curHasRushDeepHoleCount_2;

    /// <summary>Adverts left today, as in the four below: this one shortens the building of the shelter.</summary>
    public ref int ShelterAdvertsLeft => ref baseCityAdCount;

    /// <inheritdoc cref="scienceAdCount"/>
    public ref int ResearchAdvertsLeft => ref scienceAdCount;

    /// <inheritdoc cref="chapterRushAdCount"/>
    public ref int ChapterSweepAdvertsLeft => ref chapterRushAdCount;

    /// <inheritdoc cref="tvAdCount"/>
    public ref int TelevisionAdvertsLeft => ref tvAdCount;

    /// <summary>At the television of a shelter that he visits.</summary>
    public ref int VisitedTelevisionAdvertsLeft => ref otherBaseCityTvAdCount;

    /// <inheritdoc cref="curSleepCount"/>
    public ref int SleepsLeft => ref curSleepCount;

    /// <inheritdoc cref="cur998NpcRewardCount"/>
    public ref int DiceGamesLeft => ref cur998NpcRewardCount;

    /// <summary>How often he may still fetch supplies from the world map today.</summary>
    public ref int MapSuppliesLeft => ref curBigMapRewardCount;

    // How far he has come in each mode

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

    /// <summary>His own place when the ranking was last settled; 0 = none.</summary>
    public ref int LastRescueRankingPlace => ref curYingJiuLastRank;

    /// <summary>1 once today's for that place was.</summary>
    public ref int RescueRankingRewardTaken => ref hasGetTodayYingJiuReward;

    /// <summary>The record of his <see cref="RescueLevel"/>.</summary>
    public ref GDEJiXianRootData? RescueRecord => ref curYingJiuRoot;

    /// <summary>The next floor to fight, from 1: one more than he has passed.</summary>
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

    /// <inheritdoc cref="curZuanJingJiLevel"/>
    public ref int DrillLevel => ref curZuanJingJiLevel;

    /// <inheritdoc cref="curFaMuJiLevel"/>
    public ref int LumberMachineLevel => ref curFaMuJiLevel;

    /// <summary>The record of its level, with what it digs in a day.</summary>
    public ref GDEMakeItemRootData? DrillRecord => ref zuanJingJiRoot;

    /// <summary>The record of its level, with what it fells in a day.</summary>
    public ref GDEMakeItemRootData? LumberMachineRecord => ref faMuJiRoot;

    /// <summary>The time since then is paid at the next claim.</summary>
    public ref DateTime IdleSince => ref guaJiStartTime;

    /// <summary>From then on the idle reward has a piece of gear in it, too.</summary>
    public ref DateTime NextIdleGear => ref nextGuJiEqRewardGetTime;

    /// <inheritdoc cref="curMuDiIdx"/>
    public ref int GraveyardVisitsToday => ref curMuDiIdx;

    /// <inheritdoc cref="curMuDiViewAd"/>
    public ref int GraveyardAdvertsToday => ref curMuDiViewAd;

    /// <summary>Always so, unless a script closes the graveyard. The level that it asks for is <see cref="Consts.GraveyardOpensAt"/>.</summary>
    public ref bool IsGraveyardEnabled => ref curMuDiOpen;

    /// <summary>How many pieces of gear have come with idle rewards so far; the next piece follows from it.</summary>
    public ref int IdleGearTaken => ref guaJiEqRewardIdx;

    /// <summary>The forest opens further each day.</summary>
    public ref int ForestDay => ref curForstOpenDay;

    /// <summary>Day since registration from which the electronics machine's output waits.</summary>
    public ref int ElectronicsWaitFromDay => ref curM12GetDay;

    /// <summary>The quests of the season pass; the server's events hear from them what happens, too.</summary>
    public ref PassQuestListObj SeasonQuests => ref passQuestListObj;

    /// <summary>Level rewards and exchange of the season pass.</summary>
    public ref PassRewardListObj SeasonRewards => ref passRewardListObj;

    /// <summary>Two days of hunting in an arena, with a few entries a day.</summary>
    public ref HuntingObj HuntingContest => ref huntingObj;

    /// <summary>The contest of one day in what one does anyway, such as searching.</summary>
    public ref FunRankService OneDayContest => ref funRankService;

    /// <summary>Seven offers a day, some of which come with purchases.</summary>
    public ref Bodo_ShopService BodoShop => ref bodo_ShopService;

    public ref Guild_ShopService GuildShop => ref guild_ShopService;
    public ref GameJewelObj JewelGame => ref gameJewelObj;

    /// <summary>2048.</summary>
    public ref Game2048Obj NumberGame => ref game2048Obj;

    public ref GameAdventureObj AdventureGame => ref gameAdventureObj;
    public ref GameSpaceObj SpaceGame => ref gameSpaceObj;

    /// <summary>Those that all his fighting followers share.</summary>
    public ref FollowerCoreListObj FollowerCores => ref followerCoreListObj;

    /// <summary>Looks of the shelter's places: which he owns and wears, and what they bring.</summary>
    public ref SkinService Skins => ref skinService;

    /// <summary>The row of the shelter's level: a copy whose needs are already reduced by research.</summary>
    public ref GDEBaseCityRootData? ShelterRecord => ref baseCity;

    public ref ShopService ShelterShop => ref shopService;

    /// <summary>Of the travelling merchant.</summary>
    public ref TripShopService MerchantShop => ref tripShopService;

    /// <summary>For which all players of a zone sign up.</summary>
    public ref WholeSupplieListObj ZoneSupplies => ref wholeSupplieListObj;

    /// <summary>Tracks of seven days, one for each theme, whose rewards his cards open.</summary>
    public ref WeekBonusService WeekCards => ref weekBonusService;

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

    /// <summary>His own place when the ranking was last settled; 0 = none.</summary>
    public ref int LastWorldBossRankingPlace => ref worldBossLastRank;

    /// <summary>1 once today's for that place was.</summary>
    public ref int WorldBossRankingRewardTaken => ref hasGetTodayBossReward;

    /// <summary>Of the day's mutant.</summary>
    public ref int MutantKind => ref coreBattleMonsterKind;

    /// <summary>Of the day's mutant: how hard he is, and how much he brings.</summary>
    public ref int MutantRarity => ref coreBattleMonsterRarity;

    /// <summary>How much weaker the day's mutant is made: a place in <see cref="Consts.coreBattleBuff1Arr"/>, from 1.</summary>
    public ref int MutantWeakeningStep => ref coreBattleBuff1;

    /// <summary>How many times the day's mutant brings its reward, 1 to 5; also a place in <see cref="Consts.coreBattleBuff2Arr"/>, from 1.</summary>
    public ref int MutantRewardFactor => ref coreBattleBuff2;

    /// <summary>Draws of another mutant that he has paid for today.</summary>
    public ref int MutantDrawsPaid => ref coreBattleRefresh1Count;

    /// <summary>Draws of another weakening and reward that he has paid for today.</summary>
    public ref int MutantBuffDrawsPaid => ref coreBattleRefresh2Count;

    /// <summary>The last one that was claimed.</summary>
    public ref int ClaimedShelterMilestone => ref curBaseCityRewardGetLevel;

    /// <summary>Those who aren't away on a mission.</summary>
    public ref int FreeSurvivors => ref curFreeSurvivorCount;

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

    /// <summary>1 for an island of the survival mode that he has won this season.</summary>
    public ref int[] IslandsWon => ref liveChapterCanRush;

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

    /// <summary>Of a cycle of seven; midnight brings the next one once today's gift was taken.</summary>
    public ref int ArcheryDay => ref battleSpeedRewardCurGetDay;

    /// <inheritdoc cref="battleSpeedRewardTodayHasGet"/>
    public ref bool IsArcheryRewardTaken => ref battleSpeedRewardTodayHasGet;

    /// <summary>The floor for today's gift was reached. A sweep, or skipping more than ten floors, counts as having been there.</summary>
    public ref bool IsArcheryRewardEarned => ref battleSpeedRewardTodayHas15Floor;

    /// <summary>Midnight brings the next day of the cycle.</summary>
    public ref bool IsNextArcheryDayDue => ref battleSpeedRewardCanAddDay;

    /// <summary>The piece of gear of the seventh day was taken. The next day the forest begins anew.</summary>
    public ref bool IsForestRewardTaken => ref curForstRewardHasGet;

    /// <summary>The key of the piece of gear that the seventh day gives.</summary>
    public ref string ForestRewardGear => ref curForstRewardKey;

    /// <summary>The chapter whose reward is next.</summary>
    public ref int NextGuildChapterReward => ref curGuildChapterGetRewardIdx;

    /// <summary>Got today of bosses that other members have beaten.</summary>
    public ref int BossSharesReceivedToday => ref curGuildBossShareCount;

    /// <inheritdoc cref="curPowerRankId"/>
    public ref int LatestPowerSeason => ref curPowerRankId;

    /// <inheritdoc cref="lastBFloorSeasonId"/>
    public ref int LatestHeadquartersSeason => ref lastBFloorSeasonId;

    /// <summary>The highest rarity that has come out of a merge; white before the first one.</summary>
    public ref int BestStoneMerged => ref curStoneMakeLevel;

    /// <summary>The highest rarity that has come out of a merge; green before the first one.</summary>
    public ref int BestPetMerged => ref curPetMakeLevel;

    /// <inheritdoc cref="curCoreGachaCountAll"/>
    public ref int CoreDrawsToday => ref curCoreGachaCountAll;

    /// <inheritdoc cref="curPetGachaCountAll"/>
    public ref int PetDrawsToday => ref curPetGachaCountAll;

    /// <inheritdoc cref="curStoneGachaCountAll"/>
    public ref int StoneDrawsToday => ref curStoneGachaCountAll;

    /// <summary>When the next three points of stamina come.</summary>
    public ref DateTime NextStamina => ref nextAddHealTime;

    /// <summary>When the next one is added.</summary>
    public ref DateTime NextChapterSweep => ref nextCanAddMotorCountTime;

    /// <inheritdoc cref="eqGroupSellEndTime"/>
    public ref DateTime SetSaleEnd => ref eqGroupSellEndTime;

    /// <summary>Whether the low price was paid, and a set taken for it: see <see cref="SetSale"/>.</summary>
    public ref int CheapSetState => ref eqGroupSellType1;

    /// <summary>Whether the high price was paid, and a set taken for it: see <see cref="SetSale"/>.</summary>
    public ref int DearSetState => ref eqGroupSellType2;

    /// <summary>One of the two sets of gear from which he chooses.</summary>
    public ref int FirstSetOnSale => ref eqGroupSell_G_TYPE_1;

    /// <inheritdoc cref="eqGroupSell_G_TYPE_2"/>
    public ref int SecondSetOnSale => ref eqGroupSell_G_TYPE_2;

    /// <summary>The days since the pack for 6 yuan was bought, from 1; 0 = never.</summary>
    public ref int DaysWithSwordPack => ref playerHasBuyFirstCharge;

    /// <summary>The days since the pack with a pet, for 1 yuan, was bought, from 1; 0 = never.</summary>
    public ref int DaysWithPetPack => ref playerHasBuyPetFirstCharge;

    /// <summary>By tier: "0" while the next purchase doubles its bonus.</summary>
    public ref string[] DoublingUsed => ref playerGoldDoubleArr;

    /// <summary>On how many days of this week he has spent enough.</summary>
    public ref int DaysOfEnoughSpending => ref joinChargeEnoughDayCount;

    /// <summary>The player's day that <see cref="DaysOfEnoughSpending"/> counted last.</summary>
    public ref int LastDayOfEnoughSpending => ref joinChargeEnoughDayCur;

    /// <summary>1 when today is one of <see cref="DaysOfEnoughSpending"/>.</summary>
    public ref int TodayHasEnoughSpending => ref joinChargeEnoughDayCurFire;

    /// <inheritdoc cref="joinChargeEndTime"/>
    public ref DateTime PurchaseWeekEnd => ref joinChargeEndTime;

    /// <summary>"1" once the reward of that day was.</summary>
    public ref string[] PurchaseDaysTaken => ref joinCharge5RewardHasGetArr;

    /// <summary><see cref="Noted.Yes"/> once today's was. Everybody gets it, also without a card.</summary>
    public ref string MonthCardGiftTaken => ref curDayMonthFreeHasGet;

    /// <summary>1 once today's was.</summary>
    public ref int OwnZonePowerGiftTaken => ref curDayPowerQuestFreeHasGet1;

    /// <summary>1 once today's was.</summary>
    public ref int AllZonesPowerGiftTaken => ref curDayPowerQuestFreeHasGet2;

    /// <summary>Gold for his place in the power ranking of his own zone.</summary>
    public ref List<PowerQuestObj> OwnZonePowerQuests => ref powerQuestsList1;

    /// <summary>Gold for his place in the power ranking of all zones.</summary>
    public ref List<PowerQuestObj> AllZonesPowerQuests => ref powerQuestsList2;

    /// <summary>Of a pack that has paid for a week, today included.</summary>
    public ref int PrepaidDaysLeft => ref dayChargeDay7LastDay;

    /// <summary>The day that they belong to.</summary>
    public ref int DailyDealsDay => ref dayChargeCheckSkipDay;

    /// <summary>Places in the table of goods: two for each pack.</summary>
    public ref List<int> DailyDealGoods => ref dayChargeRewardKeyArr;

    /// <summary>One entry a group: 1 = taken today.</summary>
    public ref List<int> WeekCardGifts => ref weekDayGiftStatusList;

    /// <summary>User ids of friends to whom he has given a gift today.</summary>
    public ref List<string> FriendsGivenGift => ref curGiftToFriendList;

    /// <summary>Their user ids.</summary>
    public ref List<string> Friends => ref curFriendList;

    /// <summary>Reads the record of the shelter's level again, and takes off what research saves.</summary>
    public void RefreshShelterNeeds() => updateBaseCityBase();

    /// <summary>The highest rarity whose reward for merging was taken.</summary>
    public ref int ClaimedPetMergeMilestone => ref curPetMakeRewardGetLevel;

    /// <summary>The highest rarity whose reward for merging was taken.</summary>
    public ref int ClaimedStoneMergeMilestone => ref curStoneMakeRewardGetLevel;

    /// <summary>The days since the pack for 9 yuan was bought, from 1; 0 = never.</summary>
    public ref int DaysWithSecondPack => ref playerHasBuyFirstCharge_2;

    /// <summary>1 once today's first free gift beside the week of purchases was taken.</summary>
    public ref int FirstDailyGiftTaken => ref joinChargeFreeHasGet1;

    /// <summary>1 once today's second one was taken.</summary>
    public ref int SecondDailyGiftTaken => ref joinChargeFreeHasGet2;

    /// <summary>1 once the prize for all five days was taken.</summary>
    public ref int PurchaseWeekPrizeTaken => ref joinChargeLastHasGet;

    /// <summary>The player's day to which <see cref="YuanOfSpendingDay"/> belongs.</summary>
    public ref int SpendingDay => ref playerChargeCurDay;

    /// <inheritdoc cref="playerChargeCurDayNum"/>
    public ref int YuanOfSpendingDay => ref playerChargeCurDayNum;

    /// <summary>Seasons of the ranking that are settled: he has got their reward.</summary>
    public ref List<int> SettledHeadquartersSeasons => ref hasGetMiJingBFloorRewardRankIdList;

    /// <summary>The player's day on which it opened last, whether it was taken or not.</summary>
    public ref int FirstDailyGiftOpenedOn => ref joinChargeCheckSkipDay1;

    /// <inheritdoc cref="FirstDailyGiftOpenedOn"/>
    public ref int SecondDailyGiftOpenedOn => ref joinChargeCheckSkipDay2;

    /// <inheritdoc cref="checkJoinChargeRefresh"/>
    public void EndFinishedPurchaseWeek() => checkJoinChargeRefresh();

    /// <inheritdoc cref="isCanRefreshSurvior"/>
    public bool DoesSurvivorTurnUp(int survivorFrom) => isCanRefreshSurvior(survivorFrom);

    /// <summary>Of the free gift beside the day's parcels: <see cref="DailyDeal.ForSale"/> until it is taken.</summary>
    public ref string DailyGiftState => ref dayChargeFreeHasGet;

    /// <summary>Of the parcel for 1 yuan; the next two are those for 3 and 6. Each is <see cref="DailyDeal.ForSale"/>, <see cref="DailyDeal.Taken"/> or <see cref="DailyDeal.Prepaid"/>.</summary>
    public ref string SmallDealState => ref dayCharge1HasGet;

    /// <summary>Of the parcel for 3 yuan, as <see cref="SmallDealState"/>.</summary>
    public ref string MiddleDealState => ref dayCharge2HasGet;

    /// <summary>Of the parcel for 6 yuan, as <see cref="SmallDealState"/>.</summary>
    public ref string LargeDealState => ref dayCharge3HasGet;

    /// <inheritdoc cref="checkSkipLiveSeason"/>
    public bool BeginSurvivalSeasonIfDue() => checkSkipLiveSeason();

    /// <inheritdoc cref="curPetChangeType1Count"/>
    public ref int PetsTurnedIntoTavro => ref curPetChangeType1Count;

    /// <inheritdoc cref="curPetChangeType2Count"/>
    public ref int PetsTurnedIntoDaskir => ref curPetChangeType2Count;

    /// <summary>Seasons of the ranking that are settled: he has got their reward.</summary>
    public ref List<int> SettledPowerSeasons => ref hasGetPowerRewardRankIdList;

    /// <summary>Offers lead to the charge window and to the seven-day event by turns.</summary>
    public ref int TimesLedToChargeOrEvent => ref curJumpToChargeIdx;

    /// <summary>Fights that adverts have brought today.</summary>
    public ref int ExtraCoreBattlesToday => ref coreBattleAdCount;
}
