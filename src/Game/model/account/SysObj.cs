namespace EmberWilds;

/// <summary>The account-wide state of every feature that is no property of the player's character.</summary>
/// <remarks>One file a topic. Windows change the fields and save the topic's record at once.</remarks>
public partial class SysObj
{
    public ShopService shopService;

    public ref ShopService ShelterShop => ref shopService;

    public TripShopService tripShopService;

    /// <summary>Of the travelling merchant.</summary>
    public ref TripShopService MerchantShop => ref tripShopService;

    public Bodo_ShopService bodo_ShopService;

    /// <summary>Seven offers a day, some of which come with purchases.</summary>
    public ref Bodo_ShopService BodoShop => ref bodo_ShopService;

    public Guild_ShopService guild_ShopService;

    public ref Guild_ShopService GuildShop => ref guild_ShopService;

    /// <inheritdoc cref="Skins"/>
    public SkinService skinService;

    /// <summary>Looks of the shelter's places: which he owns and wears, and what they bring.</summary>
    public ref SkinService Skins => ref skinService;

    /// <inheritdoc cref="FollowerCores"/>
    public FollowerCoreListObj followerCoreListObj;

    /// <summary>Those that all his fighting followers share.</summary>
    public ref FollowerCoreListObj FollowerCores => ref followerCoreListObj;

    public WholeSupplieListObj wholeSupplieListObj;

    /// <summary>For which all players of a zone sign up.</summary>
    public ref WholeSupplieListObj ZoneSupplies => ref wholeSupplieListObj;

    public FunRankService funRankService;

    /// <summary>The contest of one day in what one does anyway, such as searching.</summary>
    public ref FunRankService OneDayContest => ref funRankService;

    public FuncJumpListObj funcJumpListObj;

    /// <summary>Today's tasks, one for each feature.</summary>
    public ref FuncJumpListObj FeatureTasks => ref funcJumpListObj;

    /// <summary>The day that the feature tasks belong to.</summary>
    public DateTime funcJumpDay;

    /// <summary>Loads everything, once after login. The player must be there, and the server's time and season. Later steps read what earlier ones have made.</summary>
    public void init()
    {
        OpenShops();
        // waits and missions that last too long, since the clock was wrong when they began
        SavedWaits.CutToLatest();
        Registry.Player.SurvivorMissions?.CutEndsToLatest();
        LoadDailyLife();
        LoadModesAndCounters();
        LoadCharges();
        LoadChallenges();
        LoadRewardsAndGames();
        OpenEvents();
    }

    private void OpenShops()
    {
        // Bodo's and the guild's shop may roll at once: they ask no skins. The shelter's does, but rolls later
        ShelterShop = new ShopService();
        MerchantShop = new TripShopService();
        BodoShop = new Bodo_ShopService();
        GuildShop = new Guild_ShopService();
        Skins = new SkinService();
    }

    private void LoadDailyLife()
    {
        // sweeps of chapters
        initMotorRushCount();
        initGetChapterRewardList();
        initFirend();
        // stamina
        initHeal();
        // milestones of merging pets
        initPetMakeUp();
        // milestones of merging accessories
        initStoneMakeUp();
        initBaseCity();
        initSeason();
        initGuaJi();
        LoadFunds();
        initTimePassAbout();
        // the daily gifts of the week cards
        initWeekDayGift();
        initSkinDayGift();
    }

    private void LoadModesAndCounters()
    {
        // the archery's reward of the day
        initBattleSpeedReward();
        initMiJing();
        initPetChange();
        initCaiHong();
        initGachaAll();
        // the archery challenge
        initSpeedBattle();
        initChangeCoin();
        initCoreBattle();
        // gifts of the first days, and for reaching the camp and the shelter
        initNewDayReward();
    }

    private void LoadCharges()
    {
        initChargeAbout();
        initFirstChargeAbout();
        initEqGroupSellAbout();
        initSpSellAbout();
        initSpSellAbout2();
        // purchases on several days of a week
        initJoinChargeAbout();
        initMonthCard();
        initDayCharge();
    }

    private void LoadChallenges()
    {
        initGuildChapter();
        initWorldBoss();
        initJiXian();
        initLive();
        initYingJiu();
        initJiJiaBattle();
        initKuangDong();
        initDeepHole();
        // what he has answered when he was asked to rate the game
        initRateAbout();
        initFaMuChang();
        initForst();
        initMuDi();
        initSleepCount();
        // the electronics machine's last day
        initM12GetDay();
    }

    private void LoadRewardsAndGames()
    {
        // the two special quests of the day
        initActiveQuest();
        // the dice in the camp
        init998NpcReward();
        // supplies of the world map
        initBigMapReward();
        initLoginRward();
        initNewBieRward();
        // what the guild's ore vein offers: drawn anew, not loaded
        initGuildMineBuffAttr();
        initGameData();
        initWholeSupplie();
        OneDayContest = new FunRankService();
        initAdSpeedCount();
        // his rewards of today for guild bosses that other members have beaten
        initGuildBossShareData();
        // rewards for places in the power rankings
        initPowerQuest();
        // milestones of the archery, the forest, the headquarters and the mine, which the shelter's quest giver rewards
        initNpcQuestAbout();
    }

    private void OpenEvents()
    {
        Registry.HolidayEvent = new HolidayActivityObj();
        Registry.VendingMachineEvent = new AutoSellActivityObj();
        Registry.BlessingEvent = new BlessingActivityObj();
        Registry.StageChallenge = new HolidayUpdateListObj();
        FeatureTasks = new FuncJumpListObj();
        funcJumpDay = new SavedRecord("day of the feature tasks", SaveUtil.loadFuncJumpDay()).Time(
            0,
            Registry.PlayerFirstDay
        );
        initShareAbout();
        FollowerCores = new FollowerCoreListObj(KeysOfFollowerCores());
        Registry.SpecialSurvivorNames = SaveUtil.loadSSurvivorAbout();
    }

    private static string[] KeysOfFollowerCores() =>
        SaveUtil.loadFollowerCoreList() is { Length: > 0 } saved
            ? saved.Split('|')
            : [.. Enumerable.Repeat(SlotText.Empty, CoreSlots.Count)];

    public void initWholeSupplie() => ZoneSupplies = new WholeSupplieListObj();
}
