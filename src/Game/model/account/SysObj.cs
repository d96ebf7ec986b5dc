namespace EmberWilds;

/// <summary>The state of every feature that belongs to the account and not to the player's hero.</summary>
public partial class SysObj
{
    public ShopService shopService;

    public ref ShopService ShelterShop => ref shopService;

    public TripShopService tripShopService;

    public ref TripShopService MerchantShop => ref tripShopService;

    public Bodo_ShopService bodo_ShopService;

    public ref Bodo_ShopService BodoShop => ref bodo_ShopService;

    public Guild_ShopService guild_ShopService;

    public ref Guild_ShopService GuildShop => ref guild_ShopService;

    public SkinService skinService;

    public ref SkinService Skins => ref skinService;

    public FollowerCoreListObj followerCoreListObj;

    public ref FollowerCoreListObj FollowerCores => ref followerCoreListObj;

    public WholeSupplieListObj wholeSupplieListObj;

    /// <summary>An event on a zone's first eight days, in which players sign up for supplies.</summary>
    public ref WholeSupplieListObj ZoneSupplies => ref wholeSupplieListObj;

    public FunRankService funRankService;

    /// <summary>The contest of one day in something that players do anyway, such as searching.</summary>
    public ref FunRankService OneDayContest => ref funRankService;

    public FuncJumpListObj funcJumpListObj;

    public ref FuncJumpListObj FeatureTasks => ref funcJumpListObj;

    public DateTime funcJumpDay;

    /// <summary>
    /// Call this once after login, when the player, the server's time and the season are there. Keep the
    /// order: some features read what was loaded before them.
    /// </summary>
    public void init()
    {
        OpenShops();
        // shorten waits and missions that last too long: the clock was wrong when they began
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
        // The shelter's shop draws its offers later, since they depend on the shelter's skin
        ShelterShop = new ShopService();
        MerchantShop = new TripShopService();
        BodoShop = new Bodo_ShopService();
        GuildShop = new Guild_ShopService();
        Skins = new SkinService();
    }

    private void LoadDailyLife()
    {
        initMotorRushCount();
        initGetChapterRewardList();
        initFirend();
        initHeal();
        initPetMakeUp();
        initStoneMakeUp();
        initBaseCity();
        initSeason();
        initGuaJi();
        LoadFunds();
        initTimePassAbout();
        initWeekDayGift();
        initSkinDayGift();
    }

    private void LoadModesAndCounters()
    {
        initBattleSpeedReward();
        initMiJing();
        initPetChange();
        initCaiHong();
        initGachaAll();
        initSpeedBattle();
        initChangeCoin();
        initCoreBattle();
        initNewDayReward();
    }

    private void LoadCharges()
    {
        initChargeAbout();
        initFirstChargeAbout();
        initEqGroupSellAbout();
        initSpSellAbout();
        initSpSellAbout2();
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
        initRateAbout();
        initFaMuChang();
        initForst();
        initMuDi();
        initSleepCount();
        initM12GetDay();
    }

    private void LoadRewardsAndGames()
    {
        initActiveQuest();
        // the dice in the camp
        init998NpcReward();
        initBigMapReward();
        initLoginRward();
        initNewBieRward();
        // what the guild's ore vein offers: drawn anew, not loaded
        initGuildMineBuffAttr();
        initGameData();
        initWholeSupplie();
        OneDayContest = new FunRankService();
        initAdSpeedCount();
        initGuildBossShareData();
        initPowerQuest();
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
