namespace EmberWilds;

/// <summary>The account-wide state of every feature that is no property of the player's character.</summary>
public partial class SysObj
{
    // Services
    public ShopService shopService;
    public TripShopService tripShopService;
    public Bodo_ShopService bodo_ShopService;
    public Guild_ShopService guild_ShopService;
    public SkinService skinService;
    public FollowerCoreListObj followerCoreListObj;

    // Mini-games, events and feature tasks
    public GameJewelObj gameJewelObj;
    public Game2048Obj game2048Obj;
    public GameSpaceObj gameSpaceObj;
    public GameAdventureObj gameAdventureObj;
    public HuntingObj huntingObj;
    public WholeSupplieListObj wholeSupplieListObj;
    public FunRankService funRankService;
    public FuncJumpListObj funcJumpListObj;
    public DateTime funcJumpDay;

    /// <summary>User ids of friends, and of those who got a gift today.</summary>
    public List<string> curFriendList = [], curGiftToFriendList = [];

    /// <summary>Rewarded adverts left today.</summary>
    public int baseCityAdCount, scienceAdCount, chapterRushAdCount, tvAdCount, otherBaseCityTvAdCount;

    /// <summary>Tries left today of the two activity quests, and the weekday whose quests are shown (1 = Monday).</summary>
    public int[] activeQuestCountArr = new int[2];
    public int curActiveQuestWeek;

    public int curPetChangeType1Count, curPetChangeType2Count;

    /// <summary>Coin exchanges and draws made today.</summary>
    public int curHasChangeCoinCount, curPetGachaCountAll, curStoneGachaCountAll, curCoreGachaCountAll;

    /// <summary>Answers to the rating prompt.</summary>
    public int rateGoodCount, rateBadCount, rateCloseCount;

    /// <summary>Highest rarity made by synthesis, and the highest whose reward was taken.</summary>
    public int curPetMakeRewardGetLevel, curPetMakeLevel, curStoneMakeRewardGetLevel, curStoneMakeLevel;

    public DateTime nextAddHealTime;

    /// <summary>Share prompts turned off, shares made today, and shares by occasion.</summary>
    public int shareCloseAll, shareCurDayCount, sharePetOrangeCount, sharePetRedCount, sharePetRed2Count, shareGuangJianCount,
        sharePassCount, shareVisitCount, shareVorn1Count, shareVorn2Count, shareStoneRedCount, sharePetChangeCount;
}
