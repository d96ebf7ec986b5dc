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

    /// <summary>From then on the idle reward also has a piece of gear.</summary>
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

    /// <summary>Those who aren't away on a mission.</summary>
    public ref int FreeSurvivors => ref curFreeSurvivorCount;

    /// <summary>1 for an island of the survival mode that he has won this season.</summary>
    public ref int[] IslandsWon => ref liveChapterCanRush;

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

    /// <summary>Got today of bosses that other members have beaten.</summary>
    public ref int BossSharesReceivedToday => ref curGuildBossShareCount;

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

    /// <summary>User ids of friends to whom he has given a gift today.</summary>
    public ref List<string> FriendsGivenGift => ref curGiftToFriendList;

    /// <summary>Their user ids.</summary>
    public ref List<string> Friends => ref curFriendList;

    /// <summary>Reads the record of the shelter's level again, and takes off what research saves.</summary>
    public void RefreshShelterNeeds() => updateBaseCityBase();

    /// <inheritdoc cref="isCanRefreshSurvior"/>
    public bool DoesSurvivorTurnUp(int survivorFrom) => isCanRefreshSurvior(survivorFrom);

    /// <inheritdoc cref="curPetChangeType1Count"/>
    public ref int PetsTurnedIntoTavro => ref curPetChangeType1Count;

    /// <inheritdoc cref="curPetChangeType2Count"/>
    public ref int PetsTurnedIntoDaskir => ref curPetChangeType2Count;

    /// <summary>Offers lead to the charge window and to the seven-day event by turns.</summary>
    public ref int TimesLedToChargeOrEvent => ref curJumpToChargeIdx;

    /// <summary>Fights that adverts have brought today.</summary>
    public ref int ExtraCoreBattlesToday => ref coreBattleAdCount;
}
